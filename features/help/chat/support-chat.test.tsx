import { act, screen, waitFor } from "@testing-library/react-native";
import { router } from "expo-router";
import { AccessibilityInfo } from "react-native";
import { openApp } from "@/dev/test/open-app";

type App = Awaited<ReturnType<typeof openApp>>;

const write = async (app: App, text: string) => {
  await app.fill("Type a message...", text);
  await app.press("Send");
};

const supportWrites = (app: App, text: string) =>
  act(async () => void app.control.writeAsSupport(text));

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
  expect(spoken).toEqual(["Live chat", expect.stringMatching(/I am looking into it\.$/)]);
  expect(screen.getByLabelText("Type a message...")).toHaveDisplayValue("");
});

test("a chat that is ready while another screen is in front opens on coming back", async () => {
  const app = await openApp("/help");
  app.control.fail({ path: "/chat/threads", method: "POST", delayMs: 1000, times: 1 });
  await act(async () => router.push("/help/chat"));
  await screen.findByRole("progressbar", { name: "Loading" });
  await act(async () => router.push("/help/faq/orders"));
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
  await act(async () => router.back());
  expect(app.address()).toMatch(/^\/help\/chat/);
  // Reading takes long now, and nobody waits for it.
  app.control.fail({ path: "/chat/threads/", method: "GET", delayMs: 12_000 });
  await app.wait(3500);
  await shows("Hello?");
  await write(app, "Hello?");
  await shows("Hello?", 2);
  await supportWrites(app, "Here I am.");
  await shows("Here I am.");
  await app.wait(13_000);
  await shows("Hello?", 2);
  await shows("Here I am.");
});

test("what support wrote while the line was down is there when it is back", async () => {
  const app = await openApp("/help/chat");
  await screen.findByText("No messages yet");
  await write(app, "Hello?");
  app.control.fail({ path: "/ws/chat", cut: "before" });
  await act(async () => void app.control.dropChats());
  await screen.findByText(/^Support chat is reconnecting/);
  app.control.fail({ path: "/chat/threads/", status: 500 });
  await supportWrites(app, "Are you there?");
  await app.wait(6000);
  app.control.clearFaults();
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
  for (let passed = 0; passed < 12_000; passed += 300) {
    await app.wait(300);
    app.control.dropChats();
  }
  expect(screen.getByText("No messages yet")).toBeOnTheScreen();
});

test("a message that can't be sent stays, and newer text outlasts its second attempt", async () => {
  const app = await openApp("/help/chat?orderNumber=TZ-7");
  await screen.findByDisplayValue("I need help with order TZ-7.");
  app.control.fail({ path: "/messages", method: "POST", status: 409, message: "Try later." });
  await app.press("Send");
  await screen.findByText("Try later.");
  app.control.clearFaults();
  await app.fill("Type a message...", "Also, a refund.");
  await app.press("Retry");
  await shows("I need help with order TZ-7.");
  expect(screen.getByLabelText("Type a message...")).toHaveDisplayValue("Also, a refund.");
  await act(async () => router.back());
  await screen.findByText("Discard unsent message?");
});
