/*
 * Checks how the photo library is opened, with the native picker replaced by a mock: one attempt
 * with the caller's options, then one fallback whose result or error reaches the caller.
 */
import { launchImageLibraryAsync } from "expo-image-picker";
import { openPhotoLibrary } from "./open-photo-library";

jest.mock("expo-image-picker", () => ({ launchImageLibraryAsync: jest.fn() }));
const launch = jest.mocked(launchImageLibraryAsync);
const picked = { canceled: false as const, assets: [] };
const refusal = new Error("no activity found");

// A reset also drops queued and lasting answers, so the permanent rejection of one test can't
// reach another, and call counts start at zero.
beforeEach(() => launch.mockReset());

test("a picker that won't open is tried once more, without an editor and in its older form", async () => {
  launch.mockRejectedValueOnce(refusal).mockResolvedValueOnce(picked);
  await expect(openPhotoLibrary({ quality: 0.85, allowsEditing: true })).resolves.toBe(picked);
  expect(launch.mock.calls).toEqual([
    [{ quality: 0.85, allowsEditing: true, mediaTypes: "images" }],
    [{ quality: 0.85, allowsEditing: false, mediaTypes: "images", legacy: true }],
  ]);
});

test("when it doesn't open the second time either, the caller hears why", async () => {
  launch.mockRejectedValue(refusal);
  await expect(openPhotoLibrary({})).rejects.toBe(refusal);
  expect(launch).toHaveBeenCalledTimes(2);
});
