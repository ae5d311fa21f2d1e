import { type AudioPlayer, createAudioPlayer } from "expo-audio";
import { tinyBeepDataUri } from "./beep";
import { releasePlayer, setSoundMode } from "./kitchen-alarm";

/** Three times two short beeps: the alarm sounds without a pause. */
const RHYTHM = "x.x...x.x...x.x";

/**
 * Sounds once, for an order that needs no answer, and ends by itself: behind a dark screen no timer
 * could end it. Answers the function that ends it at once.
 */
export function playOrderSignal(): () => void {
  let player: AudioPlayer | undefined;
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    if (player) releasePlayer(player);
  };
  async function play() {
    await setSoundMode();
    if (isOver) return;
    player = createAudioPlayer({ uri: tinyBeepDataUri(RHYTHM) });
    player.addListener("playbackStatusUpdate", ({ didJustFinish }) => {
      if (didJustFinish) end();
    });
    player.play();
  }
  // Without a sound on this device the order still shows.
  play().catch(() => {});
  return end;
}
