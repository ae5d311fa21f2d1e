import { i18n, type MessageKey } from "@/lib/i18n";

/** The checkout's choices for handing an order over. */
export const DROP_OFF_CAPTIONS = {
  leave_door: "suite.checkout.dropOffLeaveDoor",
  meet_door: "suite.checkout.dropOffMeetDoor",
  meet_outside: "suite.checkout.dropOffMeetOutside",
} as const satisfies Record<string, MessageKey>;

export type DropOffCode = keyof typeof DROP_OFF_CAPTIONS;

export function isDropOffCode(text: string): text is DropOffCode {
  return Object.hasOwn(DROP_OFF_CAPTIONS, text);
}

/** The choice that a text stands for when it arrives where an address belongs. */
export function dropOffCode(text: string | undefined): DropOffCode | undefined {
  const code = (text ?? "").trim().toLowerCase().replace(/\s+/g, "_");
  return isDropOffCode(code) ? code : undefined;
}

export function dropOffPaperLabel(text: string | undefined): string | undefined {
  const code = dropOffCode(text);
  return code && i18n.t(DROP_OFF_CAPTIONS[code]);
}

/** The text as an address; none when it is blank or names a way to hand over. */
export function streetLine(text: string | undefined): string | undefined {
  return dropOffCode(text) ? undefined : text?.trim() || undefined;
}
