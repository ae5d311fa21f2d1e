import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { AppState, Vibration } from "react-native";
import { i18n } from "@/lib/i18n";
import { ACCEPT_SLA_MS } from "@/lib/order-model";
import { getActiveOperationalNotificationChannelId } from "@/lib/push/notices";
import { pushDevice } from "@/lib/push/push-device";
import { tinyBeepDataUri } from "./beep";

/** Waits and vibrates in turn, in milliseconds. */
const VIBRATION = [0, 800, 400, 800, 400, 800];
/** How loudly a channel may speak, as the phone's notification service counts it. */
const SILENT = 4;
/** Long enough for another app's own alarm to be heard. */
const SILENCE_MS = 5000;

let ringing = false;
/** Tells a start that waited whether it was overtaken by a stop or a newer start. */
let generation = 0;
let player: AudioPlayer | null = null;
let silence: ReturnType<typeof setTimeout> | undefined;

// The system lets no app behind others vibrate, and stops it when the screen goes dark. Another
// app may have taken the sound meanwhile.
AppState.addEventListener("change", (state) => {
  if (state !== "active" || !ringing) return;
  Vibration.vibrate(VIBRATION, true);
  if (player) void takeSound(player).catch(() => {});
});

/** Rings until it is stopped. Whatever part of it the device refuses, the others go on. */
export async function startKitchenAlertSound(): Promise<void> {
  if (ringing) return;
  ringing = true;
  generation += 1;
  const started = generation;
  Vibration.vibrate(VIBRATION, true);
  void postNotification().catch(() => {});
  try {
    const beep = await startBeep();
    if (started === generation) {
      player = beep;
      follow(beep);
      keepAudible(beep);
    } else {
      releasePlayer(beep);
    }
  } catch {
    // No sound on this device: vibration and notification remain.
  }
}

export async function stopKitchenAlertSound(): Promise<void> {
  generation += 1;
  ringing = false;
  clearTimeout(silence);
  Vibration.cancel();
  const beep = player;
  player = null;
  if (beep) releasePlayer(beep);
}

async function postNotification() {
  await pushDevice.notify(
    i18n.t("suite.restaurant.ops.newOrderBang"),
    i18n.t("suite.restaurant.ops.acceptOrder"),
    await getActiveOperationalNotificationChannelId(),
  );
}

async function startBeep(): Promise<AudioPlayer> {
  await setSoundMode();
  const beep = createAudioPlayer({ uri: tinyBeepDataUri() }, { keepAudioSessionActive: true });
  beep.loop = true;
  beep.volume = 1;
  beep.play();
  return beep;
}

async function takeSound(beep: AudioPlayer) {
  await setSoundMode();
  if (beep !== player) return;
  // Playing asks the system for the sound, also when nothing had stopped the player.
  beep.play();
  keepAudible(beep);
}

/**
 * When the screen goes dark, Android mutes every app that runs no such service. Its control shows on
 * the lock screen. Only the app in front may start it.
 */
function keepAudible(beep: AudioPlayer) {
  if (!isInFront()) return;
  const texts = {
    title: i18n.t("suite.restaurant.ops.newOrderBang"),
    artist: i18n.t("suite.restaurant.ops.ringingAlert"),
  };
  // An endless sound has no length to show, and no place in it to go to.
  const controls = { showSeekForward: false, showSeekBackward: false, isLiveStream: true };
  attempt(() => beep.setActiveForLockScreen(true, texts, controls));
  void nameServiceChannel().catch(() => {});
}

/** The service gives its channel a technical name, which the phone's settings would show. */
const nameServiceChannel = () =>
  pushDevice.setChannel("expo_audio_channel", {
    name: i18n.t("suite.notificationChannels.ringtoneName"),
    importance: SILENT,
  });

export const setSoundMode = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    // The system lets only the app in front silence others; one behind would get no sound at all.
    interruptionMode: isInFront() ? "doNotMix" : "mixWithOthers",
    shouldRouteThroughEarpiece: false,
  });

function follow(beep: AudioPlayer) {
  const start = performance.now();
  beep.addListener("playbackStatusUpdate", ({ playing }) => {
    if (beep !== player) return;
    // Another app that plays, or a loudspeaker that is switched off, ends the sound for good.
    clearTimeout(silence);
    if (!playing) silence = setTimeout(() => beep.play(), SILENCE_MS);
    // Timers rest while the app is in the background or the screen is off, so nothing would close
    // the alert there, and it would ring for an order long lost. The player goes on reporting.
    const isOver = performance.now() - start > ACCEPT_SLA_MS;
    if (isOver && !isInFront()) void stopKitchenAlertSound();
  });
}

const isInFront = () => AppState.currentState === "active";

export function releasePlayer(beep: AudioPlayer) {
  attempt(() => beep.pause());
  // Released together with it, the player would leave a session behind: after a hundred orders the
  // phone gives the app no more of them, and no sound.
  attempt(() => beep.clearLockScreenControls());
  attempt(() => beep.release());
}

/** The system may refuse, or have taken the player down already. */
function attempt(work: () => void) {
  try {
    work();
  } catch {
    // The rest goes on.
  }
}
