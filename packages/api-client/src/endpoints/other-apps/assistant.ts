/*
 * Passes chat turns and the assistant's settings to the server and hands back the answers as they
 * come. Both chat calls go through `ask`, which moves the tenant out of the body; the settings
 * calls name a tenant only in the query, where it selects whose settings are read.
 */
import { type ApiPath, apiPath } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonValue } from "../../json";

/**
 * `context` is free-form JSON that is sent on unread.
 */
export type AssistantTurn = { tenantId?: string; message: string; context?: JsonValue };

export function assistantEndpoints(http: StoreHttp) {
  // For `{ message: "Hi", tenantId: "buyer-1" }` the tenant becomes a request option and only the
  // message and context form the body.
  const ask = (path: ApiPath, { tenantId, message, context }: AssistantTurn) =>
    http.post(path, { message, context }, { tenantId });

  return {
    getAiCapabilities: () => http.get("/api/v1/ai/capabilities"),
    aiChat: (turn: AssistantTurn) => ask("/api/v1/ai/chat", turn),
    sellerCopilot: (turn: AssistantTurn) => ask("/api/v1/ai/seller/copilot", turn),

    listAiProviders: () => http.get("/api/v1/ai/admin/providers"),
    updateAiProviders: (providers: JsonValue) => http.put("/api/v1/ai/admin/providers", providers),
    testAiProvider: (test: JsonValue) => http.post("/api/v1/ai/admin/test-provider", test),
    listAiFeatures: () => http.get("/api/v1/ai/admin/features"),
    updateAiFeatures: (features: JsonValue) => http.put("/api/v1/ai/admin/features", features),
    // The tenant whose settings are read; the call itself stays the signed-in operator's.
    listAiBudgets: (tenantId?: string) =>
      http.get(
        tenantId
          ? apiPath`/api/v1/ai/admin/budgets?tenantId=${tenantId}`
          : "/api/v1/ai/admin/budgets",
      ),
    updateAiBudget: (budget: JsonValue) => http.put("/api/v1/ai/admin/budgets", budget),
    // An empty tenant is treated like none, so no blank `tenantId=` is sent.
    listPromptVersions: (promptKey: string, tenantId?: string) =>
      http.get(
        tenantId
          ? apiPath`/api/v1/ai/admin/prompts/${promptKey}/versions?tenantId=${tenantId}`
          : apiPath`/api/v1/ai/admin/prompts/${promptKey}/versions`,
      ),
    // Posts to the same path that `listPromptVersions` reads.
    publishPromptVersion: (promptKey: string, version: JsonValue) =>
      http.post(apiPath`/api/v1/ai/admin/prompts/${promptKey}/versions`, version),
  };
}
