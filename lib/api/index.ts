export { api, setApiSessionExpiredHandler, setApiTransportFailureHandler } from "./client";
export { messageFromApiError } from "./error-message";
