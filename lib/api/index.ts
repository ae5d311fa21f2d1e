export {
  api,
  getPlatformPublicConfig,
  reportClientError,
  reportClientHeartbeat,
  setApiSessionExpiredHandler,
  setApiTransportFailureHandler,
} from "./client";
export { messageFromApiError } from "./error-message";
