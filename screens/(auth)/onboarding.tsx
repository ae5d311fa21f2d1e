/*
 * Shows OnboardingScreen, which the group's layout brings in without animation.
 */
import { OnboardingScreen } from "@/features/auth/onboarding/onboarding-screen";

export default function RestaurantOnboardingRoute() {
  return <OnboardingScreen />;
}
