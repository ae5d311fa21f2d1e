/*
 * Runs the readers of several kinds of record on rows with missing, blank or oddly typed members.
 * Every case takes the same path: the reader gets the row, and its record must match exactly. The
 * paired cases for promotions, notifications and people each turn on one flag and show where its
 * reader divides true from false.
 */
import type { JsonObject } from "../json";
import { mapNotification, mapNotificationPreferences } from "./notification";
import { mapPromotion } from "./promotion";
import { mapRestaurantReview, mapRestaurantReviewSummary } from "./review";
import { mapSellerDashboard } from "./seller-dashboard";
import { mapIamRole, mapIamUser } from "./user";

/**
 * `record` is unknown because the readers return different types, so a wrong expectation shows
 * when the test runs, not when types are checked.
 */
type Case = [subject: string, read: (row: JsonObject) => unknown, row: JsonObject, record: unknown];

// Blank or unreadable scores vanish from a review but count as 0 in a summary. A promotion's
// "true" is not active, since only true and 1 are. A null `read` falls back to `readAt`, whereas
// an explicit false stays false even beside one. A null preference counts as on.
test.each<Case>([
  [
    "a restaurant's review",
    mapRestaurantReview,
    { id: "7", rating: 4, foodQuality: "", packaging: "4", deliverySpeed: "abc", sellerReply: " " },
    { id: 7, rating: 4, packaging: 4 },
  ],
  [
    "a rating summary",
    mapRestaurantReviewSummary,
    { averageRating: "", reviewCount: "12", ratingCounts: { 5: "12", 4: "many" } },
    {
      averageRating: 0,
      reviewCount: 12,
      needsReplyCount: 0,
      ratingCounts: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 12 },
    },
  ],
  [
    "a seller's sales",
    mapSellerDashboard,
    {
      currency: { code: "GBP" },
      calendar: "Europe/London",
      dailySalesSummary: [null, { day: 5, currency: [], totalSales: "12", orderCount: "many" }],
      totalsByCurrency: { GBP: { totalSales: "500", orderCount: {} }, EUR: null },
      topProducts: "none",
      peakHours: [{ slot: "12-14", intensity: "peak" }],
      customerCohort: { newBuyers: 2, repeatPercent: null },
    },
    {
      calendar: "Europe/London",
      dailySalesSummary: [{ day: "5", totalSales: 12 }],
      totalsByCurrency: { GBP: { totalSales: "500" } },
      peakHours: [{ slot: "12-14", intensity: "peak" }],
      customerCohort: { newBuyers: 2 },
    },
  ],
  ["a promotion that runs", mapPromotion, { id: "3", active: 1 }, { id: 3, active: true }],
  ["a promotion that may run", mapPromotion, { id: 3, active: "true" }, { id: 3, active: false }],
  [
    "a notification",
    mapNotification,
    { id: "n1", title: 5, read: null, readAt: "2026-05-01", category: "orders" },
    { id: "n1", title: "5", read: true, category: "orders", templateKey: "orders" },
  ],
  [
    "an unread notification",
    mapNotification,
    { id: 1, read: false, readAt: "x" },
    { id: 1, read: false },
  ],
  [
    "preferences that nobody changed",
    mapNotificationPreferences,
    { offers: false, payouts: null },
    { orders: true, offers: false, reminders: true, payouts: true, reviews: true },
  ],
  [
    "an invited person",
    mapIamUser,
    { id: "8", role: null, invitationPending: "1" },
    { id: 8, invitationPending: true },
  ],
  ["a person", mapIamUser, { id: 8, invitationPending: null }, { id: 8, invitationPending: false }],
  [
    "a role",
    mapIamRole,
    { id: 1, name: "Admin", isSystem: "1", permissions: [1, "read"] },
    { id: 1, name: "Admin", isSystem: true, permissions: ["1", "read"] },
  ],
])("%s", (_, read, row, record) => {
  // Strict, so a member for which nothing was found must be missing, not undefined.
  expect(read(row)).toStrictEqual(record);
});
