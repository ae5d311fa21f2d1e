/*
 * Checks how the app's permission and the importance of the order channel together make the alert
 * state of the device, with the phone's side mocked.
 */
import { pushDevice } from "@/lib/push/push-device";
import { getDeviceNotificationState } from "./channels";

jest.mock("@/lib/push/push-device", () => ({
  pushDevice: { permission: jest.fn(), getChannel: jest.fn() },
}));
const { permission, getChannel } = jest.mocked(pushDevice);

// An importance of 2 is IMPORTANCE.none, the only one that counts as blocked; a missing channel
// doesn't. Without permission the channel is not even asked for.
test.each([
  { allowed: "denied", channel: null, state: "denied" },
  { allowed: "granted", channel: { importance: 7 }, state: "granted" },
  { allowed: "granted", channel: { importance: 2 }, state: "channel-blocked" },
  { allowed: "granted", channel: null, state: "granted" },
])(
  "permission $allowed and channel $channel make it $state",
  async ({ allowed, channel, state }) => {
    permission.mockResolvedValue(allowed as "denied");
    getChannel.mockResolvedValue(channel as never);
    expect(await getDeviceNotificationState()).toBe(state);
  },
);

test("a channel that can't be read counts as audible", async () => {
  permission.mockResolvedValue("granted");
  // This already fails the look-up of the legacy channel, which runs inside the same `try` as the
  // look-up of the active one.
  getChannel.mockRejectedValue(new Error("No channels"));
  expect(await getDeviceNotificationState()).toBe("granted");
});
