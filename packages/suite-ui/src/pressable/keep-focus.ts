/**
 * A browser takes the focus from a button that is disabled while it works, and a keyboard would
 * have to find the way back from the top of the page. The button gets it again once it can be pressed,
 * unless the focus has gone elsewhere.
 */
export function keepFocus(page: Document) {
  let waiting: MutationObserver | undefined;
  const stopWaiting = () => waiting?.disconnect();
  page.addEventListener("focusin", stopWaiting);
  page.addEventListener("focusout", ({ target }) => {
    const control = target as HTMLButtonElement;
    if (!control.disabled) return;
    stopWaiting();
    waiting = new MutationObserver(() => {
      if (control.disabled) return;
      stopWaiting();
      control.focus({ preventScroll: true });
    });
    waiting.observe(control, { attributeFilter: ["disabled"] });
  });
}
