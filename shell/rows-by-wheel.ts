/** The wheel of a mouse moves the row under it sideways, and the page once the row is at its end. */
export function moveRowsByWheel(page: Document) {
  page.addEventListener(
    "wheel",
    (event) => {
      // A browser zooms and scrolls sideways by itself.
      if (event.ctrlKey || event.shiftKey || event.deltaX !== 0) return;
      // A page that is already moving can't be held: it goes on, also where it brings a row.
      if (event.defaultPrevented || !event.cancelable) return;
      const row = rowAround(event.target as Element);
      if (!row) return;
      const { scrollLeft } = row;
      // The wheel counts in pixels, lines or pages.
      row.scrollLeft += event.deltaY * ([1, 16, row.clientWidth][event.deltaMode] ?? 1);
      if (row.scrollLeft !== scrollLeft) event.preventDefault();
    },
    { passive: false },
  );
}

/** What scrolls sideways around the pointer, unless something nearer scrolls up and down. */
function rowAround(target: Element) {
  for (let element: Element | null = target; element; element = element.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(element);
    if (scrolls(overflowY) && element.scrollHeight > element.clientHeight) return undefined;
    if (scrolls(overflowX) && element.scrollWidth > element.clientWidth) return element;
  }
  return undefined;
}

const scrolls = (overflow: string) => overflow === "auto" || overflow === "scroll";
