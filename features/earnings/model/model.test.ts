/*
 * Pins down how loosely filled payout data is turned into the few states the screens show. The
 * tables cover which field wins when several disagree, and the tests after them cover blank,
 * mistyped and missing values.
 */
import { connectPhase, connectText, isTransferred, parseStatement, txStatus } from ".";

// UNPAID contains PAID, and TRANSFER_PENDING starts like a transfer that was made, so a loose text
// match would wrongly give paidOut. A pending settlement also outweighs a status of SUCCEEDED.
test.each([
  { payoutStatus: "PAID", status: "PENDING", shown: "paidOut" },
  { payoutStatus: "transfer_created", shown: "paidOut" },
  { settlementStatus: "PAID_OUT", shown: "paidOut" },
  { payoutStatus: "UNPAID", shown: "pending" },
  { payoutStatus: "UNPAID", status: "captured", shown: "completed" },
  { payoutStatus: "TRANSFER_PENDING", shown: "pending" },
  { payoutStatus: "TRANSFER_FAILED", settlementStatus: "SETTLED", shown: "completed" },
  { settlementStatus: "PENDING", status: "SUCCEEDED", shown: "pending" },
  { status: "succeeded", shown: "completed" },
  { settlementStatus: "SETTLED", shown: "completed" },
  { shown: "pending" },
])("the settlement $payoutStatus, $settlementStatus, $status is $shown", ({ shown, ...row }) => {
  expect(txStatus(row)).toBe(shown);
});

const ready = { detailsSubmitted: true, payoutsEnabled: true, stripeConnectAccountId: "acct_1" };

// Most rows change one thing in a complete account. A missing id alone leaves it complete, but
// with onboarding required a blank id means not_started and not needs_info.
test.each([
  { account: undefined, phase: "not_started" },
  { account: { ...ready, stripeConnectAccountId: undefined }, phase: "complete" },
  { account: { ...ready, stub: true }, phase: "stub" },
  { account: { ...ready, stripeConnectAccountId: " acct_stub_7" }, phase: "stub" },
  { account: { ...ready, onboardingRequired: true }, phase: "needs_info" },
  {
    account: { ...ready, onboardingRequired: true, stripeConnectAccountId: " " },
    phase: "not_started",
  },
  { account: { stripeConnectAccountId: "acct_1" }, phase: "in_progress" },
])("the payout account $account is $phase", ({ account, phase }) => {
  expect(connectPhase(account)).toBe(phase);
});

test("bank details are shown only when they are texts", () => {
  expect(connectText({ payoutLast4: " 4242 " }, "payoutLast4")).toBe("4242");
  // JSON.parse returns any, which lets a number past the type check, as a server's answer could.
  const numeric = JSON.parse('{"payoutLast4":4242}');
  expect(connectText(numeric, "payoutLast4")).toBeUndefined();
  expect(connectText({ payoutLast4: " " }, "payoutLast4")).toBeUndefined();
});

test("a statement needs its reference, and its amount may come as text", () => {
  expect(parseStatement({ statementRef: " ", netPence: 5 })).toBeNull();
  // toEqual ignores undefined keys, so the null status may be dropped or left undefined.
  expect(parseStatement({ statementRef: " PS-1 ", netPence: "125", status: null })).toEqual({
    statementRef: "PS-1",
    netPence: 125,
  });
  expect(isTransferred("transferred")).toBe(true);
  expect(isTransferred("TRANSFER_PENDING")).toBe(false);
});
