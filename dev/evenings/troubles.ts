/*
 * Lets troubles drawn by chance befall the platform and the tablets, and undoes them again. A
 * trouble that lasts hands back a function that ends it; these wait in a list, oldest first, while
 * one that is over at once hands back nothing. The evening calls mayCome after each short pause
 * and end before the calm in which all has to recover.
 */
import type { Chance } from "@/dev/platform/chance";
import type { Control } from "@/dev/platform/platform";
import type { Tablet } from "./tablet";

/**
 * The chance is the evening's own, so one more draw, or draws in another order, changes what a
 * given seed plays.
 */
export type Scene = { control: Control; tablets: Tablet[]; chance: Chance };

const CALLS = ["/accept", "/reject", "/preparing", "/ready-for", "/commerce/orders", "/iam", ""];

/** What can go wrong. Each answers how it ends, unless it is over at once. */
const TROUBLES: Record<string, (scene: Scene) => (() => unknown) | undefined> = {
  "answers get lost": (scene) => fail(scene, { cut: "after" }),
  "calls get lost": (scene) => fail(scene, { cut: "before" }),
  "answers arrive half": (scene) => fail(scene, { cut: "half-way" }),
  "the platform has a fault": (scene) =>
    fail(scene, { status: scene.chance.oneOf([429, 500, 502, 503]) }),
  "the platform fails over one order": ({ control }) => {
    const order = control.restaurant().orders.findLast(({ status }) => status === "PLACED");
    if (!order) return undefined;
    // The slash closes the number, so that TZ-12 does not fit TZ-123 as well. No number of times
    // is given: this fault stays until the faults are cleared.
    control.fail({ path: `${order.orderNumber}/`, status: 500 });
    return () => control.clearFaults();
  },
  "steps are refused": ({ control, chance }) => {
    const path = chance.oneOf(["/accept", "/preparing"]);
    // Used up after one to three calls, so it needs no function to end it.
    control.fail({ path, status: 409, times: chance.between(1, 3) });
    return undefined;
  },
  "calls are unauthorised": ({ control, chance }) => {
    control.fail({ path: "/commerce/orders", status: 401, times: chance.between(1, 6) });
    return undefined;
  },
  "answers are late": (scene) => fail(scene, { delayMs: scene.chance.between(500, 20_000) }),
  "tokens end": ({ control }) => {
    control.expireTokens();
    return undefined;
  },
  "streams end": ({ control, chance }) => {
    control.dropStreams(chance.happens(0.5));
    return undefined;
  },
  "streams fall silent": ({ control }) => {
    control.silenceStreams();
    return () => control.silenceStreams(false);
  },
  "an event gets lost": ({ control }) => {
    // The order has to be placed between the two calls: its event is never sent, and the tablets
    // must learn of the order in another way.
    control.silenceStreams();
    control.placeOrder();
    control.silenceStreams(false);
    return undefined;
  },
  "a tablet is in flight mode": ({ tablets, chance }) => {
    // Keeps the tablet, not its app: should it start again in the meantime, app() gives the run
    // that is then in use.
    const tablet = chance.oneOf(tablets);
    tablet.app().setNetwork(false);
    return () => tablet.app().setNetwork(true);
  },
  "the platform is gone": ({ control }) => {
    control.setService(false);
    return () => control.setService(true);
  },
  "a tablet can store nothing": ({ tablets, chance }) => {
    const { device } = chance.oneOf(tablets);
    device.hasStorage = false;
    return () => {
      device.hasStorage = true;
    };
  },
  "staff work on another branch": ({ tablets, chance, control }) => {
    const tablet = chance.oneOf(tablets);
    const [first, second] = control.restaurant().branches;
    chooseBranch(tablet, Number(second?.id));
    // Back to the first branch, the one whose orders complaintsOf compares.
    return () => chooseBranch(tablet, Number(first?.id));
  },
  "a tablet shows another app": ({ tablets, chance }) => {
    const tablet = chance.oneOf(tablets);
    tablet.app().setInFront(false);
    return () => tablet.app().setInFront(true);
  },
  "staff go to another screen": ({ tablets, chance }) => {
    chance
      .oneOf(tablets)
      .app()
      .go(chance.oneOf(["/", "/orders", "/menu", "/order/7"]));
    return undefined;
  },
  "a printer hangs": ({ tablets, chance }) => {
    const { printer } = chance.oneOf(tablets).device;
    printer.hangs = true;
    return () => {
      printer.hangs = false;
    };
  },
  "a tablet starts again": ({ tablets, chance }) => {
    const tablet = chance.oneOf(tablets);
    tablet.app().kill();
    // Not awaited, yet the new app is in place at once, since start creates it before its first
    // await.
    void tablet.start();
    return undefined;
  },
  "the tablets' clocks jump": ({ chance }) => {
    // Moves the date by up to 90 minutes either way. The platform reckons from performance.now()
    // and keeps its time.
    jest.setSystemTime(Date.now() + chance.between(-90, 90) * 60_000);
    return undefined;
  },
};

/** Nobody can choose before the app has started. */
function chooseBranch(tablet: Scene["tablets"][number], id: number) {
  const { prefs, sessions } = tablet.app();
  // Answers whether the choice could be made, so the same function serves the first try and each
  // later change of the prefs.
  const choose = () => {
    const isReady = sessions.getState().session !== null && prefs.getState().hydrated;
    if (isReady) void prefs.getState().setSelectedBranchId(id);
    return isReady;
  };
  if (choose()) return;
  const stop = prefs.subscribe(() => {
    if (choose()) stop();
  });
}

function fail({ control, chance }: Scene, fault: Parameters<Control["fail"]>[0]) {
  // The spread comes last, so a caller's own path or times would win. With { status: 503 },
  // "/accept" and 4 drawn, four such calls fail.
  control.fail({ path: chance.oneOf(CALLS), times: chance.between(1, 20), ...fault });
  return () => control.clearFaults();
}

/** Lets one thing after the other go wrong, some at the same time. */
export function createTroubles(scene: Scene) {
  const { chance, control } = scene;
  const log: string[] = [];
  let ends: (() => unknown)[] = [];

  return {
    log,
    mayCome(at: string) {
      // A trouble starts in about one call of eight and one ends in about one of twelve, so
      // several can overlap.
      if (chance.happens(0.12)) {
        const name = chance.oneOf(Object.keys(TROUBLES));
        log.push(`${at} ${name}`);
        const end = TROUBLES[name]?.(scene);
        if (end) ends.push(end);
      }
      // Ends the one that has lasted longest, which may be the one just begun if it is alone.
      if (ends.length > 0 && chance.happens(0.08)) ends.shift()?.();
    },
    end() {
      for (const end of ends) end();
      ends = [];
      // Also removes faults that handed back no end and are not used up yet, such as refusals
      // still to come.
      control.clearFaults();
    },
  };
}
