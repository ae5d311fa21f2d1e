/*
 * Checks how pushDevice.permission tells a refusal from a question never asked, with both system
 * answers mocked.
 */
import { getPermissionsAsync } from "expo-notifications";
import { NativeModules } from "react-native";
import { pushDevice } from "./push-device";

jest.mock("expo-notifications", () => ({ getPermissionsAsync: jest.fn() }));

// The first two rows differ only in the rationale flag, which decides while the system says
// "denied" but can ask again. In the third, canAskAgain is false, so "denied" stands although the
// flag is false.
test.each([
  {
    staff: "were never asked",
    says: "denied",
    canAskAgain: true,
    refused: false,
    is: "undetermined",
  },
  { staff: "refused once", says: "denied", canAskAgain: true, refused: true, is: "denied" },
  { staff: "refused for good", says: "denied", canAskAgain: false, refused: false, is: "denied" },
  { staff: "agreed", says: "granted", canAskAgain: true, refused: false, is: "granted" },
])("where staff $staff, the permission is $is", async ({ says, canAskAgain, refused, is }) => {
  jest.mocked(getPermissionsAsync).mockResolvedValue({ status: says, canAskAgain } as never);
  NativeModules.PermissionsAndroid = { shouldShowRequestPermissionRationale: async () => refused };
  expect(await pushDevice.permission()).toBe(is);
});
