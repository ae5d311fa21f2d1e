/*
 * Pins down the layout rules with a table of window sizes and one of bottom insets, and checks how
 * a theme is adapted to a window. Many sizes lie right at a threshold, such as 379 and 380 wide or
 * 599 and 600 high. The theme checks look at identity as well as content.
 */
import { suiteDarkTheme, suiteTheme } from "../theme/tokens";
import {
  resolveSuiteIconSize,
  resolveSuiteLayout,
  resolveSuiteNavigationInset,
  resolveSuiteResponsiveTheme,
} from "./layout";

const compact = { isCompact: true, pageGutter: 12 };

// The words in `kind` give three of the expected flags. A phone on its side is never "wide" here,
// even at 891 × 411, where it does get the content limit of 720.
test.each`
  width   | height  | kind                    | isCompact | gutter | tabBar      | overlay | content
  ${360}  | ${800}  | ${"phone"}              | ${true}   | ${12}  | ${"bottom"} | ${360}  | ${undefined}
  ${379}  | ${800}  | ${"phone"}              | ${true}   | ${12}  | ${"bottom"} | ${379}  | ${undefined}
  ${380}  | ${800}  | ${"phone"}              | ${false}  | ${16}  | ${"bottom"} | ${380}  | ${undefined}
  ${891}  | ${411}  | ${"phone across"}       | ${true}   | ${20}  | ${"bottom"} | ${640}  | ${720}
  ${740}  | ${460}  | ${"phone across"}       | ${false}  | ${24}  | ${"bottom"} | ${640}  | ${720}
  ${699}  | ${400}  | ${"phone across"}       | ${true}   | ${12}  | ${"bottom"} | ${699}  | ${undefined}
  ${640}  | ${430}  | ${"phone across"}       | ${false}  | ${16}  | ${"bottom"} | ${640}  | ${undefined}
  ${1000} | ${599}  | ${"phone across"}       | ${false}  | ${24}  | ${"bottom"} | ${640}  | ${720}
  ${600}  | ${600}  | ${"tablet"}             | ${false}  | ${28}  | ${"bottom"} | ${640}  | ${720}
  ${800}  | ${1280} | ${"tablet"}             | ${false}  | ${28}  | ${"bottom"} | ${640}  | ${720}
  ${899}  | ${600}  | ${"tablet across"}      | ${false}  | ${28}  | ${"left"}   | ${640}  | ${720}
  ${960}  | ${600}  | ${"wide tablet across"} | ${false}  | ${48}  | ${"left"}   | ${640}  | ${1200}
  ${1280} | ${800}  | ${"wide tablet across"} | ${false}  | ${48}  | ${"left"}   | ${640}  | ${1200}
`(
  "a window of $width × $height is a $kind with a gutter of $gutter",
  ({ width, height, kind, isCompact, gutter, tabBar, overlay, content }) => {
    // `toEqual` treats an undefined property like an absent one, so the rows without a content
    // width match a layout that lacks the key.
    expect(resolveSuiteLayout(width, height)).toEqual({
      width,
      height,
      isTablet: kind.includes("tablet"),
      isLandscape: kind.includes("across"),
      isWide: kind.includes("wide"),
      isCompact,
      pageGutter: gutter,
      tabBarPosition: tabBar,
      tabBarWidth: 112,
      overlayMaxWidth: overlay,
      contentMaxWidth: content,
    });
  },
);

test("a theme changes only in what the window asks for", () => {
  const fit = (isCompact: boolean, pageGutter: number) =>
    resolveSuiteResponsiveTheme(suiteDarkTheme, { isCompact, pageGutter });
  // The theme's own page gutter is 16, so nothing differs and the same record must come back, not
  // an equal copy.
  expect(fit(false, 16)).toBe(suiteDarkTheme);
  expect(fit(false, 28)).toEqual({ ...suiteDarkTheme, space: { ...suiteTheme.space, page: 28 } });

  const small = fit(true, 12);
  expect(small.colors).toBe(suiteDarkTheme.colors);
  // The compact table has no entry for 4, which therefore stays, while 16 becomes 14 and 48
  // becomes 40. The `sm` and `pill` radii and the height of the status bar stay for the same
  // reason.
  expect(small.space).toMatchObject({ 4: 4, 16: 14, 48: 40, page: 12 });
  expect(small.radius).toMatchObject({ sm: 4, card: 12, pill: 9999 });
  expect(small.control).toMatchObject({ tabBar: 64, touch: 44, statusBar: 44 });
  expect(small.type.body).toEqual({ size: 13, line: 18, letter: 0 });
  expect(small.type.displayLg).toEqual({ size: 26, line: 31, letter: -0.65 });
  // Guards against writing the compact sizes into the shared base theme.
  expect(suiteTheme.space[16]).toBe(16);
});

test("icons shrink with the density, but never away", () => {
  const small = resolveSuiteResponsiveTheme(suiteTheme, compact);
  // At a scale of 0.9, 24 becomes 21.6 and rounds to 22, and 18 becomes 16.2 and rounds to 16; 0
  // is lifted to 1.
  expect([24, 20, 18, 1, 0].map((size) => resolveSuiteIconSize(size, small))).toEqual([
    22, 18, 16, 1, 1,
  ]);
  expect(resolveSuiteIconSize(24, suiteTheme)).toBe(24);
});

// The level may come as a number or as text. A missing one yields no extra inset, and a negative
// inset on level 30 ends at 0.
test.each([
  [0, "android", 28, 48],
  [0, "android", "28", 48],
  [0, "android", 29, 0],
  [0, "android", undefined, 0],
  [0, "android", "", 0],
  [-3, "android", 30, 0],
  [24, "android", 28, 24],
  [0, "web", 28, 0],
])(
  "a safe area of %s on %s %s keeps %s free",
  (safeAreaBottom, platform, androidApiLevel, inset) => {
    expect(resolveSuiteNavigationInset({ safeAreaBottom, platform, androidApiLevel })).toBe(inset);
  },
);
