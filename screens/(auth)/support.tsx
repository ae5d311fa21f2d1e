/*
 * Shows SupportScreen at /support, inside the same stack as login.
 */
import { SupportScreen } from "@/features/auth/support/support-screen";

export default function SupportRoute() {
  return <SupportScreen />;
}
