/*
 * Checks when the key from useBranchKey changes while a view stays mounted. Session and
 * preferences are set before the hook renders, then changed together inside act, and the keys
 * before and after are compared.
 */
import { act, renderHook } from "@testing-library/react-native";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { useBranchKey } from "./use-branch-key";

const signInTo = (tenantId: string) =>
  useSessionStore.setState({ session: { accessToken: "t", tenantId, role: "RESTAURANT_ADMIN" } });

/** Whether a view with this key starts over when the preferences become these. */
async function startsOver(from: object, to: object, tenantId = "bistro") {
  signInTo("bistro");
  usePrefsStore.setState(from);
  const { result } = await renderHook(useBranchKey);
  const before = result.current;
  await act(async () => {
    signInTo(tenantId);
    usePrefsStore.setState(to);
  });
  return result.current !== before;
}

/**
 * Not read yet, so null doesn't stand for the first branch, and a number that follows gives a new
 * key.
 */
const unread = { hydrated: false, selectedBranchId: null };
/**
 * Read and empty: the name is "bistro/first". When 1 is chosen the name becomes "bistro/1", but
 * the key stays.
 */
const unchosen = { hydrated: true, isUnreadable: false, selectedBranchId: null };
const chosen = (selectedBranchId: number) => ({ ...unchosen, selectedBranchId });

test.each([
  ["another branch", chosen(1), chosen(2), true],
  ["the stored choice, read late", unread, chosen(2), true],
  ["the stored choice, once it can be read", { ...unchosen, isUnreadable: true }, chosen(2), true],
  ["the first branch, chosen late", unchosen, chosen(1), false],
])("a view that is open for %s", async (_, from, to, expected) => {
  expect(await startsOver(from, to)).toBe(expected);
});

test("another restaurant's staff start with nothing of the last one's", async () => {
  // "bistro/first" isn't "deli/first", so the held key is dropped.
  expect(await startsOver(unchosen, chosen(1), "deli")).toBe(true);
});
