/*
 * Pins the exact keys, hashes included, because a record stored under an old key isn't found under
 * a changed one.
 */
import { suitePersistedKey } from "./persisted-key";

test.each([
  [["abc"], "abc"],
  [["  x  "], "x"],
  [["ab c"], "ab_c.1ujls7b"],
  [[""], "value.ztntfp"],
  [["café"], "caf.e5rkos"],
  [["日本"], "value.qmsg4k"],
  [["orders", "v2", "user:42"], "orders_v2_user_42.d5nw5e"],
  [["tenant/7"], "tenant_7.kbbwvf"],
  [["tenant:7"], "tenant_7.1jvxvym"],
  [["a".repeat(96)], "a".repeat(96)],
  [[7], "7"],
])("%j is stored as %s", (segments, key) => {
  expect(suitePersistedKey(...segments)).toBe(key);
});

test("a segment that is too long keeps its start and differs from others with that start", () => {
  // One letter past the limit brings the cut to 87. The hash covers the whole text, so 97 and 98
  // letters still differ.
  const key = suitePersistedKey("a".repeat(97));
  expect(key).toMatch(/^a{87}\.[a-z0-9]{1,7}$/);
  expect(key).not.toBe(suitePersistedKey("a".repeat(98)));
});
