/*
 * Shows what stands in for content: skeletons while data loads and empty states when there is
 * none. It holds no state, and the action handlers are empty.
 */
import { SuiteSkeletonRow } from "../other-apps/skeletons/suite-skeleton-row";
import { SuiteSkeleton } from "../skeletons/suite-skeleton";
import { SuiteSkeletonPulse } from "../skeletons/suite-skeleton-pulse";
import { SuiteEmptyState } from "../states/suite-empty-state";
import { SuiteGlyph } from "../text/suite-glyph";
import { Shelf } from "./section";

/**
 * The tone lists are marked as const so that each entry keeps its literal type and fits the tone
 * prop; as plain strings they would not type-check. In the last shelf the tone serves as key, look
 * and title at once, so each compact sample names itself.
 */
export function Loading() {
  return (
    <>
      <Shelf>
        {(["bone", "strong", "media", "map", "tint"] as const).map((tone) => (
          <SuiteSkeleton key={tone} tone={tone} width={64} height={48} />
        ))}
        <SuiteSkeletonPulse>
          <SuiteGlyph name="receipt" size={40} />
        </SuiteSkeletonPulse>
      </Shelf>
      <SuiteSkeletonRow left={140} right={60} />
      <SuiteEmptyState
        iconName="inbox"
        eyebrow="Quiet"
        title="No orders yet"
        body="New ones ring and show up here."
        actionLabel="Check the opening hours"
        onAction={() => {}}
        secondaryActionLabel="Place a test order"
        onSecondaryAction={() => {}}
      />
      <SuiteEmptyState
        tone="warning"
        iconName="alert"
        title="The menu is empty"
        actionLayout="full"
        actionLabel="Add a dish"
        onAction={() => {}}
        secondaryActionLabel="Copy another menu"
        onSecondaryAction={() => {}}
      />
      <Shelf>
        {(["danger", "warning", "success", "neutral"] as const).map((tone) => (
          <SuiteEmptyState key={tone} compact tone={tone} title={tone} />
        ))}
      </Shelf>
    </>
  );
}
