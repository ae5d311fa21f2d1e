/*
 * Chooses between a card, a full-screen page and the caller's own full-screen content, and places
 * the result in a ModalWindow. The window and whichever form is chosen get the same requestClose,
 * so a busy dialog refuses to close by either way.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { DialogCard } from "./dialog-card";
import { DialogPage } from "./dialog-page";
import type { SuiteDialogProps } from "./dialog-props";
import { ModalWindow } from "./modal-window";

export function SuiteDialog(props: SuiteDialogProps) {
  const { visible, onClose, title, size = "default", fullscreenContent } = props;
  const { primaryAction, secondaryAction, dismissDisabled = false } = props;
  const { colors } = useSuiteTheme();
  // One loading action is enough to hold the dialog open, even if dismissDisabled is false.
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
  // The caller's own content outranks size: with fullscreenContent and the size "default" the
  // window is still a page.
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
