/*
 * Plays nearly four hours of service on a fake clock, with simulated staff who work through an app
 * while its platform, printer and network fail in turn. The play function moves the clock, then
 * the platform, then the staff, who take at most one step at a time and note each answer in
 * decisions. After the last fault and a rest, the test compares the app with the platform order by
 * order, and then the notes of the staff with the platform.
 */
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { deviceStorage, type KitchenApp, startKitchenApp } from "@/dev/test/kitchen-under-test";
import { kitchenStatusRank } from "@/lib/order-model/kitchen-status";

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** Staff at work: they answer what is new and push on what is cooking, one order at a time. */
function createStaff() {
  const decisions: { orderNumber: string; step: string; answer: boolean }[] = [];
  let isBusy = false;
  let count = 0;

  async function decide(orderNumber: string, step: string, action: Promise<boolean>) {
    isBusy = true;
    decisions.push({ orderNumber, step, answer: await action });
    isBusy = false;
  }

  return {
    decisions,
    // An action of a killed app may never settle, and isBusy would then keep the staff idle for
    // the rest of the evening.
    freed: () => {
      isBusy = false;
    },
    work({ engine, kitchen }: KitchenApp) {
      if (isBusy) return;
      const { operations } = engine;
      const { incoming, preparing } = kitchen();
      const [next] = incoming;
      if (next) {
        count += 1;
        const { orderNumber } = next;
        // The 9th, 18th and 27th answers are refusals. An order that is still new after a failed
        // answer counts again.
        const isDeclined = count % 9 === 0;
        void decide(
          orderNumber,
          isDeclined ? "REJECTED" : "ACCEPTED",
          isDeclined
            ? operations.rejectOrder(orderNumber, "Too busy")
            : operations.acceptOrder(orderNumber, 20),
        );
        return;
      }
      // New orders go first, then accepted ones, and one in preparation is made ready only when
      // neither is left.
      const started = preparing.find((order) => order.status === "PREPARING");
      const accepted = preparing.find((order) => order.status === "ACCEPTED");
      if (accepted) {
        void decide(
          accepted.orderNumber,
          "PREPARING",
          operations.startPreparing(accepted.orderNumber),
        );
      } else if (started) {
        void decide(started.orderNumber, "READY", operations.markReady(started));
      }
    },
  };
}

beforeEach(() => {
  deviceStorage.clear();
  deviceStorage.setPrinter("192.168.1.50");
  jest.useFakeTimers({ now: Date.parse("2026-05-08T17:00:00Z") });
});
afterEach(() => jest.useRealTimers());

test("after a Friday evening with every kind of trouble, app and platform agree on each order", async () => {
  const platform = createPlatform({
    newOrderEverySeconds: 45,
    accessTokenSeconds: 900,
    sampleOrders: false,
  });
  const printer = { hangs: false, jobs: 0 };
  const device = { hasNetwork: true, send: platformFetch(platform), printer };
  const staff = createStaff();
  let app = startKitchenApp(device);

  async function play(minutes: number) {
    // Half an hour is 450 steps of four seconds. The app is looked up at each step, so after the
    // restart staff work with the new one.
    for (let step = 0; step < (minutes * MINUTE) / (4 * SECOND); step += 1) {
      await jest.advanceTimersByTimeAsync(4 * SECOND);
      platform.advance();
      staff.work(app);
    }
  }

  await app.start();
  await app.signIn();
  await play(30);
  const accepted = staff.decisions.filter(({ step }) => step === "ACCEPTED").length;
  // Compared before the printer hangs, as from then on tickets get lost and the numbers may
  // differ.
  expect(printer.jobs).toBe(accepted);
  printer.hangs = true;

  platform.control.dropStreams(true);
  await play(10);
  platform.control.silenceStreams();
  await play(10);
  platform.control.silenceStreams(false);

  platform.control.fail({ delayMs: 6000, times: 30 });
  platform.control.fail({ status: 503, path: "/commerce/orders", times: 25 });
  platform.control.fail({ cut: "after", path: "/accept", times: 2 });
  await play(30);
  platform.control.clearFaults();

  platform.control.expireTokens();
  await play(20);

  app.setNetwork(false);
  await play(6);
  app.setNetwork(true);
  await play(20);

  platform.control.setService(false);
  await play(4);
  // The app dies while the service is off, so what is stored on the device has to carry unsent
  // answers over to the next app.
  app.kill();
  staff.freed();
  app = startKitchenApp(device);
  await app.start();
  await play(2);
  platform.control.setService(true);
  await play(100);

  // Everybody rests, and what was on its way arrives.
  for (let minute = 0; minute < 3; minute += 1) await jest.advanceTimersByTimeAsync(MINUTE);
  await app.engine.operations.refresh();

  const { orders, busyOrder, errors } = app.kitchen();
  // The checks below would also pass if staff had stood still, so the evening must have had plenty
  // of steps.
  expect(staff.decisions.length).toBeGreaterThan(500);
  expect({ busyOrder, errors }).toEqual({ busyOrder: null, errors: {} });
  const disagreeing = orders
    .map(({ orderNumber, status }) => ({
      orderNumber,
      app: status,
      platform: platform.control.order(orderNumber).status,
    }))
    .filter((each) => each.app !== each.platform);
  expect(disagreeing).toEqual([]);
  expect(deviceStorage.storedActions()).toEqual([]);

  const reached = (orderNumber: string) =>
    kitchenStatusRank(platform.control.order(orderNumber).status);
  // Only steps that the app reported as done count here. The platform may be further on by now,
  // but never behind. READY is the name of the step, and the status it leads to is
  // READY_FOR_PICKUP.
  const lost = staff.decisions.filter(
    ({ answer, orderNumber, step }) =>
      answer &&
      reached(orderNumber) < kitchenStatusRank(step === "READY" ? "READY_FOR_PICKUP" : step),
  );
  expect(lost).toEqual([]);
}, 180_000);
