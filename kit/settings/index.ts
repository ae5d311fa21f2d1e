export { OpsSectionTitle as SectionTitle } from "../ops-section-title";
export { CuisineChip, OpenBadge, PendingBadge } from "./badges";
export { ConfirmSheet, type ConfirmSheetProps } from "./confirm-sheet";
export { type DiscardPrompt, EditSheet, type EditSheetProps } from "./edit-sheet";
export { LoadError, type LoadErrorProps } from "./load-error";
export { PencilButton, type PencilButtonProps } from "./pencil-button";
export { SettingsBackHeader, type SettingsBackHeaderProps } from "./settings-back-header";
export { SettingsCard, type SettingsCardProps } from "./settings-card";
