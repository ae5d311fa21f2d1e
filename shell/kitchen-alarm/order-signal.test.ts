/*
 * Checks the life of the player behind playOrderSignal against a mocked expo-audio: created after
 * the sound mode is set, played once, and released once. The player is not handed out, so the
 * tests read it from the results of the mocked createAudioPlayer. They call its status listener by
 * hand.
 */
import { createAudioPlayer } from "expo-audio";
import { playOrderSignal } from "./order-signal";

jest.mock("expo-audio", () => ({
  setAudioModeAsync: jest.fn(async () => {}),
  createAudioPlayer: jest.fn(() => ({
    play: jest.fn(),
    release: jest.fn(),
    addListener: jest.fn(),
  })),
}));
jest.mock("@/lib/push/push-device", () => ({ pushDevice: {} }));
jest.mock("@/lib/push/notices", () => ({}));

const players = () => jest.mocked(createAudioPlayer).mock.results.map(({ value }) => value);
/**
 * setImmediate runs after the waiting promise callbacks, so play() has got past its await by then.
 */
const settle = () => new Promise(setImmediate);

beforeEach(() => jest.clearAllMocks());

test("it plays once, and frees the player when the sound has ended", async () => {
  const end = playOrderSignal();
  await settle();
  const [player] = players();
  expect(player.play).toHaveBeenCalledTimes(1);
  expect(player.loop).toBeFalsy();
  const [[, report]] = player.addListener.mock.calls;
  report({ didJustFinish: false });
  expect(player.release).not.toHaveBeenCalled();
  report({ didJustFinish: true });
  // The finished report has already ended the signal, so this second call must not release the
  // player again.
  end();
  expect(player.release).toHaveBeenCalledTimes(1);
});

test("a player that the system has taken down already brings nothing else down", async () => {
  const end = playOrderSignal();
  await settle();
  // end has no catch of its own, so releasePlayer must swallow this error.
  players()[0].release.mockImplementation(() => {
    throw new Error("gone");
  });
  expect(end).not.toThrow();
});

test("ended before it has begun, it never sounds", async () => {
  // Ends it while play() still waits for the sound mode: isOver is set before a player is created.
  playOrderSignal()();
  await settle();
  expect(players()).toEqual([]);
});
