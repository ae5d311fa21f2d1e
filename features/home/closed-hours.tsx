/*
 * Lays out the home screen of a closed restaurant from finished texts: when it opens next, three
 * figures for the day, and a way to the orders still open. It reads no kitchen state itself. Its
 * caller formats the values and supplies both handlers, and the small components below draw the
 * row of figures and the link to the queue.
 */
import {
  SuiteButton,
  SuitePressable,
  SuiteText,
  suiteColorAlpha,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { figmaEdgeActionLabel } from "@/kit/figma-styles";
import { EdgeIcon } from "@/kit/icons/edge-icon";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { SectionLabel } from "@/kit/section-label";
import { useTranslation } from "@/lib/i18n";
import { StatusPage } from "./status-page";

export type ClosedHoursProps = {
  header: ReactNode;
  /** When the restaurant opens next; nothing when no opening is planned. */
  nextLabel?: string;
  /**
   * Ready to show, as is the revenue: either may already be the dash that stands for an unknown
   * value.
   */
  completed: string;
  revenue: string;
  /**
   * Formatted by the caller. When it is left out, the dash is put in here, unlike for the other
   * two figures.
   */
  rating?: string;
  /** How many orders the kitchen still has. */
  openOrders: number;
  onEditHours: () => void;
  /**
   * Reached only through the open orders row, which is there when openOrders is above zero.
   */
  onViewOrders: () => void;
};

export function ClosedHours(props: ClosedHoursProps) {
  const { header, nextLabel, completed, revenue, rating, openOrders } = props;
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  const { colors, fonts, space } = theme;
  // The next opening decides the lead twice over: with a label, the introducing sentence is
  // followed by the label in bold, and without one a different sentence stands alone. Both share
  // one text element, so they wrap together within its two lines.
  return (
    <StatusPage
      header={header}
      icon="moon"
      title={t("suite.restaurant.edge.closedTitle")}
      lead={
        <SuiteText variant="bodyLg" tone="inkSecondary" numberOfLines={2}>
          {nextLabel
            ? t("suite.restaurant.edge.closedLead")
            : t("suite.restaurant.edge.closedBodyUnknown")}
          {!!nextLabel && (
            <SuiteText variant="bodyLg" tone="primary" style={{ fontFamily: fonts.bodyBold }}>
              {nextLabel}
            </SuiteText>
          )}
        </SuiteText>
      }
      actions={
        <SuiteButton
          label={t("suite.restaurant.edge.editHours")}
          variant="secondary"
          size="sm"
          leading={<EdgeIcon name="calendar" size={18} />}
          onPress={props.onEditHours}
          labelStyle={[figmaEdgeActionLabel(theme), { fontFamily: fonts.bodyBold }]}
          style={{ alignSelf: "center", borderWidth: 1.5 }}
        />
      }
    >
      <View style={{ gap: space[8] }}>
        <SectionLabel>{t("suite.restaurant.edge.todaySummary")}</SectionLabel>
        <View style={{ flexDirection: "row", gap: space[12] }}>
          <Figure label={t("suite.restaurant.edge.completed")} value={completed} />
          <Rule />
          <Figure label={t("suite.restaurant.edge.revenue")} value={revenue} />
          <Rule />
          <Figure
            label={t("suite.restaurant.edge.avgRating")}
            value={rating ?? t("suite.restaurant.edge.dash")}
            icon={<EdgeIcon name="star" size={14} color={colors.gold} />}
          />
        </View>
      </View>
      {openOrders > 0 && <OpenOrdersRow count={openOrders} onPress={props.onViewOrders} />}
    </StatusPage>
  );
}

/**
 * Has a width but no height: the row around it stretches its children, so the line grows as tall
 * as the tallest figure.
 */
function Rule() {
  const { colors } = useSuiteTheme();
  return <View style={{ width: 1, backgroundColor: suiteColorAlpha(colors.primary, 0.2) }} />;
}

/**
 * A screen reader meets label and value as one element, such as "Completed, 3", instead of two
 * loose texts. The automatic top margin pushes the value to the bottom, so the three values stay
 * level when one label takes two lines and the others take one.
 */
function Figure({ label, value, icon }: { label: string; value: string; icon?: ReactNode }) {
  const { fonts, space } = useSuiteTheme();
  // The value keeps to one line and shrinks to as little as 68% of its size before it is cut off,
  // which matters for revenue in several currencies, such as "£12.50 · €9.00".
  return (
    <View accessible accessibilityLabel={`${label}, ${value}`} style={{ flex: 1, gap: space[4] }}>
      <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
        {label}
      </SuiteText>
      <View
        style={{ flexDirection: "row", alignItems: "center", gap: space[4], marginTop: "auto" }}
      >
        {icon}
        <SuiteText
          variant="heading"
          tone="primary"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.68}
          style={{ flexShrink: 1, fontFamily: fonts.bodyExtra }}
        >
          {value}
        </SuiteText>
      </View>
    </View>
  );
}

/**
 * The whole row is one button, and its spoken label names the action first and the number of
 * orders after it. Text and link stand at opposite ends, and the link wraps below when large type
 * leaves no room beside the text. The height is a minimum, so the row can grow with it.
 */
function OpenOrdersRow({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors, control, fonts, radius, space } = useSuiteTheme();
  // The count goes to the translator, which picks the wording for one order or several. The same
  // sentence is shown and spoken.
  const text = t("suite.restaurant.edge.openOrders", { count });
  return (
    <SuitePressable
      accessibilityLabel={`${t("suite.restaurant.edge.viewOpenOrders")}. ${text}`}
      haptic="selection"
      onPress={onPress}
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        alignItems: "center",
        alignContent: "center",
        justifyContent: "space-between",
        minHeight: control.touch,
        columnGap: space[12],
        paddingHorizontal: space[12],
        paddingVertical: space[8],
        borderRadius: radius.lg,
        backgroundColor: colors.card,
      }}
    >
      <SuiteText style={{ flexShrink: 1, fontFamily: fonts.bodySemi }}>{text}</SuiteText>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[4] }}>
        <SuiteText tone="primary" style={{ fontFamily: fonts.bodyBold }}>
          {t("suite.restaurant.ops.viewQueue")}
        </SuiteText>
        <OpsIcon name="chevronRight" size={16} color={colors.primary} />
      </View>
    </SuitePressable>
  );
}
