/*
 * Checks which sentence people read for a failure. Each case builds an error, hands it to
 * messageFromApiError with the app's translator and compares the result with the English text. The
 * outcome of a 401 also depends on the session store, which the cases share.
 */
import { StoreApiError } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";
import { i18n } from "@/lib/i18n";
import { messageFromApiError } from "./error-message";

/**
 * The text goes in twice, as the error's message and as the server's sentence. Without it there is
 * no server's sentence, so a 403 falls back to our own words.
 */
const answer = (status: number, text?: string) => new StoreApiError(text ?? "CODE", status, text);

const SIGN_IN = "Please sign in again to continue.";
const NO_SERVICE = "The service is temporarily unavailable. Please try again.";
const NOT_LOADED = "Could not load data";

// The 401 rows need a store without a session, or they would count as passing faults. ORDER_LOCKED
// is shown because only an error's own message is checked for codes, not the server's sentence.
// "Failed to fetch" is a TypeError too: it reads as an outage because network words are tested
// before the error's name.
test.each([
  [answer(401, "The password is wrong."), "The password is wrong."],
  [answer(401, "Unauthorized."), SIGN_IN],
  [answer(401, "Full authentication is required to access this resource"), SIGN_IN],
  [answer(403, "Only owners may do this."), "Only owners may do this."],
  [answer(403), "You do not have permission to view this data."],
  [answer(404, "No order 17."), "The requested data was not found."],
  [new StoreApiError("404 page not found", 404, "404 page not found", "words"), NO_SERVICE],
  [new StoreApiError("Not Found", 404, "Not Found", "nothing"), NO_SERVICE],
  [answer(429, "Slow down."), NO_SERVICE],
  [answer(503, "We are down."), NO_SERVICE],
  [answer(409, "The order was already accepted."), "The order was already accepted."],
  [answer(409, "ORDER_LOCKED"), "ORDER_LOCKED"],
  [new StoreApiError("Request timed out. Please try again."), NO_SERVICE],
  [new TypeError("Failed to fetch"), NO_SERVICE],
  [new Error('fetch failed: Unable to resolve host "api.tamzo.example"'), NO_SERVICE],
  [new TypeError("rows.map is not a function"), NOT_LOADED],
  [new Error("MISSING_RESTAURANT_NAME"), NOT_LOADED],
  [new Error("stale-push-owner"), NOT_LOADED],
  [
    new Error("BRANCH_ADDRESS_INCOMPLETE"),
    "Add the branch city and street address before changing open status.",
  ],
  ["a thrown text", NOT_LOADED],
])("%j reads %j", (error, expected) => {
  expect(messageFromApiError(error, i18n.t)).toBe(expected);
});

test("a token that can't be renewed just now sends nobody to the sign-in", () => {
  const refusal = answer(401, "Please sign in again.");
  useSessionStore.setState({ session: { accessToken: "a", tenantId: "bistro", role: "" } });
  expect(messageFromApiError(refusal, i18n.t)).toBe(NO_SERVICE);
  // The same error now gets the server's sentence, which is more than a bare refusal.
  useSessionStore.setState({ session: null });
  expect(messageFromApiError(refusal, i18n.t)).toBe("Please sign in again.");
});

// Each text is refused twice, as the server's sentence and then as the error's message, which
// leaves the general one.
test.each([
  "<html><body>Bad request</body></html>",
  '{"code":17}',
  "See https://wiki.tamzo.example/errors/17",
  "java.lang.NullPointerException: name",
  "No value for TAMZO_MAIL_HOST",
  "Invalid key sk_test_abc123",
  "Could not deserialise the request",
])("what only the makers should read is not shown: %s", (text) => {
  expect(messageFromApiError(answer(400, text), i18n.t)).toBe(NOT_LOADED);
});
