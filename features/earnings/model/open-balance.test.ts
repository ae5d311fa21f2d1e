/*
 * Checks which statements count towards an open balance.
 */
import { openBalance } from "./open-balance";

// Leaves 1250 - 50 = 1200: "gbp " still matches, the transferred and euro rows drop out, and a
// missing amount adds 0.
test("the balance counts what is open in its own currency", () => {
  const statements = [
    { statementRef: "1", netPence: 1250, currency: "gbp ", status: "PENDING" },
    { statementRef: "2", netPence: 999, currency: "GBP", status: "transferred" },
    { statementRef: "3", netPence: 4000, currency: "EUR", status: "PENDING" },
    { statementRef: "4", currency: "GBP" },
    { statementRef: "5", netPence: -50, currency: "GBP" },
  ];
  expect(openBalance(statements, "GBP")).toBe(1200);
});
