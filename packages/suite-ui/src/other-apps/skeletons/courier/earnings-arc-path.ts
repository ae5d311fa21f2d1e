/**
 * 210 degrees of a ring, clockwise from its top. It is drawn in a box of 105 × 140 whose point
 * (35, 70) is the ring's centre.
 */
export const COURIER_EARNINGS_ARC_PATH =
  "M35 0A70 70 0 1 1 0 130.62L5.25 121.53A59.5 59.5 0 1 0 35 10.5Z";
