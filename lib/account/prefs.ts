import { create } from "zustand";
import {
  currentRestaurantAccountOwner,
  GUEST_RESTAURANT_OWNER,
  type RestaurantAccountOwner,
  restaurantAccountPreferenceKey,
} from "./account-owner";
import { migrateAccountPreferenceKeys, readPreferences, writePreference } from "./prefs-storage";

/** What one account has chosen on this device. */
type Preferences = {
  onboardingSeen: boolean;
  /** Whether the restaurant opens and closes with its published hours. */
  autoPauseKitchen: boolean;
  notifyOrders: boolean;
  notifyPayouts: boolean;
  contractReviewed: boolean;
  /** Null until one is chosen; the first branch then counts. */
  selectedBranchId: number | null;
  themePreference: "light";
};

export type PrefsStoreState = Preferences & {
  owner: RestaurantAccountOwner;
  /** Whether the owner's preferences have been looked for. */
  hydrated: boolean;
  /** The storage failed: what has its start value may have been chosen all the same. */
  isUnreadable: boolean;
  /** What the storage did not take holds until the app is closed. */
  unwritten: Record<RestaurantAccountOwner, Partial<Preferences>>;
  /** Turns to another account, with start values until its own are read. */
  bindOwner: (owner: RestaurantAccountOwner) => void;
  hydrate: () => Promise<void>;
  markOnboardingSeen: () => Promise<void>;
  setAutoPauseKitchen: (on: boolean) => Promise<void>;
  setNotifyOrders: (on: boolean) => Promise<void>;
  setNotifyPayouts: (on: boolean) => Promise<void>;
  markContractReviewed: () => Promise<void>;
  setSelectedBranchId: (id: number | null) => Promise<void>;
  setThemePreference: () => Promise<void>;
};

const STORED_NAMES: Record<keyof Preferences, string> = {
  onboardingSeen: "tamzo_restaurant_onboarding",
  autoPauseKitchen: "tamzo_restaurant_auto_pause",
  notifyOrders: "tamzo_restaurant_notify_orders",
  notifyPayouts: "tamzo_restaurant_notify_payouts",
  contractReviewed: "tamzo_restaurant_contract",
  selectedBranchId: "tamzo_restaurant_branch_id",
  themePreference: "tamzo_restaurant_theme_preference",
};

export const usePrefsStore = create<PrefsStoreState>()((set, get) => {
  /** Staff may have signed out, or in as someone else, while the storage was at work. */
  const stillServes = (owner: RestaurantAccountOwner) =>
    owner === currentRestaurantAccountOwner() && owner === get().owner;

  async function save<Name extends keyof Preferences>(name: Name, value: Preferences[Name]) {
    const owner = currentRestaurantAccountOwner();
    get().bindOwner(owner);
    const text = typeof value === "boolean" ? (value ? "1" : "0") : String(value);
    const key = restaurantAccountPreferenceKey(STORED_NAMES[name], owner);
    const isWritten = await writePreference(key, text);
    const unwritten = { ...get().unwritten[owner], [name]: value };
    if (isWritten) delete unwritten[name];
    set({
      unwritten: { ...get().unwritten, [owner]: unwritten },
      ...(stillServes(owner) && { [name]: value }),
    });
  }

  return {
    ...preferencesFrom(() => null),
    owner: GUEST_RESTAURANT_OWNER,
    hydrated: false,
    isUnreadable: false,
    unwritten: {},

    bindOwner: (owner) => {
      if (owner === get().owner) return;
      set({ ...preferencesFrom(() => null), owner, hydrated: false, isUnreadable: false });
    },

    hydrate: async () => {
      const owner = currentRestaurantAccountOwner();
      get().bindOwner(owner);
      const names = Object.values(STORED_NAMES);
      if (owner !== GUEST_RESTAURANT_OWNER) await migrateAccountPreferenceKeys(names, owner);
      const keyOf = (name: string) => restaurantAccountPreferenceKey(name, owner);
      const texts = await readPreferences(names.map(keyOf));
      if (!stillServes(owner)) return;
      if (texts.size === 0) {
        // They are read again with each renewed token. A storage that fails only then takes
        // nothing away.
        if (!get().hydrated) {
          set({ ...get().unwritten[owner], hydrated: true, isUnreadable: true });
        }
        return;
      }
      const stored = preferencesFrom((name) => texts.get(keyOf(STORED_NAMES[name])));
      set({ ...stored, ...get().unwritten[owner], hydrated: true, isUnreadable: false });
      await get().setThemePreference();
    },

    markOnboardingSeen: () => save("onboardingSeen", true),
    setAutoPauseKitchen: (on) => save("autoPauseKitchen", on),
    setNotifyOrders: (on) => save("notifyOrders", on),
    setNotifyPayouts: (on) => save("notifyPayouts", on),
    markContractReviewed: () => save("contractReviewed", true),
    setSelectedBranchId: (id) => save("selectedBranchId", id),
    setThemePreference: () => save("themePreference", "light"),
  };
});

/** Where nothing is stored, a preference has its start value. */
function preferencesFrom(
  storedText: (name: keyof Preferences) => string | null | undefined,
): Preferences {
  const branchId = Number(storedText("selectedBranchId"));
  return {
    onboardingSeen: storedText("onboardingSeen") === "1",
    autoPauseKitchen: storedText("autoPauseKitchen") !== "0",
    notifyOrders: storedText("notifyOrders") !== "0",
    notifyPayouts: storedText("notifyPayouts") !== "0",
    contractReviewed: storedText("contractReviewed") === "1",
    selectedBranchId: branchId > 0 && Number.isFinite(branchId) ? branchId : null,
    themePreference: "light",
  };
}
