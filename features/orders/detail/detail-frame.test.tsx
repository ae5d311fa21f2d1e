/*
 * Renders an embedded frame with a footer, gives it a made-up place in the window, reports a
 * keyboard and expects the footer's parent to be padded by the height that is covered. The layout
 * events come before the keyboard's, so that the column's place is known when the keyboard
 * appears.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Keyboard, Text, View } from "react-native";
import { DetailFrame } from "./detail-frame";

type Place = (left: number, top: number, width: number, height: number) => void;

test("beside the queue, too, an order's button stands above the keyboard", async () => {
  const listen = jest.spyOn(Keyboard, "addListener");
  // The column begins at 160 and is 600 high, so a keyboard whose top is at 450 covers 160 + 600 -
  // 450 = 310 of it.
  const measure = (tell: Place) => tell(500, 160, 700, 600);
  jest.spyOn(View.prototype as never, "measureInWindow").mockImplementation(measure as never);
  await render(
    <DetailFrame isEmbedded footer={<Text>Verify</Text>}>
      <Text>Pickup code</Text>
    </DetailFrame>,
  );

  const column = screen.getByText("Verify").parent;
  await fireEvent(column?.parent as never, "layout");
  const layout = { x: 0, y: 0, width: 700, height: 600 };
  await fireEvent(column as never, "layout", { nativeEvent: { layout }, persist: () => {} });
  for (const [event, listener] of listen.mock.calls) {
    // Fits keyboardWillShow as well as keyboardDidShow, so the test doesn't depend on which one is
    // listened to; listeners for hiding are skipped.
    if (!event.endsWith("Show")) continue;
    await act(async () => listener({ endCoordinates: { screenY: 450 } } as never));
  }
  // The column ends at 760.
  expect(screen.getByText("Verify").parent).toHaveStyle({ paddingBottom: 310 });
});
