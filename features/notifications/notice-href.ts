import { orderHref, routes } from "@/navigation/routes";
import type { NoticeKind, RestaurantNotice } from "./model";

type Target = (referenceId: string) => string;

const TARGETS: Record<NoticeKind, Target | null> = {
  order: (referenceId) => (referenceId ? orderHref(referenceId) : routes.orders),
  review: () => routes.reviews,
  report: () => routes.analytics,
  inventory: () => routes.menuInventory,
  payout: () => routes.earnings,
  team: () => routes.team,
  general: null,
};

/** The screen that a notice is about; undefined where it tells everything itself. */
export const noticeHref = ({ kind, referenceId }: RestaurantNotice) =>
  TARGETS[kind]?.(referenceId?.trim() ?? "");
