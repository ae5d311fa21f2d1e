import { SignedOutScreen } from "@/features/auth/signed-out-screen";
import { useKitchenContext } from "@/lib/kitchen";
import { LiveQueue } from "./live-queue";

export function QueueView() {
  const { session } = useKitchenContext();
  // Another restaurant's staff begin anew: no open sheet, search or chosen order may outlast it.
  return session ? <LiveQueue key={session.tenantId} /> : <SignedOutScreen />;
}
