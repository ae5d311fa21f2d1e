/*
 * Checks the edit rules for a code first as plain functions, then through the rendered field with
 * an owner that keeps the code in state. The function tests compare both the new code and the box
 * to focus; the field tests look at what the boxes show.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { enterDigits, eraseBefore } from "./otp-digits";
import { SuiteOtpField } from "./suite-otp-field";

// With six boxes the focus stops at index 5, as when "9" completes "48215". Text without a digit
// erases, so "a" in box 1 of "1234" leaves "134". Two or more digits replace the whole code, so
// "27" in that box leaves just "27", and a seventh digit is cut off.
test.each([
  { digits: "", box: 0, text: "4", code: "4", focus: 1 },
  { digits: "48215", box: 5, text: "9", code: "482159", focus: 5 },
  { digits: "12", box: 4, text: "3", code: "123", focus: 5 },
  { digits: "1234", box: 1, text: "", code: "134", focus: 1 },
  { digits: "1234", box: 1, text: "a", code: "134", focus: 1 },
  { digits: "1234", box: 1, text: "27", code: "27", focus: 2 },
  { digits: "", box: 3, text: "12 34", code: "1234", focus: 4 },
  { digits: "9", box: 0, text: "G-482 159 7", code: "482159", focus: 5 },
])('"$text" in box $box of "$digits" gives $code', ({ digits, box, text, code, focus }) => {
  expect(enterDigits(digits, box, text, 6)).toEqual({ code, focus });
});

test("going back from an empty box erases the digit before it", () => {
  expect(eraseBefore("123", 3)).toEqual({ code: "12", focus: 2 });
  // Box 4 lies beyond the end of the code, so nothing is erased and the focus just moves back by
  // one.
  expect(eraseBefore("12", 4)).toEqual({ code: "12", focus: 3 });
});

function Code({ start = "" }) {
  const [code, setCode] = useState(start);
  return (
    <SuiteOtpField
      value={code}
      onChange={setCode}
      accessibilityDigitLabel={(position, length) => `Digit ${position} of ${length}`}
    />
  );
}
const box = (position: number) => screen.getByLabelText(`Digit ${position} of 6`);
const shown = () => [1, 2, 3, 4, 5, 6].map((position) => box(position).props.value).join("");

test("each box holds one digit of what its owner has, and the backspace key walks back", async () => {
  // The owner's text is reduced to its digits, 4821, before it is spread over the boxes.
  await render(<Code start="4-8 2x1" />);
  expect(box(3)).toHaveDisplayValue("2");
  const press = (position: number) =>
    fireEvent(box(position), "keyPress", { nativeEvent: { key: "Backspace" } });
  // The fourth box holds the 1, so the key press alone changes nothing. The fifth is empty, so the
  // same key there erases the 1 before it.
  await press(4);
  expect(shown()).toBe("4821");
  await press(5);
  expect(shown()).toBe("482");
  await fireEvent.changeText(box(1), "482159");
  expect(shown()).toBe("482159");
});

test("a code with a blank after each digit isn't cut off before it is read", async () => {
  await render(<Code />);
  // Six digits with blanks between them make 11 characters, so a limit of six would cut the pasted
  // text after its third digit.
  expect(box(1).props.maxLength).toBeGreaterThanOrEqual("4 8 2 1 5 9".length);
});
