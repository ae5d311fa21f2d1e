import { readText } from "@/lib/json";
import type { AddressChange } from "../model";

/** A branch's address as staff write one: the street in the first line, the postcode in the last. */
export const addressText = ({ addressLine1, addressLine2, postcode }: AddressChange) =>
  [addressLine1, addressLine2, postcode].map(readText).filter(Boolean).join("\n");

/** An empty text says nothing: no branch is without an address. */
export function readAddress(text: string): AddressChange {
  const lines = text.split("\n").map((line) => line.trim());
  const [addressLine1, ...others] = lines.filter(Boolean);
  if (!addressLine1) return {};
  const postcode = others.pop() ?? "";
  return { addressLine1, addressLine2: others.join(", "), postcode };
}
