import { Platform } from "react-native";

/** Phones below API level 29 are too slow for motion. */
export const isOldAndroid = Platform.OS === "android" && Number(Platform.Version) < 29;
