/*
 * Runs the team screen inside the whole app against a simulated platform, from inviting through
 * suspending and removing to loading more pages. Each test opens its own app, acts by the labels a
 * user sees, and then checks either the screen or the requests that were sent. Through app.control
 * a test makes chosen requests fail, lose their answer or come late, to see that a second try ends
 * well.
 */
import { screen } from "@testing-library/react-native";
import { sampleAccounts } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";

/**
 * Waits until the text appears, and fails if it doesn't or if more than one element matches.
 */
const seen = (text: string | RegExp) => screen.findByText(text);
/**
 * The buttons come in list order, so a colleague's place changes when access is taken or given
 * back.
 */
const actions = async () => screen.findAllByRole("button", { name: "Staff actions" });

test("a colleague is invited, with a code by text message", async () => {
  const app = await openApp("/team");
  await app.press("Invite");
  // Sent while still empty, to see that a missing phone is reported.
  await app.press("Send invite");
  await seen("Enter a phone number.");
  await app.fill("Phone", "+44 7700 900333");
  await app.fill("Email (optional)", "nina@pepper-harbour.example");
  // Leaving a filled form asks first; going back must keep what was typed, which the request below
  // proves.
  await app.confirm("Cancel");
  await app.press("Keep editing");
  await app.press("Admin", "tab");
  await app.press("Send invite");
  await seen("Invite sent.");
  await seen("nina@pepper-harbour.example");
  // The phone is sent as typed, spaces included, and exactly one invitation goes out although the
  // button was pressed twice.
  expect(app.sent("POST", "/staff/invite")).toEqual([
    {
      phone: "+44 7700 900333",
      email: "nina@pepper-harbour.example",
      tenantId: "pepper-harbour",
      role: "RESTAURANT_ADMIN",
    },
  ]);
  expect(app.control.textedCode("+44 7700 900333")).toBeDefined();
});

test("a refused invitation stays open; one whose code was lost can be sent again", async () => {
  const app = await openApp("/team");
  await app.press("Invite");
  await app.fill("Phone", sampleAccounts.staff.phone);
  await app.press("Send invite");
  await seen("This phone number already has an account.");
  // A refused invitation must not lead to a code being requested.
  expect(app.sent("POST", "/otp/request")).toEqual([]);
  await app.fill("Phone", "+44 7700 900333");
  // Only the code fails here, once; the invitation itself has gone through, so the way on is to
  // resend, not to invite again.
  app.control.fail({ path: "/otp/request", status: 503, times: 1 });
  await app.press("Send invite");
  await seen(/^The account was created, but/);
  await app.wait(1000);
  // The sample team already has a pending invitation, so the new one is taken from the end of the
  // list. The check after it is there because at() can give undefined.
  const resend = (await screen.findAllByRole("button", { name: "Resend invitation" })).at(-1);
  if (resend) await app.user.press(resend);
  await seen("Invite resent.");
  expect(app.control.textedCode("+44 7700 900333")).toBeDefined();
});

test("a colleague whose invitation only seemed to fail gets the code at the next press", async () => {
  const app = await openApp("/team");
  await app.press("Invite");
  await app.fill("Phone", "+44 7700 900333");
  // The cut comes after the platform has done its work: the invitation exists, but the app sees a
  // failure.
  app.control.fail({ path: "/staff/invite", cut: "after", times: 1 });
  await app.press("Send invite");
  await seen(/^The service is temporarily unavailable/);
  // A text query doesn't read the value of an input, so this number stands in the list, not in the
  // form.
  await seen("+44 7700 900333");
  expect(app.control.textedCode("+44 7700 900333")).toBeUndefined();
  // The same press again must be taken as a success, not refused as an existing account, and must
  // now send the code.
  await app.press("Send invite");
  await seen("Invite sent.");
  expect(app.control.textedCode("+44 7700 900333")).toBeDefined();
  // One from the sample team and one new; a third would mean the retry had made a duplicate.
  expect(await screen.findAllByRole("button", { name: "Resend invitation" })).toHaveLength(2);
});

test("who is invited already can't be invited as something else", async () => {
  const app = await openApp("/team");
  const invite = async (role: string) => {
    await app.press("Invite");
    await app.fill("Phone", "+44 7700 900333");
    await app.press(role, "tab");
    await app.press("Send invite");
  };
  await invite("Admin");
  await seen("Invite sent.");
  await invite("Staff");
  await seen("This phone number already has an account.");
  // The first invitation asked for a code; the one with another role was refused before it came to
  // that.
  expect(app.sent("POST", "/otp/request")).toHaveLength(1);
  // With the role it was first invited with, the same number is accepted again and gets a second
  // code.
  await app.press("Admin", "tab");
  await app.press("Send invite");
  await app.wait(1000);
  expect(app.sent("POST", "/otp/request")).toHaveLength(2);
});

test("an invitation pressed twice in a moment goes out again once", async () => {
  const app = await openApp("/team");
  const resend = await screen.findByRole("button", { name: "Resend invitation" });
  await app.user.press(resend);
  await seen("Invite resent.");
  // The second press falls within the card's cooldown of 1000 ms. The wait after it gives a
  // request sent by mistake time to show up in the count.
  await app.wait(600);
  await app.user.press(resend);
  await app.wait(600);
  expect(app.sent("POST", "/otp/request")).toHaveLength(1);
});

test("an invitation can be taken back, also when the first answer is lost", async () => {
  const app = await openApp("/team");
  await app.press("Cancel");
  await seen("Cancel this invitation?");
  // The first cancellation takes effect but its answer is lost, so the second meets an invitation
  // that is already gone and must still count as done.
  app.control.fail({ path: "/restaurant/staff/", cut: "after", times: 1 });
  await app.confirm("Cancel");
  await seen(/^The service is temporarily unavailable/);
  // Works only because the question stays open after a failure.
  await app.confirm("Cancel");
  await seen("Invite cancelled.");
  await seen("No pending invites.");
});

test("access is taken and given back at once, and colleagues can be removed", async () => {
  const app = await openApp("/team");
  // Ben comes first in the list, as the text of the question confirms.
  const [ben] = await actions();
  if (ben) await app.user.press(ben);
  await app.press("Suspend");
  await seen(/^Ben Achterberg will immediately lose access/);
  await app.confirm("Suspend");
  await seen("Staff member suspended.");
  expect(await screen.findAllByText("Suspended")).toHaveLength(3);

  // Suspending moves a colleague from the active group to the one below, so the button is looked
  // up afresh. The third now belongs to someone suspended, or "Restore" would not be offered.
  const [, , again] = await actions();
  if (again) await app.user.press(again);
  await app.press("Restore");
  await app.confirm("Restore");
  await seen("Staff member restored.");
  const [first] = await actions();
  if (first) await app.user.press(first);
  await app.press("Remove");
  // As with the invitation, the removal happens but its answer is lost, and confirming again must
  // end in success.
  app.control.fail({ path: "/restaurant/staff/", cut: "after", times: 1 });
  await app.confirm("Remove");
  await seen(/^The service is temporarily unavailable/);
  await app.confirm("Remove");
  await seen("Staff member removed.");
  await app.wait(1000);
  // queryByText gives null where the other queries would throw, which is what a check for absence
  // needs.
  expect(screen.queryByText("Ben Achterberg")).toBeNull();
});

test("a refusal to suspend the last admin says what to do first", async () => {
  const app = await openApp("/team");
  const message = "This is the last restaurant admin.";
  // The platform's own wording is set here, and the screen is expected to show advice in its
  // place.
  app.control.fail({ path: "/suspend", status: 409, message });
  const [ben] = await actions();
  if (ben) await app.user.press(ben);
  await app.press("Suspend");
  await app.confirm("Suspend");
  await seen(/^Invite another restaurant admin before/);
  // The question is still there after the refusal.
  await seen(/^Ben Achterberg will immediately lose access/);
});

test("staff without that right see the team and change nothing", async () => {
  const app = await openApp("/team", "staff");
  await seen("Leyla Osborne");
  await seen("Canal Street is now the active kitchen on this device.");
  // The message has a button of its own, which must be gone before the buttons are counted.
  await app.press("Dismiss");
  const names = screen.getAllByRole("button").map((button) => button.props.accessibilityLabel);
  // The full list proves that there is no button to invite, resend, cancel or change access.
  expect(names).toEqual(["Back", "Roles and permissions"]);
  await app.press("Roles and permissions");
  await seen(/^• Staff: Orders, menu, hours, and payouts. Cannot invite/);
});

test("a large team comes in pages, and a failed one can be asked for again", async () => {
  // With the 250 hired here the team counts 256, of which the first reading brings 200.
  const app = await openApp("/team", "owner", { before: (control) => control.hire(250) });
  await seen("Showing 200 of 256 staff accounts. Open Team for the rest.");
  app.control.fail({ path: "/iam/users", status: 503, times: 2 });
  // The failure must leave the loaded staff and this button in place, since the same button is
  // pressed again below.
  await app.press("Load more staff");
  await seen(/^The service is temporarily unavailable/);
  await app.press("Load more staff");
  await app.wait(1000);
  expect(screen.queryByText(/^Showing 200/)).toBeNull();
  await app.user.type(screen.getByPlaceholderText("Search team members"), "colleague 250");
  await seen("Colleague 250");
  // "Colleague 25" doesn't contain "colleague 250", so the search has to drop it.
  expect(screen.queryByText("Colleague 25")).toBeNull();
});

test("a colleague invited while the rest of the team is read is listed once", async () => {
  const app = await openApp("/team", "owner", { before: (control) => control.hire(250) });
  await seen(/^Showing 200/);
  await app.press("Invite");
  await app.fill("Phone", "+44 7700 900333");
  // One reading of the users is held back for 5000 ms, while the test waits only 1000 after
  // loading more, so readings can overlap and bring the new colleague twice.
  app.control.fail({ path: "/iam/users", delayMs: 5000, times: 1 });
  await app.press("Send invite");
  await seen("Invite sent.");
  await app.press("Load more staff");
  await app.wait(1000);
  expect(screen.queryByText(/^Showing 200/)).toBeNull();
  await app.user.type(screen.getByPlaceholderText("Search team members"), "900333");
  // Found by phone, which is also the card's title as no email was given; two matches would mean a
  // double entry.
  expect(await screen.findAllByText("+44 7700 900333")).toHaveLength(1);
});
