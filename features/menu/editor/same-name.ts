import { getMarketSnapshot } from "@/lib/branch/market";

/** Whether customers would take two names for the same one. */
export const sameName = (one: string, other: string) => plain(one) === plain(other);

const plain = (name: string) => name.trim().toLocaleLowerCase(getMarketSnapshot().locale);
