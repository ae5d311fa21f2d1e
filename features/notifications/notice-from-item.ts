/*
 * Turns an item of the platform into a notice of the inbox. wordsOf settles title and body first,
 * replacing those of known templates; the kind is then looked up in the category or template, and
 * failing that in the words just settled. Missing fields become empty texts or general words, so
 * an incomplete item still gives a notice.
 */
import type { NotificationItem } from "@tamzo/api-client";
import { i18n } from "@/lib/i18n";
import { serverNow } from "@/lib/server-clock";
import type { NoticeKind, RestaurantNotice } from "./model";

/** An order as old as this is surely no longer waiting for an answer. */
const ORDER_NOTICE_STALE_MS = 6 * 3_600_000;
/**
 * Tells a template's name from a title meant for people: three characters or more, all of them
 * capitals, digits or underscores, with a letter first. "ORDER" fits, "New order #452" doesn't.
 */
const TEMPLATE_FORM = /^[A-Z][A-Z0-9_]{2,}$/;

const { t } = i18n;

/** What the platform reports, in words that are still true when staff read them. */
export function noticeFromItem(item: NotificationItem): RestaurantNotice {
  // Has to come before the kind, since TEXT_WORDS are sought in the final wording.
  const { title, body } = wordsOf(item);
  return {
    id: String(item.id ?? ""),
    title,
    body,
    createdAt: item.createdAt ?? "",
    read: item.read,
    referenceId: item.referenceId,
    kind:
      firstMatch(SOURCE_WORDS, item.category ?? item.templateKey ?? "") ??
      firstMatch(TEXT_WORDS, `${title} ${body}`) ??
      "general",
  };
}

function wordsOf(item: NotificationItem) {
  const title = item.title?.trim() || t("suite.restaurant.notifications.title");
  const body = item.body?.trim() ?? "";
  const orderNumber = item.referenceId?.trim();
  // The title is tried as well, because an item may carry the bare template name there and no
  // templateKey.
  const template = [item.templateKey?.trim() ?? "", title].find((key) => TEMPLATE_FORM.test(key));
  if (template === "NO_COURIER_SELLER") {
    return {
      title: t("suite.restaurant.notifications.noCourierSellerTitle"),
      body: orderNumber
        ? t("suite.restaurant.notifications.noCourierSellerBodyOrder", { orderNumber })
        : t("suite.restaurant.notifications.noCourierSellerBody"),
    };
  }
  // A missing or unreadable time makes this NaN, and no comparison with NaN is true, so such an
  // order keeps its own words.
  const age = serverNow() - Date.parse(item.createdAt ?? "");
  if (template === "ORDER" && age > ORDER_NOTICE_STALE_MS) {
    // The reference wins; otherwise what follows "#" in the title, so "New order #452 came in"
    // gives "452".
    const number = orderNumber || title.match(/#(\S+)/)?.[1];
    return {
      title: number
        ? t("suite.restaurant.notifications.orderEarlierTitle", { orderNumber: number })
        : t("suite.restaurant.notifications.orderEarlierTitlePlain"),
      body: t("suite.restaurant.notifications.orderEarlierBody"),
    };
  }
  return { title, body };
}

type WordTable = [kind: NoticeKind, words: string[]][];

/** In a notice's category; the first match counts, so "ORDER_REVIEW" is about a review. */
const SOURCE_WORDS: WordTable = [
  ["review", ["review"]],
  ["payout", ["payout", "transfer"]],
  ["inventory", ["inventory", "stock"]],
  ["team", ["team", "staff"]],
  ["report", ["report", "analytics"]],
  ["order", ["order"]],
];

/** In what staff read, where the category says nothing. */
const TEXT_WORDS: WordTable = [
  ["review", ["review", "star"]],
  ["payout", ["payout", "transfer"]],
  ["inventory", ["inventory", "stock", "sold out"]],
  ["team", ["team", "staff"]],
  ["report", ["report", "sales"]],
  ["order", ["order"]],
];

/**
 * Rows are tried from the top, so "STAFF_REPORT" is about the team, not a report. Empty text
 * matches nothing and gives undefined, which lets the caller go on to its next source.
 */
function firstMatch(table: WordTable, text: string) {
  const lowerCased = text.toLowerCase();
  return table.find(([, words]) => words.some((word) => lowerCased.includes(word)))?.[0];
}
