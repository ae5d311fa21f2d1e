/*
 * Follows an export from the hook to the file on the phone: its text, its replacement, the renewal
 * of an old token, and its removal when the session ends. Only the share sheet is mocked
 * throughout; the file system is used for real enough to read the text back. Some tests replace
 * the server's answer, while another takes it from the test platform.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { File } from "expo-file-system";
import { isAvailableAsync, shareAsync } from "expo-sharing";
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { sharedFiles } from "@/lib/storage/shared-files";
import { useCsvExport } from "./use-csv-export";

jest.mock("expo-sharing", () => ({ isAvailableAsync: jest.fn(), shareAsync: jest.fn() }));

const week = { from: "2026-05-02T00:00:00.000Z", to: "2026-05-08T23:59:59.999Z" };
/**
 * Built anew at each call, yet it names the same path, which is also where the hook writes, since
 * the tests pass on this name.
 */
const file = () => new File(sharedFiles(), "restaurant-orders-7d.csv");

afterEach(() => jest.restoreAllMocks());

/**
 * Replaces the server's answer, so what lands in the file can be compared with a known text.
 */
async function exportAs(csv: string) {
  jest.spyOn(api, "exportSellerReportCsv").mockResolvedValue(csv);
  const { result } = await renderHook(() => useCsvExport("bistro"));
  await act(async () => result.current.exportCsv(week, file().name));
}

test("the server's text is handed on as it is, in place of an earlier export", async () => {
  jest.mocked(isAvailableAsync).mockResolvedValue(true);
  // Longer than the second export, so any remainder of it would show in the comparison below. The
  // quotes, commas and accents would reveal a text that was parsed and written again.
  await exportAs('Order,Items\r\nTZ-1,"2x Crème brûlée, ""warm"""\r\nTZ-2,Tea\r\n');
  const csv = 'Order,Items\r\nTZ-1,"Crème"\r\n';
  await exportAs(csv);
  expect(await file().text()).toBe(csv);
  expect(shareAsync).toHaveBeenLastCalledWith(
    file().uri,
    expect.objectContaining({ mimeType: "text/csv" }),
  );
});

test("a session that ran out in a quiet hour is renewed first", async () => {
  jest.mocked(isAvailableAsync).mockResolvedValue(true);
  const { wind } = await appOnPlatform();
  wind(7201);
  const { result } = await renderHook(() => useCsvExport("pepper-harbour"));
  await act(async () => result.current.exportCsv(week, file().name));
  // The renewal and the download may outlast the act above, so the file is read only once the hook
  // is idle.
  await waitFor(() => expect(result.current.isExporting).toBe(false));
  expect(await file().text()).toMatch(/^Order,Placed/);
});

test.each([
  ["a sign-out", () => useSessionStore.getState().clearSession()],
  ["a start with nobody signed in", () => useSessionStore.getState().hydrate()],
])("the restaurant's figures leave the phone with %s", async (_, leave) => {
  jest.mocked(isAvailableAsync).mockResolvedValue(true);
  await exportAs("Order\r\n");
  // Proves that there was a file to remove; without this the last check could pass for nothing.
  expect(file().exists).toBe(true);
  await leave();
  expect(file().exists).toBe(false);
});

test("an export that waits for a new token ends with a sign-out", async () => {
  jest.mocked(isAvailableAsync).mockResolvedValue(true);
  const { session, wind } = await appOnPlatform();
  wind(7201);
  // The renewal is held open by hand, which puts the sign-out between its start and its answer.
  const { promise, resolve } = Promise.withResolvers<typeof session>();
  const renewal = jest.spyOn(api, "refreshAccessToken").mockReturnValueOnce(promise);
  await exportAs("Order\r\n");
  expect(renewal).toHaveBeenCalled();
  await act(() => useSessionStore.getState().clearSession());
  // The token arrives after all, but the wait for it was tied to the session that has ended, so
  // the download must not begin.
  await act(async () => resolve(session));
  expect(api.exportSellerReportCsv).not.toHaveBeenCalled();
});

test("a device without a share sheet keeps no file", async () => {
  jest.mocked(isAvailableAsync).mockResolvedValue(false);
  // An earlier test may have left its export under the same name, which would fail the check
  // without any new file.
  if (file().exists) file().delete();
  await exportAs("Order\r\n");
  expect(file().exists).toBe(false);
});
