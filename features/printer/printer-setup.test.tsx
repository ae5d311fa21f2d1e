/*
 * Runs the printer screen in a router beside a plain settings route, enters an address, goes back
 * and checks what the branch holds. It covers the save that starts when the screen is removed,
 * with no field having lost its focus first.
 */
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { Stack } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { Text } from "react-native";
import { appOnPlatform } from "@/dev/test/app-on-platform";
import PrinterScreen from "@/screens/printer";

test("an address counts although the screen is left from within its field", async () => {
  const { restaurant } = await appOnPlatform();
  await renderRouter(
    {
      _layout: () => (
        <SuiteToastProvider dismissLabel="Dismiss">
          <Stack screenOptions={{ headerShown: false }} />
        </SuiteToastProvider>
      ),
      printer: PrinterScreen,
      "(tabs)/settings": () => <Text>The settings</Text>,
    },
    { initialUrl: "/printer" },
  );
  // Unlike a user of this library, a phone's button takes no focus from the field.
  await fireEvent.changeText(await screen.findByLabelText("Printer IP / host"), "10.0.0.5 ");
  // Only the change handler fires here, so no blur saves the address before the press on Back.
  await fireEvent.changeText(screen.getByLabelText("Port"), "9101");
  await userEvent.setup().press(screen.getByRole("button", { name: "Back" }));
  await screen.findByText("The settings");
  await waitFor(() =>
    expect(restaurant.branches[0]?.printerPrefs).toMatchObject({ host: "10.0.0.5", port: 9101 }),
  );
});
