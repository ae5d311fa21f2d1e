import type { MerchantProfile, RestaurantOrder } from "@tamzo/api-client";
import { isPassingFault } from "@/lib/api/passing-fault";
import { readFlag } from "@/lib/json";
import { isPaymentReview, orderStatus } from "@/lib/order-model";
import { answerWithin } from "@/lib/wait-at-most";
import type { KitchenCore } from "./kitchen-core";
import { loadKitchenProfile } from "./restaurant-reads";

/** An order that was accepted before anybody here was asked. */
type Unasked = { orderNumber: string; tenantId: string; isNews: boolean };

/** The food waits for the sound: after this the last known profile has to do. */
const PROFILE_MS = 3000;

/** How soon the platform accepts an order that it has announced as new. No staff are that quick. */
const PLATFORM_ACCEPT_MS = 1500;

/**
 * Knows the orders that the platform has accepted by itself. The alert asks nobody about them, and
 * no accept prints their tickets.
 */
export function createAutoAccepts(core: KitchenCore) {
  const autoAccepted = new Set<string>();
  /** Those that were listed as new, with the platform's own time of that. */
  const newSince = new Map<string, number>();
  /** Those that were listed as no longer new. */
  const answered = new Set<string>();
  /** How many of the newest orders the last list had room for; 0 before the first. */
  let lastRoom = 0;
  /** The newest first. Only the profile tells whether it was the platform, or a colleague. */
  let undecided: Unasked[] = [];

  function isAcceptedByStaff({ orderNumber, updatedAt }: RestaurantOrder) {
    // Staff may have opened it from a notice, and accepted it before it was listed.
    if (core.heldStatuses.has(orderNumber)) return true;
    const since = newSince.get(orderNumber);
    if (since === undefined) return false;
    // By the platform's clock: this device may have heard late of either.
    const isAtOnce = Date.parse(updatedAt ?? "") - since <= PLATFORM_ACCEPT_MS;
    return !isAtOnce;
  }

  /** Takes in a list, the newest order first, that had room for so many of them. */
  function note(orders: RestaurantOrder[], room: number) {
    const tenantId = core.inputs.session?.tenantId;
    if (tenantId === undefined) return;
    const unasked: Unasked[] = [];
    for (const [place, order] of orders.entries()) {
      const { orderNumber } = order;
      if (answered.has(orderNumber) || isPaymentReview(order)) continue;
      if (orderStatus(order) === "PLACED") {
        const changedAt = Date.parse(order.updatedAt ?? "");
        if (!newSince.has(orderNumber)) newSince.set(orderNumber, changedAt);
        continue;
      }
      // Whether it was this device's step shows once the platform has answered that.
      if (core.sending === orderNumber) continue;
      answered.add(orderNumber);
      if (orderStatus(order) !== "ACCEPTED" || isAcceptedByStaff(order)) continue;
      // Whatever stands further down was there before, and a longer list has brought it.
      unasked.push({ orderNumber, tenantId, isNews: place < lastRoom });
    }
    lastRoom = room;
    undecided = [...unasked, ...undecided].filter((order) => order.tenantId === tenantId);
    if (undecided.length > 0) void decide(tenantId);
  }

  async function decide(tenantId: string) {
    let profile: MerchantProfile;
    try {
      profile = await readProfile(tenantId);
    } catch (error) {
      // The next list asks again, and comes soon.
      if (isPassingFault(error)) core.toRetry.add("profile");
      return;
    }
    if (core.inputs.session?.tenantId !== tenantId) return;
    const decided = undecided;
    undecided = [];
    if (!readFlag(profile.autoAcceptOrders)) return;
    for (const { orderNumber } of decided) autoAccepted.add(orderNumber);
    const newest = decided.find(({ isNews }) => isNews);
    if (newest) core.store.setState({ newestAutoAccepted: newest.orderNumber });
  }

  /** Anew for news: a screen that doesn't show the profile leaves it as it was hours ago. */
  function readProfile(tenantId: string) {
    const hasNews = undecided.some(({ isNews }) => isNews);
    const answer = loadKitchenProfile(tenantId, hasNews);
    const known = core.store.getState().profile;
    // Since it was known as off, a colleague may have turned it on: then no order would be heard.
    const isKnownAsOn = known !== null && readFlag(known.autoAcceptOrders);
    return isKnownAsOn ? answerWithin(answer, PROFILE_MS).catch(() => known) : answer;
  }

  return {
    note,

    /** Whether the platform had accepted an order that staff have started. */
    async isAutoAccepted(orderNumber: string) {
      const tenantId = core.inputs.session?.tenantId;
      if (tenantId === undefined) return false;
      if (!answered.has(orderNumber) && !newSince.has(orderNumber)) {
        // A notice has opened it, and staff were quicker than the list.
        answered.add(orderNumber);
        undecided = [...undecided, { orderNumber, tenantId, isNews: false }];
      }
      if (undecided.some((order) => order.orderNumber === orderNumber)) await decide(tenantId);
      return autoAccepted.has(orderNumber);
    },

    /** To be called when the queue becomes another one: what that holds at first is no news. */
    forget() {
      lastRoom = 0;
      undecided = undecided.map((order) => ({ ...order, isNews: false }));
    },
  };
}
