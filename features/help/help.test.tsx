/*
 * Runs the help centre inside the opened app, by pressing and filling what people see. The results
 * are read in three places: the address, the requests that were sent and the tickets that the
 * restaurant ended up with. Faults set through app.control make requests fail, to show that a
 * report survives a refusal.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { router } from "expo-router";
import { Linking } from "react-native";
import { openApp } from "@/dev/test/open-app";

test("help for an order begins with a report of it, which leads into a chat", async () => {
  const app = await openApp("/help?orderNumber=TZ-7");
  // Nothing was pressed before: with an order in the address the sheet is open and filled in from
  // the start.
  await screen.findByDisplayValue("Kitchen issue on order TZ-7");
  await app.press("Send to support");
  await screen.findByText("Issue reported. Opening live chat.");
  await waitFor(() => expect(app.address()).toMatch(/^\/help\/chat\?threadKey=.*TZ-7$/));
  expect(app.restaurant.tickets).toMatchObject([
    { category: "ORDER", priority: "HIGH", orderNumber: "TZ-7" },
  ]);
});

test("a report that was sent takes its order along, and the next one is about none", async () => {
  const app = await openApp("/help?orderNumber=TZ-7");
  // With times at 1 the first attempt is refused and the second goes through.
  app.control.fail({ path: "/support/tickets", status: 409, message: "One at a time.", times: 1 });
  await app.press("Send to support");
  await screen.findByText("One at a time.");
  await app.press("Send to support");
  await waitFor(() => expect(app.address()).toMatch(/^\/help\/chat\?.*TZ-7$/));
  // Unlike the chat's own way back, the phone's leaves the order in the address.
  await act(async () => router.back());
  await app.press("Discard message");
  // The address names the order again, but the page was never unmounted and its key is the same,
  // so the order it cleared stays cleared.
  await waitFor(() => expect(app.address()).toBe("/help?orderNumber=TZ-7"));
  await app.press("Report an Issue");
  await app.fill("Subject", "Printer");
  await app.fill("Details", "It is silent.");
  await app.press("Send to support");
  // The pattern allows no second parameter, hence no order in the address of this chat.
  await waitFor(() => expect(app.address()).toMatch(/^\/help\/chat\?threadKey=[^&]+$/));
  // Requests that were refused count as well: the refused one, its repeat and the report about the
  // printer.
  expect(app.sent("POST", "/support/tickets")).toMatchObject([
    { orderNumber: "TZ-7" },
    { orderNumber: "TZ-7" },
    { subject: "Printer", category: "OTHER", priority: "NORMAL" },
  ]);
  // toMatchObject above passes over extra properties, so the missing order needs a check of its
  // own. Only accepted tickets are held here, which puts the printer at place 1.
  expect(app.restaurant.tickets[1]).not.toMatchObject({ orderNumber: "TZ-7" });
});

test("a report without an order is a normal one; its text waits while the sheet is closed", async () => {
  const app = await openApp("/help");
  await app.press("Report an Issue");
  await app.fill("Subject", " Printer ");
  // A subject alone is not enough to send.
  expect(screen.getByRole("button", { name: "Send to support" })).toBeDisabled();
  await app.fill("Details", "It is silent.");
  // Without times the fault lasts until clearFaults.
  app.control.fail({ path: "/support/tickets", status: 409, message: "One at a time." });
  await app.press("Send to support");
  await screen.findByText("One at a time.");
  app.control.clearFaults();
  await app.press("Send to support");
  await waitFor(() => expect(app.restaurant.tickets).toHaveLength(1));
  // The subject was typed with spaces around it and goes out trimmed. toEqual would also fail on
  // an order number that has a value.
  expect(app.sent("POST", "/support/tickets").at(-1)).toEqual({
    subject: "Printer",
    category: "OTHER",
    body: "It is silent.",
    priority: "NORMAL",
  });
});

test("who can't call support comes into the chat", async () => {
  const dial = jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("No phone"));
  const app = await openApp("/help");
  await app.press("Contact Support");
  // Either notice will do: the test holds with or without a support phone number.
  await screen.findByText(/^(The phone app could not|No support phone)/);
  await waitFor(() => expect(app.address()).toMatch(/^\/help\/chat\?threadKey=/));
  dial.mockRestore();
});

test("a category opens with its first answer", async () => {
  const app = await openApp("/help");
  await app.fill("Search help articles...", "refunds");
  await app.press(/^Payments & Payouts/);
  await screen.findByText(/^Payouts are sent every Monday/);
  // Only the first answer is expanded, so the one about refunds has to be opened.
  expect(screen.queryByText(/^A refunded order/)).toBeNull();
  await app.press("How do refunds appear?");
  await screen.findByText(/^A refunded order/);
});

test("a report that was begun is still there after a look at the answers", async () => {
  const app = await openApp("/help?orderNumber=TZ-7");
  await app.fill("Details", "The soup is missing.");
  await app.press("Dismiss");
  await app.press(/^Payments & Payouts/);
  // This way back names no order. The help screen holds on to the last one, so the page keeps its
  // key and with it the text.
  await app.press("Back");
  await app.press("Report an Issue");
  await screen.findByDisplayValue("The soup is missing.");
});
