import type { ChatMessage } from "@tamzo/api-client";

/** A message on screen. A pending one was accepted, but the platform's copy of it is yet to come. */
export type ShownMessage = ChatMessage & { isPending?: boolean };

/** Copies of a message share no id, so they are told by their text and their side. */
export const saysTheSame = (one: ChatMessage, other: ChatMessage) =>
  one.body === other.body && sideOf(one) === sideOf(other);

const sideOf = ({ authorRole }: ChatMessage) => (authorRole ?? "").toUpperCase();

/** What the platform holds, and after it what it didn't know yet when it was asked. */
export function withLoaded(
  shown: ShownMessage[],
  loaded: ChatMessage[],
  pushedSince: ChatMessage[],
): ShownMessage[] {
  const isNews = (message: ShownMessage) =>
    message.id === undefined
      ? !loaded.some((each) => saysTheSame(each, message))
      : pushedSince.includes(message) && !loaded.some(({ id }) => id === message.id);
  return [...loaded, ...shown.filter(isNews)];
}

/** The platform also sends back what this device wrote: then it takes the pending copy's place. */
export function withPushed(shown: ShownMessage[], message: ChatMessage): ShownMessage[] {
  if (message.id !== undefined && shown.some(({ id }) => id === message.id)) return shown;
  const copy = shown.findIndex((each) => each.isPending && saysTheSame(each, message));
  return copy < 0 ? [...shown, message] : shown.with(copy, message);
}
