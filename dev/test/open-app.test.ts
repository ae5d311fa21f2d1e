/*
 * Opens the app twice in one file, to show that the second still receives live orders after the
 * first.
 */
import { screen } from "@testing-library/react-native";
import { openApp } from "./open-app";

test.each(["first", "next"])("the %s app that a file opens hears of an order at once", async () => {
  const app = await openApp("/orders");
  await app.wait(2000);
  const { orderNumber } = app.control.placeOrder();
  await app.wait(1000);
  expect(screen.getByLabelText(new RegExp(`^Order ${orderNumber}`))).toBeTruthy();
});
