/*
 * Plays through Google sign-in on the rendered buttons, with the expo hook replaced by a mock. A
 * sign-in has two halves here: the prompt's promise settles first, then the hook returns a
 * response in a later render. Tests therefore press the button, change what the hook returns and
 * rerender. They check the three callbacks and whether the button is locked, for success, failure,
 * silence and cancelling.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { useIdTokenAuthRequest } from "expo-auth-session/providers/google";
import { SuiteOAuthButtons, type SuiteOAuthButtonsProps } from "./suite-oauth-buttons";

jest.mock("expo-auth-session/providers/google", () => ({ useIdTokenAuthRequest: jest.fn() }));

const FAILED = "Google sign-in did not complete.";
/**
 * Serves both as the prompt's result and as the hook's response, so their urls agree, which the
 * hook demands before it takes the token.
 */
const signedIn = { type: "success", url: "app:/oauth?code=1", params: { id_token: "token-1" } };

const prompt = jest.fn();
const onGoogleToken = jest.fn();
const onError = jest.fn();
const onBusyChange = jest.fn();

/**
 * An Android client id alone is enough to get the working Google button.
 */
const buttons = (props: Partial<SuiteOAuthButtonsProps> = {}) => (
  <SuiteOAuthButtons
    googleAndroidClientId="android-client"
    googleLabel="Google"
    dividerLabel="or continue with"
    googleNotConfiguredMessage="Google sign-in is not configured for this build."
    googleFailedMessage={FAILED}
    onGoogleToken={onGoogleToken}
    onError={onError}
    onBusyChange={onBusyChange}
    {...props}
  />
);
const google = () => screen.getByRole("button", { name: "Google" });

/** What the browser's sign-in service knows so far. */
function service(response: object | null, request: object | null = {}) {
  // The mock is read during rendering, so a new response has no effect until the next rerender.
  jest.mocked(useIdTokenAuthRequest).mockReturnValue([request, response, prompt] as never);
}

/**
 * Stops halfway: the prompt has succeeded, but the hook still returns no response, so the attempt
 * is waiting for its token.
 */
async function signIn() {
  service(null);
  prompt.mockResolvedValue(signedIn);
  await render(buttons());
  await userEvent.press(google());
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Clearing mocks forgets their calls but keeps their implementations, so without this line a
  // promise set by one test would carry over into the next.
  onGoogleToken.mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

test("the token is handed over once, and the form stays locked until it is used", async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  onGoogleToken.mockReturnValue(promise);
  await signIn();
  service(signedIn);
  await screen.rerender(buttons());
  expect(onGoogleToken.mock.calls).toEqual([["token-1"]]);
  // No false yet: the caller's promise is still open, and the form may not unlock before it
  // settles.
  expect(onBusyChange.mock.calls).toEqual([[true]]);
  expect(google()).toBeBusy();
  await act(() => resolve());
  expect(onBusyChange.mock.calls).toEqual([[true], [false]]);
  expect(google()).toBeEnabled();
  expect(onError).not.toHaveBeenCalled();
});

test.each([
  { name: "of another type", response: { type: "error", params: {} } },
  { name: "without a token", response: { ...signedIn, params: {} } },
])("an answer $name ends the attempt", async ({ response }) => {
  await signIn();
  service(response);
  await screen.rerender(buttons());
  expect(onError.mock.calls).toEqual([[FAILED]]);
  expect(onBusyChange).toHaveBeenLastCalledWith(false);
  expect(onGoogleToken).not.toHaveBeenCalled();
});

test("no answer ends the attempt too, and one that comes after all is dropped", async () => {
  await signIn();
  // Exactly the time the hook waits for a token after a successful prompt.
  await act(() => jest.advanceTimersByTime(30_000));
  expect(onError.mock.calls).toEqual([[FAILED]]);
  expect(onBusyChange).toHaveBeenLastCalledWith(false);

  // The second prompt never settles, so this attempt is still prompting when the late answer
  // arrives and must not pick it up.
  prompt.mockReturnValue(new Promise(() => {}));
  await userEvent.press(google());
  service(signedIn);
  await screen.rerender(buttons());
  expect(onGoogleToken).not.toHaveBeenCalled();
});

test.each([
  { name: "cancelled", ending: Promise.resolve({ type: "cancel" }), errors: [] },
  { name: "broken", ending: "throw", errors: [[FAILED, new Error("No browser")]] },
])("a $name prompt unlocks the form", async ({ ending, errors }) => {
  service(null);
  // The rejected promise is made when the prompt is called. Made in the table above, it would
  // reject with nobody listening.
  prompt.mockImplementation(() =>
    ending === "throw" ? Promise.reject(new Error("No browser")) : ending,
  );
  await render(buttons());
  await userEvent.press(google());
  expect(onError.mock.calls).toEqual(errors);
  expect(onBusyChange.mock.calls).toEqual([[true], [false]]);
});

test("a token that the platform refuses is an error", async () => {
  const refusal = new Error("Unknown account");
  onGoogleToken.mockRejectedValue(refusal);
  await signIn();
  service(signedIn);
  await screen.rerender(buttons());
  // Here the original error goes along with the message; a timeout or an unusable answer passes
  // the message alone.
  expect(onError.mock.calls).toEqual([[FAILED, refusal]]);
  expect(onBusyChange).toHaveBeenLastCalledWith(false);
});

test("the button is 48 high", async () => {
  service(null);
  await render(buttons());
  expect(google()).toHaveStyle({ minHeight: 48 });
});

test("the button waits for the sign-in service, and without client ids says so", async () => {
  service(null, null);
  await render(buttons());
  expect(google()).toBeDisabled();
  // An iOS id by itself doesn't count as configured. The button becomes pressable, but a press
  // reports the message and starts no attempt, hence no busy change.
  await screen.rerender(buttons({ googleAndroidClientId: "", googleIosClientId: "ios-client" }));
  await userEvent.press(google());
  expect(onError.mock.calls).toEqual([["Google sign-in is not configured for this build."]]);
  expect(onBusyChange).not.toHaveBeenCalled();
});
