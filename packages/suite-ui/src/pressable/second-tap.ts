import type { GestureResponderEvent, NativeTouchEvent } from "react-native";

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
  // In a browser some keys come without it.
  const touch: Partial<NativeTouchEvent> | undefined = nativeEvent;
  const { pageX: x = 0, pageY: y = 0, timestamp } = touch ?? {};
  // Keys and screen readers name no place: they press what they have chosen.
  if (!x && !y) return false;
  // The finger's own time, which browsers spell in another way: what the first tap brings may keep
  // the script busy for longer than the second one waits.
  const tap = { control, x, y, at: timestamp ?? timeStamp };
  const isSecond =
    last.control !== control &&
    tap.at - last.at < QUICK_MS &&
    Math.hypot(x - last.x, y - last.y) <= SAME_PLACE;
  // Else a control would stay dead for as long as somebody taps on.
  if (!isSecond) last = tap;
  return isSecond;
}
