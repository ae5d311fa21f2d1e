import { SuitePressable, useSuiteReduceMotion, useSuiteTheme } from "@tamzo/suite-ui";
import { useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { type SharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useTranslation } from "@/lib/i18n";
import { GripGlyph } from "../glyphs";

/** From the top of a row to that of the next. */
const ROW_STRIDE = 88;

export type DragHandleProps = {
  name: string;
  index: number;
  count: number;
  busy: boolean;
  /** How far the row has been dragged down. */
  offset: SharedValue<number>;
  onReorder: (from: number, to: number) => void;
  onMoveUp: () => void;
  onMoveDown: () => void;
};

/** Where a row lands that was dragged down by so much. */
export function dropIndex(index: number, count: number, distance: number): number {
  "worklet";
  const target = index + Math.round(distance / ROW_STRIDE);
  return Math.min(count - 1, Math.max(0, target));
}

/** Moves its row: dragged, pressed, or worked like a slider by a screen reader. */
export function DragHandle(props: DragHandleProps) {
  const { name, index, count, busy, offset, onReorder, onMoveUp, onMoveDown } = props;
  const { t } = useTranslation();
  const { colors, control } = useSuiteTheme();
  const isStill = useSuiteReduceMotion();
  const isBlocked = busy || count < 2;
  const isFirst = index === 0;
  const isLast = index === count - 1;
  const moveDown = () => {
    if (!isBlocked && !isLast) onMoveDown();
  };
  const moveUp = () => {
    if (!isBlocked && !isFirst) onMoveUp();
  };

  // The new order may come while the row still glides back to where it was: it goes on from there.
  const place = useRef(index);
  useLayoutEffect(() => {
    const passed = (index - place.current) * ROW_STRIDE;
    place.current = index;
    if (passed === 0 || offset.get() === 0) return;
    offset.set(offset.get() - passed);
    offset.set(withSpring(0));
  }, [index, offset]);

  const pan = usePanGesture({
    enabled: !busy,
    activeOffsetY: [-10, 10],
    failOffsetX: [-20, 20],
    onUpdate: ({ translationY }) => {
      "worklet";
      // At 0 the row is put down among its neighbours. For that a phone takes it out of the window
      // for a moment, which would end the drag of a finger that comes back to where it began.
      offset.set(translationY || 0.1);
    },
    onDeactivate: ({ translationY }) => {
      "worklet";
      offset.set(isStill ? 0 : withSpring(0));
      const target = dropIndex(index, count, translationY);
      if (target !== index) scheduleOnRN(onReorder, index, target);
    },
  });

  return (
    <GestureDetector gesture={pan}>
      <View>
        <SuitePressable
          accessibilityRole="adjustable"
          accessibilityLabel={`${name}. ${t("suite.restaurant.menu.dragHandle")}`}
          accessibilityHint={`${t("suite.restaurant.menu.moveUp")}. ${t("suite.restaurant.menu.moveDown")}`}
          accessibilityValue={{
            min: 1,
            max: count,
            now: index + 1,
            text: t("suite.restaurant.menu.reorderPosition", { position: index + 1, count }),
          }}
          accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
          onAccessibilityAction={({ nativeEvent }) => {
            if (nativeEvent.actionName === "increment") moveDown();
            if (nativeEvent.actionName === "decrement") moveUp();
          }}
          onKeyDown={(event) => {
            const move = { ArrowDown: moveDown, ArrowUp: moveUp }[event.nativeEvent.key];
            if (!move) return;
            // Else the page would scroll.
            event.preventDefault();
            move();
          }}
          disabled={isBlocked}
          haptic="selection"
          onPress={isFirst ? onMoveDown : onMoveUp}
          style={{
            width: control.touch,
            height: control.touch,
            alignItems: "center",
            justifyContent: "center",
            ...(isBlocked && { opacity: 0.5 }),
          }}
        >
          <GripGlyph color={colors.inkMuted} />
        </SuitePressable>
      </View>
    </GestureDetector>
  );
}
