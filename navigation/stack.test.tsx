/*
 * Renders a small app through the stack chosen for old phones, opens a screen above the first and
 * goes back.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { Text } from "react-native";
import { Stack } from "./stack";

// `./stack` reads this flag once, while it is loaded. Jest lifts the mock above the imports, so
// the flag is set in time.
jest.mock("@tamzo/suite-ui", () => ({ isOldAndroid: true }));

test("on an old phone screens open one above the other and go back", async () => {
  await renderRouter({
    _layout: () => (
      <Stack screenOptions={{ headerShown: false }}>
        <Stack.Screen name="index" />
        <Stack.Protected guard={false}>
          <Stack.Screen name="secret" />
        </Stack.Protected>
      </Stack>
    ),
    index: () => <Text>Orders</Text>,
    order: () => <Text>Order 17</Text>,
    secret: () => <Text>Secret</Text>,
  });
  await act(async () => router.push("/order"));
  expect(screen.getByText("Order 17")).toBeOnTheScreen();
  await act(async () => router.back());
  expect(screen.getByText("Orders")).toBeOnTheScreen();
});
