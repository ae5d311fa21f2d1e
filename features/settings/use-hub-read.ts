import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useScreenRead } from "@/kit/use-screen-read";
import { useSessionStore } from "@/lib/account/session";
import { loadHub, loadHubUncached, type SettingsHub } from "./model";

/** The restaurant's settings as a screen shows them. While it is held, they stay as they are. */
export function useHubRead(isHeld: boolean) {
  const session = useSessionStore((store) => store.session);
  const held = useRef(isHeld);
  useEffect(() => {
    held.current = isHeld;
  }, [isHeld]);
  const [isOutdated, setOutdated] = useState(false);
  const read = useScreenRead<SettingsHub>(
    async (kind) => {
      // These follow a save, which a load that other screens share may not know of.
      const isAnew = kind === "pulling" || kind === "silent";
      const hub = await (isAnew ? loadHubUncached() : loadHub());
      if (!held.current) return hub;
      setOutdated(true);
      return (shown) => shown ?? hub;
    },
    { about: session },
  );

  const readAnew = useEffectEvent(() => {
    setOutdated(false);
    void read.load("silent");
  });
  useEffect(() => {
    if (isOutdated && !isHeld) readAnew();
  }, [isOutdated, isHeld]);
  /** Reads the settings as soon as an answer can show. */
  const readAfterwards = () => setOutdated(true);

  return {
    ...read,
    readAfterwards,
    /** Runs a save. One that fails may have arrived all the same, or half of it. */
    write: (save: () => Promise<void>) =>
      save().catch((failure: unknown) => {
        readAfterwards();
        throw failure;
      }),
  };
}
