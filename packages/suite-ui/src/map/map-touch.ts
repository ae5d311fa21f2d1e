import { type GestureResponderEvent, PanResponder } from "react-native";
import { type SharedValue, withTiming } from "react-native-reanimated";
import { pannedBy, type SuiteMapViewport, zoomedBy } from "./map-viewport";

export type MapTouchOptions = {
  viewport: SuiteMapViewport;
  onViewportChange: (viewport: SuiteMapViewport) => void;
  /** On a double tap, instead of coming closer. */
  onDoublePress?: () => void;
  doublePressZoom?: boolean;
};

/** How far the picture is from its place while fingers hold it. */
export type PictureShift = { x: number; y: number; scale: number };

const TAP_SLOP = 8;
const TAP_MS = 320;
const REST_MS = 120;
const atRest: PictureShift = { x: 0, y: 0, scale: 1 };

/**
 * Lets a map picture follow the fingers, and says at the end of each gesture what is to be shown
 * then. It lives beside the drawing, so that a map drawn anew doesn't lose the fingers.
 */
export function createMapTouch(shift: SharedValue<PictureShift>) {
  let options: (MapTouchOptions & { isStill: boolean }) | undefined;
  let lastTapAt = 0;
  let startedAt = 0;
  /** How far apart two fingers were when the pinch began; 0 while there is none. */
  let pinchStart = 0;
  let pinchScale = 1;

  const rest = () =>
    shift.set(options?.isStill ? atRest : withTiming(atRest, { duration: REST_MS }));

  /** Two fingers on one point are no pinch yet: nothing can be compared with a distance of 0. */
  function noticePinch(event: GestureResponderEvent) {
    if (pinchStart === 0) pinchStart = fingerDistance(event);
  }

  /** What is to be shown from now on; nothing when that stays as it is. */
  function viewportAfter(dx: number, dy: number): SuiteMapViewport | undefined {
    if (!options) return undefined;
    const { viewport, onDoublePress, doublePressZoom = true } = options;
    if (pinchStart > 0) return zoomedBy(Math.log2(pinchScale), viewport);
    const now = Date.now();
    const isTap = Math.max(Math.abs(dx), Math.abs(dy)) <= TAP_SLOP && now - startedAt <= TAP_MS;
    const isSecondTap = isTap && now - lastTapAt <= TAP_MS;
    lastTapAt = isTap && !isSecondTap ? now : 0;
    if (!isTap) return pannedBy(dx, dy, viewport);
    if (!isSecondTap) return undefined;
    if (!onDoublePress) return doublePressZoom ? zoomedBy(1, viewport) : undefined;
    onDoublePress();
    return undefined;
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onShouldBlockNativeResponder: () => true,
    onPanResponderGrant(event) {
      startedAt = Date.now();
      pinchStart = 0;
      pinchScale = 1;
      noticePinch(event);
    },
    onPanResponderStart: noticePinch,
    onPanResponderMove(event, { dx, dy }) {
      noticePinch(event);
      const distance = fingerDistance(event);
      if (pinchStart === 0) {
        shift.set({ x: dx, y: dy, scale: 1 });
      } else if (distance > 0) {
        pinchScale = Math.min(1.85, Math.max(0.55, distance / pinchStart));
        shift.set({ x: 0, y: 0, scale: pinchScale });
      }
    },
    onPanResponderRelease(_, { dx, dy }) {
      const viewport = viewportAfter(dx, dy);
      if (options && viewport) {
        options = { ...options, viewport };
        options.onViewportChange(viewport);
      }
      rest();
    },
    onPanResponderTerminate() {
      lastTapAt = 0;
      rest();
    },
  });

  return {
    panHandlers,
    update(next: MapTouchOptions & { isStill: boolean }) {
      options = next;
    },
  };
}

function fingerDistance({ nativeEvent }: GestureResponderEvent): number {
  const [one, other] = nativeEvent.touches;
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}
