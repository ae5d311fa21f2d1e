/*
 * Turns the time left for an order's preparation into a badge, a caption and a progress bar that
 * agree with each other. All three derive from one signed count of seconds, which turns negative
 * once the time is up.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteBadge, SuiteProgressBar, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import { formatClock, prepRemainingMs } from "@/lib/order-model";

/** Counts the preparation down, beside `children`, while the kitchen works on the order. */
export function PrepTimer({ order, children }: { order: RestaurantOrder; children: ReactNode }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // In whole seconds towards zero, so that it is drawn once a second.
  const seconds = useByTheClock((now) => {
    const remaining = prepRemainingMs(order, now);
    // 89,400 ms gives 89. At -400 ms the result is -0, which isn't below zero, so the order counts
    // as overdue only from a full second late.
    return remaining === undefined ? undefined : Math.trunc(remaining / 1000);
  });
  // Without a countdown the children still have to be drawn, only without the row around them.
  if (seconds === undefined) return children;

  // The sign is dropped because caption and tone already tell late from early.
  const clock = formatClock(Math.abs(seconds) * 1000);
  const isOverdue = seconds < 0;
  const caption = isOverdue
    ? t("suite.restaurant.ops.prepOverdue", { clock })
    : t("suite.restaurant.ops.prepRemaining", { clock });
  // With 20 minutes the total is 1200 seconds; 300 left make 25 percent, and the bar stands at
  // 0.75. Without prepMinutes the total is 0, which would divide by zero, so the bar stays at its
  // start.
  const total = (order.prepMinutes ?? 0) * 60;
  // By whole hundredths: the bar would otherwise be in motion all the time.
  const percentLeft = total > 0 ? Math.round((100 * seconds) / total) : 100;
  return (
    <View style={{ gap: space[8] }}>
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "space-between",
          gap: space[12],
        }}
      >
        {children}
        <SpokenElsewhere>
          <SuiteBadge label={clock} tone={isOverdue ? "danger" : "warning"} />
        </SpokenElsewhere>
      </View>
      <SuiteText
        variant="caption"
        tone={isOverdue ? "danger" : "inkMuted"}
        style={{ fontVariant: ["tabular-nums"] }}
      >
        {caption}
      </SuiteText>
      <SuiteProgressBar
        progress={1 - percentLeft / 100}
        tone="gold"
        accessibilityLabel={
          isOverdue ? caption : t("suite.restaurant.ops.prepTimerA11y", { time: clock })
        }
      />
    </View>
  );
}
