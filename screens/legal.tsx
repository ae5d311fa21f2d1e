/*
 * Shows LegalScreen at /legal, with no props to pass on.
 */
import { LegalScreen } from "@/features/legal/legal-screen";

export default function LegalRoute() {
  return <LegalScreen />;
}
