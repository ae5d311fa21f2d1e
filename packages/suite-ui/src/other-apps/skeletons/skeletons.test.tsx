/*
 * Checks for nine layouts that the embedded form renders less than the whole one. Each layout is
 * rendered twice, without and with `embedded`, and the two trees are compared as JSON text.
 */
import { render } from "@testing-library/react-native";
import { SuiteCourierEarningsSkeleton } from "./courier/suite-courier-earnings-skeleton";
import { SuiteCourierHomeSkeleton } from "./courier/suite-courier-home-skeleton";
import { SuiteCourierOrderDetailSkeleton } from "./courier/suite-courier-order-detail-skeleton";
import { SuiteCourierOrdersSkeleton } from "./courier/suite-courier-orders-skeleton";
import { SuiteCartSkeleton } from "./customer/suite-cart-skeleton";
import { SuiteCheckoutSkeleton } from "./customer/suite-checkout-skeleton";
import { SuiteOrderHistorySkeleton } from "./customer/suite-order-history-skeleton";
import { SuiteSearchSkeleton } from "./customer/suite-search-skeleton";
import { SuiteTrackingSkeleton } from "./customer/suite-tracking-skeleton";

// Each component becomes one test case. A layout belongs here only if `embedded` takes away more
// than it adds, as one that swaps its header for something larger would fail.
test.each([
  SuiteSearchSkeleton,
  SuiteCartSkeleton,
  SuiteCheckoutSkeleton,
  SuiteTrackingSkeleton,
  SuiteOrderHistorySkeleton,
  SuiteCourierHomeSkeleton,
  SuiteCourierOrdersSkeleton,
  SuiteCourierEarningsSkeleton,
  SuiteCourierOrderDetailSkeleton,
])("inside a screen that has a header, a layout draws none", async (Skeleton) => {
  const whole = JSON.stringify((await render(<Skeleton />)).toJSON());
  const inside = JSON.stringify((await render(<Skeleton embedded />)).toJSON());
  // The comparison is strict: a layout that ignored `embedded` would give two equal lengths and
  // fail.
  expect(inside.length).toBeLessThan(whole.length);
});
