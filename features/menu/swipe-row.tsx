/*
 * Lets a card slide aside to uncover an edit and a delete button. The callbacks of the swipe feed
 * one state, and that state decides who may be pressed: the card while it rests, the buttons once
 * they lie fully open, and neither during the slide. Both buttons close the row before they pass
 * the press on.
 */
import {
  SuitePressable,
  type SuitePressableProps,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { type ReactNode, useEffect, useState } from "react";
import { Platform, View, type ViewStyle } from "react-native";
import Swipeable from "react-native-gesture-handler/ReanimatedSwipeable";
import { useClicksWithheld } from "./use-clicks-withheld";

type RowActions = {
  editLabel: string;
  deleteLabel: string;
  onEdit: () => void;
  onDelete: () => void;
};

/** A card that uncovers its actions when it is swiped to the left. */
export function SwipeRow({
  busy,
  children,
  ...actions
}: RowActions & { busy: boolean; children: ReactNode }) {
  const { colors, radius } = useSuiteTheme();
  // A drag leads from resting through moving to open, and closing leads back through moving. The
  // middle step covers both directions, so a finger lifted halfway presses nothing.
  const [place, setPlace] = useState<"resting" | "moving" | "open">("resting");
  // In a browser the gesture first keeps all touches to itself, and the list could not be scrolled.
  const [isReady, setReady] = useState(Platform.OS !== "web");
  // Effects run after the first drawing, so a browser starts with "auto" and then changes to
  // "pan-y". Elsewhere the state is true from the start, and this changes nothing.
  useEffect(() => setReady(true), []);
  // With "pan-y" the browser keeps vertical scrolling for itself and leaves sideways movement to
  // the swipe.
  const touches = { touchAction: isReady ? "pan-y" : "auto" } as ViewStyle;
  // The ref goes to the view around the children, so clicks are withheld from the card and not
  // from the buttons beside it.
  const card = useClicksWithheld(place !== "resting");
  return (
    <Swipeable
      enabled={!busy}
      friction={2}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => setPlace("moving")}
      onSwipeableOpen={() => setPlace("open")}
      onSwipeableWillClose={() => setPlace("moving")}
      onSwipeableClose={() => setPlace("resting")}
      renderRightActions={(_progress, _translation, { close }) => (
        <SwipeActions
          {...actions}
          visible={place === "open"}
          onEdit={() => {
            // Closed first, so that the row does not stay open behind whatever the action brings
            // up.
            close();
            actions.onEdit();
          }}
          onDelete={() => {
            close();
            actions.onDelete();
          }}
        />
      )}
      containerStyle={[{ flexGrow: 1, borderRadius: radius.card }, touches]}
      // The buttons would show through a dimmed card.
      childrenContainerStyle={{ flexGrow: 1, backgroundColor: colors.canvas }}
    >
      <View ref={card} style={{ flexGrow: 1 }}>
        {children}
      </View>
    </Swipeable>
  );
}

type SwipeActionsProps = RowActions & {
  /** Until then they lie behind the card, and nothing may reach them. */
  visible: boolean;
};

/**
 * Hiding takes more than one setting: aria-hidden and importantForAccessibility keep screen
 * readers away, the latter on Android, and disabled stops the presses.
 */
export function SwipeActions(props: SwipeActionsProps) {
  const { visible, editLabel, deleteLabel, onEdit, onDelete } = props;
  const { colors, space } = useSuiteTheme();
  return (
    <View
      aria-hidden={!visible}
      importantForAccessibility={visible ? "auto" : "no-hide-descendants"}
      style={{ flexDirection: "row", gap: space[8], marginLeft: space[8] }}
    >
      <Action
        label={editLabel}
        color={colors.primary}
        haptic="selection"
        disabled={!visible}
        onPress={onEdit}
      />
      <Action
        label={deleteLabel}
        color={colors.danger}
        haptic="medium"
        disabled={!visible}
        onPress={onDelete}
      />
    </View>
  );
}

type ActionProps = Pick<SuitePressableProps, "haptic" | "disabled"> & {
  label: string;
  color: string;
  onPress: () => void;
};

/**
 * Haptic, disabled and onPress go on to the pressable unchanged. The width follows the touch size
 * but never falls below 76: a size of 44 would give 60 and so becomes 76, while 64 gives 80.
 */
function Action({ label, color, ...press }: ActionProps) {
  const { control, fonts, radius } = useSuiteTheme();
  return (
    <SuitePressable
      {...press}
      accessibilityLabel={label}
      style={{
        width: Math.max(76, control.touch + 16),
        minHeight: control.touch,
        marginVertical: 2,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.lg,
        backgroundColor: color,
      }}
    >
      <SuiteText
        tone="onPrimary"
        numberOfLines={2}
        // The button is only as wide as a finger: a larger word would break.
        maxFontSizeMultiplier={1.3}
        style={{ fontFamily: fonts.bodyBold, textAlign: "center" }}
      >
        {label}
      </SuiteText>
    </SuitePressable>
  );
}
