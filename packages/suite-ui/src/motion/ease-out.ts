/** Quick at first, then settling: how things come in. Control points of a Bézier curve. */
export const suiteEaseOut = [0.22, 1, 0.36, 1] as const;
