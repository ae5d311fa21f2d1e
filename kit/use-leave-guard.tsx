import { SuiteUnsavedChangesGuard } from "@tamzo/suite-ui";
import { useIsFocused, useNavigationContainerRef, usePreventRemove, useRoute } from "expo-router";
import { useEffect, useEffectEvent, useState } from "react";
import { useSessionStore } from "@/lib/account/session";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { uncover } from "@/navigation/uncover";

type LeaveGuard = {
  /** Leaving would lose what staff entered: they are asked first. */
  hasChanges?: boolean;
  /** A request runs that must end here: leaving is refused without a word. */
  isBusy?: boolean;
  /** The question, where it isn't the usual one about changes. */
  title?: MessageKey;
  body?: MessageKey;
  stayLabel?: MessageKey;
  discardLabel?: MessageKey;
  onDiscard?: () => void;
};

type Listener = Parameters<
  Parameters<typeof SuiteUnsavedChangesGuard<() => void>>[0]["subscribe"]
>[0];

/**
 * The last way out that a screen has answered. All screens that it would remove hear of it, the
 * uppermost first: staff deal with that one, and with the next when they go on.
 */
let answered: unknown;

/** Keeps staff from leaving a screen by mistake. The screen draws `guard` anywhere. */
export function useLeaveGuard({
  hasChanges = false,
  isBusy = false,
  title = "common.unsavedChangesTitle",
  body = "common.unsavedChangesBody",
  stayLabel = "common.keepEditing",
  discardLabel = "common.discardChanges",
  onDiscard,
}: LeaveGuard) {
  const { t } = useTranslation();
  const [listeners] = useState(() => new Set<Listener>());
  const [isLeaving, setLeaving] = useState(false);
  /** Where the screen leads by itself, once it is in front. */
  const [wayOn, setWayOn] = useState<{ go: () => void }>();
  const mayHold = hasChanges || isBusy;
  if (isLeaving && !mayHold) setLeaving(false);
  // A signed-out tablet must not stay on the screen.
  const isSignedIn = useSessionStore((store) => store.session !== null);

  const root = useNavigationContainerRef();
  const { key } = useRoute();
  const holds = mayHold && isSignedIn && !isLeaving && !wayOn;
  const letGo = usePreventRemove(holds, ({ data: { action } }) => {
    if (action === answered) return;
    answered = action;
    // To staff at an order above this screen it would seem that their press did nothing.
    uncover(root, key);
    if (isBusy) return;
    // A new action, so that the next screen that it removes answers, too.
    const goOn = () => root.dispatch({ ...action });
    for (const listener of listeners) listener({ preventDefault() {}, data: { action: goOn } });
  });

  const pass = (go: () => void) => {
    setLeaving(true);
    letGo();
    go();
  };

  const isFocused = useIsFocused();
  const passOn = useEffectEvent(pass);
  useEffect(() => {
    if (!isFocused || !wayOn) return;
    setWayOn(undefined);
    passOn(wayOn.go);
  }, [isFocused, wayOn]);

  /**
   * The screen's own way on, such as after a save: it passes. Staff who have gone to an order
   * meanwhile stay there, and are led on when they come back.
   */
  const leave = (go: () => void) => setWayOn({ go });

  const guard = (
    <SuiteUnsavedChangesGuard
      enabled={hasChanges && isSignedIn}
      subscribe={(listener) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      }}
      dispatch={pass}
      title={t(title)}
      body={t(body)}
      stayLabel={t(stayLabel)}
      discardLabel={t(discardLabel)}
      onDiscard={onDiscard}
    />
  );
  return { guard, leave };
}
