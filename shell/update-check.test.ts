/*
 * Loads the update check afresh for each case under fake timers, and counts the checks and
 * downloads that follow.
 */
import * as Updates from "expo-updates";

jest.mock("expo-updates", () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(async () => {}),
}));
const updates = jest.mocked(Updates);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The scheduled flag lives in the module, so a fresh load is needed for it to start at false.
  jest.resetModules();
});

test.each([
  { isEnabled: true, isAvailable: true, checks: 1, downloads: 1 },
  { isEnabled: true, isAvailable: false, checks: 1, downloads: 0 },
  { isEnabled: false, isAvailable: true, checks: 0, downloads: 0 },
])("one check a run: %j", async ({ isEnabled, isAvailable, checks, downloads }) => {
  Object.assign(updates, { isEnabled });
  updates.checkForUpdateAsync.mockResolvedValue({ isAvailable } as never);
  // Gives the newly loaded module the same mock object that the test sets up and counts on.
  jest.doMock("expo-updates", () => updates);
  const { scheduleBackgroundUpdateCheck } =
    require("./update-check") as typeof import("./update-check");
  scheduleBackgroundUpdateCheck();
  scheduleBackgroundUpdateCheck();
  // One millisecond short of the 1500 delay, so nothing may have run yet.
  await jest.advanceTimersByTimeAsync(1499);
  expect(updates.checkForUpdateAsync).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10);
  expect(updates.checkForUpdateAsync).toHaveBeenCalledTimes(checks);
  expect(updates.fetchUpdateAsync).toHaveBeenCalledTimes(downloads);
});
