import type { SuiteStrings } from "../theme/theme-context";

export type SuiteChatStatus = "sending" | "sent" | "failed";

export type SuiteChatMessage = {
  id: string;
  text: string;
  senderIsSelf?: boolean;
  senderName?: string;
  senderRole?: string;
  /** An ISO date-time, or milliseconds since the epoch. */
  timestamp?: string | number;
  status?: SuiteChatStatus;
  /** Takes the place of the status's word. */
  statusLabel?: string;
};

/** Changes with what there is to read, and not with a time or a name. */
export const contentOf = (messages: SuiteChatMessage[]) =>
  messages.map(({ id, status = "", text }) => `${id}:${status}:${text}`).join("|");

/** The device's own time of day, such as "09:05"; a text that is no date stays as it is. */
export function defaultFormatTimestamp(timestamp: string | number): string {
  const instant = new Date(timestamp);
  if (Number.isNaN(instant.getTime())) return typeof timestamp === "string" ? timestamp : "";
  const parts = [instant.getHours(), instant.getMinutes()];
  return parts.map((part) => String(part).padStart(2, "0")).join(":");
}

/** When a message was written and what became of it, such as "09:05 · Sent". */
export function metaLine(
  { timestamp, status, statusLabel }: SuiteChatMessage,
  formatTimestamp: (timestamp: string | number) => string,
  words: Pick<SuiteStrings, SuiteChatStatus>,
): string {
  const time = timestamp === undefined ? "" : formatTimestamp(timestamp);
  const outcome = statusLabel ?? (status && words[status]);
  return [time, outcome].filter(Boolean).join(" · ");
}
