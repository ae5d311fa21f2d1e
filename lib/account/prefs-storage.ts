import AsyncStorage from "@react-native-async-storage/async-storage";
import { deletePersisted, readPatiently, readPersisted } from "@/lib/storage/persisted-text";
import { type RestaurantAccountOwner, restaurantAccountPreferenceKey } from "./account-owner";

/** Has no entry at all when the storage goes on failing; what was never stored is null. */
export async function readPreferences(keys: string[]): Promise<ReadonlyMap<string, string | null>> {
  const read = () => AsyncStorage.multiGet(keys);
  try {
    // Straight away: a choice that is stored meanwhile has to come after this answer.
    return new Map(await read());
  } catch {
    return new Map(await readPatiently(read).catch(() => []));
  }
}

/** Answers whether the storage took it. */
export async function writePreference(key: string, text: string): Promise<boolean> {
  try {
    await AsyncStorage.setItem(key, text);
    return true;
  } catch {
    return false;
  }
}

const LEFT_SECURE_STORAGE = "tamzo_restaurant_plain_prefs_migrated:v1";
const WENT_TO_ACCOUNT = "tamzo_restaurant_owner_prefs_migrated:v2";

/**
 * The first versions kept one set of preferences for the whole device, in secure storage. Moves it
 * to plain storage; false when that failed and has to be tried again.
 */
export async function migratePreferenceKeys(names: string[]): Promise<boolean> {
  try {
    if ((await AsyncStorage.getItem(LEFT_SECURE_STORAGE)) === "1") return true;
    for (const name of names) {
      if ((await AsyncStorage.getItem(name)) !== null) continue;
      const text = await readPersisted(name);
      if (text !== null) await AsyncStorage.setItem(name, text);
    }
    await AsyncStorage.setItem(LEFT_SECURE_STORAGE, "1");
    for (const name of names) void deletePersisted(name);
    return true;
  } catch {
    return false;
  }
}

/** Gives the device's old preferences to the first account that signs in, and to no other. */
export async function migrateAccountPreferenceKeys(
  names: string[],
  owner: RestaurantAccountOwner,
): Promise<void> {
  if (!(await migratePreferenceKeys(names))) return;
  try {
    if ((await AsyncStorage.getItem(WENT_TO_ACCOUNT)) !== null) return;
    for (const name of names) {
      const key = restaurantAccountPreferenceKey(name, owner);
      const text = await AsyncStorage.getItem(name);
      if (text !== null && (await AsyncStorage.getItem(key)) === null) {
        await AsyncStorage.setItem(key, text);
      }
    }
    await AsyncStorage.setItem(WENT_TO_ACCOUNT, owner);
    await AsyncStorage.multiRemove(names);
  } catch {
    // The next sign-in tries again.
  }
}
