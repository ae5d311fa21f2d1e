/*
 * Shows banners, a load error and toasts in their tones and layouts. Most actions are empty
 * functions, there so that the action can be displayed. Two things respond: the load error flips
 * its own retrying state, and the buttons at the end each raise a toast.
 */
import { SuiteBanner, SuiteButton, SuiteLoadError, useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { Section, Shelf } from "../section";

/**
 * Each tone becomes a button that raises a toast of that tone, and it serves as key and as part of
 * the label, as in "Toast: warning".
 */
const TONES = ["default", "success", "warning", "danger"] as const;

export function Messages() {
  const toast = useSuiteToast();
  // No request stands behind this. Each call of onRetry flips the value, and no timer sets it
  // back.
  const [retrying, setRetrying] = useState(false);
  return (
    <Section title="Banners and toasts">
      <SuiteBanner title="Guests see changes at once." />
      <SuiteBanner
        tone="success"
        title="Menu published"
        body="42 dishes are on sale."
        actionLabel="View"
        onAction={() => {}}
      />
      <SuiteBanner
        tone="warning"
        title="Live updates are delayed"
        body="Orders are read every 30 seconds until the connection is back."
        actionLabel="Connect now"
        onAction={() => {}}
        actionDisabled
      />
      <SuiteBanner
        tone="danger"
        title="The printer doesn't answer"
        actionLayout="full"
        actionLabel="Print again"
        onAction={() => {}}
      />
      <SuiteLoadError
        title="The orders could not be loaded"
        body="Check the connection."
        retryLabel="Try again"
        onRetry={() => setRetrying(!retrying)}
        retrying={retrying}
      />
      <Shelf>
        {TONES.map((tone) => (
          <SuiteButton
            key={tone}
            size="sm"
            variant="secondary"
            label={`Toast: ${tone}`}
            onPress={() =>
              toast.show({
                tone,
                title: "Order 1042 was accepted",
                body: "It will be ready in 20 minutes.",
                actionLabel: "Open",
                // The toast's action has a label but does nothing of its own when it is pressed.
                onAction: () => {},
              })
            }
          />
        ))}
      </Shelf>
    </Section>
  );
}
