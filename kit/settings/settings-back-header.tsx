/*
 * Draws the top of a settings screen: a back button, the title as a level 1 heading, and an
 * optional trailing part. The outer component announces the title and picks one of two layouts.
 * Each layout takes out the props it draws itself and passes the rest on to the shared back
 * button, so a prop added to the header reaches that button unless a layout removes it.
 */
import {
  SuiteEnter,
  SuiteIconButton,
  type SuiteIconButtonVariant,
  SuiteText,
  useSuiteSpokenScreen,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { useWindowDimensions, View } from "react-native";
import { SettingsIcon } from "../icons/settings-icon";

export type SettingsBackHeaderProps = {
  title: string;
  /** Shown below the title in the "start" layout only. */
  subtitle?: string;
  /**
   * The button shows only a chevron, so this is the name that a screen reader has for it.
   */
  backLabel?: string;
  /** The header leads nowhere by itself. */
  onBack?: () => void;
  /**
   * In the "center" layout it gets a box the size of one icon button; wider content doesn't widen
   * that box.
   */
  trailing?: ReactNode;
  layout?: "start" | "center";
  backVariant?: SuiteIconButtonVariant;
  backDisabled?: boolean;
};

export function SettingsBackHeader({ layout = "start", ...header }: SettingsBackHeaderProps) {
  useSuiteSpokenScreen(header.title);
  return (
    <SuiteEnter variant="hero">
      {layout === "center" ? <CenterLayout {...header} /> : <StartLayout {...header} />}
    </SuiteEnter>
  );
}

type LayoutProps = Omit<SettingsBackHeaderProps, "layout">;

/**
 * The title's basis grows with the phone's font size. At a scale of 1 it is max(200, 166) = 200,
 * at a scale of 2 it is max(200, 276) = 276, so large text sends the trailing part to its own line
 * sooner. The double negation before trailing and subtitle matters too: an empty string or a 0
 * would otherwise be rendered as bare text inside a View.
 */
function StartLayout({ title, subtitle, trailing, ...back }: LayoutProps) {
  const { space } = useSuiteTheme();
  const { fontScale } = useWindowDimensions();
  return (
    <View style={{ gap: space[4], paddingVertical: space[8] }}>
      <View
        style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[12] }}
      >
        <View
          style={{
            flexDirection: "row",
            alignItems: "center",
            flexGrow: 1,
            flexShrink: 1,
            // With less room than this the trailing part goes below the title.
            flexBasis: Math.max(200, 56 + 110 * fontScale),
            gap: space[12],
          }}
        >
          <BackButton {...back} iconSize={14} />
          <SuiteText
            variant="headingLg"
            numberOfLines={2}
            accessibilityRole="header"
            aria-level={1}
            style={{ flex: 1, minWidth: 0 }}
          >
            {title}
          </SuiteText>
        </View>
        {!!trailing && <View style={{ maxWidth: "100%" }}>{trailing}</View>}
      </View>
      {!!subtitle && (
        <SuiteText variant="caption" tone="inkSecondary" numberOfLines={3}>
          {subtitle}
        </SuiteText>
      )}
    </View>
  );
}

/**
 * The subtitle is taken out by name only to drop it; left in the rest, it would be passed on to
 * the back button.
 */
function CenterLayout({ title, trailing, subtitle: _, ...back }: LayoutProps) {
  const { control, space } = useSuiteTheme();
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        minHeight: control.header,
        gap: space[12],
        paddingVertical: space[8],
      }}
    >
      <BackButton {...back} iconSize={20} />
      <SuiteText
        variant="heading"
        numberOfLines={2}
        accessibilityRole="header"
        aria-level={1}
        style={{ flex: 1, minWidth: 0, textAlign: "center" }}
      >
        {title}
      </SuiteText>
      {/* As wide as the back button, also when empty, so that the title stays in the middle. */}
      <View
        style={{
          width: control.iconButton,
          height: control.iconButton,
          alignItems: "flex-end",
          justifyContent: "center",
        }}
      >
        {trailing}
      </View>
    </View>
  );
}

/**
 * Picked from the header's props, so that the types of both stay in step; only the icon's size is
 * the layout's own choice.
 */
type BackButtonProps = Pick<
  SettingsBackHeaderProps,
  "backLabel" | "onBack" | "backVariant" | "backDisabled"
> & { iconSize: number };

const BackButton = ({
  backLabel,
  onBack,
  backVariant = "white",
  backDisabled = false,
  iconSize,
}: BackButtonProps) => (
  <SuiteIconButton
    shape="circle"
    elevated={false}
    variant={backVariant}
    disabled={backDisabled}
    accessibilityLabel={backLabel}
    onPress={onBack}
  >
    <SettingsIcon name="chevronLeft" size={iconSize} />
  </SuiteIconButton>
);
