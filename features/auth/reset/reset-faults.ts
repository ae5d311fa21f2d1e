/*
 * Checks what was typed for a reset before anything is sent, and answers with message keys that
 * the forms translate. Nothing here trims, so an address with spaces around it counts as invalid.
 */
import type { MessageKey } from "@/lib/i18n";

export type RecoveryMethod = "EMAIL" | "PHONE";

const ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Why no reset can be asked for with this contact; nothing when it can. */
export function contactFault(method: RecoveryMethod, contact: string): MessageKey | undefined {
  if (method === "PHONE") return contact ? undefined : "suite.auth.needPhone";
  if (!contact) return "suite.auth.needEmail";
  return ADDRESS.test(contact) ? undefined : "suite.auth.invalidEmail";
}

export type NewPassword = { code: string; password: string; confirmation: string };
export type NewPasswordFaults = { [Field in keyof NewPassword]?: MessageKey };

/**
 * The checks don't stop at the first fault. Two empty passwords match, so they give only the
 * length fault.
 */
export function newPasswordFaults(typed: NewPassword): NewPasswordFaults {
  const faults: NewPasswordFaults = {};
  if (typed.code.length !== 6) faults.code = "suite.restaurant.staffAuth.needOtp";
  if (typed.password.length < 8) faults.password = "suite.restaurant.staffAuth.needNewPassword";
  if (typed.confirmation !== typed.password) {
    faults.confirmation = "suite.restaurant.staffAuth.passwordMismatch";
  }
  return faults;
}
