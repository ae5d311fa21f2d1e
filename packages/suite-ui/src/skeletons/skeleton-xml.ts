/**
 * Shapes that plain blocks can't make. Their colours, among them `fill="white"`, stand for colours
 * of the theme; see `BoneSvg`.
 */
export const CUISINE_TILE_XML = drawing(
  64,
  82,
  '<circle cx="32" cy="32" r="32" fill="#C8EBD9"/><rect x="8" y="72" width="48" height="10" rx="5" fill="#F0F5F2"/>',
);

/**
 * The route has only a stroke; the root's `fill="none"` keeps its bends from being filled in.
 */
export const MAP_ROUTE_XML = drawing(
  220,
  120,
  '<path d="M12 106V52a12 12 0 0 1 12-12h64M116 74l28-36 28 40 34-50" stroke="#C8EBD9" stroke-width="4" stroke-dasharray="6 6" stroke-linecap="round"/>',
);

export const STEPPER_XML = drawing(
  80,
  28,
  '<rect width="80" height="28" rx="14" fill="#F2FAF6"/><circle cx="14" cy="14" r="10" fill="#C8EBD9"/><rect x="34" y="10" width="12" height="8" rx="4" fill="#F0F5F2"/><circle cx="66" cy="14" r="10" fill="#C8EBD9"/>',
);

export const ANALYTICS_ELLIPSE_XML = drawing(
  40,
  40,
  '<circle cx="20" cy="20" r="20" fill="#C8EBD9"/>',
);

/**
 * The switch is 44 wide and starts at x 2, y 1 in a 48 by 48 drawing. That leaves 2 units at each
 * side, 1 above and 3 below for the shadow, which the filter region would cut at the drawing's
 * edge.
 */
export const MENU_TOGGLE_XML = drawing(
  48,
  48,
  '<defs><filter id="lift" filterUnits="userSpaceOnUse" x="0" y="0" width="48" height="48"><feDropShadow dx="0" dy="1" stdDeviation="1" flood-color="#000000" flood-opacity="0.08"/></filter></defs><rect x="2" y="1" width="44" height="44" rx="12" fill="#C8EBD9" filter="url(#lift)"/><circle cx="31" cy="23" r="9" fill="white" filter="url(#lift)"/>',
);

export const REVIEWS_AVATAR_XML = drawing(
  36,
  36,
  '<circle cx="18" cy="18" r="18" fill="#C8EBD9"/>',
);

export const REVIEWS_SCORE_XML = drawing(
  64,
  84,
  '<circle cx="32" cy="32" r="32" fill="#C8EBD9"/><rect x="10" y="74" width="44" height="10" rx="5" fill="#F0F5F2"/>',
);

/**
 * Five dots of radius 5, their centres 14 apart: the first starts at 5 - 5 = 0 and the last ends
 * at 61 + 5 = 66, the full width.
 */
export const REVIEWS_STARS_XML = drawing(
  66,
  10,
  [5, 19, 33, 47, 61].map((x) => `<circle cx="${x}" cy="5" r="5" fill="#C8EBD9"/>`).join(""),
);

/**
 * The colour test walks this object, so a drawing that is missing here goes unchecked.
 */
export const skeletonXml = {
  cuisineTile: CUISINE_TILE_XML,
  mapRoute: MAP_ROUTE_XML,
  stepper: STEPPER_XML,
  analyticsEllipse: ANALYTICS_ELLIPSE_XML,
  menuToggle: MENU_TOGGLE_XML,
  reviewsAvatar: REVIEWS_AVATAR_XML,
  reviewsScore: REVIEWS_SCORE_XML,
  reviewsStars: REVIEWS_STARS_XML,
} as const;

/**
 * A function declaration, because the constants above call it while the module loads; a `const`
 * arrow function here would not be ready yet.
 */
function drawing(width: number, height: number, shapes: string) {
  return `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none" overflow="visible" style="display: block" fill="none">${shapes}</svg>`;
}
