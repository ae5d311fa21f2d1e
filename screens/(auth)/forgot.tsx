/*
 * Shows ForgotScreen at /forgot; the group (auth) is no part of the address.
 */
import { ForgotScreen } from "@/features/auth/reset/forgot-screen";

export default function ForgotRoute() {
  return <ForgotScreen />;
}
