/*
 * Draws the sample town in two forms: a JSON style with the geometry embedded in it, and an SVG
 * picture for a given centre, zoom and size. Both use the same town layers, where a layer with a
 * width becomes lines and one without becomes filled areas, and both take line widths from
 * widthAt. The style is built once when the module loads, while a picture is drawn for each
 * request.
 */
import { type PublicRoutes, RawAnswer, Refusal } from "../routes.ts";
import { LAND, type Layer, town } from "../sample/town.ts";

/** Streets grow more slowly than the map does, so that they stay in sight from afar. */
const GROWTH = 1.6;
/**
 * width is what a line measures at zoom 15. A width of 4 becomes 4 * 1.6 = 6.4 at zoom 16 and 2.5
 * at zoom 14.
 */
const widthAt = (width: number, zoom: number) => width * GROWTH ** (zoom - 15);

/** The open services that draw maps, for whoever asks: their pages have no origin. */
export const mapRoutes: PublicRoutes = {
  "GET /maps/styles/liberty": () =>
    new RawAnswer("application/json", JSON.stringify(style), {
      "access-control-allow-origin": "*",
    }),

  "GET /maps/staticmap.php": ({ query }) => {
    const [lat, lng] = numbers(query.get("center"), ",");
    const [width, height] = numbers(query.get("size"), "x");
    const zoom = Number(query.get("zoom"));
    // A missing parameter turns into 0, NaN or undefined on its way through numbers and Number,
    // and all three fail here.
    if (!lat || !lng || !width || !height || !zoom) {
      throw new Refusal(400, "A map picture needs center, zoom and size.");
    }
    // Splitting an empty string gives one empty entry, which filter(Boolean) drops.
    const markers = (query.get("markers") ?? "").split("|").filter(Boolean);
    const picture = drawPicture({ lat, lng, zoom, width, height, markers });
    return new RawAnswer("image/svg+xml", picture);
  },
};

const numbers = (text: string | null, separator: string) =>
  (text ?? "").split(separator).map(Number);

/**
 * Layers are painted in list order, so the land has to come first. Areas get one more pair of
 * brackets because a MultiPolygon holds polygons, which in turn hold rings.
 */
const style = {
  version: 8,
  name: "Tamzo town",
  sources: Object.fromEntries(
    town.map(({ name, width, shapes }) => [
      name,
      {
        type: "geojson",
        attribution: "A made-up town",
        data: {
          type: "Feature",
          properties: {},
          geometry: width
            ? { type: "MultiLineString", coordinates: shapes }
            : { type: "MultiPolygon", coordinates: shapes.map((shape) => [shape]) },
        },
      },
    ]),
  ),
  layers: [
    { id: "land", type: "background", paint: { "background-color": LAND } },
    ...town.map(({ name, color, width }) =>
      width
        ? {
            id: name,
            type: "line",
            source: name,
            layout: { "line-cap": "round", "line-join": "round" },
            paint: { "line-color": color, "line-width": widthOverZooms(width) },
          }
        : { id: name, type: "fill", source: name, paint: { "fill-color": color } },
    ),
  ],
};

function widthOverZooms(width: number) {
  // Two stops are enough: exponential interpolation with base GROWTH gives the same widths as
  // widthAt at the zooms in between.
  const stops = [5, 22].flatMap((zoom) => [zoom, widthAt(width, zoom)]);
  return ["interpolate", ["exponential", GROWTH], ["zoom"], ...stops];
}

type Picture = {
  lat: number;
  lng: number;
  zoom: number;
  width: number;
  height: number;
  /** As "lat,lng,colour". */
  markers: string[];
};

/** The same town as a picture, in the squares of 256 pixels that such services count in. */
function drawPicture({ lat, lng, zoom, width, height, markers }: Picture) {
  // The whole world's width in pixels at this zoom: 512 at zoom 1, 1024 at zoom 2.
  const world = 256 * 2 ** zoom;
  const fromWest = (degrees: number) => ((degrees + 180) / 360) * world;
  // The Web Mercator projection, counted downwards from the north as SVG does. The equator lands
  // at world / 2.
  const fromNorth = (degrees: number) =>
    ((1 - Math.asinh(Math.tan((degrees * Math.PI) / 180)) / Math.PI) / 2) * world;
  // Takes longitude first, as GeoJSON does, and shifts the result so that the centre falls in the
  // middle of the picture.
  const place = (at: [number, number]) => [
    (fromWest(at[0]) - fromWest(lng) + width / 2).toFixed(1),
    (fromNorth(at[1]) - fromNorth(lat) + height / 2).toFixed(1),
  ];

  const paths = town.map(({ color, width: line, shapes }: Layer) => {
    const path = shapes.map((shape) => `M${shape.map(place).join("L")}`).join("");
    // Renderers of the JSON style count in squares of 512 pixels, where the same scale has a zoom
    // one lower. Without the - 1, streets here would be 1.6 times as wide as there.
    const look = line
      ? `fill="none" stroke="${color}" stroke-width="${widthAt(line, zoom - 1).toFixed(1)}"`
      : `fill="${color}"`;
    return `<path d="${path}" stroke-linecap="round" stroke-linejoin="round" ${look}/>`;
  });
  const pins = markers.map((marker) => {
    // Markers give latitude first, so the two are swapped for place. In "51.5,-0.1,red" the third
    // part becomes NaN and is ignored; the pattern below reads the colour.
    const [markerLat = 0, markerLng = 0] = numbers(marker, ",");
    const [x, y] = place([markerLng, markerLat]);
    const color = /,([a-z]+)$/.exec(marker)?.[1] ?? "green";
    // The tip of the pin is at 0 0, so translating the group puts the tip on the spot.
    const pin = "M0 0C-4 -9 -11 -14 -11 -23A11 11 0 0 1 11 -23C11 -14 4 -9 0 0Z";
    return `<g transform="translate(${x} ${y})"><path d="${pin}" fill="${color}" stroke="white" stroke-width="2"/><circle cy="-23" r="4" fill="white"/></g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><rect width="100%" height="100%" fill="${LAND}"/>${paths.join("")}${pins.join("")}</svg>`;
}
