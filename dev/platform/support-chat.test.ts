/*
 * Tests the support chat from end to end: messages are posted over HTTP and heard over a WebSocket
 * on the same server. It ends with the platform dropping the chat and the app noticing.
 */
import { createPlatform } from "./platform.ts";
import { SAMPLE_PASSWORD, sampleAccounts } from "./sample/accounts.ts";
import { startPlatformServer } from "./server.ts";

test("everyone on a conversation hears each message, and support answers", async () => {
  const platform = createPlatform({ sampleOrders: false });
  const server = await startPlatformServer({ platform, port: 0 });
  const post = async (path: string, body: object, token = "") => {
    const response = await fetch(server.url + path, {
      method: "POST",
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify(body),
    });
    return response.json();
  };
  const signIn = { identifier: sampleAccounts.owner.email, password: SAMPLE_PASSWORD };
  const { accessToken } = await post("/api/v1/iam/login", signIn);
  const { threadKey } = await post("/api/v1/support/chat/threads", {}, accessToken);

  const heard: string[] = [];
  // Replacing "http" with "ws" keeps host and port. The token travels in the query because this
  // WebSocket takes no headers of its own choice.
  const socket = new WebSocket(`${server.url.replace("http", "ws")}/ws/chat?token=${accessToken}`);
  const answered = new Promise<void>((resolve) => {
    socket.onmessage = ({ data }) => {
      heard.push(JSON.parse(data).message.body);
      if (heard.length === 2) resolve();
    };
  });
  await new Promise<void>((resolve) => {
    socket.onopen = () => resolve();
  });
  // Sent before the message is posted, so that the socket is on the conversation when it arrives.
  socket.send(JSON.stringify({ type: "subscribe", threadKey }));
  await post(`/api/v1/support/chat/threads/${threadKey}/messages`, { body: "Hello?" }, accessToken);
  await answered;
  expect(heard).toEqual(["Hello?", expect.stringContaining("Noor")]);

  // Listens before the chats are dropped, or the close could be missed.
  const closed = new Promise((resolve) => {
    socket.onclose = resolve;
  });
  platform.control.dropChats();
  await closed;
  await server.close();
});
