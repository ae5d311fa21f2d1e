import { useEffect, useEffectEvent, useRef, useState } from "react";
import { SuiteDialog } from "./suite-dialog";

/** What a navigator says before it removes the screen. */
type BeforeRemoval<Action> = { preventDefault: () => void; data: { action: Action } };

export type SuiteUnsavedChangesGuardProps<Action> = {
  /** The screen holds changes that leaving would lose. */
  enabled: boolean;
  /** Follows the screen's removal, and answers what stops that. */
  subscribe: (listener: (event: BeforeRemoval<Action>) => void) => () => void;
  dispatch: (action: Action) => void;
  title: string;
  body: string;
  stayLabel: string;
  discardLabel: string;
  /** Runs before the screen is left. */
  onDiscard?: () => void;
};

/** Asks before a screen with unsaved changes is left, whichever way that happens. */
export function SuiteUnsavedChangesGuard<Action>(props: SuiteUnsavedChangesGuardProps<Action>) {
  const { enabled, subscribe, dispatch, title, body, stayLabel, discardLabel, onDiscard } = props;
  const [held, setHeld] = useState<{ action: Action } | null>(null);
  /** No state: the event that the held action raises comes before the next drawing. */
  const isLeaving = useRef(false);
  if (held && !enabled) setHeld(null);

  useEffect(() => {
    if (!enabled) isLeaving.current = false;
  }, [enabled]);

  const onRemoval = useEffectEvent((event: BeforeRemoval<Action>) => {
    if (!enabled || isLeaving.current) return;
    event.preventDefault();
    setHeld({ action: event.data.action });
  });
  useEffect(() => subscribe((event) => onRemoval(event)), [subscribe]);

  const stay = () => setHeld(null);
  const discard = () => {
    if (!held) return;
    isLeaving.current = true;
    setHeld(null);
    onDiscard?.();
    dispatch(held.action);
  };

  return (
    <SuiteDialog
      visible={held !== null}
      onClose={stay}
      title={title}
      body={body}
      secondaryAction={{ label: stayLabel, onPress: stay }}
      primaryAction={{ label: discardLabel, variant: "destructive", onPress: discard }}
    />
  );
}
