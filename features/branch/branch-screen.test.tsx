/*
 * Covers the choice of a kitchen, from the raw branch list to the id stored on the device. The
 * first test calls branchChoices directly; the others open the app and read the rows by their
 * spoken labels, which also tell which one is selected.
 */
import { screen } from "@testing-library/react-native";
import { sampleBranches } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { branchChoices } from "./branch-choices";

afterEach(() => jest.restoreAllMocks());

const listed = () => screen.queryAllByRole("radio").map((radio) => radio.props.accessibilityLabel);

test("a branch needs a usable id, and may lack a name and an address", () => {
  const t = (_: string, values?: object) => `Branch ${JSON.stringify(values)}`;
  const branches = [
    { id: 0, name: "No id" },
    { id: "two", name: "No number" },
    { id: "7", name: " Quay ", addressLine1: "1 Quay", addressLine2: "Unit 4", postcode: " E1 " },
    { id: 8, name: " ", addressLine1: null as unknown as string },
  ];
  // The id 0 isn't positive and "two" becomes NaN, so both are dropped, while the text "7" becomes
  // the number 7. The second address line is left out.
  expect(branchChoices(branches, t)).toEqual([
    { id: 7, name: "Quay", address: "1 Quay, E1" },
    { id: 8, name: 'Branch {"id":8}', address: "" },
  ]);
});

test("the device goes on with the chosen branch", async () => {
  const app = await openApp("/branch");
  await screen.findByRole("radio", { name: "Selected kitchen, Canal Street" });
  await app.press("Select kitchen Mill Road", "radio");
  await screen.findByText("Mill Road is now the active kitchen on this device.");
  // Choosing changes the labels but not the order of the rows.
  expect(listed()).toEqual(["Select kitchen Canal Street", "Selected kitchen, Mill Road"]);
  expect(usePrefsStore.getState().selectedBranchId).toBe(sampleBranches.millRoad);
});

test("staff whose branch is gone can choose any other, the first as well", async () => {
  const app = await openApp("/settings", "owner", {
    before: () => usePrefsStore.getState().setSelectedBranchId(sampleBranches.millRoad),
  });
  await screen.findByRole("button", { name: "Branches" });
  await app.wait(3000);
  // Removes the last branch, Mill Road, which is the one stored as selected.
  app.restaurant.branches.pop();
  await app.press("Branches");
  await screen.findByRole("radio");
  // The label says "Select" and not "Selected": the remaining branch must not pass for the active
  // one, or a press on it would do nothing.
  expect(listed()).toEqual(["Select kitchen Canal Street"]);
  await app.press("Select kitchen Canal Street", "radio");
  await screen.findByText("Canal Street is now the active kitchen on this device.");
});

// The list is empty and its read fails as well. While the failure stands, the screen must not
// claim that there are no branches.
test("without branches it says so; a failure can be tried again", async () => {
  const app = await openApp("/branch", "owner", {
    before: (control) => {
      control.restaurant().branches = [];
      control.fail({ path: "/branches", status: 503 });
    },
  });
  await screen.findByText("The service is temporarily unavailable. Please try again.");
  expect(screen.queryByText("No branches yet")).toBeNull();
  app.control.clearFaults();
  await app.press("Try again");
  await screen.findByText("No branches yet");
});

test.each([
  ["/branch", "Canal Street"],
  ["/delivery-zones", "Zone 1: Core"],
])("a null among the branches hides none of them from %s", async (address, text) => {
  // Taken before the spy replaces it; read inside the mock, the method would be the mock itself
  // and call itself without end.
  const read = api.listRestaurantBranches;
  jest
    .spyOn(api, "listRestaurantBranches")
    .mockImplementation(async () => [null as never, ...(await read())]);
  await openApp(address);
  await screen.findByText(text);
});
