import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { SuiteButtonVariant } from "../buttons/suite-button";
import type { SuiteGlyphName } from "../text/glyph-paths";
import type { SuiteDialogActionsLayout } from "./dialog-actions";

export type SuiteDialogTone = "neutral" | "warning" | "danger";

export type SuiteDialogAction = {
  label: string;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** Takes no presses for a moment, and looks disabled only when that lasts. */
  waiting?: boolean;
  variant?: SuiteButtonVariant;
};

export type SuiteDialogProps = {
  visible: boolean;
  /** The person asks to close; the dialog stays until its owner clears `visible`. */
  onClose: () => void;
  title: string;
  body?: string;
  children?: ReactNode;
  size?: "default" | "fullscreen";
  tone?: SuiteDialogTone;
  iconName?: SuiteGlyphName;
  actionsLayout?: SuiteDialogActionsLayout;
  primaryAction?: SuiteDialogAction;
  secondaryAction?: SuiteDialogAction;
  /** Takes the place of everything else in the dialog. */
  fullscreenContent?: ReactNode;
  dismissLabel?: string;
  dismissDisabled?: boolean;
};

/** What the dialog's own forms need to know of it. */
export type DialogFormProps = SuiteDialogProps & {
  isBusy: boolean;
  requestClose: () => void;
  surface: (style: StyleProp<ViewStyle>) => object;
};
