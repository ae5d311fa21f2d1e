/*
 * Checks how long a failure's toast stays: `run` shows it when the work rejects and hides it at
 * the next press. Each save waits in `attempts` until the test settles it by hand.
 */
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Button } from "react-native";
import { useOneAtATime } from "./use-one-at-a-time";

const attempts: PromiseWithResolvers<void>[] = [];

function Editor() {
  const { run } = useOneAtATime();
  const save = () => {
    const attempt = Promise.withResolvers<void>();
    attempts.push(attempt);
    return attempt.promise;
  };
  return <Button title="Save" onPress={() => run(save)} />;
}

test("a failure is told only until staff try again", async () => {
  await render(
    <SuiteToastProvider>
      <Editor />
    </SuiteToastProvider>,
  );
  const save = () => fireEvent.press(screen.getByRole("button", { name: "Save" }));
  const failure = () => screen.queryByText("No such dish");

  await save();
  await act(async () => attempts[0]?.reject(new Error("No such dish")));
  expect(failure()).toBeOnTheScreen();
  await save();
  // The second save is still pending, so it was the press that took the toast away, not an
  // outcome.
  expect(failure()).toBeNull();
  await act(async () => attempts[1]?.reject(new Error("No such dish")));
  expect(failure()).toBeOnTheScreen();
});
