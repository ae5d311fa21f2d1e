/** How deep a heading lies on the page, which only browsers can tell a screen reader. */
export const headingLevel = (level: 1 | 2) => ({
  accessibilityRole: "header" as const,
  "aria-level": level,
});
