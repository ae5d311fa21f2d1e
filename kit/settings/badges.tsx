/*
 * Badges that differ in tone alone. OpenBadge turns from primary to danger when closed, but its
 * label must come from the caller.
 */
import { SuiteBadge } from "@tamzo/suite-ui";

type BadgeProps = { label: string };

export const CuisineChip = ({ label }: BadgeProps) => <SuiteBadge label={label} tone="primary" />;

export const PendingBadge = ({ label }: BadgeProps) => <SuiteBadge label={label} tone="warning" />;

export const OpenBadge = ({ label, closed = false }: BadgeProps & { closed?: boolean }) => (
  <SuiteBadge label={label} tone={closed ? "danger" : "primary"} />
);
