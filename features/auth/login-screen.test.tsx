/*
 * Signs in through the login screen against the test platform, first with a password and then with
 * Google. The shared helpers open the app, cause faults through `control` and list what was sent,
 * while the session store tells whether anybody got in. Google's own page is replaced by a mocked
 * hook, whose return value stands for its answer. Before each test that hook is put back to having
 * no answer, so a test that needs one must set it before it opens the screen.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { useIdTokenAuthRequest } from "expo-auth-session/providers/google";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { control, openApp, sentTo, startAfresh } from "@/dev/test/auth-under-test";
import { useSessionStore } from "@/lib/account/session";

// Everything but the client ID keeps its real value.
jest.mock("@/lib/env", () => ({
  ...jest.requireActual("@/lib/env"),
  GOOGLE_WEB_CLIENT_ID: "web-client",
}));
jest.mock("expo-auth-session/providers/google", () => ({ useIdTokenAuthRequest: jest.fn() }));

beforeEach(async () => {
  jest.mocked(useIdTokenAuthRequest).mockReturnValue([{}, null, jest.fn()] as never);
  await startAfresh();
});

const IDENTIFIER = "Email, phone, or username";

test.each([
  {
    name: "a wrong password",
    password: "guess",
    text: "The sign-in name or the password is wrong.",
  },
  {
    name: "an account without a restaurant",
    user: "kofi",
    text: "You do not have permission to view this data.",
  },
  {
    name: "a platform out of reach",
    fault: { cut: "before" as const },
    text: "The service is temporarily unavailable. Please try again.",
  },
])("$name lets nobody in, and the next try works", async (attempt) => {
  // A case names only what differs from a valid sign-in as leyla, so the message it expects can
  // come only from that difference.
  const { user = "leyla", password = SAMPLE_PASSWORD, fault, text } = attempt;
  const { fill, press } = await openApp("/login");
  if (fault) control.fail(fault);
  await fill(IDENTIFIER, user);
  await fill("Password", password);
  await press("Sign in");
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(useSessionStore.getState()).toMatchObject({ session: null, gateReady: true });
  // The name has to stay in the field, so that people correct their entry instead of starting
  // over.
  expect(screen.getByLabelText(IDENTIFIER)).toHaveDisplayValue(user);

  // The second try happens on the same open screen, which proves that the failure left the form
  // usable.
  control.clearFaults();
  await fill(IDENTIFIER, "leyla");
  await fill("Password", SAMPLE_PASSWORD);
  await press("Sign in");
  expect(await screen.findByText("The tabs")).toBeOnTheScreen();
});

test("only what is missing holds a sign-in back, and it is sent once", async () => {
  const { fill, press, user } = await openApp("/login");
  // Spaces alone count as a missing name.
  await fill(IDENTIFIER, "  ");
  await press("Sign in");
  expect(screen.getByText("Enter your email or phone.")).toBeOnTheScreen();
  expect(screen.getByText("Enter your password.")).toBeOnTheScreen();

  // The delay of 300 ms keeps the first request open while the test presses again and looks at the
  // buttons.
  control.fail({ path: "/iam/login", delayMs: 300 });
  await fill(IDENTIFIER, " leyla ");
  expect(screen.queryByText("Enter your email or phone.")).toBeNull();
  // The return key signs in as well.
  await user.type(screen.getByLabelText("Password"), " \t ", { submitEditing: true });
  await press("Sign in");
  expect(screen.getByRole("button", { name: "Sign in" })).toBeBusy();
  expect(screen.getByRole("button", { name: "Google" })).toBeDisabled();
  expect(screen.getByRole("button", { name: "Forgot password?" })).toBeDisabled();
  await waitFor(() => expect(screen.getByRole("button", { name: "Google" })).toBeEnabled());
  // The return key and the press together make one request. The name is sent without its outer
  // spaces, but the password exactly as typed, since spaces may belong to it.
  expect(sentTo("/iam/login")).toEqual([{ identifier: "leyla", password: " \t " }]);
});

test("a password manager settles both faults", async () => {
  const { autofill, press } = await openApp("/login");
  await press("Sign in");
  // Both fields are filled in one go, and both messages have to disappear, not just that of the
  // field filled last.
  await autofill({ [IDENTIFIER]: "leyla", Password: SAMPLE_PASSWORD });
  expect(screen.queryByRole("alert")).toBeNull();
});

describe("with Google", () => {
  /** The person signs in there, and Google's answer names this address. */
  async function signInAs(email: string) {
    // The claims are the middle one of the token's three parts. The head and the signature are
    // mere filler here.
    const claims = Buffer.from(JSON.stringify({ email })).toString("base64url");
    const answer = { type: "success", url: "app:/", params: { id_token: `head.${claims}.sign` } };
    // The hook hands over its answer when the screen is drawn again, so the prompt swaps the
    // mocked return value before it resolves. Until then the answer is null, as it is before
    // anybody has been asked.
    const prompt = async () => {
      jest.mocked(useIdTokenAuthRequest).mockReturnValue([{}, answer, prompt] as never);
      return answer;
    };
    jest.mocked(useIdTokenAuthRequest).mockReturnValue([{}, null, prompt] as never);
    const app = await openApp("/login");
    await app.press("Google");
    return app;
  }

  test("staff get in", async () => {
    await signInAs(sampleAccounts.staff.email);
    expect(await screen.findByText("The tabs")).toBeOnTheScreen();
  });

  test("an exchange that the platform refuses is told once and frees the form", async () => {
    await signInAs("someone@else.example");
    const refusal = "No restaurant account uses this Google sign-in.";
    // The mocked answer is still there on later draws, so a screen that handled it again would
    // show the refusal a second time.
    expect(await screen.findAllByText(refusal)).toHaveLength(1);
    expect(screen.getByRole("button", { name: "Sign in" })).toBeEnabled();
    expect(useSessionStore.getState()).toMatchObject({ session: null, gateReady: true });
  });

  test("a sign-in is completed although its screen has gone", async () => {
    control.fail({ path: "/oauth/google", delayMs: 300 });
    await signInAs(sampleAccounts.staff.email);
    // The exchange is still held back at this point, which proves that the screen goes before
    // there is a session.
    expect(useSessionStore.getState().session).toBeNull();
    await act(async () => screen.unmount());
    await waitFor(() => expect(useSessionStore.getState().session?.role).toBe("RESTAURANT_STAFF"));
    // The gate may open later than the session appears, so each gets a wait of its own.
    await waitFor(() => expect(useSessionStore.getState().gateReady).toBe(true));
  });
});
