export { IncomingOrderCard, type IncomingOrderCardProps } from "./incoming-order-card";
export { OrderActionRow, type OrderActionRowProps } from "./order-action-row";
export { QueueOrderCard, type QueueOrderCardProps } from "./queue-order-card";
export { relativeTimeLabel } from "./relative-time-label";
