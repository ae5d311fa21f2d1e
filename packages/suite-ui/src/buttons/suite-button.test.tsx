/*
 * Checks how a button behaves while it is blocked and what a press does when it isn't: the
 * disabled and busy states, the late dimming of a wait, the guard against double presses and the
 * haptic of each variant. The haptics module is mocked, so the feel of a press is judged by the
 * call that it makes.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { suiteHaptic } from "../signals/haptics";
import { SuiteButton, type SuiteButtonVariant } from "./suite-button";

jest.mock("../signals/haptics", () => ({ suiteHaptic: jest.fn() }));

test.each([
  { loading: true, opacity: undefined },
  { disabled: true, opacity: 0.5 },
  { loading: true, disabled: true, opacity: undefined },
])("a button that is $loading loading, $disabled disabled takes no presses", async (state) => {
  // `opacity` is what the row expects, so it is taken out before the rest goes to the button as
  // props.
  const { opacity, ...props } = state;
  const onPress = jest.fn();
  await render(<SuiteButton label="Accept" onPress={onPress} {...props} />);
  const button = screen.getByRole("button", { name: "Accept" });
  await userEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button).toBeDisabled();
  expect(button.props.accessibilityState).toMatchObject({ busy: !!props.loading });
  if (opacity) expect(button).toHaveStyle({ opacity });
  else expect(button).not.toHaveStyle({ opacity: 0.5 });
});

test("a button that waits for a moment looks as always, and shows a longer wait", async () => {
  // The fake clock still moves on with real time, so awaited steps that rely on timers can finish.
  jest.useFakeTimers({ advanceTimers: true });
  await render(<SuiteButton label="Accept" waiting />);
  const button = screen.getByRole("button", { name: "Accept" });
  expect(button).toBeDisabled();
  expect(button).not.toHaveStyle({ opacity: 0.5 });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(button).toHaveStyle({ opacity: 0.5 });
  jest.useRealTimers();
});

// No `pressCooldownMs` is given, so this rests on the button's default of 500 ms.
test("a second press right after the first is taken for a slip", async () => {
  const onPress = jest.fn();
  await render(<SuiteButton label="Accept" onPress={onPress} />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("button"));
  await user.press(screen.getByRole("button"));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The last row forces in a variant outside the type: it falls back to the primary look, hence the
// light haptic.
test.each<[SuiteButtonVariant, string]>([
  ["primary", "light"],
  ["ghost", "light"],
  ["destructive", "medium"],
  ["unheard-of" as SuiteButtonVariant, "light"],
])("a press on a %s button feels %s", async (variant, haptic) => {
  await render(<SuiteButton label="Cancel order" variant={variant} />);
  await userEvent.press(screen.getByRole("button"));
  expect(suiteHaptic).toHaveBeenLastCalledWith(haptic);
});
