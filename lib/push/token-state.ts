/*
 * Keeps this device's push tokens as one persisted JSON record, with the token in use apart from
 * those still to be unregistered. Reading accepts older stored shapes and turns each into the same
 * state, while writing produces only the version 2 shape. Each write replaces the whole record and
 * nothing here locks it, so a caller must read, change and write within one turn of
 * `changeTokensInTurn`, or it could overwrite another's change.
 */
import { asJsonObject, parseJson } from "@tamzo/api-client";
import {
  deletePersistedStrict,
  readPersistedStrict,
  writePersistedStrict,
} from "@/lib/storage/persisted-text";

const KEY = "tamzo_restaurant_push_token";

/** A token and the account that the platform sends to it; null was stored before accounts were. */
export type PushTokenOwnership = { token: string; ownerKey: string | null };

/** What this device has told the platform, whoever was signed in. */
export type PushTokenState = {
  active: PushTokenOwnership | null;
  /** Tokens that the platform must still forget. */
  pendingCleanup: PushTokenOwnership[];
};

export async function readPushTokenState(): Promise<PushTokenState> {
  return parseState(await readPersistedStrict(KEY));
}

export async function writePushTokenState(state: PushTokenState): Promise<void> {
  const { active, pendingCleanup } = tidy(state);
  // Deleting loses nothing, since missing text reads back as this same empty state.
  if (!active && pendingCleanup.length === 0) return deletePersistedStrict(KEY);
  return writePersistedStrict(KEY, JSON.stringify({ version: 2, active, pendingCleanup }));
}

/**
 * Token and owner must both match, so the same token recorded under another account stays.
 */
export function withoutOwnership(state: PushTokenState, gone: PushTokenOwnership): PushTokenState {
  return {
    active: state.active && isSame(state.active, gone) ? null : state.active,
    pendingCleanup: state.pendingCleanup.filter((entry) => !isSame(entry, gone)),
  };
}

export function distinct(ownerships: PushTokenOwnership[]): PushTokenOwnership[] {
  return ownerships.filter(
    (entry, index) => ownerships.findIndex((earlier) => isSame(earlier, entry)) === index,
  );
}

/**
 * An entry equal to the active one is dropped, or a later clean-up would unregister the token in
 * use.
 */
function tidy({ active, pendingCleanup }: PushTokenState): PushTokenState {
  return {
    active,
    pendingCleanup: distinct(pendingCleanup).filter((entry) => !active || !isSame(entry, active)),
  };
}

function isSame(a: PushTokenOwnership, b: PushTokenOwnership): boolean {
  return a.token === b.token && a.ownerKey === b.ownerKey;
}

function parseState(text: string | null | undefined): PushTokenState {
  if (!text) return { active: null, pendingCleanup: [] };
  const record = asJsonObject(parseJson(text));
  if (record && (record.version === 2 || "active" in record || "pendingCleanup" in record)) {
    const pending = Array.isArray(record.pendingCleanup) ? record.pendingCleanup : [];
    return tidy({
      active: readOwnership(record.active),
      pendingCleanup: pending.flatMap((entry) => readOwnership(entry) ?? []),
    });
  }
  // A record with `token` at its top level is an older form and becomes the active token.
  const active = readOwnership(record) ?? bareToken(text);
  return { active, pendingCleanup: [] };
}

/** The oldest form is the token alone; text that begins like a record is a damaged one. */
function bareToken(text: string): PushTokenOwnership | null {
  return /^\s*[{[]/.test(text) ? null : { token: text, ownerKey: null };
}

function readOwnership(value: unknown): PushTokenOwnership | null {
  const entry = asJsonObject(value);
  // Null makes `parseState` drop just this entry, so one damaged entry doesn't cost the others.
  if (typeof entry?.token !== "string" || !entry.token) return null;
  return {
    token: entry.token,
    ownerKey: typeof entry.ownerKey === "string" ? entry.ownerKey : null,
  };
}
