import type { View } from "./view.ts";

/**
 * Views that lose something when the phone takes them out of the window, be it only for a moment: an
 * input its focus, and with it the keyboard; a window of its own is closed for good.
 */
const SENSITIVE = ["AndroidTextInput", "ModalHostView", "RNCWebView"];

const isTouched =
  /^on(Click|GotPointer|LostPointer|MoveShould|Pointer|Responder|Should|StartShould|Touch)/;

/**
 * Whether the phone puts what lies in a view into it. The content of any other view goes into the
 * next one around that holds its own, so a change of this moves all of the content.
 */
function holdsContent({ name, props }: View): boolean {
  if (name !== "RCTView") return true;
  const { collapsable, importantForAccessibility, opacity, overflow, pointerEvents } = props;
  return (
    collapsable === false ||
    pointerEvents === "none" ||
    pointerEvents === "box-only" ||
    overflow === "hidden" ||
    overflow === "scroll" ||
    props.display === "none" ||
    (opacity ?? 1) !== 1 ||
    (importantForAccessibility ?? "auto") !== "auto" ||
    typeof props.zIndex === "number" ||
    Boolean(
      props.accessibilityElementsHidden ||
        props.accessibilityViewIsModal ||
        props.accessible ||
        props.elevation ||
        props.nativeID ||
        props.removeClippedSubviews ||
        props.shadowColor ||
        props.transform,
    ) ||
    Object.entries(props).some(([prop, value]) => value && isTouched.test(prop))
  );
}

/** The sensitive views, each with the tags of all views that the phone puts it into. */
export function placesOf(views: View[], holders = ""): Map<View, string> {
  return new Map(
    views.flatMap((view) => [
      ...(SENSITIVE.includes(view.name) ? [[view, holders] as const] : []),
      ...placesOf(view.children, holdsContent(view) ? `${holders} ${view.tag}` : holders),
    ]),
  );
}
