import type { GestureResponderEvent } from "react-native";

const QUICK_MS = 500;
const SAME_PLACE = 32;

let last = { control: undefined as unknown, x: 0, y: 0, at: Number.NEGATIVE_INFINITY };

/**
 * Whether a press was meant for another control: two quick taps belong together, and the second
 * falls on what the first has brought there.
 */
export function wasMeantForAnother({
  currentTarget: control,
  nativeEvent,
  timeStamp,
}: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y, timestamp } = nativeEvent;
  // Keys and screen readers name no place: they press what they have chosen.
  if (!x && !y) return false;
  // The finger's own time, which browsers spell in another way: what the first tap brings may keep
  // the script busy for longer than the second one waits.
  const tap = { control, x, y, at: timestamp ?? timeStamp };
  const isSecond =
    last.control !== control &&
    tap.at - last.at < QUICK_MS &&
    Math.hypot(x - last.x, y - last.y) <= SAME_PLACE;
  // A third one belongs to them, too.
  last = isSecond ? { ...tap, control: last.control } : tap;
  return isSecond;
}
