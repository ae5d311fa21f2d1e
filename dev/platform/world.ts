/*
 * Shapes what the platform remembers while it runs. A World holds the restaurants and accounts
 * together with what they share, such as time, streams, chat links and tokens, and a Restaurant
 * owns its menu, orders, jobs and the rest. Records name each other by number or id and not by
 * reference, so whoever removes one has to think of those that still name it. Apart from findOrder
 * these are types, and nothing here checks a value at run time.
 */
import type { JsonObject, JsonValue } from "@tamzo/api-client";
import type { Agenda } from "./agenda.ts";
import type { Chance } from "./chance.ts";
import type { ChatLinks } from "./chat-links.ts";
import type { Streams } from "./streams.ts";
import type { Tokens } from "./tokens.ts";

/**
 * Delivery and pickup part ways after PREPARING: a pickup order becomes READY_FOR_PICKUP and never
 * needs a courier.
 */
export type OrderStatus =
  | "PENDING_RISK_REVIEW"
  | "PLACED"
  | "ACCEPTED"
  | "PREPARING"
  | "READY_FOR_DISPATCH"
  | "READY_FOR_PICKUP"
  | "OUT_FOR_DELIVERY"
  | "DELIVERED"
  | "COMPLETED"
  | "REJECTED"
  | "CANCELLED";

/**
 * Carries its own title and prices, so an order can be shown without looking into the menu.
 */
export type OrderLine = {
  sku: string;
  title: string;
  quantity: number;
  unitPrice: number;
  lineTotal: number;
  currency: string;
  notes?: string;
  modifiers?: { id: number; name: string; priceDeltaPence: number }[];
};

export type Order = {
  orderNumber: string;
  status: OrderStatus;
  sellerTenantId: string;
  buyerTenantId: string;
  branchId: number;
  fulfillmentMode: "DELIVERY" | "PICKUP";
  currency: string;
  amount: number;
  foodAmount: number;
  tipPence: number;
  discountPence: number;
  paymentMode: string;
  settlementStatus: string;
  createdAt: string;
  updatedAt: string;
  requestedFor?: string;
  /**
   * Set by accepting: an order accepted with 35 reads back as 35 here.
   */
  prepMinutes?: number;
  prepStartsAt?: string;
  prepEtaAt?: string;
  orderNotes?: string;
  buyerDisplayName: string;
  buyerPhone: string;
  deliveryAddressLine?: string;
  dropOff?: string;
  contactless?: boolean;
  utensils?: boolean;
  dietaryNotes?: string;
  /** Why it was declined or cancelled. */
  reason?: string;
  lines: OrderLine[];
  metadata: JsonObject;
  /** Only the customer knows it; the kitchen proves the hand-over with it. */
  pickupCode?: string;
  /**
   * Needed on pickup orders too, as the field is not optional.
   */
  courierChance: CourierChance;
};

/** How the search for a courier goes; "later" means that nobody looks until the kitchen asks. */
export type CourierChance = "found" | "nobody" | "later";

/**
 * ACCEPTED, DELIVERED and CANCELLED are order statuses as well, so a bare status does not tell
 * whether it speaks of the job or of the order.
 */
export type JobStatus =
  | "CREATED"
  | "OFFERED"
  | "NO_COURIER"
  | "ACCEPTED"
  | "AT_PICKUP"
  | "PICKED_UP"
  | "IN_TRANSIT"
  | "AT_DROPOFF"
  | "DELIVERED"
  | "CANCELLED";

/**
 * Belongs to the order with the same orderNumber. The courier's fields are optional because a job
 * exists before anyone has taken it.
 */
export type DispatchJob = {
  jobNumber: string;
  orderNumber: string;
  status: JobStatus;
  courierId?: string;
  courierName?: string;
  etaAt?: string;
  createdAt: string;
  updatedAt: string;
};

export type MenuModifier = {
  id: number;
  name: string;
  priceDeltaPence: number;
  sortOrder: number;
  active: boolean;
};

/**
 * Names its dish by itemId but holds its modifiers itself, so a group is found through the menu
 * and a modifier through its group.
 */
export type MenuModifierGroup = {
  id: number;
  itemId: number;
  name: string;
  minSelect: number;
  maxSelect: number;
  sortOrder: number;
  modifiers: MenuModifier[];
};

export type MenuItem = {
  id: number;
  /** Null once its section is deleted. */
  sectionId: number | null;
  sku: string;
  name: string;
  description?: string;
  pricePence: number;
  currency: string;
  photoUrl?: string;
  allergens: string[];
  /**
   * An empty list of allergens cannot say by itself whether there are none or nobody has looked;
   * this flag is kept for that.
   */
  allergensDeclared: boolean;
  dietaryTags: string[];
  ageRestricted: boolean;
  /**
   * Null is not 0 here, so compare with null and do not test for a falsy value.
   */
  stockCount: number | null;
  prepTimeMinutes: number | null;
  active: boolean;
  /**
   * Separate from active, and a branch can override either without the other.
   */
  available: boolean;
  unavailableUntil: string | null;
  sortOrder: number;
};

/**
 * The name may be any JSON value, so code that shows it must not count on a string.
 */
export type MenuSection = { id: number; name: JsonValue; sortOrder: number; active: boolean };

/** What one branch does differently; null and nothing both mean: as the restaurant does. */
export type BranchOverride = {
  /**
   * Fall back with ?? and not with ||: a price of 0 or an availability of false is a real
   * override, and || would lose it.
   */
  pricePenceOverride?: number | null;
  stockCountOverride?: number | null;
  activeOverride?: boolean | null;
  availableOverride?: boolean | null;
};

export type Menu = {
  sections: MenuSection[];
  items: MenuItem[];
  groups: MenuModifierGroup[];
  /** By "branch id:item id". */
  overrides: Map<string, BranchOverride>;
};

/**
 * Open to further JSON fields; those listed are the ones code can rely on.
 */
export type Branch = JsonObject & {
  id: number;
  name: string;
  storeOpen: boolean;
  pausedUntil: string | null;
  pauseKind: string | null;
  avgPrepMinutes: number;
};

export type Review = {
  id: number;
  sku: string;
  rating: number;
  body: string;
  createdAt: string;
  orderNumber: string;
  buyerDisplayName: string;
  itemName: string;
  /** These three are from 1 to 10. */
  foodQuality: number;
  deliverySpeed: number;
  packaging: number;
  sellerReply?: string;
  sellerRepliedAt?: string;
};

export type Notice = {
  id: number;
  category: string;
  templateKey: string;
  title: string;
  body: string;
  referenceId?: string;
  createdAt: string;
  /**
   * Null until it is read; the field itself is always there.
   */
  readAt: string | null;
};

export type Statement = {
  statementRef: string;
  periodStart: string;
  periodEnd: string;
  netPence: number;
  currency: string;
  status: "PENDING" | "TRANSFERRED";
  createdAt: string;
  updatedAt: string;
};

export type Restaurant = {
  tenantId: string;
  currency: string;
  timeZone: string;
  profile: JsonObject;
  brand: JsonObject;
  branches: Branch[];
  hours: JsonObject[];
  holidays: JsonObject[];
  menu: Menu;
  /** The oldest first. */
  orders: Order[];
  jobs: DispatchJob[];
  reviews: Review[];
  notices: Notice[];
  statements: Statement[];
  /**
   * Null when there is no account, unlike the lists around it, which are empty.
   */
  payoutAccount: JsonObject | null;
  promotions: JsonObject[];
  preferences: JsonObject;
  devices: JsonObject[];
  tickets: JsonObject[];
  chats: ChatThread[];
};

export type ChatThread = JsonObject & { threadKey: string; messages: JsonObject[] };

/**
 * Signing in works with the email or the phone, yet both are optional, so neither can serve as a
 * key. The id can: access tokens carry it as text and it is turned back into a number when they
 * are read.
 */
export type Account = {
  id: number;
  tenantId: string;
  role: string;
  status: "ACTIVE" | "INVITED" | "SUSPENDED";
  statusReason?: string;
  displayName?: string;
  email?: string;
  phone?: string;
  userName?: string;
  password?: string;
  createdAt: string;
};

export type World = {
  time: Agenda;
  chance: Chance;
  log: (line: string) => void;
  streams: Streams;
  chatLinks: ChatLinks;
  tokens: Tokens;
  accounts: Account[];
  restaurants: Map<string, Restaurant>;
  /** One-time codes by phone number, as the text message would hold them. */
  codes: Map<string, string>;
  /** What the apps reported of themselves. */
  clientErrors: JsonObject[];
  heartbeats: JsonObject[];
  media: { type: string; content: Uint8Array }[];
  nextNumber: () => number;
};

/**
 * Gives the restaurant's own object, so a change to it changes the world. A missing or unknown
 * number finds nothing and gives undefined.
 */
export function findOrder(restaurant: Restaurant, orderNumber: string | undefined) {
  return restaurant.orders.find((order) => order.orderNumber === orderNumber);
}
