/*
 * Checks where toasts stand above the bars, sheets and keyboard, and that the bar registry reports
 * the highest bar left.
 */
import { trackBarHeights } from "./bar-heights";
import { suiteToastBottomOffset } from "./toast-bottom-offset";

/**
 * The clearance of 82 is what `ToastColumn` works out for an inset of 24: 46 for the button, 12
 * and 24. With the gap of 8 a bare screen gives 90.
 */
const bare = {
  navigationHeight: 0,
  stickyHeight: 0,
  overlayHeight: 0,
  systemInset: 24,
  minimumActionClearance: 82,
  gap: 8,
  keyboardVisible: false,
  keyboardHeight: 0,
};

test.each([
  ["a bare screen", {}, 90],
  ["a tab bar and a sticky bar", { navigationHeight: 72, stickyHeight: 80 }, 160],
  ["a keyboard that the window shrank for", { navigationHeight: 72, keyboardVisible: true }, 32],
  ["a keyboard over the window", { keyboardVisible: true, keyboardHeight: 300 }, 308],
  ["a sheet", { overlayHeight: 400 }, 408],
  [
    "a sheet on the keyboard",
    { overlayHeight: 400, keyboardVisible: true, keyboardHeight: 300 },
    708,
  ],
  ["heights that make no sense", { navigationHeight: Number.NaN, stickyHeight: -50 }, 90],
])("over %s toasts keep clear of it", (_what, around, offset) => {
  // Each case changes only what it names: bars of 72 and 80 make 152, more than 82, and the gap
  // brings it to 160.
  expect(suiteToastBottomOffset({ ...bare, ...around })).toBe(offset);
});

test("of two bars the higher counts, until it goes", () => {
  const onHighest = jest.fn();
  const bars = trackBarHeights(onHighest);
  bars.set("tabs", 60);
  bars.set("rail", 72);
  expect(onHighest).toHaveBeenLastCalledWith(72);
  bars.remove("rail");
  expect(onHighest).toHaveBeenLastCalledWith(60);
  bars.remove("tabs");
  expect(onHighest).toHaveBeenLastCalledWith(0);
});
