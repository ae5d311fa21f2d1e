/*
 * Pins how strict contactFault is: an address needs one @ with text before it and a dot inside
 * what follows, while a phone number only has to be there.
 */
import { contactFault } from "./reset-faults";

// The const assertion keeps each method a literal type; as a plain string it would not fit
// RecoveryMethod.
test.each([
  { method: "EMAIL", contact: "", fault: "suite.auth.needEmail" },
  { method: "EMAIL", contact: "a@b", fault: "suite.auth.invalidEmail" },
  { method: "EMAIL", contact: "a@.b", fault: "suite.auth.invalidEmail" },
  { method: "EMAIL", contact: "a@b.", fault: "suite.auth.invalidEmail" },
  { method: "EMAIL", contact: "a b@c.d", fault: "suite.auth.invalidEmail" },
  { method: "EMAIL", contact: "a@b@c.d", fault: "suite.auth.invalidEmail" },
  { method: "EMAIL", contact: "a@b.c", fault: undefined },
  { method: "PHONE", contact: "", fault: "suite.auth.needPhone" },
  { method: "PHONE", contact: "12", fault: undefined },
] as const)('$method "$contact" has the fault $fault', ({ method, contact, fault }) => {
  expect(contactFault(method, contact)).toBe(fault);
});
