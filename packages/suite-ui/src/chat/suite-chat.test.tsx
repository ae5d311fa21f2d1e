/*
 * Checks the chat as a user meets it: sending, typing during a send, text kept by an owner, and
 * the notice of new messages. The tests render SuiteChat with small helpers and rerender it with
 * changed props, as an owner would. No real layout happens here, so the scroll tests report
 * heights and offsets by hand. The last table checks metaLine by itself.
 */
import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { Platform } from "react-native";
import { defaultFormatTimestamp, metaLine, type SuiteChatMessage } from "./chat-message";
import { SuiteChat, type SuiteChatProps } from "./suite-chat";

const hello: SuiteChatMessage = { id: "1", text: "Hello", senderName: "Mina" };
const chat = (props: Partial<SuiteChatProps> = {}) => (
  <SuiteChat messages={[hello]} onSend={jest.fn()} {...props} />
);
const sendButton = () => screen.getByRole("button", { name: "Send" });

test("a message leaves without blanks around it, and only one at a time", async () => {
  const onSend = jest.fn();
  await render(chat({ onSend, quickReplies: ["Thank you"] }));
  const user = userEvent.setup();
  // These blanks stay in the field, so the text sent later has blanks on both sides to lose.
  await user.type(screen.getByLabelText("Message"), "  ");
  expect(sendButton()).toBeDisabled();
  await user.type(screen.getByLabelText("Message"), "On its way ");
  await user.press(sendButton());
  expect(onSend).toHaveBeenLastCalledWith("On its way");
  expect(screen.getByLabelText("Message")).toHaveDisplayValue("");

  await screen.rerender(chat({ onSend, quickReplies: ["Thank you"], sending: true }));
  expect(sendButton()).toBeDisabled();
  expect(screen.getByRole("button", { name: "Thank you" })).toBeDisabled();
  // Both the send button and the quick reply have to be gone, not just disabled.
  await screen.rerender(chat({ readOnly: true, quickReplies: ["Thank you"] }));
  expect(screen.queryByRole("button")).toBeNull();
});

test("the phone's keyboard stays for the next message, but nothing is typed while one leaves", async () => {
  // Replaced before the render, because the composer reads the platform while it renders.
  jest.replaceProperty(Platform, "OS", "android");
  const onComposerChange = jest.fn();
  await render(chat({ composerValue: "Hi", onComposerChange, sending: true }));
  const field = screen.getByLabelText("Message");
  // The keyboard closes once a field is not editable.
  expect(field).toHaveProp("editable", true);
  // Editable for the keyboard's sake, yet announced as disabled.
  expect(field).toBeDisabled();
  // Calls the field's handler directly, so that the composer's own guard is what gets tested.
  await act(() => field.props.onChangeText("Hi t"));
  expect(onComposerChange).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test("an owner's text stays until the owner changes it", async () => {
  const onComposerChange = jest.fn();
  await render(chat({ composerValue: "Hi", onComposerChange }));
  await userEvent.setup().press(sendButton());
  expect(screen.getByLabelText("Message")).toHaveDisplayValue("Hi");
  await fireEvent.changeText(screen.getByLabelText("Message"), "Hi there");
  expect(onComposerChange).toHaveBeenCalledWith("Hi there");
});

/**
 * The window is 400 high, so what lies below is height - y - 400: with the default height, an
 * offset of 580 leaves 20.
 */
const scrollTo = (y: number, height = 1000) =>
  fireEvent.scroll(screen.getByText("Hello"), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 300, height },
      layoutMeasurement: { width: 300, height: 400 },
    },
  });
/**
 * Stands for the list's report that its rows have been measured, which the pinning compares with
 * the height in scroll events.
 */
const hasHeight = (height: number) =>
  fireEvent(screen.getByText("Hello"), "contentSizeChange", 300, height);
const pill = () => screen.queryByRole("button", { name: "New messages" });
/**
 * The ids depend on the position alone, so answers(2) holds the message of answers(1) and one
 * more.
 */
const answers = (count: number) =>
  Array.from({ length: count }, (_, at) => ({ id: `answer ${at}`, text: "Yes" }));

test("a long chat that is still being drawn is not taken for one that was scrolled up", async () => {
  await render(chat());
  await hasHeight(1000);
  // 1000 is left below, but the content height differs from the 1000 reported before. The event
  // must therefore not unpin the list.
  await scrollTo(600, 2000);
  await hasHeight(2000);
  await screen.rerender(chat({ messages: [hello, ...answers(1)] }));
  expect(pill()).toBeNull();
});

test("whoever has scrolled up is told of new messages, and left alone", async () => {
  await render(chat());
  await hasHeight(1000);
  // 20 left below still counts as being at the end, so the next message brings no pill.
  await scrollTo(580);
  await screen.rerender(chat({ messages: [hello, ...answers(1)] }));
  expect(pill()).toBeNull();

  await fireEvent(screen.getByText("Hello"), "scrollBeginDrag");
  // Now 400 is left below at an unchanged height, which unpins the list. The pill still waits for
  // a message to come.
  await scrollTo(200);
  expect(pill()).toBeNull();
  await screen.rerender(chat({ messages: [hello, ...answers(2)] }));
  expect(pill()).toBeOnTheScreen();
  // Coming back to 10 from the end clears the notice without a press on the pill.
  await scrollTo(590);
  expect(pill()).toBeNull();
});

// A message's own label wins over the status word, text that is no date is shown as it is, and a
// number that is no date gives nothing. The date-time names no zone and is read as local time, so
// it gives 09:05 on any machine.
test.each([
  { message: { status: "failed" }, meta: "Failed" },
  { message: { status: "failed", statusLabel: "Not sent" }, meta: "Not sent" },
  { message: { timestamp: "2026-05-08T09:05:00", status: "sent" }, meta: "09:05 · Sent" },
  { message: { timestamp: "a moment ago" }, meta: "a moment ago" },
  { message: { timestamp: Number.NaN }, meta: "" },
] as const)("$message reads $meta", ({ message, meta }) => {
  const words = { sending: "Sending", sent: "Sent", failed: "Failed" };
  expect(metaLine({ ...hello, ...message }, defaultFormatTimestamp, words)).toBe(meta);
});
