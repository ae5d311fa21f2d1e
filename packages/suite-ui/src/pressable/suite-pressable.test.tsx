/*
 * Checks the pressable through its rendered control: cooldown and haptic, the guard against a
 * quick second tap on another control, disabling, the pressed look and reduced motion. The last
 * two tests call the browser helpers directly. The tap guard keeps the last counted tap in module
 * state that outlives a test, so the menu tests set their touch times far apart.
 */
import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { AccessibilityInfo, type AccessibilityRole, type KeyDownEvent, Text } from "react-native";
import { suiteHaptic } from "../signals/haptics";
import { browserAccessibility, pressWithKey } from "./browser-accessibility";
import { SuitePressable, type SuitePressableProps } from "./suite-pressable";

jest.mock("../signals/haptics", () => ({ suiteHaptic: jest.fn() }));

const Accept = (props: SuitePressableProps) => (
  <SuitePressable {...props}>
    <Text>Accept</Text>
  </SuitePressable>
);
/**
 * Looks the control up anew on each call, so that a test reads the props of the latest render.
 */
const control = () => screen.getByRole("button", { name: "Accept" });

// Brings back the real clock and the reduced motion query, so that a mocked one doesn't reach the
// next test.
afterEach(() => jest.restoreAllMocks());

test("a press plays its haptic, then acts; one too soon after does neither", async () => {
  const clock = jest.spyOn(Date, "now");
  const did: unknown[] = [];
  jest.mocked(suiteHaptic).mockImplementation((kind) => void did.push(kind));
  await render(<Accept haptic="light" pressCooldownMs={500} onPress={() => did.push("press")} />);
  // The cooldown runs from the last accepted press, and its exact end is enough. After 10,000, the
  // press at 10,300 is refused and 10,500 is taken, so the refused one didn't restart the time.
  // 10,900 comes 400 after that and is refused, 11,000 is taken. 4000 lies before the last press
  // and counts all the same, then blocks 4100.
  const acceptedAt = [];
  // The last two come after the clock was set back.
  for (const now of [10_000, 10_300, 10_500, 10_900, 11_000, 4000, 4100]) {
    clock.mockReturnValue(now);
    did.length = 0;
    await fireEvent.press(control());
    if (did.length > 0) acceptedAt.push(now);
    // Either both happen, the haptic first, or neither does.
    expect(did).toEqual(did.length > 0 ? ["light", "press"] : []);
  }
  expect(acceptedAt).toEqual([10_000, 10_500, 11_000, 4000]);
});

/**
 * Moves on by ten seconds per rendered menu, so a tap remembered from an earlier test is too old
 * to make the next one count as a second tap.
 */
let touchedAt = 0;

async function renderMenu(menu?: SuitePressableProps) {
  touchedAt += 10_000;
  const onPress = jest.fn();
  await render(
    <>
      <SuitePressable {...menu} accessibilityLabel="Menu" onPress={() => onPress("Menu")} />
      <SuitePressable accessibilityLabel="Delete" onPress={() => onPress("Delete")} />
    </>,
  );
  return onPress;
}

/**
 * The name serves as currentTarget, by which the guard tells controls apart. The place defaults to
 * 100, 100 because the guard lets a press at 0, 0 through as one from a key or a screen reader.
 */
const tap = (name: string, { x = 100, y = 100, ms = 0 } = {}) =>
  fireEvent.press(screen.getByRole("button", { name }), {
    currentTarget: name,
    nativeEvent: { pageX: x, pageY: y, timestamp: touchedAt + ms },
  });

// The first tap falls on Menu at 100, 100. A second one is dropped less than 500 ms later and up
// to 32 points away, so 499 and 132 are refused while 500 and 133 count.
test.each([
  { second: "on another control, 499 ms later", tap: { ms: 499 }, counts: false },
  { second: "on another control, 500 ms later", tap: { ms: 500 }, counts: true },
  { second: "on another control, 32 points away", tap: { x: 132 }, counts: false },
  { second: "on another control, 33 points away", tap: { x: 133 }, counts: true },
  { second: "on the same control", on: "Menu", counts: true },
  { second: "by a key or a screen reader", tap: { x: 0, y: 0 }, counts: true },
])("a second press $second counts: $counts", async ({ on = "Delete", tap: second, counts }) => {
  const onPress = await renderMenu();
  await tap("Menu");
  await tap(on, second);
  expect(onPress.mock.calls).toEqual(counts ? [["Menu"], [on]] : [["Menu"]]);
});

test("who taps on in a steady rhythm is heard half a second after the last press that counted", async () => {
  // Menu's second tap falls into its long cooldown and must not renew the guard's record. Delete
  // at 400 is thus measured from the press at 0 and refused; at 600 it is late enough, and at 800
  // it follows a press on itself. Had the tap at 200 been recorded, 600 would be refused too.
  const onPress = await renderMenu({ pressCooldownMs: 10_000 });
  await tap("Menu");
  await tap("Menu", { ms: 200 });
  await tap("Delete", { ms: 400 });
  expect(onPress.mock.calls).toEqual([["Menu"]]);
  await tap("Delete", { ms: 600 });
  await tap("Delete", { ms: 800 });
  expect(onPress.mock.calls).toEqual([["Menu"], ["Delete"], ["Delete"]]);
});

// Either source is enough to disable the control, even when the other says false.
test.each<SuitePressableProps>([
  { disabled: true, accessibilityState: { disabled: false } },
  { disabled: false, accessibilityState: { disabled: true } },
])("a control with %j is disabled and says so", async (props) => {
  const heard = jest.fn();
  await render(<Accept {...props} onPress={heard} onPressIn={heard} onPressOut={heard} />);
  await userEvent.press(control());
  expect(control()).toBeDisabled();
  expect(heard).not.toHaveBeenCalled();
});

test("a finger presses the control down until it leaves or the control is disabled", async () => {
  const pressed = { opacity: 0.94, transform: [{ scale: 0.985 }] };
  const { rerender } = await render(<Accept />);
  await fireEvent(control(), "pressIn");
  expect(control()).toHaveStyle(pressed);
  await fireEvent(control(), "pressOut");
  expect(control()).not.toHaveStyle(pressed);

  // No pressOut comes this time. Disabling must itself end the pressed state, or the control would
  // look held down once it is enabled again.
  await fireEvent(control(), "pressIn");
  await rerender(<Accept disabled />);
  await rerender(<Accept />);
  expect(control()).not.toHaveStyle(pressed);
});

test("a control that is disabled under the finger does nothing when it lifts", async () => {
  const onPress = jest.fn();
  const touch = {
    persist: () => {},
    currentTarget: { measure: () => {} },
    nativeEvent: { pageX: 5, pageY: 5 },
  };
  const { rerender } = await render(<Accept onPress={onPress} />);
  // The responder props are called directly so that the control can be disabled between the start
  // of the touch and its end.
  await act(() => control().props.onResponderGrant(touch));
  await rerender(<Accept onPress={onPress} disabled />);
  await act(() => control().props.onResponderRelease(touch));
  expect(onPress).not.toHaveBeenCalled();

  // The same touch without the disabling gives one press, which shows that the silence above came
  // from the disabling and not from the made-up event.
  await rerender(<Accept onPress={onPress} />);
  await act(() => control().props.onResponderGrant(touch));
  await act(() => control().props.onResponderRelease(touch));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("with reduced motion a press only acts", async () => {
  jest.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValue(true);
  const onPress = jest.fn();
  await render(<Accept onPress={onPress} />);
  await fireEvent(control(), "pressIn");
  expect(control()).not.toHaveStyle({ opacity: 0.94 });
  await fireEvent.press(control());
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a browser hears only what the role allows", () => {
  const state = { checked: true, selected: true, expanded: false, disabled: false };
  const value = { min: 0, max: 10, now: 4 };
  // Attributes left undefined are dropped, so the list holds what the role lets through. The state
  // is both checked and selected, yet a button gets neither, a switch the first and a tab the
  // second.
  const hear = (role: AccessibilityRole) =>
    Object.entries(browserAccessibility(role, state, value))
      .filter(([, each]) => each !== undefined)
      .map(([name]) => name);
  expect(hear("button")).toEqual(["aria-disabled", "aria-expanded"]);
  expect(hear("switch")).toEqual(["aria-checked", "aria-disabled", "aria-expanded"]);
  expect(hear("tab")).toEqual(["aria-disabled", "aria-expanded", "aria-selected"]);
  expect(hear("adjustable")).toContain("aria-valuenow");
});

// The number counts the clicks that the helper adds itself. Space on a button and Enter on a
// checkbox don't match its table of keys and add none. A held key adds none either, so a long
// press of Enter doesn't act again and again.
test.each([
  { role: "checkbox", key: " ", presses: 1 },
  { role: "checkbox", key: " ", repeat: true, presses: 0 },
  { role: "checkbox", key: "Enter", presses: 0 },
  { role: "button", key: " ", presses: 0 },
  { role: "button", key: "Enter", presses: 1 },
  { role: "button", key: "Enter", repeat: true, presses: 0 },
  { role: "link", key: "Enter", presses: 1 },
])("$key on a $role adds $presses presses to the toolkit's own", ({ role, presses, ...key }) => {
  const click = jest.fn();
  const event = { nativeEvent: key, currentTarget: { role, click }, preventDefault: jest.fn() };
  pressWithKey(event as unknown as KeyDownEvent);
  expect(click).toHaveBeenCalledTimes(presses);
});
