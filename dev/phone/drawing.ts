import { placesOf } from "./places.ts";
import { ignored, type Report } from "./stand-in.ts";
import type { View } from "./view.ts";

type EventHandler = (owner: unknown, event: string, details: object) => void;

const frame = { x: 0, y: 0, width: 411, height: 891 };
const insets = { top: 24, bottom: 16, left: 0, right: 0 };

const withInner = (views: View[]): View[] =>
  views.flatMap((view) => [view, ...withInner(view.children)]);

/** Of screens that lie upon each other only the uppermost is in sight. */
const inSight = (views: View[]): View[] =>
  views.flatMap((view) => {
    const isBehind = view.name === "RNSScreen" && view.props.activityState === 0;
    const inner = view.name === "RNSScreenStack" ? view.children.slice(-1) : view.children;
    return isBehind ? [] : [view, ...inSight(inner)];
  });

export type Drawing = ReturnType<typeof createDrawing>;

/** Keeps what the app draws but lays nothing out: every view is as large as the screen. */
export function createDrawing(report: Report) {
  let onScreen: View[] = [];
  /** The app's newest window; an earlier one may live on for a moment, unseen. */
  let front = 0;
  /** The input in which somebody types. */
  let focused: number | undefined;
  let handleEvent: EventHandler = () => {};

  /** A part of the screen that keeps clear of its edges draws nothing before it knows them. */
  const toldEdges = new Set<number>();
  function tellEdges() {
    for (const { tag, name, owner } of withInner(onScreen)) {
      if (name !== "RNCSafeAreaProvider" || toldEdges.has(tag)) continue;
      toldEdges.add(tag);
      handleEvent(owner, "topInsetsChange", { insets, frame });
    }
  }

  let places = new Map<number, string>();
  function noticeMoves() {
    const next = new Map<number, string>();
    for (const [{ tag, name, props }, place] of placesOf(onScreen)) {
      next.set(tag, place);
      const isMoved = (places.get(tag) ?? place) !== place;
      if (!isMoved || (name === "AndroidTextInput" && tag !== focused)) continue;
      report(`The phone takes ${name} "${props.accessibilityLabel}" out of the window.`);
    }
    places = next;
  }

  const changed = (view: View, changes: Partial<View>): View => ({ ...view, ...changes });

  const manager = {
    createNode: (
      tag: number,
      name: string,
      _root: number,
      props: View["props"] | null,
      owner: unknown,
    ): View => ({ tag, name, props: props ?? {}, owner, children: [] }),
    cloneNodeWithNewChildren: (view: View) => changed(view, { children: [] }),
    cloneNodeWithNewProps: (view: View, props: View["props"]) =>
      changed(view, { props: { ...view.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: View["props"]) =>
      changed(view, { props: { ...view.props, ...props }, children: [] }),
    appendChild: (parent: View, child: View) => parent.children.push(child),
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot(root: number, views: View[]) {
      if (root < front) return;
      front = root;
      onScreen = views;
      noticeMoves();
      setTimeout(tellEdges);
    },
    registerEventHandler(handler: EventHandler) {
      handleEvent = handler;
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
    ...ignored(
      "createViewTransitionInstance",
      "dispatchCommand",
      "setIsJSResponder",
      "startViewTransition",
      "startViewTransitionReadyFinished",
      "suspendOnActiveViewTransition",
    ),
  };

  let screen: { tag: number; owner: unknown } | undefined;

  /** By which the app finds its way from a touched view to the one that takes the touch. */
  const tree = {
    linkRootNode(tag: number, owner: unknown) {
      screen = { tag, owner };
      return screen;
    },
    getParentNode({ tag }: View) {
      if (tag === screen?.tag) return null;
      const isParent = ({ children }: View) => children.some((child) => child.tag === tag);
      return (withInner(onScreen).find(isParent) ?? screen)?.owner;
    },
    measure: (_view: View, done: (...box: number[]) => void) =>
      done(frame.x, frame.y, frame.width, frame.height, frame.x, frame.y),
  };

  return {
    /** The native module that the app draws with. */
    manager,
    tree,
    /** What somebody sees, in the order in which it is painted. */
    views: () => inSight(onScreen),
    /** Tells the app what happened to a view. */
    tell(view: View, event: string, details: object) {
      if (event === "topFocus") focused = view.tag;
      handleEvent(view.owner, event, details);
    },
  };
}
