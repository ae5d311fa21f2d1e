/*
 * Drives the password reset through the opened app, from the login screen to a mailed link or to a
 * new password that signs in. The two open helpers walk to the contact step and on to the code
 * step, and the tests continue from there. The control object bends the answer to one request path
 * by delay or status and hands out the texted code, while sentTo reads back what a path received.
 * Times are advanced by hand where an answer has to arrive late.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { sampleAccounts } from "@/dev/platform/sample/accounts";
import { control, openApp, sentTo, startAfresh } from "@/dev/test/auth-under-test";

beforeEach(startAfresh);

const REQUEST = "/password/request-reset";
const MAIL_SENT = "If an account exists, we sent a reset link to that email.";
const { phone } = sampleAccounts.owner;

/** From the sign-in to the reset, as staff get there. */
async function openReset() {
  const app = await openApp("/login");
  await app.press("Forgot password?");
  await screen.findByText("Reset password");
  return app;
}

/**
 * The number is typed with a space on either side, so reaching "Code sent." also shows that such
 * padding doesn't stop the request.
 */
async function openCodeStep() {
  const app = await openReset();
  await app.user.press(screen.getByRole("tab", { name: "Phone number" }));
  await app.fill("Phone number", ` ${phone} `);
  await app.press("Send reset instructions");
  expect(await screen.findByText("Code sent.")).toBeOnTheScreen();
  return app;
}

test("a link by mail is asked for once, and leads back to the sign-in", async () => {
  const { field, fill, press, user } = await openReset();
  await press("Send reset instructions");
  expect(screen.getByText("Enter your email address.")).toBeOnTheScreen();

  // The delay keeps the request open while the second press and the check of the Back button take
  // place.
  control.fail({ path: REQUEST, delayMs: 300 });
  await fill("Email address", " leyla@pepper-harbour.example ");
  // Typing an empty text changes nothing in the field; it only submits from the keyboard. The
  // press on the button then falls into the running request.
  await user.type(await field("Email address"), "", { submitEditing: true });
  await press("Send reset instructions");
  expect(screen.getByRole("button", { name: "Back" })).toBeDisabled();
  expect(await screen.findByText(MAIL_SENT)).toBeOnTheScreen();
  expect(await screen.findByRole("button", { name: "Sign in" })).toBeEnabled();
  // One entry proves two things: the second press sent nothing, and the spaces around the address
  // were dropped.
  expect(sentTo(REQUEST)).toEqual([{ email: "leyla@pepper-harbour.example" }]);
});

test("a texted code sets the new password, after a wrong one changed nothing", async () => {
  const { fill, press, user } = await openCodeStep();
  const firstBox = screen.getByLabelText("Verification code digit 1 of 6");
  // Each value breaks one rule: five digits instead of six, seven characters instead of eight, and
  // a confirmation that differs in its last letter. All three messages must show at once.
  await user.paste(firstBox, "12345");
  await fill("New password", "7-chars");
  await fill("Confirm new password", "7-chart");
  await press("Reset password");
  expect(screen.getByText("Enter the 6-digit code.")).toBeOnTheScreen();
  expect(screen.getByText(/^Enter a new password with at least 8/)).toBeOnTheScreen();
  expect(screen.getByText("Passwords do not match.")).toBeOnTheScreen();

  // With its space this is seven characters, and the form accepts exactly six. The request can go
  // out only because the field drops the space.
  await user.paste(firstBox, "000 000");
  await fill("New password", "new-pepper-1");
  await fill("Confirm new password", "new-pepper-1");
  await press("Reset password");
  expect(await screen.findByText("This code is wrong or was already used.")).toBeOnTheScreen();

  // Only the code is replaced here. The passwords from the refused attempt must still be in the
  // form, or this press would end in their faults.
  const code = control.textedCode(phone) ?? "";
  await user.paste(firstBox, `${code.slice(0, 3)} ${code.slice(3)}`);
  await press("Reset password");
  expect(await screen.findByText("Password updated. You can sign in now.")).toBeOnTheScreen();

  // Signing in with the new password shows that the reset took hold, beyond the message that says
  // so.
  await fill("Email, phone, or username", "leyla");
  await fill("Password", "new-pepper-1");
  await press("Sign in");
  expect(await screen.findByText("The tabs")).toBeOnTheScreen();
});

test("a password manager fills in the new password twice", async () => {
  const { autofill } = await openCodeStep();
  // Both fields change before the next render, so a handler that copied the rendered values would
  // lose the first one.
  await autofill({ "New password": "new-pepper-1", "Confirm new password": "new-pepper-1" });
  expect(screen.getByLabelText("New password")).toHaveDisplayValue("new-pepper-1");
  expect(screen.getByLabelText("Confirm new password")).toHaveDisplayValue("new-pepper-1");
});

test("a number that gets no code ends like a request by mail", async () => {
  const { field, fill, press, user } = await openReset();
  // Unfinished texts do for this part, as nothing is sent yet: each method must keep its own text
  // when the tabs are switched.
  await fill("Email address", "leyla@");
  await user.press(screen.getByRole("tab", { name: "Phone number" }));
  await fill("Phone number", "12");
  await user.press(screen.getByRole("tab", { name: "Email address" }));
  expect(await field("Email address")).toHaveDisplayValue("leyla@");
  await user.press(screen.getByRole("tab", { name: "Phone number" }));
  expect(await field("Phone number")).toHaveDisplayValue("12");

  // The status is a success, so the request doesn't fail, yet no code step follows.
  control.fail({ path: REQUEST, status: 200 });
  await press("Send reset instructions");
  expect(await screen.findByText(MAIL_SENT)).toBeOnTheScreen();
  expect(await screen.findByRole("button", { name: "Sign in" })).toBeEnabled();
});

test("whoever leaves during a request stays where they went", async () => {
  const { fill, press } = await openReset();
  control.fail({ path: REQUEST, delayMs: 2000 });
  await fill("Email address", "leyla@pepper-harbour.example");
  await press("Send reset instructions");
  // The phone's own way back works meanwhile.
  await act(async () => router.back());
  await press("Contact Partner Support");
  expect(screen.queryByText(MAIL_SENT)).toBeNull();
  // Only now does the delayed answer arrive, with the support screen in front. The message still
  // shows, but the screen must not change.
  await act(async () => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText(MAIL_SENT)).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: "Back to sign in" })).toBeOnTheScreen();
});
