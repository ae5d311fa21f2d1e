/*
 * Plays through the accept and decline sheets as staff would, finding controls by role and name.
 * The first two tests render one sheet alone and change its props to open, close or block it. The
 * last renders both through DecisionSheets, to see what happens when the order disappears from
 * under the question.
 */
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, render, screen, userEvent, waitFor } from "@testing-library/react-native";
import { exampleOrder } from "@/dev/test/example-order";
import type { KitchenState } from "@/lib/kitchen";
import { DecisionSheets } from "./decision-sheets";
import { PrepAcceptSheet, type PrepAcceptSheetProps } from "./prep-accept-sheet";
import { RejectSheet } from "./reject-sheet";

/**
 * The query throws unless exactly one button is selected, so each use also proves that no second
 * choice is marked.
 */
const chosenMinutes = () => screen.getByRole("button", { selected: true });

test("every opening of the accept sheet starts from the branch's average", async () => {
  const onConfirm = jest.fn();
  const sheet = (props: Partial<PrepAcceptSheetProps>) => (
    <PrepAcceptSheet visible onClose={jest.fn()} onConfirm={onConfirm} {...props} />
  );
  // With no average the choice falls back to 20 minutes. The new average then arrives while the
  // sheet is open, and the choice has to follow it.
  await render(sheet({ initialMinutes: null }));
  expect(chosenMinutes()).toHaveAccessibleName("20 min");
  await screen.rerender(sheet({ initialMinutes: 35 }));
  expect(chosenMinutes()).toHaveAccessibleName("35 min");

  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "45 min" }));
  await user.press(screen.getByRole("button", { name: "Accept order" }));
  expect(onConfirm).toHaveBeenCalledWith(45);
  // Closing and opening with the same average must bring back 35, although 45 was chosen and
  // confirmed before.
  await screen.rerender(sheet({ initialMinutes: 35, visible: false }));
  await screen.rerender(sheet({ initialMinutes: 35 }));
  expect(chosenMinutes()).toHaveAccessibleName("35 min");
});

test("the decline sheet remembers the last reason and tells the platform its own word for it", async () => {
  // The decline button waits a moment after each opening, and a fake clock can jump over that. It
  // also runs on by itself, so user events and waits that rely on timers don't hang.
  jest.useFakeTimers({ advanceTimers: true });
  const onConfirm = jest.fn();
  const sheet = (visible: boolean, busy = false) => (
    <RejectSheet visible={visible} busy={busy} onClose={jest.fn()} onConfirm={onConfirm} />
  );
  await render(sheet(true));
  const user = userEvent.setup();
  await user.press(screen.getByRole("radio", { name: "Item out of stock" }));
  await screen.rerender(sheet(false));
  await screen.rerender(sheet(true));
  const decline = screen.getByRole("button", { name: "Decline" });
  await user.press(decline);
  // The second tap of two on the button that opened the sheet.
  expect(onConfirm).not.toHaveBeenCalled();
  // Passes the moment in which the button holds back, inside act so that the resulting render is
  // done before the next press.
  await act(() => jest.advanceTimersByTimeAsync(600));
  await user.press(decline);
  expect(onConfirm).toHaveBeenCalledWith("Item out of stock");
  await screen.rerender(sheet(true, true));
  for (const radio of screen.getAllByRole("radio")) expect(radio).toBeDisabled();
});

test("the question about an order goes with a word once somebody else has settled it", async () => {
  const order = exampleOrder();
  const onClose = jest.fn();
  // The cast covers a kitchen with just the two fields that rendering reads. Confirming a decision
  // here would fail, as there is no acceptOrder or rejectOrder.
  const sheets = (incoming: (typeof order)[]) => (
    <SuiteToastProvider>
      <DecisionSheets
        decision={{ kind: "reject", orderNumber: order.orderNumber }}
        kitchen={{ incoming, busyOrder: null } as KitchenState}
        averageMinutes={20}
        onClose={onClose}
      />
    </SuiteToastProvider>
  );
  await render(sheets([order]));
  expect(screen.getAllByRole("radio")).not.toHaveLength(0);
  // The order leaves the incoming list while nothing is being sent, which means that the answer
  // came from elsewhere.
  await screen.rerender(sheets([]));
  await waitFor(() => expect(screen.queryAllByRole("radio")).toHaveLength(0));
  // This onClose changes no props, so the decision is still set: the radios went because the order
  // is no longer incoming.
  expect(onClose).toHaveBeenCalled();
  expect(screen.getAllByText("This order is no longer incoming.")).not.toHaveLength(0);
});
