/*
 * Takes support tickets and runs the support chat of a restaurant. Tickets and threads are stored
 * on the restaurant, and the chat routes find their thread there through `threadOf`, so a key from
 * another restaurant gives a 404. Posting a message writes it first and then has support answer.
 */
import { text } from "../json.ts";
import { letSupportAnswer, writeToChat } from "../life/support-chat.ts";
import { type Call, Refusal, type Routes } from "../routes.ts";

export const supportRoutes: Routes = {
  "POST /api/v1/support/tickets": ({ world, restaurant, body }) => {
    if (!text(body.subject)) throw new Refusal(400, "Say in a few words what it is about.");
    // The body is spread first, so that a `ticketNumber` or `status` sent along cannot replace the
    // ones set here.
    const ticket = { ...body, ticketNumber: `SUP-${world.nextNumber()}`, status: "OPEN" };
    restaurant.tickets.push(ticket);
    return ticket;
  },

  "POST /api/v1/support/chat/threads": ({ world, restaurant, body }) => {
    // The id and the key each draw a number of their own, so neither can be worked out from the
    // other.
    const thread = {
      id: world.nextNumber(),
      threadKey: `chat-${world.nextNumber()}`,
      threadType: text(body.threadType) || "SUPPORT",
      orderNumber: text(body.orderNumber) || undefined,
      tenantId: restaurant.tenantId,
      status: "OPEN",
      createdAt: world.time.iso(),
      messages: [],
    };
    restaurant.chats.push(thread);
    return thread;
  },

  "GET /api/v1/support/chat/threads/{threadKey}": (call) => threadOf(call),

  "GET /api/v1/support/chat/threads/{threadKey}/messages": (call) =>
    threadOf(call).messages.slice(-Number(call.query.get("limit") ?? 50)),

  "POST /api/v1/support/chat/threads/{threadKey}/messages": (call) => {
    const { world, restaurant, account, body } = call;
    const thread = threadOf(call);
    if (!text(body.body)) throw new Refusal(400, "Write a message first.");
    const asked = text(body.body);
    const author = { role: account.role, id: String(account.id), tenantId: account.tenantId };
    // The caller gets back their own message; the reply from support is not part of this answer.
    const message = writeToChat(world, restaurant, thread, author, asked);
    letSupportAnswer(world, restaurant, thread, asked);
    return message;
  },
};

function threadOf({ restaurant, params }: Call) {
  const thread = restaurant.chats.find(({ threadKey }) => threadKey === params.threadKey);
  if (!thread) throw new Refusal(404, "There is no such conversation.");
  return thread;
}
