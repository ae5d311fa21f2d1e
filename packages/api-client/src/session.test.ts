/*
 * Checks how an account is named from its session, when two sessions count as the same account,
 * and when an access token is due for renewal. The tokens are built here from plain claims, so no
 * server takes part. The default session has an empty token and neither user id nor phone, so a
 * case spells out just the fields that decide it.
 */
import { accessTokenNeedsRefresh, readJwtSubject } from "./jwt";
import { type AuthSession, authSessionPrincipal, sameAuthPrincipal } from "./session";

/**
 * Claims sit base64url-encoded in the middle part, between two plain words. The subject abc?>~
 * makes the encoding contain a "-", which ordinary base64 would write as "+", so a reader that
 * knows just that alphabet fails here.
 */
function tokenWith(claims: object): string {
  return `head.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.sign`;
}

function session(changes: Partial<AuthSession>): AuthSession {
  return { accessToken: "", tenantId: "t", role: "ADMIN", ...changes };
}

test.each([
  { given: session({ userId: " 42 ", phone: "1" }), principal: "user:42" },
  {
    given: session({ userId: " ", accessToken: tokenWith({ sub: " abc?>~ " }) }),
    principal: "sub:abc?>~",
  },
  {
    given: session({ accessToken: tokenWith({ sub: " " }), phone: " +44A " }),
    principal: "phone:+44a",
  },
  {
    given: session({ accessToken: " abc " }),
    principal: "token:ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad",
  },
  { given: session({}), principal: undefined },
  { given: null, principal: undefined },
])("an account is known as $principal", ({ given, principal }) => {
  expect(authSessionPrincipal(given)).toBe(principal);
});

const ana = { accessToken: tokenWith({ sub: "ana", jti: 1 }) };
/**
 * A different jti changes the token's text but not its subject, so a plain comparison of tokens
 * would tell the two apart.
 */
const anaLater = { accessToken: tokenWith({ sub: "ana", jti: 2 }) };
const ben = { accessToken: tokenWith({ sub: "ben" }) };

test.each<[string, Partial<AuthSession>, Partial<AuthSession>, boolean]>([
  [
    "a user id as number and text",
    { userId: 5 },
    { userId: "5", tenantId: "T", role: "admin" },
    true,
  ],
  ["two users of one phone", { userId: 5, phone: "1" }, { userId: 6, phone: "1" }, false],
  ["a refreshed token", ana, anaLater, true],
  ["two people's tokens", ana, ben, false],
  ["a user id that only one side has", { ...ana, userId: 5 }, anaLater, true],
  ["one phone, seen with and without user id", { userId: 5, phone: "1" }, { phone: " 1 " }, true],
  ["two tenants", { userId: 5 }, { userId: 5, tenantId: "other" }, false],
  ["two tokens that say nothing", { accessToken: "a" }, { accessToken: "b" }, false],
])("%s: the same account %#", (_, a, b, same) => {
  expect(sameAuthPrincipal(session(a), session(b))).toBe(same);
});

test("a token is refreshed a minute before it runs out, or when it doesn't say", () => {
  const token = tokenWith({ exp: 1000 });
  // Times are in seconds: at 939 the token has 61 left, at 940 exactly 60, which is already too
  // few.
  expect(accessTokenNeedsRefresh(token, undefined, 939)).toBe(false);
  expect(accessTokenNeedsRefresh(token, undefined, 940)).toBe(true);
  // An expiry given as text counts as missing, however far off it lies.
  expect(accessTokenNeedsRefresh(tokenWith({ exp: "9999999999" }))).toBe(true);
  expect(accessTokenNeedsRefresh("no token")).toBe(true);
  expect(readJwtSubject("a.%%%.c")).toBeUndefined();
});
