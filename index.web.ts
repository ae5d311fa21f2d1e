import { moveRowsByWheel } from "./shell/rows-by-wheel";

/**
 * The app starts once the browser is through with the script. Until then each error that is thrown,
 * even one that a library catches, makes the browser parse the whole script a second time.
 */
queueMicrotask(() => require("expo-router/entry"));

moveRowsByWheel(document);
