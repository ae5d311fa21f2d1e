/*
 * Checks when the edit sheet may close. Each test opens it with its own props, presses buttons by
 * their names, and then compares in one array whether the question is showing and how often the
 * callbacks ran. The sheet stays mounted after onClose, because these tests never set visible to
 * false.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { EditSheet, type EditSheetProps } from "./edit-sheet";

const discardPrompt = {
  title: "Discard your changes?",
  body: "They have not been saved.",
  stayLabel: "Keep editing",
  discardLabel: "Discard changes",
};

/**
 * The given props come last in the element, so they override the defaults, the two mocks included.
 */
async function openSheet(props: Partial<EditSheetProps>) {
  // The fake clock also moves on with real time, so whatever waits on a timer doesn't hang between
  // the explicit jumps.
  jest.useFakeTimers({ advanceTimers: true });
  const onClose = jest.fn();
  const onSave = jest.fn();
  await render(
    <EditSheet
      visible
      title="Phone number"
      saveLabel="Save"
      cancelLabel="Cancel"
      onSave={onSave}
      onClose={onClose}
      {...props}
    />,
  );
  const user = userEvent.setup();
  const press = async (name: string) => {
    // A button takes no second press at once, since it might be a slip.
    await act(async () => jest.advanceTimersByTime(1000));
    await user.press(screen.getByRole("button", { name }));
  };
  return { onClose, onSave, press };
}

const isAsking = () => screen.queryByText("Discard your changes?") !== null;

test("a changed draft is thrown away only after a yes", async () => {
  const { onClose, press } = await openSheet({ dirty: true, discardPrompt });
  await press("Cancel");
  await press("Keep editing");
  // Staying hides the question and leaves onClose uncalled, so the same Cancel can ask again
  // below.
  expect([isAsking(), onClose.mock.calls.length]).toEqual([false, 0]);
  await press("Cancel");
  await press("Discard changes");
  expect([isAsking(), onClose.mock.calls.length]).toEqual([false, 1]);
});

// Either half missing is enough to skip the question: no change to lose, or no texts to ask with.
test.each([
  { dirty: false, discardPrompt },
  { dirty: true, discardPrompt: undefined },
])("without a change, or a question about it, the sheet closes at once", async (props) => {
  const { onClose, press } = await openSheet(props);
  await press("Cancel");
  expect([isAsking(), onClose.mock.calls.length]).toEqual([false, 1]);
});

test("while it saves, nothing closes the sheet or saves again", async () => {
  const { onClose, onSave, press } = await openSheet({ busy: true, dirty: true, discardPrompt });
  await press("Cancel");
  await press("Save");
  // The sheet's own way out, besides the Cancel button.
  await press("Dismiss");
  expect([isAsking(), onClose.mock.calls.length, onSave.mock.calls.length]).toEqual([false, 0, 0]);
});
