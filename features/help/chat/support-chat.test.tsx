/*
 * Runs the support chat within the whole app, on a platform whose faults the tests control: they
 * delay or cut requests, drop sockets and write as support. They follow messages through sending,
 * pushes, reads and reconnects, and check what is on screen and how often. A fault set with times:
 * 1 is used up by one request; the others are meant to last until clearFaults.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { router } from "expo-router";
import { AccessibilityInfo } from "react-native";
import { openApp } from "@/dev/test/open-app";
import { api } from "@/lib/api";
import { openAddress } from "@/lib/push/notices/navigate";
import { helpChatHref } from "@/navigation/routes";

type App = Awaited<ReturnType<typeof openApp>>;

const write = async (app: App, text: string) => {
  await app.fill("Type a message...", text);
  await app.press("Send");
};

const supportWrites = (app: App, text: string) =>
  act(async () => void app.control.writeAsSupport(text));

/**
 * The count is exact, so a message that shows twice fails as much as one that is lacking.
 */
const shows = (text: string, times = 1) =>
  waitFor(() => expect(screen.queryAllByText(text)).toHaveLength(times));

test("opened without a thread, the chat makes one and goes on in it", async () => {
  const announce = jest.spyOn(AccessibilityInfo, "announceForAccessibility");
  const app = await openApp("/help/chat");
  await screen.findByText("No messages yet");
  expect(app.sent("POST", "/chat/threads")).toEqual([
    { threadType: "SUPPORT", tenantId: app.restaurant.tenantId },
  ]);
  expect(app.address()).toMatch(/^\/help\/chat\?threadKey=/);
  await write(app, "The printer is silent.");
  await shows("The printer is silent.");
  await supportWrites(app, "I am looking into it.");
  await shows("I am looking into it.");
  const spoken = announce.mock.calls.flat();
  // The whole list is compared, so one's own message must not be announced.
  expect(spoken).toEqual(["Live chat", expect.stringMatching(/I am looking into it\.$/)]);
  expect(screen.getByLabelText("Type a message...")).toHaveDisplayValue("");
});

test("a chat that is ready while another screen is in front opens on coming back", async () => {
  const app = await openApp("/help");
  app.control.fail({ path: "/chat/threads", method: "POST", delayMs: 1000, times: 1 });
  await act(async () => router.push("/help/chat"));
  await screen.findByRole("progressbar", { name: "Loading" });
  await act(async () => router.push("/help/faq/orders"));
  // Longer than the 1 s delay, so the thread is ready while the FAQ is in front, and the address
  // must not have changed.
  await app.wait(2000);
  expect(app.address()).toBe("/help/faq/orders");
  await act(async () => router.back());
  await screen.findByText("No messages yet");
});

test("one's own message shows once, whether its push or its answer comes first", async () => {
  const app = await openApp("/help/chat");
  await screen.findByText("No messages yet");
  // The push comes at once, the answer later.
  app.control.fail({ path: "/messages", method: "POST", delayMs: 3000, times: 1 });
  await write(app, "Hello?");
  await shows("Hello?");
  // The answer is still under way, so the chat is busy and going back has to have no effect.
  await act(async () => router.back());
  expect(app.address()).toMatch(/^\/help\/chat/);
  // Reading takes long now, and nobody waits for it.
  app.control.fail({ path: "/chat/threads/", method: "GET", delayMs: 12_000 });
  // The answer, delayed by 3 s, is in by now. The push had already brought the message, which must
  // not be added again.
  await app.wait(3500);
  await shows("Hello?");
  await write(app, "Hello?");
  // The same words written again are a second message, not a copy of the first.
  await shows("Hello?", 2);
  await supportWrites(app, "Here I am.");
  await shows("Here I am.");
  // Outlasts the 12 s reads, whose answers must neither double nor drop what was shown meanwhile.
  await app.wait(13_000);
  await shows("Hello?", 2);
  await shows("Here I am.");
});

test("what support wrote while the line was down is there when it is back", async () => {
  const app = await openApp("/help/chat");
  await screen.findByText("No messages yet");
  await write(app, "Hello?");
  // New sockets are cut as well as the open one, so the chat falls back to polling. With reads
  // failing too, support's next message has no way in until the faults are cleared.
  app.control.fail({ path: "/ws/chat", cut: "before" });
  await act(async () => void app.control.dropChats());
  await screen.findByText(/^Support chat is reconnecting/);
  app.control.fail({ path: "/chat/threads/", status: 500 });
  await supportWrites(app, "Are you there?");
  await app.wait(6000);
  app.control.clearFaults();
  // Failed connections are followed by waits of 2, 4 and 8 s, so the third new try comes about 14
  // s after the drop, which the 6 and 8 s here cover.
  await app.wait(8000);
  await shows("Are you there?");
  expect(screen.queryByText(/^Support chat is reconnecting/)).toBeNull();
  await supportWrites(app, "Good.");
  await shows("Good.");
  await shows("Hello?");
});

test("messages show although sockets break at once and each read takes long", async () => {
  const app = await openApp("/help");
  app.control.fail({ path: "/chat/threads/", method: "GET", delayMs: 3000 });
  await act(async () => router.push("/help/chat"));
  // Sockets drop every 300 ms, and each one that opens begins a new read of 3 s. The messages
  // could stay away for good if a new read made the older ones void, so the first answer has to
  // count.
  for (let passed = 0; passed < 12_000; passed += 300) {
    await app.wait(300);
    app.control.dropChats();
  }
  expect(screen.getByText("No messages yet")).toBeOnTheScreen();
});

describe("a message that can't be sent", () => {
  const retry = () => screen.queryByRole("button", { name: "Retry" });
  const fails = (app: App) =>
    app.control.fail({ path: "/messages", method: "POST", status: 409, message: "Try later." });

  // Leaves a refused message on screen with its error, and clears the fault so that the next
  // attempt can succeed.
  async function openWithFailure(text = "Hello?") {
    const app = await openApp("/help/chat");
    await screen.findByText("No messages yet");
    fails(app);
    await write(app, text);
    await screen.findByText("Try later.");
    app.control.clearFaults();
    return app;
  }

  test("stays, and newer text outlasts its second attempt", async () => {
    const app = await openWithFailure();
    // Retry has to send the refused "Hello?" and not what the composer holds now.
    await app.fill("Type a message...", "Also, a refund.");
    await app.press("Retry");
    await shows("Hello?");
    expect(screen.getByLabelText("Type a message...")).toHaveDisplayValue("Also, a refund.");
  });

  test("can still be sent again after the next one, which was on its way", async () => {
    const app = await openWithFailure();
    app.control.fail({ path: "/messages", method: "POST", delayMs: 9000, times: 1 });
    await write(app, "Are you there?");
    // Falls into the 9 s in which the next message is on its way. The offer has to outlast that,
    // and "Hello?" may still show only once in the end.
    await app.press("Retry");
    await app.wait(9000);
    await app.press("Retry");
    await shows("Hello?");
    await shows("Are you there?");
  });

  test("is no longer offered once its text is out or discarded", async () => {
    const app = await openWithFailure();
    // Nothing is typed first: the refused text is still in the composer, and sending it from there
    // has to end the offer too.
    await app.press("Send");
    await shows("Hello?");
    expect(retry()).toBeNull();

    fails(app);
    await write(app, "Bye.");
    await screen.findByText("Try later.");
    await act(async () => router.back());
    await app.press("Discard message");
    await waitFor(() => expect(app.address()).not.toMatch("chat"));
    expect(retry()).toBeNull();
  });

  test("has arrived after all when a copy of it comes", async () => {
    const app = await openApp("/help/chat");
    await screen.findByText("No messages yet");
    // The message reaches the platform and only the answer is lost. Its copy comes by push, so the
    // sending counts as done.
    app.control.fail({ path: "/messages", method: "POST", cut: "after" });
    await write(app, "Hello?");
    await shows("Hello?");
    expect([retry(), screen.getByLabelText("Type a message...").props.value]).toEqual([null, ""]);

    // Without a line the copy comes only with a later read.
    app.control.fail({ path: "/ws/chat", cut: "before" });
    // Neither push nor read can bring the copy now, so Retry appears first. Once the faults are
    // cleared, the copy arrives and has to take back both the offer and the text.
    app.control.fail({ path: "/chat/threads/", method: "GET", cut: "before" });
    await act(async () => void app.control.dropChats());
    await write(app, "Are you there?");
    await waitFor(() => expect(retry()).toBeOnTheScreen());
    app.control.clearFaults();
    await shows("Are you there?");
    expect([retry(), screen.getByLabelText("Type a message...").props.value]).toEqual([null, ""]);
  });
});

test("opened for an order, the chat begins with words that can't get lost by mistake", async () => {
  await openApp("/help/chat?orderNumber=TZ-7");
  await screen.findByDisplayValue("I need help with order TZ-7.");
  // The prepared words count as unsent text, so leaving asks first.
  await act(async () => router.back());
  await screen.findByText("Discard unsent message?");
});

test("a half-written message stays when a notice of another conversation is opened", async () => {
  const app = await openApp("/help/chat?orderNumber=TZ-7");
  await app.fill("Type a message...", "The soup is");
  const { threadKey } = await api.createChatThread({ threadType: "SUPPORT" });
  await supportWrites(app, "About your refund");
  // This address names order TZ-8, whose opening words must not replace the draft.
  await act(async () => openAddress(helpChatHref(String(threadKey), "TZ-8")));
  await shows("About your refund");
  expect(screen.getByLabelText("Type a message...")).toHaveDisplayValue("The soup is");
});
