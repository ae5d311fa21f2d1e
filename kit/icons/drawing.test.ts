/*
 * Checks that recolouring replaces strokes and fills, spares open areas, and does nothing for an
 * empty colour.
 */
import { outline, recolour, stepMarker } from "./drawing";

test("a drawing takes one colour and keeps its open areas open", () => {
  const icon = recolour(outline("truck", 16, "white"), "#123456");
  expect(icon).toContain('stroke="#123456"');
  expect(icon).toContain('fill="none"');
  expect(icon).not.toContain("white");
  // The marker holds three hex colours, so one missed replacement would leave a "#".
  expect(recolour(stepMarker("#FEF3C7", "#D97706"), "red")).not.toContain("#");
});

test("an empty colour keeps the drawing's own ones", () => {
  const marker = stepMarker("#FEF3C7", "#D97706");
  expect(recolour(marker, "")).toBe(marker);
});
