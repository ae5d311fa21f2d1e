/*
 * Gives a status screen its frame: a scrolling page with the header on top, a tinted card below
 * and the actions under the card. Inside the card an icon stands beside title and lead, and a
 * divider parts them from the children. The callers fill these slots, while the spacing is settled
 * here for all of them.
 */
import {
  SuiteCard,
  SuiteDivider,
  SuiteScreen,
  SuiteText,
  suiteColorAlpha,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { figmaEdgeCard } from "@/kit/figma-styles";
import { EdgeIcon, type EdgeIconName } from "@/kit/icons/edge-icon";
import { isLowWindow } from "@/kit/window-size";

type StatusPageProps = {
  header: ReactNode;
  /**
   * Decorative only: its box is hidden from screen readers, so the title has to carry the meaning.
   */
  icon: EdgeIconName;
  title: string;
  /** When orders come again. */
  lead: ReactNode;
  /** The rest of the card. */
  children: ReactNode;
  /**
   * Placed outside the card, as the last thing on the page, and scrolls along with it.
   */
  actions: ReactNode;
};

/** The home screen while the restaurant takes no orders: the reason first, then what can be done. */
export function StatusPage({ header, icon, title, lead, children, actions }: StatusPageProps) {
  const { colors, fonts, radius, space } = useSuiteTheme();
  const layout = useSuiteLayout();
  // A low window is tight even if it is wide, because the page then runs out of height first.
  const isTight = layout.isCompact || isLowWindow(layout);
  // One gap for the page, the card and the row with the icon, 12 or 16 on the theme's scale, so
  // that all three tighten together.
  const gap = space[isTight ? 12 : 16];
  // Depends on compact alone: a low but wide window has the smaller gap and still the box of 54.
  const iconBox = layout.isCompact ? 48 : 54;
  return (
    <SuiteScreen
      scroll
      tabInset
      padded={false}
      contentMaxWidth={720}
      contentStyle={{ gap, paddingTop: space[8], paddingHorizontal: layout.pageGutter }}
    >
      {header}
      <SuiteCard
        variant="tinted"
        style={[figmaEdgeCard, { gap, borderWidth: 1, borderColor: colors.border }]}
      >
        <View style={{ flexDirection: "row", alignItems: "center", gap }}>
          <View
            aria-hidden
            style={{
              width: iconBox,
              height: iconBox,
              alignItems: "center",
              justifyContent: "center",
              borderRadius: radius.lg,
              backgroundColor: colors.card,
            }}
          >
            <EdgeIcon name={icon} size={28} />
          </View>
          <View style={{ flex: 1, gap: space[2] }}>
            <SuiteText
              variant="displayMd"
              accessibilityRole="header"
              aria-level={1}
              numberOfLines={2}
              style={{ fontFamily: fonts.display }}
            >
              {title}
            </SuiteText>
            {lead}
          </View>
        </View>
        <SuiteDivider style={{ backgroundColor: suiteColorAlpha(colors.primary, 0.2) }} />
        {children}
      </SuiteCard>
      {actions}
    </SuiteScreen>
  );
}
