/*
 * Opens one of four sheets from a shelf of buttons. A single state value names the open sheet, and
 * each sheet compares it with its own name to learn whether it is visible, so two can't be open at
 * once. The draft sheet answers its onClose with a toast instead of closing, and stays until
 * Discard is pressed.
 */
import { useState } from "react";
import { SuiteButton } from "../buttons/suite-button";
import { SuiteField } from "../fields/suite-field";
import { SuiteListRow } from "../rows/suite-list-row";
import { SuiteNotificationPermissionSheet } from "../sheets/suite-notification-permission-sheet";
import { SuiteSheet } from "../sheets/suite-sheet";
import { SuiteText } from "../text/suite-text";
import { useSuiteToast } from "../toasts/use-suite-toast";
import { Shelf } from "./section";

/**
 * Each name is set by one button and compared by one sheet. A new name needs both, or pressing its
 * button shows nothing.
 */
type OpenSheet = "short" | "long" | "draft" | "permission";

/**
 * The long sheet turns the indexes 0 to 19 into Branch 1 to Branch 20, and pressing a row closes
 * the sheet without keeping a choice. The pause button shows its toast and leaves the state alone,
 * so that sheet stays open.
 */
export function Sheets() {
  const toast = useSuiteToast();
  // Undefined at first, which matches no name, so all the sheets start hidden.
  const [open, setOpen] = useState<OpenSheet>();
  // Both answers of the permission sheet end here as well, so turning notifications on does no
  // more in this handler than saying later does.
  const close = () => setOpen(undefined);
  return (
    <>
      <Shelf>
        <SuiteButton label="Sheet" variant="secondary" onPress={() => setOpen("short")} />
        <SuiteButton label="Long sheet" variant="secondary" onPress={() => setOpen("long")} />
        <SuiteButton label="Unsaved draft" variant="secondary" onPress={() => setOpen("draft")} />
        <SuiteButton label="Permission" variant="secondary" onPress={() => setOpen("permission")} />
      </Shelf>
      <SuiteSheet
        visible={open === "short"}
        onClose={close}
        title="Pause orders"
        footer={
          <SuiteButton
            fullWidth
            label="Pause for 20 minutes"
            onPress={() => toast.show({ tone: "danger", title: "The pause was not saved" })}
          />
        }
      >
        <SuiteText>Guests can't order meanwhile.</SuiteText>
        <SuiteField label="Reason" placeholder="Too many orders" />
      </SuiteSheet>
      <SuiteSheet
        visible={open === "long"}
        onClose={close}
        title="Choose a branch"
        footer={<SuiteButton fullWidth label="Done" onPress={close} />}
      >
        {Array.from({ length: 20 }, (_, index) => `Branch ${index + 1}`).map((name) => (
          <SuiteListRow key={name} title={name} accessibilityRole="radio" onPress={close} />
        ))}
      </SuiteSheet>
      <SuiteSheet
        visible={open === "draft"}
        onClose={() => toast.show({ tone: "warning", title: "Save or discard the draft first" })}
        title="Edit dish"
        footer={<SuiteButton fullWidth label="Discard" variant="destructive" onPress={close} />}
      >
        <SuiteField label="Name" defaultValue="Lentil soup" />
      </SuiteSheet>
      <SuiteNotificationPermissionSheet
        visible={open === "permission"}
        title="Never miss an order"
        features={[
          { icon: "bag", title: "New orders, the moment they are placed" },
          { icon: "bike", title: "Couriers at the door" },
          { icon: "star", title: "Reviews that wait for an answer" },
        ]}
        enableLabel="Turn on notifications"
        laterLabel="Maybe later"
        onEnable={close}
        onLater={close}
      />
    </>
  );
}
