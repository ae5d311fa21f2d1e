/*
 * Draws a row of tabs that wraps where room is short. The parent holds the selection: a press only
 * reports the tab's key through onChange, and the mark moves once the parent passes that key back
 * as active.
 */
import { SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";

export type QueueTabItem = { key: string; label: string };

export type QueueTabsProps = {
  tabs: QueueTabItem[];
  /**
   * When it matches no tab's key, no tab is marked as selected.
   */
  active: string;
  onChange: (key: string) => void;
  accessibilityLabel: string;
};

export function QueueTabs({ tabs, active, onChange, accessibilityLabel }: QueueTabsProps) {
  const { colors, control, fonts, space } = useSuiteTheme();
  return (
    <View
      accessibilityRole="tablist"
      accessibilityLabel={accessibilityLabel}
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        minHeight: 44,
        borderBottomWidth: 1,
        borderBottomColor: colors.border,
      }}
    >
      {tabs.map(({ key, label }) => {
        const selected = key === active;
        // This tab keeps the primary tone even when it isn't selected; the underline and the bold
        // font still belong to the selected one.
        const leadsAway = key === "history";
        const font = selected ? "bodyBold" : leadsAway ? "bodySemi" : "bodyMedium";
        // With a basis of 30% at most three tabs share a line, since a fourth would need 120%, and
        // growth fills the rest: five tabs stand as three and two. The transparent border keeps
        // labels from shifting when the selection moves.
        return (
          <SuitePressable
            key={key}
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityState={{ selected }}
            haptic="selection"
            onPress={() => onChange(key)}
            style={{
              flexGrow: 1,
              flexBasis: "30%",
              minWidth: 88,
              minHeight: control.touch,
              alignItems: "center",
              justifyContent: "center",
              paddingHorizontal: space[8],
              borderBottomWidth: 3,
              borderBottomColor: selected ? colors.primary : "transparent",
            }}
          >
            <SuiteText
              tone={selected || leadsAway ? "primary" : "inkSubtle"}
              numberOfLines={2}
              style={{ textAlign: "center", fontFamily: fonts[font] }}
            >
              {label}
            </SuiteText>
          </SuitePressable>
        );
      })}
    </View>
  );
}
