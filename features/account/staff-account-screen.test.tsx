/*
 * Drives the account screen through the opened app and checks what people see, what was sent and
 * whether the session is still there. The tests cover the data export and two ways it can fail, a
 * restaurant name that isn't text, and deleting an account, both refused and carried out. File
 * sharing is mocked, so a test sets its result before it presses the export row.
 */
import { screen } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { shareFile } from "@/kit/share-file";
import { useSessionStore } from "@/lib/account/session";

jest.mock("@/kit/share-file", () => ({ shareFile: jest.fn() }));
const share = jest.mocked(shareFile);

test("people take their data along, as the platform gives it", async () => {
  const app = await openApp("/account", "staff");
  expect(await screen.findByLabelText("Staff, +44 7700 900202")).toBeOnTheScreen();
  share.mockResolvedValueOnce(true);
  await app.press("Export my data");
  await screen.findByText("Export ready to share");
  const [file] = share.mock.calls[0] ?? [];
  expect(file).toMatchObject({ name: "tamzo-restaurant-account-export.json" });
  expect(JSON.parse(file?.text ?? "")).toMatchObject({
    account: { email: "ben@pepper-harbour.example" },
  });

  // Here the data arrives but can't be shared: a false from shareFile leads to a warning. After
  // that the request itself fails with 503, which has a message of its own.
  share.mockResolvedValueOnce(false);
  await app.press("Export my data");
  await screen.findByText(/^File sharing is unavailable on this device/);
  app.control.fail({ path: "/data-export", status: 503 });
  await app.press("Export my data");
  await screen.findByText(/^The service is temporarily unavailable/);
});

test("a restaurant whose name comes as a number opens the screen, too", async () => {
  // Changes the sample profile before the app opens, so the number is there from the first time
  // the screen is drawn.
  await openApp("/account", "owner", {
    before: ({ restaurant }) => Object.assign(restaurant().profile, { businessName: 1847 }),
  });
  expect(await screen.findByText("1847")).toBeOnTheScreen();
});

test("the last admin can't delete their account, and stays signed in", async () => {
  const app = await openApp("/account");
  await app.press("Delete account");
  await screen.findByText("Delete your staff account?");
  await app.press("Cancel");
  // Cancelling has to close the question without a request having gone out.
  expect(app.sent("DELETE", "/me/data")).toEqual([]);

  await app.press("Delete account");
  await app.confirm("Delete account");
  await screen.findByText(
    "Invite another restaurant admin before deleting the last admin account.",
  );
  expect(screen.queryByText("Delete your staff account?")).toBeNull();
  // The refusal is thrown before the deletion gets to its sign-out, so the session has to survive
  // it.
  expect(useSessionStore.getState().session).not.toBeNull();
});

test("a deleted account is signed out", async () => {
  const app = await openApp("/account", "staff");
  await app.press("Delete account");
  await screen.findByText("Delete your staff account?");
  await app.confirm("Delete account");
  await screen.findByLabelText("Email, phone, or username");
  expect(app.sent("DELETE", "/me/data")).toHaveLength(1);
});
