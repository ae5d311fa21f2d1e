/*
 * Checks that work begun in one session fails once that session has ended, both for a single
 * promise and for calls through the api client. Sessions are compared by account and counted as
 * they end, so a new token changes nothing.
 */
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { api } from "@/lib/api";
import { logoutStaff } from "./auth";
import { useSessionStore } from "./session";
import { untilSessionEnds } from "./session-end";

jest.mock("@/lib/push", () => ({ unregisterPushNotifications: async () => {} }));

const ana = { accessToken: "a", tenantId: "bistro", role: "RESTAURANT_STAFF", userId: 1 };
const signIn = (session: typeof ana | null) => useSessionStore.setState({ session });

test.each([
  { event: "a renewed token", sessions: [{ ...ana, accessToken: "b" }], outcome: "fulfilled" },
  { event: "a colleague's sign-in", sessions: [{ ...ana, userId: 2 }], outcome: "rejected" },
  { event: "their own return", sessions: [null, ana], outcome: "rejected" },
])("what staff began before $event is $outcome", async ({ sessions, outcome }) => {
  // Signed in before the step begins, since leaving the previous case's account may itself raise
  // the count that untilSessionEnds notes.
  signIn(ana);
  const answer = Promise.withResolvers<string>();
  const outcomes = Promise.allSettled([untilSessionEnds(answer.promise)]);
  // For a return, Ana to null raises the count by one and null to Ana doesn't lower it, so the
  // answer is refused although the same account is back.
  for (const session of sessions) signIn(session);
  answer.resolve("saved");
  expect(await outcomes).toMatchObject([{ status: outcome }]);
});

test("a sign-out ends each call at once, but for the steps of orders", async () => {
  const { control } = await appOnPlatform();
  control.fail({ delayMs: 50, status: 409, message: "Too late." });
  const calls = Promise.allSettled([
    api.getRestaurantBrand(),
    api.acceptRestaurantOrder("TZ-1", 20),
  ]);
  await logoutStaff();
  expect(await calls).toMatchObject([
    { reason: { name: "SessionEndedError" } },
    { reason: { message: "Too late." } },
  ]);
});
