import { PanResponder } from "react-native";
import { ReduceMotion, type SharedValue, withTiming } from "react-native-reanimated";

/** The sheet as it was last drawn. */
type DraggedSheet = {
  isStill: boolean;
  dismissDisabled: boolean;
  windowHeight: number;
  requestClose: () => void;
};

const SLIDE_OUT_MS = 180;
const SLIDE_BACK_MS = 160;
const OWNER_ANSWERS_MS = 100;

/**
 * Lets a sheet follow the finger on its handle; `offset` is how far down it is. It lives beside
 * the drawing, so that a sheet drawn anew in the middle of a drag doesn't lose the finger.
 */
export function createSheetDrag(offset: SharedValue<number>) {
  let sheet: DraggedSheet | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  // With reduced motion too: a sheet that jumps from under the finger is the greater shock.
  const slideTo = (place: number, duration: number) =>
    offset.set(withTiming(place, { duration, reduceMotion: ReduceMotion.Never }));

  function askToClose() {
    sheet?.requestClose();
    // The owner may keep the sheet open, for instance to ask about a draft. It comes back then.
    timer = setTimeout(() => slideTo(0, SLIDE_BACK_MS), OWNER_ANSWERS_MS);
  }

  function release(closes: boolean) {
    if (!closes) {
      slideTo(0, SLIDE_BACK_MS);
    } else if (sheet?.isStill) {
      askToClose();
    } else {
      slideTo(sheet?.windowHeight ?? 0, SLIDE_OUT_MS);
      timer = setTimeout(askToClose, SLIDE_OUT_MS);
    }
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      !sheet?.dismissDisabled && dy > 6 && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => {
      if (dy > 0) offset.set(dy);
    },
    onPanResponderRelease: (_, { dy, vy }) => release(dy > 96 || vy > 1.1),
    onPanResponderTerminate: () => release(false),
  });

  return {
    panHandlers,
    update(next: DraggedSheet) {
      sheet = next;
    },
    /** Puts the sheet in place and forgets what was still to come. */
    reset() {
      clearTimeout(timer);
      offset.set(0);
    },
    stop() {
      clearTimeout(timer);
    },
  };
}
