import { router } from "expo-router";

export type Navigate = (address: string) => unknown;

/** A second notice about what is in front opens no second copy of it. */
export const openAddress: Navigate = (address) => router.navigate(address);
