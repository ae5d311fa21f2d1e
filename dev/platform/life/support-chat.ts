/*
 * Puts messages into a support thread and schedules the answers to them. Both the timed answers
 * and the messages written as support end in writeToChat, which numbers and stamps a message by
 * the world's own counter and clock, adds it to the thread and then tells the chat links.
 */
import type { JsonObject } from "@tamzo/api-client";
import type { ChatThread, Restaurant, World } from "../world.ts";

type Author = { role: string; id: string; tenantId: string };

const agent: Author = { role: "SUPPORT_AGENT", id: "noor", tenantId: "tamzo-support" };

const ANSWER_AFTER_MS = 2000;

export function writeToChat(
  world: World,
  restaurant: Restaurant,
  thread: ChatThread,
  author: Author,
  body: string,
): JsonObject {
  const message = {
    id: world.nextNumber(),
    threadKey: thread.threadKey,
    authorRole: author.role,
    authorId: author.id,
    authorTenantId: author.tenantId,
    body,
    createdAt: world.time.iso(),
  };
  thread.messages.push(message);
  world.chatLinks.tell(restaurant.tenantId, thread.threadKey, message);
  return message;
}

/** Somebody from support writes, by themselves or as the control asks. */
export const writeAsSupport = (
  world: World,
  restaurant: Restaurant,
  thread: ChatThread,
  body: string,
) => writeToChat(world, restaurant, thread, agent, body);

/** Each message of the restaurant gets an answer. */
export function letSupportAnswer(
  world: World,
  restaurant: Restaurant,
  thread: ChatThread,
  asked: string,
) {
  // The asked message must already be in the thread, so a length of 1 means it is the first.
  // Counted when the answer is due, newer messages could hide that.
  const isFirst = thread.messages.length === 1;
  world.time.after(ANSWER_AFTER_MS, () => {
    const answer = /\/media\//.test(asked)
      ? "Thank you for the picture. I can see it."
      : isFirst
        ? "Hello, this is Noor from Tamzo support. I am looking into it."
        : "Thank you. Is there anything else?";
    writeAsSupport(world, restaurant, thread, answer);
  });
}
