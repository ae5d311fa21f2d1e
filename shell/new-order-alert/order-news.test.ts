/*
 * Opens the whole app and checks what staff hear and see of orders that the platform accepts by
 * itself. Each player notes its start in one list, which the tests compare with the messages on
 * screen. The list only grows during a test, so an expectation covers all sounds since its
 * beginning.
 */
import { screen } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";

type Player = { loop?: boolean; play: () => void };
type Audio = { createAudioPlayer: (source: object) => Player };

/** Each sound that has begun: the alarm's, which goes on and on, or one that ends by itself. */
let sounds: ("alarm" | "signal")[];

beforeEach(() => {
  sounds = [];
  const audio = jest.requireMock<Audio>("expo-audio");
  // Taken before the spy is set, or the replacement would call itself without end.
  const { createAudioPlayer } = audio;
  jest.spyOn(audio, "createAudioPlayer").mockImplementation((source) => {
    const player = createAudioPlayer(source);
    // The flag is read as the sound starts, so it may be set after the player is made.
    player.play = () => sounds.push(player.loop ? "alarm" : "signal");
    return player;
  });
});
afterEach(() => jest.restoreAllMocks());

async function openKitchen(address: string, autoAcceptOrders = true) {
  const app = await openApp(address, "owner", {
    before: (control) => Object.assign(control.restaurant().profile, { autoAcceptOrders }),
  });
  await app.wait(2000);
  return app;
}

const messages = () => screen.queryAllByLabelText(/^New Order!\. Order #/);

test("an order that the platform accepts sounds once, and opens from wherever staff are", async () => {
  const { control, wait, press, address } = await openKitchen("/menu");
  control.placeOrder();
  await wait(2000);
  expect(sounds).toEqual(["signal"]);
  expect(messages()).toHaveLength(1);

  // Two orders at once add one signal and leave one message, which opens the later order.
  const [, last] = [control.placeOrder(), control.placeOrder()];
  await wait(2000);
  expect(sounds).toEqual(["signal", "signal"]);
  expect(messages()).toHaveLength(1);
  await press("Open");
  expect(address()).toBe(`/order/${last.orderNumber}`);
});

test("where the queue shows the order, it just sounds", async () => {
  const { control, wait } = await openKitchen("/orders");
  control.placeOrder();
  await wait(2000);
  expect(sounds).toEqual(["signal"]);
  expect(messages()).toEqual([]);
});

test("it waits behind an alert, in silence", async () => {
  const { control, restaurant, wait, press } = await openKitchen("/menu", false);
  control.placeOrder();
  await wait(2000);
  // The first order was placed with this off and still rings, so the next one, accepted by the
  // platform, has to wait behind it.
  restaurant.profile.autoAcceptOrders = true;
  await wait(3000);
  control.placeOrder();
  await wait(2000);
  expect(sounds).toEqual(["alarm"]);
  expect(messages()).toEqual([]);
  await press("Accept order");
  await wait(2000);
  // No signal is made up for afterwards; only the message appears.
  expect(sounds).toEqual(["alarm"]);
  expect(messages()).toHaveLength(1);
});
