/*
 * Holds the native methods that app.ts hands to the bundle as its worklets and transitions
 * proxies. Names are grouped by the answer they need: the create calls give back an empty object,
 * and the ignored ones are accepted without any effect. A method that the app newly calls has to
 * be added to one of the groups.
 */
import { alike, ignored } from "./stand-in.ts";

/** The second script runtime, which moves things. Here it takes its tasks and runs none. */
export const worklets = {
  ...alike(
    () => ({}),
    "createSerializableArray",
    "createSerializableBoolean",
    "createSerializableMap",
    "createSerializableNonWorkletFunction",
    "createSerializableNull",
    "createSerializableNumber",
    "createSerializableObject",
    "createSerializableRegExp",
    "createSerializableSet",
    "createSerializableString",
    "createSerializableUndefined",
    "createSerializableWorklet",
    "createShareable",
    "createSynchronizable",
  ),
  ...ignored(
    "getUIRuntimeHolder",
    "runOnUISync",
    "scheduleOnUI",
    "setDynamicFeatureFlag",
    "synchronizableGetDirty",
  ),
};

/**
 * Animations and event handlers registered here are never run, so nothing in the app may wait for
 * one to finish.
 */
export const transitions = {
  // The caller expects a yes or no, so this one has an answer of its own: false for whatever flag
  // is asked.
  getStaticFeatureFlag: () => false,
  ...ignored(
    "applyCSSAnimations",
    "configureLayoutAnimationBatch",
    "markNodeAsRemovable",
    "registerCSSKeyframes",
    "registerEventHandler",
    "runCSSTransition",
    "setCSSEventHandler",
    "setDynamicFeatureFlag",
    "setViewStyle",
    "unregisterCSSAnimations",
    "unregisterCSSKeyframes",
    "unregisterCSSTransition",
    "unregisterEventHandler",
  ),
};
