/*
 * Draws one delivery ring as a card with its name, range, fee and delivery time, and a switch to
 * turn it on or off. The card keeps no state of its own: a press on the switch only calls
 * onToggle, and the new look comes when the parent passes a changed ring. Distances are shown in
 * the branch's unit or else the market's, the fee in the branch's currency, written by the
 * market's locale.
 */
import {
  formatMinorUnits,
  SuiteBadge,
  SuiteSwitch,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import type { DeliveryBranch } from "@/lib/branch/delivery-branch";
import { type DeliveryZone, displayDistance } from "@/lib/branch/delivery-zones";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { RING_COLORS } from "./ring-colors";
import { useDistanceUnit } from "./use-distance-unit";

type ZoneCardProps = {
  ring: DeliveryZone;
  branch: DeliveryBranch;
  disabled: boolean;
  /**
   * Carries no new value; the parent works out the opposite from the ring it passed in.
   */
  onToggle: () => void;
};

export function ZoneCard({ ring, branch, disabled, onToggle }: ZoneCardProps) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  // The number and its label must share one unit, so both come from this call.
  const { unit, label } = useDistanceUnit(branch.distanceUnit);
  const { key, enabled, innerKm, outerKm, feePence, timeMin, timeMax } = ring;
  // The map takes its colors from the same table, so card and area match. A ring that is off shows
  // neutral colors instead.
  const color = colors[RING_COLORS[key]];
  const name = t(`suite.restaurant.zones.names.${key}`);
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        padding: space[16],
        borderWidth: 1,
        borderColor: enabled ? color : colors.border,
        borderRadius: radius.card,
        backgroundColor: enabled ? colors.card : colors.canvas,
      }}
    >
      <View style={{ flex: 1, gap: space[8] }}>
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
          <View
            style={{
              width: 10,
              height: 10,
              borderRadius: 5,
              backgroundColor: enabled ? color : colors.inkSubtle,
            }}
          />
          <SuiteText variant="title" numberOfLines={2} style={{ flexShrink: 1 }}>
            {name}
          </SuiteText>
        </View>
        <View
          style={{
            flexDirection: "row",
            flexWrap: "wrap",
            alignItems: "center",
            columnGap: space[12],
            rowGap: space[4],
          }}
        >
          <SuiteBadge
            tone={enabled ? "primary" : "neutral"}
            label={t("suite.restaurant.zones.rangeUnit", {
              inner: displayDistance(innerKm, unit),
              outer: displayDistance(outerKm, unit),
              unit: label,
            })}
          />
          <Fact
            name={t("suite.restaurant.zones.fee")}
            value={
              formatMinorUnits(feePence, branch.currency, locale) ||
              t("suite.restaurant.promos.dash")
            }
          />
          <Fact
            name={t("suite.restaurant.zones.time")}
            value={t("suite.restaurant.zones.timeRange", { min: timeMin, max: timeMax })}
          />
        </View>
      </View>
      <SuiteSwitch
        value={enabled}
        accessibilityLabel={name}
        disabled={disabled}
        onValueChange={onToggle}
      />
    </View>
  );
}

/**
 * The value is nested in the outer text so that both wrap as one line of words. The space sits
 * inside the template string because JSX drops blanks at the end of a line.
 */
function Fact({ name, value }: { name: string; value: string }) {
  const { fonts } = useSuiteTheme();
  return (
    <SuiteText variant="caption" tone="inkMuted">
      {`${name} `}
      <SuiteText variant="caption" style={{ fontFamily: fonts.bodyBold }}>
        {value}
      </SuiteText>
    </SuiteText>
  );
}
