/*
 * Renders SuiteField and checks it through what a user or screen reader meets: labels, roles,
 * hints and the props that reach the text input. Rerendering with other props stands for a form
 * that changes around a mounted field. Two cases call the input's handlers with chosen text, to
 * cover pasted line ends and a return key that comes together with the last letters.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from "@testing-library/react-native";
import { createRef, useState } from "react";
import { StyleSheet, type TextInputInstance } from "react-native";
import { SuiteField, type SuiteFieldProps } from "./suite-field";

const password: SuiteFieldProps = {
  label: "Password",
  secureTextEntry: true,
  revealPasswordLabel: "Show password",
  hidePasswordLabel: "Hide password",
};

test("a password can be shown and hidden, and starts hidden each time", async () => {
  await render(<SuiteField {...password} />);
  const input = screen.getByLabelText("Password");
  expect(input).toHaveProp("secureTextEntry", true);

  await userEvent.press(screen.getByRole("button", { name: "Show password" }));
  expect(input).toHaveProp("secureTextEntry", false);
  expect(screen.getByRole("button", { name: "Hide password" })).toBeSelected();

  // The field stays mounted, so its state outlives the change; unless it is reset, the password
  // would come back readable.
  await screen.rerender(<SuiteField {...password} secureTextEntry={false} />);
  await screen.rerender(<SuiteField {...password} />);
  expect(input).toHaveProp("secureTextEntry", true);
});

test("the focus doesn't raise a password above the control that shows it", async () => {
  await render(<SuiteField {...password} />);
  const input = screen.getByLabelText("Password");
  await fireEvent(input, "focus");
  const heightOf = ({ props }: typeof input) => StyleSheet.flatten(props.style).elevation;
  expect(heightOf(input)).toBeGreaterThan(0);
  // Equal heights will do, because the button comes after the input among its siblings and is then
  // painted over it. Here both are 1.
  expect(heightOf(screen.getByRole("button"))).toBeGreaterThanOrEqual(heightOf(input));
});

test("without both of its labels there is no control to show a password", async () => {
  // An empty label counts as a missing one.
  await render(<SuiteField {...password} hidePasswordLabel="" />);
  expect(screen.queryByRole("button")).toBeNull();
});

test("an error is read out, and again with the field", async () => {
  await render(<SuiteField label="Price" accessibilityHint="In pounds" />);
  expect(screen.getByLabelText("Price")).toHaveProp("accessibilityHint", "In pounds");
  await screen.rerender(<SuiteField label="Price" accessibilityHint="In pounds" error="Too low" />);
  const error = screen.getByRole("alert");
  expect(error).toHaveTextContent("Too low");
  // A phone reads out only what changes in a region that was there before.
  expect(error).toHaveProp("accessibilityLiveRegion", "none");
  // The region is first drawn as "none" and turns "polite" later, hence the wait.
  await waitFor(() => expect(error).toHaveProp("accessibilityLiveRegion", "polite"));
  expect(screen.getByLabelText("Price")).toHaveProp("accessibilityHint", "Too low");
});

test("a field that can't be edited says so, and its password stays hidden", async () => {
  await render(<SuiteField {...password} editable={false} />);
  expect(screen.getByLabelText("Password")).toBeDisabled();
  // The control is still there but disabled, so the press must change nothing.
  await userEvent.press(screen.getByRole("button", { name: "Show password" }));
  expect(screen.getByLabelText("Password")).toHaveProp("secureTextEntry", true);
});

test("a form can move the focus to the field", async () => {
  const field = createRef<TextInputInstance>();
  await render(<SuiteField ref={field} label="Name" />);
  expect(field.current).toHaveProperty("focus");
});

// In the first row the text splits into "Pizza", "Margherita" and an empty end, which is dropped
// before the rest is joined with a blank. The second row must arrive untouched, its last line end
// included.
test.each([
  { multiline: false, text: "Pizza\r\nMargherita\n", heard: "Pizza Margherita" },
  { multiline: true, text: "No nuts\nRing twice\n", heard: "No nuts\nRing twice\n" },
])("pasted lines stay apart only in a field of several lines: $multiline", async (row) => {
  const hear = jest.fn();
  await render(<SuiteField label="Name" multiline={row.multiline} onChangeText={hear} />);
  await fireEvent.changeText(screen.getByLabelText("Name"), row.text);
  expect(hear).toHaveBeenCalledWith(row.heard);
});

test("the return key sends the letters that a busy app hears of at the same time", async () => {
  const send = jest.fn();
  function Form() {
    const [text, setText] = useState("Pizz");
    return (
      <SuiteField
        label="Name"
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => send(text)}
      />
    );
  }
  await render(<Form />);
  // Both handlers come from one drawing, in which the form's text is still "Pizz". Calling them
  // inside one act leaves no drawing between them.
  const { onChangeText, onSubmitEditing } = screen.getByLabelText("Name").props;
  await act(() => {
    onChangeText("Pizza");
    onSubmitEditing({ nativeEvent: { text: "Pizza" } });
  });
  // Comparing the whole list of calls also proves that the key is sent once, and not first with
  // "Pizz".
  expect(send.mock.calls).toEqual([["Pizza"]]);
});
