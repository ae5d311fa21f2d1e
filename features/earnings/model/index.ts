export {
  type ConnectPhase,
  connectAccountId,
  connectPhase,
  connectText,
  isConnectComplete,
  isStubAccount,
} from "./payout-account";
export {
  isTransferred,
  type PayoutStatement,
  type PayoutTxStatus,
  parseStatement,
  txStatus,
} from "./statements";
