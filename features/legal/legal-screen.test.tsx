/*
 * Takes the legal screen through its two jobs within the whole app: opening documents in a mocked
 * browser, and accepting the terms on a simulated platform that may refuse or answer late.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { openBrowserAsync } from "expo-web-browser";
import { openApp } from "@/dev/test/open-app";

// The rest of the module stays real; only the opening is replaced.
jest.mock("expo-web-browser", () => ({
  ...jest.requireActual("expo-web-browser"),
  openBrowserAsync: jest.fn(),
}));
const browse = jest.mocked(openBrowserAsync);

test("staff read the documents on the web site, one at a time", async () => {
  const app = await openApp("/legal");
  // Kept outside the promise, so that the browser counts as open until the test closes it.
  let close = () => {};
  browse.mockReturnValueOnce(
    new Promise((resolve) => {
      close = () => resolve({} as never);
    }),
  );
  await app.press("View full policy on the web", "link");
  expect(browse).toHaveBeenLastCalledWith("https://tamzo.example/en/legal/privacy");
  // While a document is open, staff can neither leave by the back button nor accept.
  for (const name of ["Back", "I have read and accept the partner terms"]) {
    expect(screen.getByRole("button", { name })).toBeDisabled();
  }
  close();
  // Lets the screen take in the closing first, as the next link is disabled until then.
  await app.wait(0);
  browse.mockRejectedValueOnce(new Error("No browser"));
  await app.press("Account deletion instructions", "link");
  await screen.findByText("Could not open the page. Check your connection and try again.");
});

test("the terms are accepted once the platform knows", async () => {
  const app = await openApp("/legal", "newcomer");
  // Fails once only, so the second press succeeds without the fault being cleared.
  app.control.fail({ path: "/brand/ops", status: 503, times: 1 });
  await app.press("I have read and accept the partner terms");
  await screen.findByText(/^The service is temporarily unavailable/);
  // A refused acceptance leaves staff on the page, where they can press again.
  expect(app.address()).toBe("/legal");
  await app.press("I have read and accept the partner terms");
  expect(app.address()).toBe("/settings");
  expect(app.restaurant.brand.contractAcceptedAt).toBeTruthy();
});

test("a late answer doesn't take staff away from where they are by then", async () => {
  const app = await openApp("/legal", "newcomer");
  // The answer takes three seconds. Staff leave before it, and the wait of five outlasts it.
  app.control.fail({ path: "/brand/ops", delayMs: 3000 });
  await app.press("I have read and accept the partner terms");
  await act(async () => router.push("/orders"));
  await app.wait(5000);
  // The acceptance itself still counts; only the move to the settings is dropped.
  expect(app.restaurant.brand.contractAcceptedAt).toBeTruthy();
  expect(app.address()).toBe("/orders");
});
