/*
 * Draws one section of the list as a card that can be dragged, swiped, pressed, edited and
 * switched on or off. The row changes no data itself: each control calls back to the screen, and
 * the new state comes in again through the section. The drag handle and the row share one offset,
 * which the handle writes and the animated style of the whole row reads. While busy is set, the
 * controls are held back together, so that a second change cannot begin during the first.
 */
import {
  SuiteCard,
  SuiteIconButton,
  SuitePressable,
  SuiteSwitch,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { useTranslation } from "@/lib/i18n";
import { deleteWithoutSwipe } from "../delete-without-swipe";
import { categoryDotTone } from "../model";
import { SwipeRow } from "../swipe-row";
import type { EditableSection } from "../use-menu-catalog";
import { DragHandle, type DragHandleProps } from "./drag-handle";

/**
 * The row fills in the other two handle props itself: the name comes from the section, and the
 * offset is made here.
 */
type CategoryRowProps = Omit<DragHandleProps, "name" | "offset"> & {
  section: EditableSection;
  /** It is the one shown beside the list. */
  selected: boolean;
  /** On tablets a press shows the section beside the list; else it is edited. */
  onSelect?: () => void;
  /**
   * Gets the wanted state. The switch goes on showing section.active until a newer section is
   * handed in.
   */
  onToggle: (active: boolean) => void;
  onEdit: () => void;
  /**
   * Reached by the swipe and by the delete action of the row's button. The screen asks before it
   * removes anything.
   */
  onDelete: () => void;
};

export function CategoryRow(props: CategoryRowProps) {
  // What is left in handle goes to DragHandle as it is, so a new prop of the row must be taken out
  // here or it ends up there.
  const { section, selected, onSelect, onToggle, onEdit, onDelete, ...handle } = props;
  const { index, busy } = handle;
  const { name, active, items } = section;
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // 0 means at rest. It is a shared value, so the row can follow the finger without being rendered
  // again.
  const offset = useSharedValue(0);
  // A row away from its place is raised above its neighbours, and drops back among them when the
  // offset is exactly 0.
  const dragged = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() }],
    zIndex: offset.get() === 0 ? 0 : 1,
  }));
  const editLabel = t("suite.restaurant.menu.edit");
  const deleteLabel = t("suite.restaurant.menu.delete");
  const itemsLabel = t("suite.restaurant.menu.itemsListed", { count: items.length });
  // An inactive section is only dimmed. It can still be moved, edited and deleted, as busy alone
  // disables the controls.
  return (
    <Animated.View style={dragged}>
      <SwipeRow
        busy={busy}
        editLabel={editLabel}
        deleteLabel={deleteLabel}
        onEdit={onEdit}
        onDelete={onDelete}
      >
        <SuiteCard
          padded={false}
          style={{
            flexDirection: "row",
            alignItems: "center",
            gap: space[4],
            minHeight: 76,
            paddingHorizontal: space[4],
            borderWidth: 1,
            borderColor: selected ? colors.primary : colors.border,
            opacity: active ? 1 : 0.7,
            // As a card of the tinted kind, which would draw the whole row anew and lose the focus.
            ...(selected && {
              backgroundColor: colors.primarySurface,
              shadowOpacity: 0,
              elevation: 0,
            }),
          }}
        >
          <DragHandle {...handle} name={name} offset={offset} />
          <View
            style={{
              width: 10,
              height: 10,
              marginRight: space[8],
              borderRadius: radius.pill,
              backgroundColor: colors[categoryDotTone(index)],
            }}
          />
          <SuitePressable
            accessibilityLabel={`${name}. ${onSelect ? itemsLabel : editLabel}`}
            {...deleteWithoutSwipe(deleteLabel, () => {
              // This way to delete does not pass through onPress, so busy is checked here as well.
              if (!busy) onDelete();
            })}
            disabled={busy}
            haptic="selection"
            onPress={onSelect ?? onEdit}
            style={{
              flex: 1,
              justifyContent: "center",
              alignSelf: "stretch",
              paddingVertical: space[8],
            }}
          >
            <SuiteText numberOfLines={lineLimit(2)} style={{ fontFamily: fonts.bodyBold }}>
              {name}
            </SuiteText>
            <SuiteText variant="caption" tone="inkMuted">
              {itemsLabel}
            </SuiteText>
          </SuitePressable>
          <SuiteIconButton
            variant="plain"
            accessibilityLabel={`${editLabel} ${name}`}
            disabled={busy}
            onPress={onEdit}
          >
            <SettingsIcon name="moreVertical" size={18} color={colors.inkMuted} />
          </SuiteIconButton>
          <SuiteSwitch
            value={active}
            disabled={busy}
            loading={busy}
            accessibilityLabel={`${name}. ${t("suite.restaurant.menu.sectionActiveA11y")}`}
            onValueChange={onToggle}
          />
        </SuiteCard>
      </SwipeRow>
    </Animated.View>
  );
}
