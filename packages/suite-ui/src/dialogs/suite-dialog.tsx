import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { SuiteButtonVariant } from "../buttons/suite-button";
import type { SuiteGlyphName } from "../text/glyph-paths";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteDialogActionsLayout } from "./dialog-actions";
import { DialogCard } from "./dialog-card";
import { DialogPage } from "./dialog-page";
import { ModalWindow } from "./modal-window";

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

export function SuiteDialog(props: SuiteDialogProps) {
  const { visible, onClose, title, size = "default", fullscreenContent } = props;
  const { primaryAction, secondaryAction, dismissDisabled = false } = props;
  const { colors } = useSuiteTheme();
  const isBusy = dismissDisabled || !!primaryAction?.loading || !!secondaryAction?.loading;
  const requestClose = () => {
    if (!isBusy) onClose();
  };

  const surface = (style: StyleProp<ViewStyle>) => ({
    accessibilityViewIsModal: true,
    "aria-busy": isBusy,
    onAccessibilityEscape: requestClose,
    style,
  });
  const isCard = size !== "fullscreen" && !fullscreenContent;
  const form = { ...props, isBusy, requestClose, surface };

  return (
    <ModalWindow visible={visible} title={title} isPage={!isCard} onRequestClose={requestClose}>
      {fullscreenContent ? (
        <View {...surface({ flex: 1, backgroundColor: colors.canvas })}>{fullscreenContent}</View>
      ) : isCard ? (
        <DialogCard {...form} />
      ) : (
        <DialogPage {...form} />
      )}
    </ModalWindow>
  );
}
