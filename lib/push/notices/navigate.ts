import { router } from "expo-router";

export type Navigate = (address: string) => unknown;

export const pushAddress: Navigate = (address) => router.push(address);
