import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import { Platform } from "react-native";
import { API_BASE } from "@/lib/env";

const PROBE_TIMEOUT_MS = 4000;

type Network = Pick<NetInfoState, "type" | "isConnected">;

/**
 * Whether the device has a network; one that it can't tell of counts as there. A phone calls itself
 * "not connected" also before it has looked, as at every start of the app.
 */
export const hasNetwork = ({ type, isConnected }: Network) =>
  isConnected !== false || (type === "unknown" && Platform.OS !== "web");

export async function isDeviceConnected(): Promise<boolean> {
  try {
    return hasNetwork(await NetInfo.fetch());
  } catch {
    return false;
  }
}

/** Whether the platform answers: a network alone takes no order. */
export async function apiReachable(): Promise<boolean> {
  const probe = new AbortController();
  const limit = setTimeout(() => probe.abort(), PROBE_TIMEOUT_MS);
  try {
    const answer = await fetch(`${API_BASE}/api/v1/iam/health`, {
      headers: { Accept: "application/json" },
      signal: probe.signal,
    });
    return answer.ok;
  } catch {
    return false;
  } finally {
    clearTimeout(limit);
  }
}
