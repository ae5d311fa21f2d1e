/**
 * For inputs whose border shows the focus. Browsers draw their own outline in the style "auto",
 * which heeds no width.
 */
export const noOutline = { outlineStyle: "solid", outlineWidth: 0 } as const;
