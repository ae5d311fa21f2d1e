/*
 * Puts a pane at a known place above an open keyboard, all by mocks, and checks the room beneath
 * its content before and after the keyboard goes.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Keyboard, Text, View } from "react-native";
import { SuiteKeyboardPane } from "./suite-keyboard-pane";

type Place = (left: number, top: number, width: number, height: number) => void;

test("a pane in the middle of the window stands above a keyboard that was open before it", async () => {
  const measure = (tell: Place) => tell(500, 160, 700, 600);
  jest.spyOn(View.prototype as never, "measureInWindow").mockImplementation(measure as never);
  jest.spyOn(Keyboard, "isVisible").mockReturnValue(true);
  jest
    .spyOn(Keyboard, "metrics")
    .mockReturnValue({ screenX: 0, screenY: 450, width: 1280, height: 350 });
  // Watched from before the first drawing, so that the listener added then can be found and called
  // by hand.
  const listen = jest.spyOn(Keyboard, "addListener");
  await render(
    <SuiteKeyboardPane>
      <Text>Pickup code</Text>
    </SuiteKeyboardPane>,
  );
  const pane = () => screen.getByText("Pickup code").parent;
  // Nothing is really laid out in a test, so the event that makes the pane measure itself has to
  // be sent.
  await fireEvent(pane() as never, "layout");
  // The pane ends at 160 + 600 = 760 and the keyboard begins at 450, which covers 310.
  expect(pane()).toHaveStyle({ paddingBottom: 310 });

  const hide = listen.mock.calls.find(([event]) => event === "keyboardDidHide")?.[1];
  await act(async () => hide?.({} as never));
  expect(pane()).toHaveStyle({ paddingBottom: 0 });
});
