import type { RestaurantOrder } from "@tamzo/api-client";
import { type SuiteColorName, SuiteProgressBar, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import { DEFAULT_PREP_MINUTES, formatClock, orderStatus, prepRemainingMs } from "@/lib/order-model";

/** How long the kitchen has for the order; nothing once the food is ready. */
export function PrepLine({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  if (prepRemainingMs(order) !== undefined) return <PrepCountdown order={order} />;
  if (!["PLACED", "ACCEPTED", "PREPARING"].includes(orderStatus(order))) return null;
  const minutes = order.prepMinutes ?? DEFAULT_PREP_MINUTES;
  return <ClockText tone="inkMuted">{t("suite.restaurant.ops.estPrep", { minutes })}</ClockText>;
}

/** Ticks on its own, so that the rest of the card is not drawn again every second. */
function PrepCountdown({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const remaining = (now: number) => prepRemainingMs(order, now) ?? 0;
  const clock = useByTheClock((now) => formatClock(Math.abs(remaining(now))));
  const isOverdue = useByTheClock((now) => remaining(now) <= 0);
  const total = (order.prepMinutes ?? 0) * 60_000;
  // By whole hundredths: the bar would otherwise be in motion all the time.
  const percentLeft = useByTheClock((now) =>
    total > 0 ? Math.round((100 * remaining(now)) / total) : 0,
  );
  const overdue = isOverdue && t("suite.restaurant.ops.prepOverdue", { clock });
  return (
    <>
      <ClockText tone={isOverdue ? "danger" : "ink"}>
        {overdue || t("suite.restaurant.ops.prepRemaining", { clock })}
      </ClockText>
      <SuiteProgressBar
        progress={percentLeft / 100}
        tone={isOverdue ? "gold" : "primary"}
        // A screen reader must not speak of time that remains when there is none.
        accessibilityLabel={overdue || t("suite.restaurant.ops.prepTimerA11y", { time: clock })}
      />
    </>
  );
}

function ClockText({ tone, children }: { tone: SuiteColorName; children: string }) {
  const { colors, fonts, space } = useSuiteTheme();
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
      <OpsIcon name="alarmClock" size={14} color={colors[tone]} />
      <SuiteText
        variant="bodyLg"
        tone={tone}
        style={{ flexShrink: 1, fontFamily: fonts.bodySemi, fontVariant: ["tabular-nums"] }}
      >
        {children}
      </SuiteText>
    </View>
  );
}
