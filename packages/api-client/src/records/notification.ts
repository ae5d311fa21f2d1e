import { recordReader } from "./record-reader";
import { asText } from "./values";

export type NotificationItem = ReturnType<typeof mapNotification>;
export const mapNotification = recordReader({
  /** As sent, since it goes back to the server when the item is read. */
  id: (value) => value as string | number,
  title: asText,
  body: asText,
  read: (value, row) => Boolean(value ?? row.readAt),
  createdAt: asText,
  category: asText,
  templateKey: (value, row) => asText(value ?? row.category),
  referenceId: asText,
});

/** What somebody has never switched off is on. */
const isOn = (value: unknown) => value !== false;

export type NotificationPreferences = ReturnType<typeof mapNotificationPreferences>;
export const mapNotificationPreferences = recordReader({
  tenantId: asText,
  orders: isOn,
  offers: isOn,
  reminders: isOn,
  payouts: isOn,
  reviews: isOn,
});
