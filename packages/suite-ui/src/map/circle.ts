const EARTH_RADIUS_KM = 6371.0088;
const RADIANS = Math.PI / 180;

/**
 * The closed ring of [lng, lat] pairs at that distance around a place, clockwise from due north;
 * empty when there is none. Near the date line longitudes pass ±180, so that the ring stays whole.
 */
export function suiteMapCircleCoordinates(
  lat: number,
  lng: number,
  radiusKm: number,
  steps = 96,
): [number, number][] {
  if (![lat, lng, radiusKm].every(Number.isFinite) || radiusKm <= 0 || Number.isNaN(steps)) {
    return [];
  }
  const count = Math.min(180, Math.max(24, Math.round(steps)));
  const distance = radiusKm / EARTH_RADIUS_KM;
  const latitude = lat * RADIANS;

  return Array.from({ length: count + 1 }, (_, index) => {
    const direction = (2 * Math.PI * index) / count;
    const sine =
      Math.sin(latitude) * Math.cos(distance) +
      Math.cos(latitude) * Math.sin(distance) * Math.cos(direction);
    const turn = Math.atan2(
      Math.sin(direction) * Math.sin(distance) * Math.cos(latitude),
      Math.cos(distance) - Math.sin(latitude) * sine,
    );
    return [lng + turn / RADIANS, Math.asin(sine) / RADIANS];
  });
}
