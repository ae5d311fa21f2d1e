/*
 * Turns chat messages from the API into what the chat shows, and writes their times in the
 * market's time zone unless another is given.
 */
import type { ChatMessage } from "@tamzo/api-client";
import { formatSuiteDate, formatSuiteTime, suiteCalendarDayDelta } from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";

const RESTAURANT_ROLES = ["RESTAURANT_ADMIN", "RESTAURANT_STAFF", "RESTAURANT_RECEPTION", "SELLER"];

type Author = Pick<ChatMessage, "authorTenantId" | "authorRole">;

/**
 * The tenant decides first. Failing that the message's role counts, and the role passed in stands
 * in where the message has none: with "SELLER" passed in, such a message is the restaurant's own.
 */
export function isRestaurantAuthor(message: Author, tenantId?: string, role?: string): boolean {
  if (tenantId && message.authorTenantId === tenantId) return true;
  const author = (message.authorRole || role || "").toUpperCase();
  return RESTAURANT_ROLES.includes(author) || author.includes("RESTAURANT");
}

export function toSuiteChatMessages(messages: ChatMessage[], tenantId?: string, role?: string) {
  // A message without an id gets one from its time and place, such as "msg-2" for the third
  // without a time, so it changes if the list shifts.
  return messages.map((message, index) => ({
    id: String(message.id ?? `${message.createdAt ?? "msg"}-${index}`),
    text: message.body ?? "",
    senderIsSelf: isRestaurantAuthor(message, tenantId, role),
    senderRole: message.authorRole,
    timestamp: message.createdAt,
  }));
}

type Instant = string | number | Date | undefined;

export function formatMessageTime(
  instant: Instant,
  locale: string,
  timeZone = getMarketSnapshot().timezone,
): string {
  return formatSuiteTime(instant, locale, timeZone);
}

/** "Today, 9:05 AM" for an instant of the current day, else "Mar 4, 9:05 AM". No screen calls this. */
export function formatDayHeading(
  instant: string | undefined,
  locale: string,
  todayLabel: string,
  timeZone = getMarketSnapshot().timezone,
  now: Instant = new Date(),
): string {
  const time = formatMessageTime(instant, locale, timeZone);
  // Without a time there is no heading at all, rather than a day followed by a bare comma.
  if (!time) return "";
  // Calendar days count, not hours: 11:50 PM and 12:10 AM fall on different days.
  const isToday = suiteCalendarDayDelta(now, instant, timeZone) === 0;
  const day = isToday
    ? todayLabel
    : formatSuiteDate(instant, locale, timeZone, { month: "short", day: "numeric" });
  return `${day}, ${time}`;
}
