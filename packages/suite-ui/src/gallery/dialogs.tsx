/*
 * Opens each kind of dialog from its own button. One state value names the open dialog, each
 * dialog compares itself with that name, and closing clears it. The unsaved-changes guard works
 * differently: it waits for a navigation event, so a small component plays the navigator and hands
 * it one.
 */
import { type ComponentProps, useRef, useState } from "react";
import { SuiteButton } from "../buttons/suite-button";
import { SuiteConfirmDialog } from "../dialogs/suite-confirm-dialog";
import { SuiteDialog } from "../dialogs/suite-dialog";
import { SuiteUnsavedChangesGuard } from "../dialogs/suite-unsaved-changes-guard";
import { SuiteField } from "../fields/suite-field";
import { Shelf } from "./section";

type OpenDialog = "notice" | "form" | "page" | "confirm";

export function Dialogs() {
  // Undefined means that nothing is open. A single name instead of four flags keeps two of these
  // dialogs from being visible at once.
  const [open, setOpen] = useState<OpenDialog>();
  const close = () => setOpen(undefined);
  const done = { label: "Done", onPress: close };
  return (
    <>
      <Shelf>
        <SuiteButton label="Notice" variant="secondary" onPress={() => setOpen("notice")} />
        <SuiteButton label="Form" variant="secondary" onPress={() => setOpen("form")} />
        <SuiteButton label="Whole page" variant="secondary" onPress={() => setOpen("page")} />
        <SuiteButton label="Delete a dish" variant="secondary" onPress={() => setOpen("confirm")} />
        <Leaving />
      </Shelf>
      <SuiteDialog
        visible={open === "notice"}
        onClose={close}
        tone="warning"
        title="The kitchen closes in 10 minutes"
        body="Orders that come in until then are still cooked."
        primaryAction={done}
        secondaryAction={{ label: "Stay open", onPress: close }}
      />
      <SuiteDialog
        visible={open === "form"}
        onClose={close}
        title="New section"
        primaryAction={done}
      >
        <SuiteField label="Name" placeholder="Desserts" />
      </SuiteDialog>
      <SuiteDialog
        visible={open === "page"}
        onClose={close}
        size="fullscreen"
        iconName="checkCircle"
        title="Your restaurant is open"
        body="Guests find it from now on."
        primaryAction={done}
      />
      <SuiteConfirmDialog
        visible={open === "confirm"}
        onClose={close}
        destructive
        title="Delete the lentil soup?"
        body="It leaves the menu at once. Orders that hold it stay as they are."
        confirmLabel="Delete"
        cancelLabel="Keep it"
        onConfirm={close}
      />
    </>
  );
}

/**
 * Read from the guard's own props, with string as the type of its action, so the listener type
 * below follows the guard if its signature changes.
 */
type Subscribe = ComponentProps<typeof SuiteUnsavedChangesGuard<string>>["subscribe"];

function Leaving() {
  // Holds the listener that the guard passes to subscribe. A ref is enough, because storing it
  // needs no redraw.
  const guard = useRef<Parameters<Subscribe>[0]>(undefined);
  // Used as the guard's key: discarding raises it, so React mounts a fresh guard and the sample
  // can be tried again.
  const [attempt, setAttempt] = useState(0);
  // Imitates a navigation event with the two members passed here. The optional call does nothing
  // while no listener is stored.
  const leave = () => guard.current?.({ preventDefault: () => {}, data: { action: "back" } });
  return (
    <>
      <SuiteButton label="Leave with changes" variant="secondary" onPress={leave} />
      <SuiteUnsavedChangesGuard
        key={attempt}
        enabled
        subscribe={(listener) => {
          guard.current = listener;
          // There is no event source to detach from, and the next listener simply replaces the
          // stored one.
          return () => {};
        }}
        dispatch={() => setAttempt(attempt + 1)}
        title="Discard your changes?"
        body="The new price has not been saved."
        stayLabel="Keep editing"
        discardLabel="Discard"
      />
    </>
  );
}
