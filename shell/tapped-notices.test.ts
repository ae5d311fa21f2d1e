/*
 * Starts the app as if a tapped notice had launched it, then taps a second notice about the same
 * order while the app runs. The launch notice comes in through getLastTap, the later one through
 * the listener given to onTap. The navigation stack after the second must equal the stack after
 * the first.
 */
import { act, screen } from "@testing-library/react-native";
import type { NotificationResponse } from "expo-notifications";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";
import { api } from "@/lib/api";
import { pushDevice } from "@/lib/push/push-device";

const { tenantId, email } = sampleAccounts.owner;

test("a notice that starts the app opens its order, and the next one about it changes nothing", async () => {
  let tapped: (response: NotificationResponse) => void = () => {};
  jest.spyOn(pushDevice, "onTap").mockImplementation((listener) => {
    tapped = listener;
    return { remove: () => {} };
  });
  const launchedBy = jest.spyOn(pushDevice, "getLastTap");
  let orderNumber = "";
  let userId: unknown;
  // Reads orderNumber and userId when called, so both must be filled in before the first notice is
  // made.
  const noticeOf = (identifier: string) =>
    ({
      actionIdentifier: "open",
      notification: {
        request: {
          identifier,
          content: {
            data: { recipientTenantId: tenantId, recipientUserId: String(userId), orderNumber },
          },
        },
      },
    }) as unknown as NotificationResponse;

  const app = await openApp("/", "owner", {
    before: async (control) => {
      ({ orderNumber } = control.placeOrder({ status: "ACCEPTED" }));
      ({ userId } = await api.loginWithPassword({ identifier: email, password: SAMPLE_PASSWORD }));
      launchedBy.mockReturnValue(noticeOf("accepted"));
    },
  });
  await screen.findByRole("button", { name: "Start preparing" });
  const stack = app.stack();
  expect(stack).toHaveLength(2);

  // Differs from the launch notice in its identifier alone, so the order it names is already open.
  await act(async () => tapped(noticeOf("courier-assigned")));
  await app.wait(500);
  expect(app.stack()).toEqual(stack);
});
