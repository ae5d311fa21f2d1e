import type { TcpClient } from "./tcp-client";

/** A browser opens no TCP connections. */
export function findTcpClient(): TcpClient | undefined {
  return undefined;
}
