/*
 * Makes a child crash on demand and checks what the boundary then does: show the crash screen,
 * hide the splash screen, report the error and build the child anew, by the button or by its
 * timer. The tests steer the child through fault, and the number it shows tells whether it was
 * mounted anew.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { hideAsync } from "expo-splash-screen";
import { useState } from "react";
import { Text } from "react-native";
import { RootErrorBoundary } from "./root-error-boundary";
import { reportClientError } from "./telemetry";

jest.mock("expo-splash-screen", () => ({ hideAsync: jest.fn(async () => {}) }));
jest.mock("./telemetry", () => ({ reportClientError: jest.fn(async () => {}) }));

/**
 * A list, so that undefined can be thrown too: [undefined] throws it, while [] throws nothing.
 */
let fault: unknown[] = [];
let visits = 0;

function Kitchen() {
  "use no memo";
  // State is set up once for a mount, so a rerender keeps the number and a remount raises it.
  const [visit] = useState(() => {
    visits += 1;
    return visits;
  });
  for (const thrown of fault) throw thrown;
  return <Text>{`Visit ${visit}`}</Text>;
}

function App() {
  "use no memo";
  // A memoised Kitchen element would let React skip it on rerender, and the changed fault would go
  // unread.
  return (
    <RootErrorBoundary>
      <Kitchen />
    </RootErrorBoundary>
  );
}

// React repeats each error there.
beforeEach(() => jest.spyOn(console, "error").mockImplementation(() => {}));

test.each([
  { thrown: new Error("No such dish"), message: "No such dish" },
  { thrown: new Error(""), message: "RootErrorBoundary" },
  { thrown: undefined, message: "RootErrorBoundary" },
])("a crash by $thrown is shown and reported, and a retry starts anew", async (example) => {
  fault = [];
  const { rerender } = await render(<App />);
  expect(screen.getByText(/^Visit/)).toBeOnTheScreen();
  fault = [example.thrown];
  await rerender(<App />);
  expect(screen.getByText("Something went wrong")).toBeOnTheScreen();
  expect(hideAsync).toHaveBeenCalled();
  expect(reportClientError).toHaveBeenLastCalledWith(
    expect.objectContaining({ severity: "UI", message: example.message }),
  );

  fault = [];
  const crashedAt = visits;
  await userEvent.setup().press(screen.getByRole("button", { name: "Try again" }));
  expect(screen.getByText(`Visit ${crashedAt + 1}`)).toBeOnTheScreen();
});

test("nobody has to press: every 10 seconds the app is tried anew, until it works", async () => {
  jest.useFakeTimers();
  fault = [new Error("No such dish")];
  await render(<App />);
  await act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByText("Something went wrong")).toBeOnTheScreen();
  fault = [];
  // The retry at 10,000 ms crashed again and set a new timer, so this stretch ends 1 ms before the
  // next one.
  await act(() => jest.advanceTimersByTime(9999));
  expect(screen.getByText("Something went wrong")).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText(/^Visit/)).toBeOnTheScreen();
});
