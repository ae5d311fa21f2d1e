import { act, render, screen, userEvent } from "@testing-library/react-native";
import { SuiteUnsavedChangesGuard } from "./suite-unsaved-changes-guard";

/**
 * Taken from the guard's own subscribe prop with string actions, so the two can't drift apart.
 */
type Listener = Parameters<Parameters<typeof SuiteUnsavedChangesGuard<string>>[0]["subscribe"]>[0];

/** A navigator that removes the screen unless somebody holds it back. */
function navigator() {
  const listeners = new Set<Listener>();
  const left: string[] = [];
  const leave = (action: string) => {
    let isHeld = false;
    const preventDefault = () => {
      isHeld = true;
    };
    // Listeners run synchronously, so isHeld is settled before the next line reads it.
    for (const listener of listeners) listener({ preventDefault, data: { action } });
    if (!isHeld) left.push(action);
  };
  const subscribe = (listener: Listener) => {
    listeners.add(listener);
    // Set.delete answers a boolean; void drops it, as an effect's cleanup should return nothing.
    return () => void listeners.delete(listener);
  };
  return { left, leave, subscribe };
}

async function editDish() {
  jest.useFakeTimers({ advanceTimers: true });
  const { left, leave, subscribe } = navigator();
  const onDiscard = jest.fn();
  const guard = (enabled: boolean) => (
    <SuiteUnsavedChangesGuard
      enabled={enabled}
      subscribe={subscribe}
      dispatch={leave}
      title="Discard your changes?"
      body="They have not been saved."
      stayLabel="Keep editing"
      discardLabel="Discard"
      onDiscard={onDiscard}
    />
  );
  await render(guard(true));
  return {
    left,
    onDiscard,
    leave: (action: string) => act(() => leave(action)),
    setChanged: (hasChanges: boolean) => screen.rerender(guard(hasChanges)),
    press: async (name: string) => {
      // A question takes no answer before it can be read.
      await act(() => jest.advanceTimersByTimeAsync(1000));
      await userEvent.setup().press(screen.getByRole("button", { name }));
    },
  };
}

const question = () => screen.queryByText("Discard your changes?");

test("a screen with changes is left only when they are discarded, by the last way tried", async () => {
  const { left, onDiscard, leave, press } = await editDish();
  await leave("back");
  expect(question()).toBeOnTheScreen();
  await press("Keep editing");
  expect(question()).toBeNull();
  expect(left).toEqual([]);

  // The second attempt comes while the question is open and replaces the held action, so "back" is
  // never carried out.
  await leave("back");
  await leave("to the orders");
  await press("Discard");
  expect(left).toEqual(["to the orders"]);
  expect(onDiscard).toHaveBeenCalledTimes(1);
  expect(question()).toBeNull();
});

test("saved changes hold nobody back, and the next ones are guarded again", async () => {
  const { left, leave, setChanged, press } = await editDish();
  await leave("back");
  // Saving while the question is open withdraws it and drops the held "back", which is why "home"
  // is the first entry in the record.
  await setChanged(false);
  expect(question()).toBeNull();
  await leave("home");
  expect(left).toEqual(["home"]);

  await setChanged(true);
  await leave("back");
  await press("Discard");
  // Discarding leaves the guard letting everything through. Turning it off resets that and turning
  // it on arms it again; without this step "help" would be left unasked and join "home" and
  // "back".
  await setChanged(false);
  await setChanged(true);
  await leave("help");
  expect(question()).toBeOnTheScreen();
  expect(left).toEqual(["home", "back"]);
});
