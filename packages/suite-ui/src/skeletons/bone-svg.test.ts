/*
 * Checks the recolouring on every skeleton drawing in both themes.
 */
import { suiteDarkColors, suiteLightColors } from "../theme/tokens";
import { recolorBone } from "./bone-svg";
import { skeletonXml } from "./skeleton-xml";

test("drawings take the colours of the theme", () => {
  for (const xml of Object.values(skeletonXml)) {
    // In the light theme only white may change: the other colours already match the drawings.
    expect(recolorBone(xml, suiteLightColors)).toBe(xml.replace('"white"', '"#FFFFFF"'));
    expect(recolorBone(xml, suiteDarkColors)).not.toMatch(/#C8EBD9|#F0F5F2|#F2FAF6|white/);
  }
  expect(recolorBone(skeletonXml.menuToggle, suiteDarkColors)).toContain('fill="#151F1B"');
});
