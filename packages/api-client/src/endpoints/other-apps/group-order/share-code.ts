/*
 * Packs a cart into a code that carries all its data, and reads such a code back. Writing goes
 * from a short-named payload to JSON, to UTF-8 bytes, to address-friendly Base64; reading takes
 * the same steps in reverse. Both directions end in shareOf, which cleans the payload, so the host
 * sees the same cart as those who open the code.
 */
import { asJsonObject, type JsonObject } from "../../../json";
import { asFiniteNumber, asListOf, asText, asTextOrEmpty, compact } from "../../../records/values";

export type GroupOrderShareItem = {
  sellerTenantId: string;
  sku: string;
  quantity: number;
  title?: string;
  notes?: string;
  branchId?: number;
  modifierIds?: number[];
};

/** A cart that others may join. */
export type GroupOrderShare = {
  code: string;
  /** When it was made or read, in milliseconds since the epoch. */
  createdAt: number;
  hostLabel?: string;
  restaurantName?: string;
  splitMode?: string;
  deadlineMins?: number;
  items: GroupOrderShareItem[];
};

/**
 * Every field may be missing here. A line without a seller or sku is still written into the code
 * but filtered out by shareOf.
 */
export type GroupOrderLine = {
  sellerTenantId?: string;
  sku?: string;
  quantity?: number;
  title?: string;
  notes?: string;
  branchId?: number;
  modifiers?: { id?: number | string | null }[];
};

type ShareOptions = { restaurantName?: string; deadlineMins?: number; splitMode?: string };

/** Writes a cart into a code that can be read without the server. */
export function createGroupOrderShare(
  lines: GroupOrderLine[],
  hostLabel: string,
  { restaurantName, deadlineMins, splitMode }: ShareOptions = {},
): GroupOrderShare {
  if (lines.length === 0) throw new Error("Cart is empty");
  // Short names: all of it stands in an address that people send each other.
  const payload = {
    v: 1,
    t: hostLabel,
    r: restaurantName,
    d: deadlineMins,
    p: splitMode,
    i: lines.map((line) => ({
      s: line.sellerTenantId,
      k: line.sku,
      q: Math.max(1, line.quantity ?? 1),
      n: line.title,
      o: line.notes,
      b: line.branchId,
      m: modifierIdsOf(line),
    })),
  };
  // JSON.stringify leaves out undefined fields, which keeps the code short.
  const text = JSON.stringify(payload);
  // Reads the written text back instead of reusing payload, so the result is what a reader of the
  // code will get.
  return shareOf(JSON.parse(text), encodeText(text));
}

/** Null for whatever is no code of ours. */
export function getGroupOrderShare(code: string | null | undefined): GroupOrderShare | null {
  // Broken percent escapes, bad Base64 and bad JSON all throw, and each simply means that this is
  // no share.
  try {
    const payload = asJsonObject(JSON.parse(decodeText(decodeURIComponent(code ?? ""))));
    // The version must be the number 1. If the meaning of a short name changes, old codes still in
    // circulation would be misread unless the version changes too.
    const isShare = payload?.v === 1 && Array.isArray(payload.i) && payload.i.length > 0;
    return isShare ? shareOf(payload, code ?? "") : null;
  } catch {
    return null;
  }
}

function modifierIdsOf({ modifiers }: GroupOrderLine): number[] | undefined {
  // An unusable id turns into an empty array that flatMap swallows: ids 7, null and missing give
  // [7].
  const ids = modifiers?.flatMap(({ id }) => asFiniteNumber(id) ?? []);
  return ids?.length ? ids : undefined;
}

/**
 * The payload may come from anybody, so each field is checked by type, and compact drops those
 * left undefined. createdAt is the time of this call, not of the cart's making.
 */
function shareOf(payload: JsonObject, code: string): GroupOrderShare {
  return compact({
    code,
    createdAt: Date.now(),
    hostLabel: asText(payload.t),
    restaurantName: asText(payload.r),
    splitMode: asText(payload.p),
    deadlineMins: typeof payload.d === "number" ? payload.d : undefined,
    items: (asListOf(payload.i, readItem) ?? []).filter((item) => item.sellerTenantId && item.sku),
  });
}

/**
 * The quantity is at least 1 here as well, since a code needn't have been written by
 * createGroupOrderShare: both 0 and "many" give 1.
 */
function readItem({ s, k, q, n, o, b, m }: JsonObject): GroupOrderShareItem {
  return compact({
    sellerTenantId: asTextOrEmpty(s),
    sku: asTextOrEmpty(k),
    quantity: Math.max(1, asFiniteNumber(q) ?? 1),
    title: asText(n),
    notes: asText(o),
    branchId: asFiniteNumber(b),
    modifierIds: Array.isArray(m) ? m.flatMap((id) => asFiniteNumber(id) ?? []) : undefined,
  });
}

/** Base64 with the letters that an address may hold, and without the signs at its end. */
function encodeText(text: string): string {
  if (typeof btoa !== "function") throw new Error("Base64 encoding is not available");
  // btoa takes only characters up to 255 and would throw on the ở in "Phở", so the text becomes
  // UTF-8 first, with one character for each byte.
  const bytes = Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte));
  return btoa(bytes.join("")).replaceAll("+", "-").replaceAll("/", "_").replace(/=+$/, "");
}

function decodeText(code: string): string {
  const base64 = code.replaceAll("-", "+").replaceAll("_", "/");
  // Restores the dropped signs, since the length alone tells how many there were: 6 characters are
  // padded to ceil(6 / 4) * 4 = 8, which adds two.
  const bytes = atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, "="));
  return new TextDecoder().decode(Uint8Array.from(bytes, (each) => each.charCodeAt(0)));
}
