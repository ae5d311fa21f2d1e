/*
 * Checks how chat rows are read and how the socket's address is put together.
 */
import { exampleClient, exampleSession, json } from "../../test/example-client";
import { parseChatMessage, parseChatThread } from "./chat-records";

test("loosely typed chats become records", () => {
  // The text "12" must become a number and the number 5 a text, while the unknown member `more` is
  // dropped.
  const thread = parseChatThread({ messages: [{ id: "12", body: 5, more: 1 }], participants: "2" });
  expect(thread.threadKey).toBe("");
  expect(thread.participants).toBeUndefined();
  expect(thread.messages).toEqual([parseChatMessage({ id: 12, body: "5" })]);
});

test.each([
  {
    base: "https://api.example",
    token: "a+b",
    address: "wss://api.example/ws/chat?token=a%2Bb&threadKey=k+1",
  },
  { base: "http://localhost:1", token: "", address: "ws://localhost:1/ws/chat?threadKey=k+1" },
])("the chat socket is at $address", ({ base, token, address }) => {
  // The host has no session, so the token can only come from the one passed in; an empty token
  // leaves its parameter out.
  const { client } = exampleClient(() => json({}), { session: null, getApiBase: () => base });
  expect(client.chatWebSocketUrl("k 1", exampleSession({ accessToken: token }))).toBe(address);
});
