/*
 * Drives the alarm with mocked sound, vibration and notifications, and checks that each goes on
 * when another fails. The alarm keeps its state in its module, so each test begins by stopping it.
 * Changes between front and background are played by setting AppState.currentState and calling the
 * captured listeners; reports of the player are played by calling the listener it was given.
 */
import { createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { AppState, Vibration } from "react-native";
import { pushDevice } from "@/lib/push/push-device";
import { beepFile } from "./beep";
import { startKitchenAlertSound, stopKitchenAlertSound } from "./kitchen-alarm";

jest.mock("expo-audio", () => ({
  setAudioModeAsync: jest.fn(async () => {}),
  createAudioPlayer: jest.fn(() => ({
    play: jest.fn(),
    pause: jest.fn(),
    release: jest.fn(),
    addListener: jest.fn(),
    setActiveForLockScreen: jest.fn(),
    clearLockScreenControls: jest.fn(),
  })),
}));
jest.mock("@/lib/push/push-device", () => ({
  pushDevice: { notify: jest.fn(), setChannel: jest.fn(async () => null) },
}));
jest.mock("@/lib/push/notices", () => ({
  getActiveOperationalNotificationChannelId: async () => "tamzo-orders-v1",
}));

/** Who follows whether the app is in front: the alarm, from the moment it is loaded. */
const followers = [...jest.mocked(AppState.addEventListener).mock.calls];

/**
 * In the order of their creation, so the first belongs to the earliest start since the mocks were
 * cleared.
 */
const players = () => jest.mocked(createAudioPlayer).mock.results.map((result) => result.value);

beforeEach(async () => {
  // Comes before the clearing, so that the calls this stop makes don't count in the test.
  await stopKitchenAlertSound();
  // Also forgets the listeners registered with AppState, which is why they were copied above while
  // the alarm was loaded just once. Implementations set by earlier tests stay.
  jest.clearAllMocks();
  jest.spyOn(Vibration, "vibrate").mockImplementation(() => {});
  jest.spyOn(Vibration, "cancel").mockImplementation(() => {});
});

test("the beep is a playable WAV file", () => {
  const file = beepFile();
  // 44 bytes of header and 1440 samples of one byte each.
  expect(file).toHaveLength(1484);
  // Silence lies in the middle: the first sample is 0.5 * 255, rounded down to 127. For the
  // second, the sine of 0.691 is about 0.637, which gives (0.637 * 0.45 + 0.5) * 255, or 200.
  expect([...file.slice(44, 49)]).toEqual([127, 200, 240, 228, 169]);
  // The size in a RIFF header leaves out its own first eight bytes: 1484 - 8.
  expect(new DataView(file.buffer).getUint32(4, true)).toBe(1476);
});

test("two starts ring once, also when the notification is refused", async () => {
  jest.mocked(pushDevice.notify).mockRejectedValue(new Error("refused"));
  // The second start returns at once, because the first one sets its flag before it waits for
  // anything.
  await Promise.all([startKitchenAlertSound(), startKitchenAlertSound()]);
  expect(Vibration.vibrate).toHaveBeenCalledTimes(1);
  expect(players()).toHaveLength(1);
  expect(players()[0].play).toHaveBeenCalled();
  await stopKitchenAlertSound();
  expect(players()[0].release).toHaveBeenCalled();
  expect(Vibration.cancel).toHaveBeenCalled();
});

test("only the newest start's player is kept when stops and starts overtake each other", async () => {
  // Still waits for the audio mode when the stop comes. The stop and the second start each raise
  // the generation, so the first finds its number outdated and releases the player it has made.
  const first = startKitchenAlertSound();
  await stopKitchenAlertSound();
  const second = startKitchenAlertSound();
  await Promise.all([first, second]);
  const [overtaken, kept] = players();
  expect(overtaken.release).toHaveBeenCalled();
  expect(kept.release).not.toHaveBeenCalled();
});

test("it sounds without waiting for a notification service that doesn't answer", async () => {
  jest.mocked(pushDevice.notify).mockReturnValue(new Promise(() => {}));
  void startKitchenAlertSound();
  // Real time, enough for the mocked audio mode to answer; the start isn't awaited, so that a hang
  // would fail here and not by a timeout.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(players()).toHaveLength(1);
});

test("without an audio session it vibrates all the same", async () => {
  jest.mocked(setAudioModeAsync).mockRejectedValueOnce(new Error("busy"));
  await startKitchenAlertSound();
  expect(Vibration.vibrate).toHaveBeenCalled();
  // The audio mode is set before a player is created, so its refusal leaves none behind to
  // release.
  expect(players()).toHaveLength(0);
});

test("it takes the sound for itself and vibrates when the app comes to the front", async () => {
  let vibrates = false;
  // The system ignores whoever is behind another app.
  jest.mocked(Vibration.vibrate).mockImplementation(() => {
    // Notes the state at the moment of the call, since a vibration asked for from behind would
    // have no effect.
    vibrates = AppState.currentState === "active";
  });
  AppState.currentState = "background";
  await startKitchenAlertSound();
  AppState.currentState = "active";
  for (const [, listener] of followers) listener("active");
  // Lets the promises settle: the listener doesn't wait for the audio mode, after which the sound
  // is played again.
  await new Promise(setImmediate);
  expect(setAudioModeAsync).toHaveBeenLastCalledWith(
    expect.objectContaining({ interruptionMode: "doNotMix" }),
  );
  // Once by the start and once on coming to the front.
  expect(players()[0].play).toHaveBeenCalledTimes(2);
  expect(vibrates).toBe(true);

  await stopKitchenAlertSound();
  vibrates = false;
  for (const [, listener] of followers) listener("active");
  // After a stop the same change of state must not make the phone vibrate again.
  expect(vibrates).toBe(false);
});

test("it sounds again after another app took the sound for good", async () => {
  jest.useFakeTimers();
  await startKitchenAlertSound();
  const [beep] = players();
  const [, report] = beep.addListener.mock.calls[0];
  report({ playing: false });
  // Playing again within five seconds cancels the restart, so a whole minute brings no second
  // call.
  report({ playing: true });
  jest.advanceTimersByTime(60_000);
  expect(beep.play).toHaveBeenCalledTimes(1);

  report({ playing: false });
  jest.advanceTimersByTime(5000);
  expect(beep.play).toHaveBeenCalledTimes(2);

  report({ playing: false });
  // Comes while a restart is pending and has to cancel it. The report after it is from a player
  // that is no longer the current one, and must not plan another.
  await stopKitchenAlertSound();
  report({ playing: false });
  jest.advanceTimersByTime(60_000);
  expect(beep.play).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test("behind other apps it sounds beside them, and ends with the order's time without a timer", async () => {
  // The alarm measures its age with this clock, so the test can move it without running any timer.
  const clock = jest.spyOn(performance, "now").mockReturnValue(0);
  AppState.currentState = "background";
  await startKitchenAlertSound();
  expect(setAudioModeAsync).toHaveBeenCalledWith(
    expect.objectContaining({ interruptionMode: "mixWithOthers", shouldPlayInBackground: true }),
  );
  const [event, report] = players()[0].addListener.mock.calls[0];
  expect(event).toBe("playbackStatusUpdate");

  // Exactly at the limit the order still counts as open; one millisecond more is over.
  clock.mockReturnValue(300_000);
  report({ playing: true });
  expect(players()[0].release).not.toHaveBeenCalled();
  clock.mockReturnValue(300_001);
  // In front the alarm goes on past the limit, as reports end it only in the background.
  AppState.currentState = "active";
  report({ playing: true });
  expect(players()[0].release).not.toHaveBeenCalled();
  AppState.currentState = "background";
  report({ playing: true });
  expect(players()[0].release).toHaveBeenCalled();
  expect(Vibration.cancel).toHaveBeenCalled();
  AppState.currentState = "active";
  clock.mockRestore();
});

test("a service keeps it audible behind a dark screen, and it sounds without one as well", async () => {
  AppState.currentState = "background";
  await startKitchenAlertSound();
  const [beep] = players();
  // The system would refuse.
  expect(beep.setActiveForLockScreen).not.toHaveBeenCalled();
  // A refused service must not cost the sound: the player is kept, as the missing release shows.
  beep.setActiveForLockScreen.mockImplementation(() => {
    throw new Error("refused");
  });
  AppState.currentState = "active";
  for (const [, listener] of followers) listener("active");
  await new Promise(setImmediate);
  expect(beep.setActiveForLockScreen).toHaveBeenCalledWith(
    true,
    { title: "New Order!", artist: "Kitchen ringtone is playing until you respond" },
    expect.objectContaining({ isLiveStream: true }),
  );
  expect(beep.release).not.toHaveBeenCalled();

  await stopKitchenAlertSound();
  // Jest numbers calls across all mocks, so the two can be compared: the controls have to be
  // cleared while the player still exists.
  const [[cleared], [released]] = [beep.clearLockScreenControls, beep.release].map(
    (call) => call.mock.invocationCallOrder,
  );
  expect(cleared).toBeLessThan(released);
});
