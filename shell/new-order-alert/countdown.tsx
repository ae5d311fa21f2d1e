/*
 * Shows how long staff still have to answer an order, as a ring with a clock in it. A timer stores
 * the server's time once a second, and each render works out from it what is left.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteProgressRing, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { ACCEPT_SLA_MS, acceptDeadline, formatClock, remainingMs } from "@/lib/order-model";
import { serverNow } from "@/lib/server-clock";

/** Ticks on its own, so that the rest of the alert is not drawn again every second. */
export function Countdown({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  // The function itself is passed, so React calls it for the first render only.
  const [now, setNow] = useState(serverNow);

  // One interval lasts as long as the component; a changed order needs no new one, as its deadline
  // is read on render.
  useEffect(() => {
    const tick = setInterval(() => setNow(serverNow()), 1000);
    return () => clearInterval(tick);
  }, []);

  // Measured against the deadline, not counted down, so a late tick loses no time. With half of
  // ACCEPT_SLA_MS left the ring gets 0.5.
  const remaining = remainingMs(acceptDeadline(order), now);
  const time = formatClock(remaining);
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "space-between",
        gap: space[12],
        paddingHorizontal: space[16],
        paddingVertical: space[4],
        borderRadius: radius.card,
        borderWidth: 1,
        borderColor: colors.warning,
        backgroundColor: colors.warningSurface,
      }}
    >
      <SuiteText variant="bodyLg" style={{ flexShrink: 1 }}>
        {t("suite.restaurant.ops.responseRemaining")}
      </SuiteText>
      <SuiteProgressRing
        progress={remaining / ACCEPT_SLA_MS}
        size={72}
        tone="primary"
        label={time}
        accessibilityLabel={t("suite.restaurant.ops.acceptWindowA11y", { time })}
      />
    </View>
  );
}
