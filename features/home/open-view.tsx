/*
 * Arranges the home screen of an open restaurant from top to bottom: header, greeting, warnings,
 * the day's figures, new orders, payment notices and shortcuts. It keeps no state of its own. A
 * card reports a decision through onDecide, the parent stores it, and it comes back as a prop that
 * tells DecisionSheets what to ask.
 */
import { SuiteEnter, SuiteScreen, SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { type Decision, DecisionSheets } from "@/kit/orders/decision-sheets";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { isCompactPortraitLayout } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import { DEFAULT_PREP_MINUTES, greetingPeriod } from "@/lib/order-model";
import { HomeBanners } from "./home-banners";
import { IncomingOrders } from "./incoming-orders";
import { PaymentReviewNotice } from "./payment-review-notice";
import { QuickActions } from "./quick-actions";
import { TodayFigures } from "./today-figures";
import { useSpacing } from "./use-spacing";

type OpenViewProps = {
  kitchen: KitchenState;
  header: ReactNode;
  /** Which new order staff are accepting or declining. */
  decision: Decision | null;
  /**
   * Null ends the question, which is what closing the sheets sends.
   */
  onDecide: (decision: Decision | null) => void;
};

/** The home screen while the restaurant takes orders: what needs staff now, and how the day goes. */
export function OpenView({ kitchen, header, decision, onDecide }: OpenViewProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const layout = useSuiteLayout();
  const gap = useSpacing({ tightest: 8, tight: 12, wide: 20 });
  // Read by the clock, so the greeting moves on with the time of day while the screen stays open.
  const greeting = useByTheClock(() => greetingPeriod());
  // The default steps in only when there is no average. One value goes to both the cards and the
  // sheets, so an order accepted directly and one accepted through a sheet start from the same
  // number of minutes.
  const averageMinutes = kitchen.avgPrepMinutes ?? DEFAULT_PREP_MINUTES;
  // The gap between sections comes from the container, so a section that renders nothing, as
  // HomeBanners does without warnings, leaves no hole. Pulling down refreshes the same kitchen
  // data that a retry in the banners reads again.
  return (
    <SuiteScreen
      scroll
      tabInset
      refreshing={kitchen.refreshing}
      onRefresh={() => void kitchen.refresh()}
      contentStyle={{ gap, paddingTop: space[8] }}
    >
      <SuiteEnter variant="hero">{header}</SuiteEnter>
      <SuiteEnter index={1}>
        <SuiteText
          variant={isCompactPortraitLayout(layout) ? "displayMd" : "displayLg"}
          accessibilityRole="header"
          aria-level={1}
          numberOfLines={2}
        >
          {t(`suite.restaurant.ops.greeting.${greeting}`)}
        </SuiteText>
      </SuiteEnter>
      <HomeBanners kitchen={kitchen} />
      <SuiteEnter index={2}>
        <TodayFigures kitchen={kitchen} />
      </SuiteEnter>
      <IncomingOrders kitchen={kitchen} averageMinutes={averageMinutes} onDecide={onDecide} />
      <PaymentReviewNotice orders={kitchen.orders} />
      <QuickActions />
      <DecisionSheets
        decision={decision}
        kitchen={kitchen}
        averageMinutes={averageMinutes}
        onClose={() => onDecide(null)}
      />
    </SuiteScreen>
  );
}
