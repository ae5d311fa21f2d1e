/** The bars of one kind at the bottom of the screen; the highest of them is what counts. */
export function trackBarHeights(onHighest: (height: number) => void) {
  const heights = new Map<string, number>();
  const tell = () => onHighest(Math.max(0, ...heights.values()));
  return {
    set(bar: string, height: number) {
      heights.set(bar, Number.isFinite(height) ? height : 0);
      tell();
    },
    remove(bar: string) {
      if (heights.delete(bar)) tell();
    },
  };
}

export type BarHeights = ReturnType<typeof trackBarHeights>;
