/*
 * Shows LoginScreen at /login, where AuthGate sends a launch without a session.
 */
import { LoginScreen } from "@/features/auth/login-screen";

export default function RestaurantLoginRoute() {
  return <LoginScreen />;
}
