import type { Report } from "./stand-in.ts";

/** What the parts of the phone share while the app runs. */
export type Device = {
  /** Outlasts a restart of the app. */
  storage: { secure: Map<string, string>; plain: Map<string, string> };
  /** Where the test's own platform listens. */
  platformUrl: string;
  /** The address that the app is opened with. */
  link: string | null;
  /** Aborted when the app is ended. */
  end: AbortSignal;
  /** The app's own class of bytes: it takes no other engine's. */
  Bytes: Uint8ArrayConstructor;
  /** Tells the app about something that happened on the phone. */
  tell: (event: string, details?: object) => void;
  /** Brings the app in front of all others, or puts it behind them. */
  bringToFront: (isInFront: boolean) => void;
  /** Notes a fault of the app; the test fails with it. */
  report: Report;
  /** The texts of files that the app has written, by their addresses. */
  written: Map<string, string>;
  /** What the app has handed to others. */
  shared: { name?: string; mimeType: string; text: string }[];
  /** The sounds that play now, and whether a service of the app lets them go on behind others. */
  sounds: Set<{ hasService: boolean }>;
  /** What the app keeps the screen on for. With nothing here, it goes dark by itself. */
  screenHolds: Set<string>;
};
