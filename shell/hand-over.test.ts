/*
 * Starts a piece of work in the app, logs out while its request is still open, and signs in at
 * another restaurant. The work must then send nothing more, change nothing at the new restaurant,
 * raise no alert and share no file. Each case names the labels to press and the path of the
 * request that is held up.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { shareAsync } from "expo-sharing";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";
import { logoutStaff, persistStaffSession } from "@/lib/account/auth";
import { api } from "@/lib/api";

// Hands over a picture at once, so that the banner case gets to its upload without a picker.
jest.mock("expo-image-picker", () => ({
  launchImageLibraryAsync: async () => ({ canceled: false, assets: [{ uri: "file:///new.jpg" }] }),
}));
jest.mock("expo-sharing", () => ({ isAvailableAsync: async () => true, shareAsync: jest.fn() }));

// Node's form takes no file of a phone.
const { append } = FormData.prototype;
beforeAll(() => {
  FormData.prototype.append = function (name: string) {
    append.call(this, name, new Blob(["picture"]) as never);
  };
});

const today = new Date().toISOString();
const statement = {
  statementRef: "ST-1",
  periodStart: today.slice(0, 10),
  periodEnd: today.slice(0, 10),
  netPence: 200_01,
  currency: "GBP",
  status: "PENDING" as const,
  createdAt: today,
  updatedAt: today,
};

const { email: identifier, tenantId } = sampleAccounts.neighbour;

test.each([
  { work: "a new banner", address: "/settings", presses: ["Change Banner"], path: "/media/upload" },
  {
    work: "a payout",
    address: "/earnings",
    presses: ["Request payout", "Send payout"],
    path: "/payouts/request",
  },
  {
    work: "an export",
    address: "/orders/history",
    presses: ["Export Order History (CSV)"],
    path: "/seller/export",
  },
  {
    work: "a count of portions",
    address: "/menu/inventory",
    presses: ["Track stock: Crispy squid", "Save stock changes"],
    path: "/stock",
  },
  {
    work: "a pause",
    address: "/",
    presses: ["Pause", "Pause orders"],
    path: "/merchant/profile",
  },
])("$work ends when staff leave the tablet to another restaurant", async (step) => {
  // The mock is shared by all cases, and the last line counts on its calls being from this one.
  jest.mocked(shareAsync).mockClear();
  const app = await openApp(step.address, "owner", {
    before: (control) => control.restaurant().statements.push(statement),
  });
  // What the start has to say is over by then.
  await app.wait(6000);
  // Ten seconds are long enough for the logout and the next sign-in to come before the answer.
  app.control.fail({ path: step.path, delayMs: 10_000 });
  const sent = () => jest.mocked(fetch).mock.calls.map(([to]) => String(to));
  const sentBefore = sent().length;
  for (const name of step.presses) {
    // Several controls may bear the label; the first one gives the role that the press needs.
    const [control] = await screen.findAllByLabelText(name);
    await app.press(name, control?.props.accessibilityRole);
  }
  // Looks only at requests sent since the presses, as the start may have asked for the same path.
  await waitFor(() => expect(sent().slice(sentBefore).join()).toContain(step.path));

  const sentInTime = sent().length;
  await act(() => logoutStaff());
  await app.wait(1000);
  // Exactly one more request is allowed in the second after the logout: the logout itself.
  expect(sent().slice(sentInTime)).toEqual([expect.stringMatching(/\/logout$/)]);

  const { brand, profile, branches } = app.control.restaurant(tenantId);
  // A deep copy, because a late write could change the live objects in place and a plain reference
  // would change along.
  const before = structuredClone({ brand, profile, branches });
  await act(async () => {
    const answer = await api.loginWithPassword({ identifier, password: SAMPLE_PASSWORD });
    await persistStaffSession(answer);
  });
  const messages = new Set<string>();
  // Looks each second, so that an alert which goes away again is still caught. The fifteen seconds
  // outlast the ten of the held answer.
  for (let seconds = 0; seconds < 15; seconds += 1) {
    await app.wait(1000);
    for (const { props } of screen.queryAllByRole("alert")) messages.add(props.accessibilityLabel);
  }
  expect({ brand, profile, branches }).toEqual(before);
  expect([...messages]).toEqual([]);
  expect(shareAsync).not.toHaveBeenCalled();
});
