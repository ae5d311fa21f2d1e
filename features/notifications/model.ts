export type NoticeKind =
  "order" | "review" | "payout" | "inventory" | "team" | "report" | "general";

/** One entry of the inbox. */
export type RestaurantNotice = {
  /** Empty when the platform gave none. */
  id: string;
  title: string;
  body: string;
  /** Empty when the platform gave none. */
  createdAt: string;
  read?: boolean;
  kind: NoticeKind;
  /** What it is about, such as an order's number. */
  referenceId?: string;
  /** The ids of all notices that this one stands for. */
  relatedIds?: string[];
};

/** How long after the first of several alike notices another one still counts as its repetition. */
export const NOTICE_MERGE_WINDOW_MS = 15 * 60_000;

/**
 * One notice in place of those that repeat one another: with the same id, or with the same words
 * within a quarter of an hour. The newest of them stands for all, where it stood.
 */
export function dedupeRestaurantNotices(notices: RestaurantNotice[]): RestaurantNotice[] {
  const entries = notices.map(entryOf);
  for (const alike of alikeBy(entries, ({ id }) => id)) joinAll(alike);
  const dated = entries.filter(({ time }) => time > NO_TIME);
  for (const alike of alikeBy(dated, ({ words }) => words)) {
    for (const close of closeInTime(alike)) joinAll(close);
  }
  return [...new Set(entries.map(({ group }) => group))]
    .map(mergeGroup)
    .sort(byPlace)
    .map(({ notice }) => notice);
}

type Entry = {
  place: number;
  notice: RestaurantNotice;
  id: string;
  /** Title, body and reference, however they are spaced and capitalised; empty without any. */
  words: string;
  time: number;
  group: Entry[];
};

const NO_TIME = Number.NEGATIVE_INFINITY;

const byPlace = (one: { place: number }, other: { place: number }) => one.place - other.place;

function entryOf(notice: RestaurantNotice, place: number): Entry {
  const parts = [notice.title, notice.body, notice.referenceId].map((part) =>
    (part ?? "").trim().replace(/\s+/g, " ").toLowerCase(),
  );
  const time = Date.parse(notice.createdAt);
  const entry: Entry = {
    place,
    notice,
    id: notice.id.trim(),
    words: parts.some(Boolean) ? parts.join("\u001f") : "",
    time: Number.isNaN(time) ? NO_TIME : time,
    group: [],
  };
  entry.group.push(entry);
  return entry;
}

/** The entries that have a text in common; those without a text are alike to none. */
function alikeBy(entries: Entry[], textOf: (entry: Entry) => string): Entry[][] {
  const alike = new Map<string, Entry[]>();
  for (const entry of entries) {
    const text = textOf(entry);
    if (!text) continue;
    const known = alike.get(text);
    if (known) known.push(entry);
    else alike.set(text, [entry]);
  }
  return [...alike.values()];
}

/** Each cluster reaches as far as the window from its first entry, not from the one before. */
function closeInTime(alike: Entry[]): Entry[][] {
  const clusters: Entry[][] = [];
  let start = NO_TIME;
  for (const entry of [...alike].sort((one, other) => one.time - other.time)) {
    if (entry.time - start > NOTICE_MERGE_WINDOW_MS) {
      clusters.push([]);
      start = entry.time;
    }
    clusters.at(-1)?.push(entry);
  }
  return clusters;
}

function joinAll([first, ...others]: Entry[]) {
  for (const other of others) {
    if (!first || first.group === other.group) continue;
    const [large, small] =
      first.group.length < other.group.length
        ? [other.group, first.group]
        : [first.group, other.group];
    for (const member of small) {
      member.group = large;
      large.push(member);
    }
  }
}

function mergeGroup(group: Entry[]) {
  const members = [...group].sort(byPlace);
  const newest = members.reduce((best, member) => (member.time > best.time ? member : best));
  const flags = members.map(({ notice }) => notice.read);
  const notice: RestaurantNotice = {
    ...newest.notice,
    relatedIds: [...new Set(members.map(({ id }) => id).filter(Boolean))],
  };
  if (flags.some((flag) => flag !== undefined)) notice.read = flags.every(Boolean);
  return { place: newest.place, notice };
}
