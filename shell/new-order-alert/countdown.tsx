import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteProgressRing, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { ACCEPT_SLA_MS, acceptDeadline, formatClock, remainingMs } from "@/lib/order-model";
import { serverNow } from "@/lib/server-clock";
import { LARGEST_HEADLINE } from "./alert-headline";

/** Ticks on its own, so that the rest of the alert is not drawn again every second. */
export function Countdown({ order, compact }: { order: RestaurantOrder; compact: boolean }) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const [now, setNow] = useState(serverNow);

  useEffect(() => {
    const tick = setInterval(() => setNow(serverNow()), 1000);
    return () => clearInterval(tick);
  }, []);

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
        paddingVertical: space[8],
        borderRadius: radius.card,
        borderWidth: 1,
        borderColor: colors.warning,
        backgroundColor: colors.warningSurface,
      }}
    >
      <View style={{ flexShrink: 1 }}>
        <SuiteText>{t("suite.restaurant.ops.responseRemaining")}</SuiteText>
        <SuiteText
          variant="displayLg"
          maxFontSizeMultiplier={LARGEST_HEADLINE}
          style={{ fontVariant: ["tabular-nums"] }}
        >
          {time}
        </SuiteText>
      </View>
      <SuiteProgressRing
        progress={remaining / ACCEPT_SLA_MS}
        size={compact ? 48 : 56}
        tone="primary"
        // The clock stands beside the ring, where it has room to be read from afar.
        label={null}
        accessibilityLabel={t("suite.restaurant.ops.acceptWindowA11y", { time })}
      />
    </View>
  );
}
