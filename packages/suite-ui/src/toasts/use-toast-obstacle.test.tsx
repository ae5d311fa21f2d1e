/*
 * Renders two routes under one toast provider and checks that a sticky bar counts only while its
 * own screen is in front.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { Stack } from "expo-router/js-stack";
import { renderRouter } from "expo-router/testing-library";
import { StyleSheet, Text, View } from "react-native";
import { SuiteToastProvider } from "./suite-toast-provider";
import { useSuiteToastAvoidance } from "./use-suite-toast-avoidance";

function Order() {
  return <View testID="bar" onLayout={useSuiteToastAvoidance("sticky")} />;
}

test("a bar under another screen doesn't lift the toasts of that screen", async () => {
  await renderRouter({
    _layout: () => (
      <SuiteToastProvider>
        <Stack screenOptions={{ headerShown: false }} />
      </SuiteToastProvider>
    ),
    index: Order,
    printer: () => <Text>Printer</Text>,
  });
  // A bar of 300 and the gap of 8 make 308, the height of the element that lifts the toasts.
  const lifted = () =>
    screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.height === 308);
  const lay = (height: number) =>
    act(() => screen.getByTestId("bar").props.onLayout({ nativeEvent: { layout: { height } } }));
  await lay(300);
  expect(lifted()).toHaveLength(1);
  // The order screen stays mounted underneath, so the bar has to be discounted without an unmount.
  await act(() => router.push("/printer"));
  expect(screen.getByText("Printer")).toBeOnTheScreen();
  expect(lifted()).toHaveLength(0);
  // No layout is reported after the return: the 300 must have been remembered while the screen was
  // covered.
  await act(() => router.back());
  expect(lifted()).toHaveLength(1);
});
