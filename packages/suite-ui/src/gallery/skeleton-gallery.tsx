/*
 * Draws a header, a row of chips and the one layout that the chips have chosen. The keys of the
 * layouts tie these together: they order the chips, look up the labels, and the state holds the
 * key on show. The layout lies inside one accessible progressbar, so a screen reader gets a single
 * label instead of the placeholder's parts.
 */
import { type ComponentType, useState } from "react";
import { View } from "react-native";
import { SuiteScreenHeader } from "../headers/suite-screen-header";
import { pressedInBrowser } from "../pressable/browser-accessibility";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteScreen } from "../screen/suite-screen";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

/** The words of a gallery whose layouts have these keys. */
export type SkeletonGalleryTexts<Key extends string> = {
  title: string;
  subtitle: string;
  /**
   * Every layout key needs a label, so a layout without one doesn't compile.
   */
  labels: Record<Key, string>;
  a11yLabel: string;
  onBack?: () => void;
};

type SkeletonGalleryProps<Key extends string> = SkeletonGalleryTexts<Key> & {
  /** The first one shows first. */
  layouts: Record<Key, ComponentType>;
};

/** Shows the loading layouts of one app, one at a time. */
export function SkeletonGallery<Key extends string>(props: SkeletonGalleryProps<Key>) {
  const { layouts, title, subtitle, labels, a11yLabel, onBack } = props;
  const { space } = useSuiteTheme();
  // Object.keys is typed as string[], hence the cast. Names like home or orders come in the order
  // they were written in the object.
  const keys = Object.keys(layouts) as Key[];
  // Read at the first render only. There must be at least one layout, since without keys there
  // would be no component to draw.
  const [shown, setShown] = useState(keys[0] as Key);
  // The capital letter matters: JSX takes a lower-case name for a built-in element.
  const Layout: ComponentType = layouts[shown];
  return (
    <SuiteScreen scroll padded={false} contentStyle={{ paddingBottom: space[40] }}>
      <View style={{ gap: space[12], paddingHorizontal: space[20] }}>
        <SuiteScreenHeader title={title} onBack={onBack} />
        <SuiteText tone="inkMuted">{subtitle}</SuiteText>
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {keys.map((key) => (
            <LayoutChip
              key={key}
              label={labels[key]}
              selected={key === shown}
              onPress={() => setShown(key)}
            />
          ))}
        </View>
      </View>
      <View accessible accessibilityRole="progressbar" accessibilityLabel={a11yLabel}>
        <Layout />
      </View>
    </SuiteScreen>
  );
}

type LayoutChipProps = { label: string; selected: boolean; onPress: () => void };

/**
 * Tells the selection by colour and by accessibility state alike. The spoken label adds a word to
 * the visible one, so "home" is heard as "home layout", and the tests find the chips by that
 * ending.
 */
function LayoutChip({ label, selected, onPress }: LayoutChipProps) {
  const { colors, control, radius, space } = useSuiteTheme();
  return (
    <SuitePressable
      {...pressedInBrowser(selected)}
      accessibilityLabel={`${label} layout`}
      accessibilityState={{ selected }}
      haptic="selection"
      onPress={onPress}
      style={{
        minWidth: control.touch,
        minHeight: control.touch,
        alignItems: "center",
        justifyContent: "center",
        paddingHorizontal: space[12],
        paddingVertical: space[8],
        borderWidth: 1,
        borderColor: selected ? colors.primary : colors.border,
        borderRadius: radius.chip,
        backgroundColor: selected ? colors.primary : colors.card,
      }}
    >
      <SuiteText variant="caption" tone={selected ? "onPrimary" : "inkSecondary"}>
        {label}
      </SuiteText>
    </SuitePressable>
  );
}
