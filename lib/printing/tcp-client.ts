import { NativeModules } from "react-native";

export type TcpSocket = {
  write(text: string, encoding: "utf8", onWritten: (error?: Error | null) => void): unknown;
  /** Closes the connection once everything is written; `destroy` closes it at once. */
  end(): unknown;
  destroy(): unknown;
  on(event: "error", listener: (error: unknown) => void): unknown;
};

type ConnectionOptions = {
  host: string;
  port: number;
  /** Milliseconds. The phone has two threads for connecting, and closes connections on them too. */
  connectTimeout: number;
};

export type TcpClient = {
  createConnection(options: ConnectionOptions, onConnect: () => void): TcpSocket;
};

/** Looked up when needed: the library can't be loaded in a build without its native half. */
export function findTcpClient(): TcpClient | undefined {
  return NativeModules.TcpSockets ? require("react-native-tcp-socket") : undefined;
}
