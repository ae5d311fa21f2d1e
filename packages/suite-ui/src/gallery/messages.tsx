/*
 * Shows the ways to tell the user something: banners that stay in the page, a load error with a
 * retry, and toasts raised by a press. The banners are fixed samples, while the toasts go through
 * the shared hook and appear only on demand.
 */
import { useState } from "react";
import { SuiteBanner } from "../banners/suite-banner";
import { SuiteLoadError } from "../banners/suite-load-error";
import { SuiteButton } from "../buttons/suite-button";
import { useSuiteToast } from "../toasts/use-suite-toast";
import { Shelf } from "./section";

/**
 * Literal types from as const let each entry be passed as a tone. One button is drawn per entry.
 */
const TONES = ["default", "success", "warning", "danger"] as const;

export function Messages() {
  const toast = useSuiteToast();
  // No request runs behind the retry button. A press only flips this flag, so the error can be
  // seen in its retrying look.
  const [retrying, setRetrying] = useState(false);
  return (
    <>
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
                // Empty, since there is no order to open; the label and handler are passed to give
                // the toast its action.
                onAction: () => {},
              })
            }
          />
        ))}
      </Shelf>
    </>
  );
}
