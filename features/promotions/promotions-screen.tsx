import { useSessionStore } from "@/lib/account/session";
import { PromotionsPage } from "./promotions-page";

export function PromotionsScreen() {
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  // No promotion may outlast the restaurant that it belongs to.
  return tenantId && <PromotionsPage key={tenantId} tenantId={tenantId} />;
}
