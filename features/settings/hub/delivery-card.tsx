/*
 * Sums up the branch's delivery settings in three tiles inside one pressable card. The tiles are
 * first built as plain pairs of label and value, and both the spoken details and the visible tiles
 * come from that list. A setting added there is therefore shown and read aloud alike.
 */
import { SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { SectionTitle, SettingsCard } from "@/kit/settings";
import { spokenDetails } from "@/kit/spoken-details";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { moneyLabel, type SettingsHub } from "../model";

export function DeliveryCard({ hub, onPress }: { hub: SettingsHub; onPress: () => void }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  // Radius and preparation time are compared with undefined, so a stored 0 shows as 0 and only a
  // missing value becomes the dash.
  const { radiusKm, minOrderPence, currency, avgPrepMinutes } = hub;
  const dash = t("suite.restaurant.settings.dash");
  // The radius is rounded to one decimal: 9.656064 becomes 96.56064, then 97, and shows as 9.7.
  // Labels also serve as React keys below, so no two may be the same.
  const tiles = [
    {
      label: t("suite.restaurant.settings.radius"),
      value:
        radiusKm === undefined
          ? dash
          : // Six miles are 9.656064 km.
            t("suite.restaurant.settings.radiusValue", { km: Math.round(radiusKm * 10) / 10 }),
    },
    {
      label: t("suite.restaurant.settings.minOrder"),
      value: moneyLabel(minOrderPence, dash, currency, locale),
    },
    {
      label: t("suite.restaurant.settings.avgPrep"),
      value:
        avgPrepMinutes === undefined
          ? dash
          : t("suite.restaurant.settings.prepValue", { minutes: avgPrepMinutes }),
    },
  ];
  return (
    <SuitePressable
      accessibilityLabel={t("suite.restaurant.settings.deliveryTitle")}
      {...spokenDetails(...tiles.map(({ label, value }) => `${label} ${value}`))}
      haptic="selection"
      onPress={onPress}
      style={{ flexGrow: 1 }}
    >
      <SettingsCard style={{ flexGrow: 1 }}>
        <SectionTitle>{t("suite.restaurant.settings.delivery")}</SectionTitle>
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {tiles.map((tile) => (
            <DeliveryTile key={tile.label} {...tile} />
          ))}
        </View>
      </SettingsCard>
    </SuitePressable>
  );
}

/**
 * At a font scale of 1 the minimum width is 96, as 72 is less; at 2 it is 144, and the tiles wrap
 * onto more rows sooner. The value stays on one line and shrinks to 70% at the least.
 */
function DeliveryTile({ label, value }: { label: string; value: string }) {
  const { fontScale } = useWindowDimensions();
  const { colors, fonts, radius, space } = useSuiteTheme();
  return (
    <View
      style={{
        flexGrow: 1,
        flexBasis: "30%",
        // Wider with much enlarged letters, or the label's words would break.
        minWidth: Math.max(96, 72 * fontScale),
        gap: space[4],
        padding: space[12],
        borderRadius: radius.md,
        backgroundColor: colors.canvas,
      }}
    >
      <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
        {label}
      </SuiteText>
      <SuiteText
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={{ fontFamily: fonts.bodyBold }}
      >
        {value}
      </SuiteText>
    </View>
  );
}
