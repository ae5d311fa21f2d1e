/** Kilometres east and north of the town's middle. */
type Place = [east: number, north: number];

export type Layer = {
  name: string;
  color: string;
  /** Lines have a width, in pixels at zoom 15; shapes without one are filled. */
  width?: number;
  /** Of [lng, lat] pairs. */
  shapes: [number, number][][];
};

const middle = { lat: 51.51, lng: -0.04 };
/**
 * A degree of longitude shrinks with the cosine of the latitude: here it is about 69.2 km, against
 * 111.2 for latitude.
 */
const kmPerDegree = { lat: 111.2, lng: 111.2 * Math.cos((middle.lat * Math.PI) / 180) };

/**
 * Both ends are included: steps(0, 5, 1) gives six values. If the step doesn't fit evenly, the
 * last value only comes near the end.
 */
const steps = (from: number, to: number, step: number) =>
  Array.from({ length: Math.round((to - from) / step) + 1 }, (_, index) => from + index * step);

/**
 * Longitude comes first, as Layer wants. Five decimals are about a metre.
 */
const onEarth = ([east, north]: Place): [number, number] => [
  Number((middle.lng + east / kmPerDegree.lng).toFixed(5)),
  Number((middle.lat + north / kmPerDegree.lat).toFixed(5)),
];

/** A round shape that nobody drew with compasses. */
const blob = ([east, north]: Place, size: number, seed: number): Place[] =>
  steps(0, 2 * Math.PI, Math.PI / 24).map((angle) => {
    // The distance stays within 0.8 and 1.2 times the size, and the seed turns the three large
    // bulges. Both waves repeat after a full turn, so the outline closes.
    const reach = size * (1 + 0.14 * Math.sin(3 * angle + seed) + 0.06 * Math.sin(7 * angle));
    return [east + reach * Math.cos(angle), north + reach * Math.sin(angle)];
  });

const riverAt = (east: number) => 0.9 * Math.sin(east / 1.7) - 1.4 + 0.35 * Math.sin(east * 1.1);
const riverEnds = steps(-50, 50, 0.15);
/**
 * One bank eastwards, then the other back west, which makes a single outline 0.18 km across from
 * south to north.
 */
const river: Place[] = [
  ...riverEnds.map((east): Place => [east, riverAt(east) + 0.09]),
  ...riverEnds.reverse().map((east): Place => [east, riverAt(east) - 0.09]),
];

/** Nearly a grid, within the town. */
const bend = (along: number, across: number) => 0.05 * Math.sin(along * 1.3 + across * 2.1);
const blocks = steps(-6, 6, 0.16);
const alleys = blocks.flatMap((across) => {
  // Half the chord of a circle of 6 km: 3.6 km from the middle it is 4.8. The max keeps a rounding
  // error from putting a negative number under the root.
  const reach = Math.sqrt(Math.max(0, 6 ** 2 - across ** 2));
  // The lower limit of 0.2 avoids a step of zero at the edge, where reach is 0.
  const stops = steps(-reach, reach, Math.max(0.2, reach / 8));
  // One line runs east to west, its twin with swapped coordinates south to north.
  return [
    stops.map((along): Place => [along, across + bend(along, across)]),
    stops.map((along): Place => [across + bend(along, across), along]),
  ];
});

const avenues = [
  ...steps(0, 5, 1).map((spoke) => {
    const angle = (spoke * Math.PI) / 6 + 0.2;
    return steps(-80, 80, 0.8).map((along): Place => {
      // A gentle sway at right angles to the line, at most 0.12 km.
      const aside = 0.12 * Math.sin(along * 0.8 + spoke);
      return [
        along * Math.cos(angle) - aside * Math.sin(angle),
        along * Math.sin(angle) + aside * Math.cos(angle),
      ];
    });
  }),
  blob([0, 0], 2.2, 1),
  blob([0, 0], 4.6, 4),
];

const greens = [
  blob([1.9, 0.7], 0.45, 2),
  blob([-1.5, 1.4], 0.6, 5),
  blob([-3.4, -0.4], 0.7, 1),
  blob([3.7, -2.6], 0.8, 3),
  blob([0.5, 3.9], 0.9, 6),
];

/**
 * Without a width the shapes are filled, so alleys and avenues must pass one.
 */
const layer = (name: string, color: string, shapes: Place[][], width?: number): Layer => ({
  name,
  color,
  width,
  shapes: shapes.map((shape) => shape.map(onEarth)),
});

export const LAND = "#E6EEDF";

/** A made-up town around the sample restaurants, from the ground up. */
export const town: Layer[] = [
  layer("houses", "#EFECE4", [blob([0, 0], 6.4, 2)]),
  layer("alleys", "#FFFFFF", alleys, 8),
  layer("greens", "#C9E2BF", greens),
  layer("river", "#A6D0E4", [river]),
  layer("kerbs", "#E3C58C", avenues, 17),
  layer("avenues", "#FBE7B6", avenues, 13),
];
