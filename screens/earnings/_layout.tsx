/*
 * Stacks the earnings screens with the suite's default options, unlike the sign-in stack.
 */
import { useSuiteStackScreenOptions } from "@tamzo/suite-ui";
import { Stack } from "@/navigation/stack";

export default function EarningsStackLayout() {
  return <Stack screenOptions={useSuiteStackScreenOptions()} />;
}
