/*
 * Checks the host against the app's own stores while the push functions are mocked: when the sheet
 * appears, who is not asked again, and what follows a refusal. Each test puts a session and
 * preferences into the stores, draws the host and looks for the enable button as the sign that the
 * question is open.
 */
import type { AuthSession } from "@tamzo/api-client";
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { registerForPushNotifications } from "@/lib/push";
import { pushDevice } from "@/lib/push/push-device";
import { PushPermissionPromptHost } from "./push-permission-prompt-host";

jest.mock("@/lib/push", () => ({ registerForPushNotifications: jest.fn() }));
jest.mock("@/lib/push/push-device", () => ({ pushDevice: { permission: jest.fn() } }));

const staff = (userId: string): AuthSession => ({
  accessToken: `token-${userId}`,
  tenantId: "bistro",
  role: "RESTAURANT_STAFF",
  userId,
});

/** Somebody signed in who has been through the onboarding, unless told otherwise. */
const signIn = (userId: string, onboardingSeen = true) =>
  act(() => {
    useSessionStore.setState({ session: staff(userId) });
    usePrefsStore.setState({ hydrated: true, onboardingSeen });
  });

const open = () =>
  render(
    <SuiteToastProvider>
      <PushPermissionPromptHost />
    </SuiteToastProvider>,
  );
const question = () => screen.queryByRole("button", { name: "Enable notifications" });

beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks forgets calls but keeps return values, so the "denied" of one test would last
  // into the next if this weren't set each time.
  jest.mocked(pushDevice.permission).mockResolvedValue("undetermined");
});

test("each account is asked once, after its onboarding", async () => {
  await signIn("ana", false);
  const { unmount } = await open();
  expect(question()).toBeNull();
  await signIn("ana");
  expect(question()).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole("button", { name: "Not now" }));
  expect(question()).toBeNull();

  // Drawing anew drops the component's state, so only the stored answer can keep the question away
  // from ana. Ben has a key of his own and is asked.
  await unmount();
  await open();
  expect(question()).toBeNull();
  await signIn("ben");
  expect(question()).toBeOnTheScreen();
});

test("nobody is asked once the phone has an answer", async () => {
  jest.mocked(pushDevice.permission).mockResolvedValue("denied");
  await signIn("cem");
  await open();
  expect(question()).toBeNull();
});

test("a refusal is an answer too, and staff are told where to change it", async () => {
  // Null means that no push token came, which is how the host learns of the refusal.
  jest.mocked(registerForPushNotifications).mockResolvedValue(null);
  await signIn("dan");
  await open();
  await userEvent.setup().press(screen.getByRole("button", { name: "Enable notifications" }));
  expect(registerForPushNotifications).toHaveBeenCalledWith({ requestPermission: true });
  expect(question()).toBeNull();
  expect(screen.getByText(/^Notifications remain off/)).toBeOnTheScreen();
});
