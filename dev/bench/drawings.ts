import type { Page } from "playwright-core";

/** A component that was drawn anew: what it was given, and the element that it lies in. */
type Drawing = { props: Record<string, unknown> | null; within: Element | null };

declare global {
  /** What was drawn since the last call. Components that appeared for the first time count too. */
  var takeDrawings: () => Drawing[];
}

/** Has to come before the page is opened: React looks for its developer tools as it loads. */
export const watchDrawings = (page: Page) =>
  page.addInitScript(() => {
    type Fiber = {
      /** A text for an element, a function or a class for a component. */
      type: unknown;
      flags: number;
      stateNode: unknown;
      memoizedProps: Drawing["props"];
      alternate: Fiber | null;
      return: Fiber | null;
      child: Fiber | null;
      sibling: Fiber | null;
    };
    const PERFORMED_WORK = 1;
    let drawings: Drawing[] = [];

    function elementAround(fiber: Fiber): Element | null {
      let parent = fiber.return;
      while (parent && typeof parent.type !== "string") parent = parent.return;
      return (parent?.stateNode as Element) ?? null;
    }

    function visit(fiber: Fiber) {
      if (typeof fiber.type !== "string" && fiber.flags & PERFORMED_WORK) {
        drawings.push({ props: fiber.memoizedProps, within: elementAround(fiber) });
      }
      // With the same children as before, nothing below was touched.
      if (fiber.child === fiber.alternate?.child) return;
      for (let child = fiber.child; child; child = child.sibling) visit(child);
    }

    const tools = {
      supportsFiber: true,
      renderers: new Map(),
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current),
      onCommitFiberUnmount: () => {},
    };
    Object.assign(globalThis, {
      __REACT_DEVTOOLS_GLOBAL_HOOK__: tools,
      takeDrawings() {
        const taken = drawings;
        drawings = [];
        return taken;
      },
    });
  });
