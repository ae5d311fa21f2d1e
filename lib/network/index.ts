export {
  type NetworkPhase,
  type NetworkStoreState,
  type OfflineReason,
  useNetworkStore,
} from "./network-store";
export { unlessOffline } from "./unless-offline";
