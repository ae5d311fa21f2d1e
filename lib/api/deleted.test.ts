/*
 * Checks that a removal answered with a 404 counts as done only when the body is the platform's
 * JSON message; plain text or an empty body leaves it failed.
 */
import { api } from ".";
import { deleted } from "./deleted";

test.each([
  { from: "the platform", body: '{"message":"This person is not in your team."}', isGone: true },
  { from: "a gateway", body: "Not found", isGone: false },
  { from: "a gateway", body: "", isGone: false },
])("a colleague is gone after a 404 from $from that says '$body': $isGone", async (given) => {
  globalThis.fetch = async () => new Response(given.body, { status: 404 });
  const removal = deleted(api.removeRestaurantStaff(7)).then(
    () => true,
    () => false,
  );
  expect(await removal).toBe(given.isGone);
});
