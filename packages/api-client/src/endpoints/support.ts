/*
 * Opens support tickets and carries chat threads with their messages. A chat starts with
 * `createChatThread`, whose answer may bring the `threadKey` that the other chat calls need. Each
 * call can run as another session.
 */
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import type { JsonObject } from "../json";
import type { RunAs } from "./run-as";

export type NewSupportTicket = {
  subject: string;
  category: string;
  body: string;
  orderNumber?: string;
  priority?: string;
};

export type NewChatThread = { threadType: string; tenantId?: string; orderNumber?: string };

export function supportEndpoints(http: StoreHttp) {
  return {
    createSupportTicket: (ticket: NewSupportTicket, options?: RunAs) =>
      http.post("/api/v1/support/tickets", ticket, options),

    // `threadKey` is optional in the answer's type, so check for it before reading or sending
    // messages.
    createChatThread: (thread: NewChatThread, options?: RunAs) =>
      http.post<JsonObject & { threadKey?: string }>(
        "/api/v1/support/chat/threads",
        thread,
        options,
      ),
    getChatThread: (threadKey: string, options?: RunAs) =>
      http.get<JsonObject>(apiPath`/api/v1/support/chat/threads/${threadKey}`, options),
    // A key of ".." makes `path` an error instead of an address; `withQuery` passes it on
    // unchanged.
    listChatMessages: (threadKey: string, limit = 50, options?: RunAs) => {
      const path = apiPath`/api/v1/support/chat/threads/${threadKey}/messages`;
      return http.get(withQuery(path, { limit }), options);
    },
    sendChatMessage: (threadKey: string, body: string, options?: RunAs) =>
      http.post(apiPath`/api/v1/support/chat/threads/${threadKey}/messages`, { body }, options),
  };
}
