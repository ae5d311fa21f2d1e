import type { Drawing } from "./drawing.ts";
import type { View } from "./view.ts";

/** A finger that touches a view and leaves it, at a time of the phone's own clock. */
export function touch(drawing: Drawing, view: View, timestamp = performance.now()) {
  const place = { pageX: 20, pageY: 20, locationX: 20, locationY: 20 };
  const finger = { identifier: 0, target: view.tag, timestamp, ...place };
  const changedTouches = [finger];
  drawing.tell(view, "topTouchStart", { ...finger, touches: [finger], changedTouches });
  drawing.tell(view, "topTouchEnd", { ...finger, touches: [], changedTouches });
}

export function enterText(drawing: Drawing, field: View, text: string) {
  drawing.tell(field, "topFocus", { target: field.tag });
  drawing.tell(field, "topChange", { text, eventCount: 1, target: field.tag });
}
