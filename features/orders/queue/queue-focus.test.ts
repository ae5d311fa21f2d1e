/*
 * Tests the rules by which the queue's focus moves between tabs and orders, without drawing a
 * screen. Each case describes a situation as an Evening, and settle feeds it to followQueue again
 * and again until the focus stays the same, as the screen would. The assertions look at the tab
 * and order where it comes to rest.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { followQueue, NEW_FOCUS, type QueueFocus, type QueueTabKey } from "./queue-focus";

/**
 * What a case leaves out is empty or false. For "found" there is a difference: left out, nobody
 * searches; an empty list is a search without a match.
 */
type Evening = {
  queues?: Partial<Record<QueueTabKey, string[]>>;
  closed?: string[];
  found?: string[];
  address?: string;
  isLoading?: boolean;
  isTablet?: boolean;
};

/**
 * The status must fit the queue, since followQueue works out a selected order's tab from the order
 * itself and not from the list it is in.
 */
const STATUS = { new: "PLACED", preparing: "PREPARING", ready: "READY_FOR_PICKUP" };

/** Where the focus comes to rest, as the screen draws itself until nothing changes. */
function settle(start: QueueFocus, evening: Evening) {
  const list = (key: QueueTabKey) =>
    (evening.queues?.[key] ?? []).map((orderNumber) =>
      exampleOrder({ orderNumber, status: STATUS[key] }),
    );
  // Built once, before the loop, so the situation stands still while the focus moves.
  const queues = { new: list("new"), preparing: list("preparing"), ready: list("ready") };
  const closed = (evening.closed ?? []).map((orderNumber) =>
    exampleOrder({ orderNumber, status: "COMPLETED" }),
  );
  const { found } = evening;
  let focus = start;
  // One change can take several steps. When the address names another tab, the first step changes
  // the tab and drops the selection, the second selects an order and the third finds nothing to
  // change. Ten leaves room to spare and stops two rules that undo each other.
  for (let draws = 0; draws < 10; draws += 1) {
    // Read anew at each step, because the step before may have changed the tab.
    const tab = queues[focus.tab];
    const next = followQueue(focus, {
      addressTab: evening.address ?? "",
      isLoading: evening.isLoading ?? false,
      queues,
      orders: [...queues.new, ...queues.preparing, ...queues.ready, ...closed],
      visible: found ? tab.filter((order) => found.includes(order.orderNumber)) : tab,
      isSearching: found !== undefined,
      isTablet: evening.isTablet ?? false,
    });
    // Compares records, not contents: followQueue must return the very same object when nothing
    // changes, or this never ends well.
    if (next === focus) return { tab: focus.tab, selected: focus.selected, focus };
    focus = next;
  }
  throw new Error("The focus never comes to rest.");
}

/**
 * A focus whose tab was chosen, so the rule that opens the first queue with orders stays out of
 * these cases.
 */
const inTab = (tab: QueueTabKey, selected: string | null = null): QueueFocus => ({
  ...NEW_FOCUS,
  tab,
  selected,
  isChosen: true,
});

// The first choice marks the tab as chosen; that is why C, in an earlier tab, doesn't pull the
// focus back.
test("the first queue with orders opens once loading has ended, and later orders don't change it", () => {
  const queues = { preparing: ["A", "B"] };
  expect(settle(NEW_FOCUS, { queues, isLoading: true }).tab).toBe("new");
  const opened = settle(NEW_FOCUS, { queues });
  expect(opened.tab).toBe("preparing");
  expect(settle(opened.focus, { queues: { new: ["C"], ...queues } }).tab).toBe("preparing");
});

// With all queues empty nothing is marked as chosen, so the first order may still decide.
test("an evening that begins without orders opens the queue of the first one", () => {
  const empty = settle(NEW_FOCUS, {});
  expect(empty.tab).toBe("new");
  expect(settle(empty.focus, { queues: { ready: ["A"] } }).tab).toBe("ready");
});

// "history" is no tab of the queue, so the usual choice applies and opens the first queue with
// orders.
test("the address chooses the tab, also away from an order that is selected", () => {
  const queues = { new: ["A"], ready: ["B"] };
  expect(settle(NEW_FOCUS, { queues, address: "ready" }).tab).toBe("ready");
  expect(settle(NEW_FOCUS, { queues, address: "history" }).tab).toBe("new");
  const onTablet = settle(inTab("new", "A"), { queues, address: "ready", isTablet: true });
  expect(onTablet).toMatchObject({ tab: "ready", selected: "B" });
});

test.each<{
  what: string;
  from: QueueFocus;
  now: Evening;
  tab: QueueTabKey;
  selected: string | null;
}>([
  {
    what: "shows the first order when none is selected",
    from: inTab("new"),
    now: { queues: { new: ["A", "B"] } },
    tab: "new",
    selected: "A",
  },
  {
    what: "keeps the selected order when others come in before it",
    from: inTab("new", "B"),
    now: { queues: { new: ["A", "B"] } },
    tab: "new",
    selected: "B",
  },
  {
    what: "follows an order that was accepted to its next tab",
    from: inTab("new", "B"),
    now: { queues: { new: ["A"], preparing: ["C", "B"] } },
    tab: "preparing",
    selected: "B",
  },
  {
    what: "goes on to the next order when the selected one is done",
    from: inTab("ready", "B"),
    now: { queues: { new: ["C"], ready: ["A"] }, closed: ["B"] },
    tab: "ready",
    selected: "A",
  },
  {
    what: "has nothing to show when the last order is gone",
    from: inTab("ready", "B"),
    now: { queues: { new: ["C"] } },
    tab: "ready",
    selected: null,
  },
  {
    what: "shows the first match when a search hides the selected order",
    from: inTab("new", "A"),
    now: { queues: { new: ["A", "B", "C"] }, found: ["B", "C"] },
    tab: "new",
    selected: "B",
  },
])("a tablet $what", ({ from, now, tab, selected }) => {
  expect(settle(from, { ...now, isTablet: true })).toMatchObject({ tab, selected });
});

// In both cases B takes A's place. What differs is whether A is still in the tab: gone, it made
// room by itself; hidden, staff were looking for another.
test("an order that leaves during a search makes room by itself, one that the search hides doesn't", () => {
  const search = (preparing: string[]) =>
    settle(inTab("preparing", "A"), { queues: { preparing }, found: ["B"], isTablet: true }).focus;
  expect(search(["B"])).toMatchObject({ selected: "B", cameUpByItself: true });
  expect(search(["A", "B"])).toMatchObject({ selected: "B", cameUpByItself: false });
});

test("a phone selects nothing by itself", () => {
  expect(settle(inTab("new"), { queues: { new: ["A"] } }).selected).toBeNull();
});
