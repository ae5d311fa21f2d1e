import { chatSocketMembers } from "./chat/chat-socket";
import { accountEndpoints } from "./endpoints/account";
import { administrationEndpoints } from "./endpoints/administration";
import { analyticsEndpoints } from "./endpoints/analytics";
import { applicationEndpoints } from "./endpoints/applications";
import { assistantEndpoints } from "./endpoints/assistant";
import { buyerEndpoints } from "./endpoints/buyer";
import { buyerOrderEndpoints } from "./endpoints/buyer-orders";
import { cartEndpoints } from "./endpoints/cart";
import { catalogueEndpoints } from "./endpoints/catalogue";
import { discoveryEndpoints } from "./endpoints/discovery";
import { dispatchEndpoints } from "./endpoints/dispatch";
import { financeEndpoints } from "./endpoints/finance";
import { listingEndpoints } from "./endpoints/listings";
import { menuEndpoints } from "./endpoints/menu";
import { orderEndpoints } from "./endpoints/orders";
import { paymentEndpoints } from "./endpoints/payments";
import { platformEndpoints } from "./endpoints/platform";
import { promotionEndpoints } from "./endpoints/promotions";
import { restaurantEndpoints } from "./endpoints/restaurant";
import { supportEndpoints } from "./endpoints/support";
import { walletEndpoints } from "./endpoints/wallet";
import { downloadMembers } from "./files/downloads";
import { presignedUploadMembers } from "./files/presigned-upload";
import { uploadMembers } from "./files/uploads";
import type { StoreHost } from "./http/host";
import { createPipeline } from "./http/pipeline";
import type { StoreApiClientOptions } from "./options";
import { dispatchStreamMembers } from "./streams/dispatch-streams";

export type StoreApiClient = ReturnType<typeof createStoreApiClient>;

/** The platform's API, called as whoever is signed in to the app. */
export function createStoreApiClient(options: StoreApiClientOptions) {
  const host: StoreHost = {
    ...options,
    isBrowser: options.isBrowser ?? (() => typeof window !== "undefined"),
  };
  const { http, refreshAccessToken, recoverSession } = createPipeline(host);
  const orders = orderEndpoints(http);

  /** The text of a listing's price, or "" while it has none. */
  function formatPrice(
    { channelPrice, currency }: { channelPrice?: number | null; currency?: string | null },
    locale: string,
  ): string {
    if (!currency || channelPrice == null) return "";
    return host.formatDualCurrency(channelPrice, currency, locale);
  }

  return {
    refreshAccessToken,
    formatPrice,
    ...accountEndpoints(http),
    ...orders,
    ...menuEndpoints(http),
    ...restaurantEndpoints(http),
    ...analyticsEndpoints(http),
    ...listingEndpoints(http),
    ...catalogueEndpoints(http),
    ...discoveryEndpoints(http),
    ...promotionEndpoints(http),
    ...dispatchEndpoints(http),
    ...supportEndpoints(http),
    ...cartEndpoints(http),
    ...walletEndpoints(http),
    ...buyerEndpoints(http),
    ...buyerOrderEndpoints(http),
    ...paymentEndpoints(http, orders.getOrder),
    ...financeEndpoints(http),
    ...platformEndpoints(http),
    ...administrationEndpoints(http),
    ...applicationEndpoints(http),
    ...assistantEndpoints(http),
    ...uploadMembers(host, recoverSession),
    ...presignedUploadMembers(http),
    ...downloadMembers(host, recoverSession),
    ...dispatchStreamMembers(host),
    ...chatSocketMembers(host),
  };
}
