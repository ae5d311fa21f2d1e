/*
 * Decides from the network state, the session and the route whether a notice covers the screen,
 * and which. Reasons to show none are checked first, so the phase and the offline reason matter
 * only on a screen that needs the platform.
 */
import type { SuiteConnectivityState } from "@tamzo/suite-ui";
import type { NetworkStoreState } from "@/lib/network";

/** Screens that stay of use without a connection, by their first route segment. */
const USABLE_OFFLINE = new Set([
  "account",
  "analytics",
  "branch",
  "chats",
  "delivery-zones",
  "dev",
  "device-lock",
  "earnings",
  "help",
  "hours",
  "language",
  "legal",
  "menu",
  "notification-settings",
  "notifications",
  "offline",
  "order",
  "order-chat",
  "orders",
  "printer",
  "promotions",
  "reviews",
  "team",
  "update",
]);
const USABLE_TABS = new Set(["", "index", "orders", "menu", "analytics", "earnings", "settings"]);

type Situation = Pick<NetworkStoreState, "phase" | "offlineReason" | "bypassQueue"> & {
  hasSession: boolean;
  segments: string[];
};

/** Which notice covers the current screen, if any. */
export function connectivityNotice(situation: Situation): SuiteConnectivityState | undefined {
  const { phase, offlineReason, bypassQueue, hasSession, segments } = situation;
  // Missing segments become empty strings: ["(tabs)"] gives the screen "", which USABLE_TABS
  // holds, while [] gives the root "", which USABLE_OFFLINE lacks, so it is covered.
  const [root = "", screen = ""] = segments;
  if (!hasSession || root === "(auth)" || phase === "online") return undefined;
  if (USABLE_OFFLINE.has(root) || (root === "(tabs)" && USABLE_TABS.has(screen))) return undefined;
  if (bypassQueue && segments.includes("orders")) return undefined;
  if (phase === "reconnecting") return "reconnecting";
  return offlineReason === "service" ? "service" : "offline";
}
