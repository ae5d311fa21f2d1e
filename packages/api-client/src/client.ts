/*
 * Puts the API client together as one flat object. A single pipeline is made for the host, and its
 * `http` is shared by the groups of endpoints, while uploads, downloads and the chat socket work
 * with the host itself. The groups are spread into the result, so if two of them had a member of
 * the same name, the later one would silently replace the earlier.
 */
import { chatSocketMembers } from "./chat/chat-socket";
import { accountEndpoints } from "./endpoints/account";
import { analyticsEndpoints } from "./endpoints/analytics";
import { dispatchEndpoints } from "./endpoints/dispatch";
import { financeEndpoints } from "./endpoints/finance";
import { menuEndpoints } from "./endpoints/menu";
import { orderEndpoints } from "./endpoints/orders";
import { otherAppMembers } from "./endpoints/other-apps/members";
import { platformEndpoints } from "./endpoints/platform";
import { promotionEndpoints } from "./endpoints/promotions";
import { restaurantEndpoints } from "./endpoints/restaurant";
import { reviewEndpoints } from "./endpoints/reviews";
import { supportEndpoints } from "./endpoints/support";
import { downloadMembers } from "./files/downloads";
import { uploadMembers } from "./files/uploads";
import type { StoreHost } from "./http/host";
import { createPipeline } from "./http/pipeline";
import type { StoreApiClientOptions } from "./options";

export type StoreApiClient = ReturnType<typeof createStoreApiClient>;

/** The platform's API, called as whoever is signed in to the app. */
export function createStoreApiClient(options: StoreApiClientOptions) {
  // `isBrowser` has to follow the spread: an option given as undefined would otherwise overwrite
  // the default check.
  const host: StoreHost = {
    ...options,
    isBrowser: options.isBrowser ?? (() => typeof window !== "undefined"),
  };
  const { http, refreshAccessToken, recoverSession, outdateReads } = createPipeline(host);
  // Kept in a variable because `getOrder` is also handed to the members for the other apps below.
  const orders = orderEndpoints(http);

  return {
    refreshAccessToken,
    /** To be called when others have changed something: no later read gets an answer from before. */
    outdateReads,
    ...accountEndpoints(http),
    ...orders,
    ...menuEndpoints(http),
    ...restaurantEndpoints(http),
    ...analyticsEndpoints(http),
    ...reviewEndpoints(http),
    ...promotionEndpoints(http),
    ...dispatchEndpoints(http),
    ...supportEndpoints(http),
    ...financeEndpoints(http),
    ...platformEndpoints(http),
    ...uploadMembers(host, recoverSession),
    ...downloadMembers(host),
    ...chatSocketMembers(host),
    ...otherAppMembers(http, recoverSession, orders.getOrder),
  };
}
