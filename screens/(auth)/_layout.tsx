/*
 * Runs the sign-in screens as one stack, where login and onboarding appear without animation.
 */
import { useSuiteStackScreenOptions } from "@tamzo/suite-ui";
import { Stack } from "@/navigation/stack";

/**
 * Opened straight at another of its screens, the stack has login beneath to go back to.
 */
export const unstable_settings = { anchor: "login" };

export default function RestaurantAuthLayout() {
  return (
    <Stack screenOptions={useSuiteStackScreenOptions("none")}>
      <Stack.Screen name="login" options={{ animation: "none" }} />
      <Stack.Screen name="onboarding" options={{ animation: "none" }} />
    </Stack>
  );
}
