import type { RestaurantOrder } from "@tamzo/api-client";
import { formatSuiteDateTime, SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { kitchenCueLines, modifierSummary, scheduledAt } from "@/lib/order-model";

/** What the customer wants beside the dishes: a time, options, notes and wishes. */
export function OrderWishes({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const { locale, timezone } = useMarketSnapshot();
  const lineLimit = useSuiteLineLimit();
  const scheduled = useByTheClock((now) => scheduledAt(order, now));
  const modifiers = modifierSummary(order);
  const cues = kitchenCueLines(order, t);
  if (scheduled === undefined && !modifiers && cues.length === 0) return null;
  const strong = { fontFamily: fonts.bodySemi };
  return (
    <View style={{ gap: space[4] }}>
      {scheduled !== undefined && (
        <SuiteText tone="primary" style={strong}>
          {t("suite.restaurant.ops.scheduledFor", {
            time: formatSuiteDateTime(scheduled, locale, timezone, SCHEDULE_FORMAT),
          })}
        </SuiteText>
      )}
      {!!modifiers && (
        <SuiteText tone="inkMuted" numberOfLines={lineLimit(4)}>
          {modifiers}
        </SuiteText>
      )}
      {cues.map((cue) => (
        <SuiteText key={cue} tone="primary" numberOfLines={lineLimit(4)} style={strong}>
          {cue}
        </SuiteText>
      ))}
    </View>
  );
}

const SCHEDULE_FORMAT = { weekday: "short", hour: "numeric", minute: "2-digit" } as const;
