import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteProgressRing, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { View } from "react-native";
import {
  ACCEPT_SLA_MS,
  acceptDeadline,
  formatClock,
  remainingMs,
} from "@/features/ops/order-model";
import { useTranslation } from "@/lib/i18n";

/** Ticks on its own, so that the rest of the alert is not drawn again every second. */
export function Countdown({ order, compact }: { order: RestaurantOrder; compact: boolean }) {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const tick = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(tick);
  }, []);

  const remaining = remainingMs(acceptDeadline(order), now);
  const time = formatClock(remaining);
  return (
    <View
      style={{
        alignItems: "center",
        gap: theme.space[8],
        padding: theme.space[12],
        borderRadius: theme.radius.card,
        borderWidth: 1,
        borderColor: theme.colors.warning,
        backgroundColor: theme.colors.warningSurface,
      }}
    >
      <SuiteText variant="label">{t("suite.restaurant.ops.responseRemaining")}</SuiteText>
      <SuiteProgressRing
        progress={remaining / ACCEPT_SLA_MS}
        size={compact ? 72 : 88}
        tone="primary"
        label={time}
        accessibilityLabel={t("suite.restaurant.ops.acceptWindowA11y", { time })}
      />
    </View>
  );
}
