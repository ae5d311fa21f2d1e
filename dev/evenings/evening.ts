import { createChance } from "@/dev/platform/chance";
import type { OrderWishes } from "@/dev/platform/life/new-order";
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { complaintsOf } from "./complaints";
import { createTablet } from "./tablet";
import { createTroubles } from "./troubles";

const START = Date.parse("2026-05-08T18:00:00Z");
const SECOND = 1000;
/** How soon after the last trouble all has to be well. */
const CALM_MS = 75 * SECOND;
const ROUNDS = 3;

/**
 * Plays an evening in a kitchen with two tablets, every moment of it decided by the seed. Answers
 * what is wrong at its end, and what went wrong on the way there. Needs fake timers.
 */
export async function playEvening(seed: number) {
  const chance = createChance(seed);
  jest.setSystemTime(START);
  const began = performance.now();
  const elapsed = () => performance.now() - began;
  const platform = createPlatform({
    // The tablets' clocks may jump; the platform's does not.
    now: () => START + elapsed(),
    accessTokenSeconds: chance.between(60, 900),
    sampleOrders: false,
    seed,
  });
  const { control } = platform;
  const tablets = [
    createTablet(platformFetch(platform), "owner"),
    createTablet(platformFetch(platform), "staff"),
  ];
  const troubles = createTroubles({ control, tablets, chance });
  // On a quiet evening no news of other orders makes up for what got lost.
  const customersComeEvery = chance.oneOf([15, 45, 150, 300]) * SECOND;
  const wishes: OrderWishes = chance.happens(0.5) ? { fulfillmentMode: "PICKUP" } : {};
  const zeal = chance.oneOf([0.02, 0.1, 0.5]);

  /** In small steps, or answers would need longer than they do. */
  async function pass(milliseconds: number) {
    for (const end = elapsed() + milliseconds; elapsed() < end; ) {
      await jest.advanceTimersByTimeAsync(Math.min(250, end - elapsed()));
      platform.advance();
      for (const tablet of tablets) tablet.ring();
    }
  }

  function letCustomersCome(milliseconds: number) {
    if (!chance.happens(milliseconds / customersComeEvery)) return;
    for (let count = chance.oneOf([1, 1, 1, 2, 4]); count > 0; count -= 1)
      control.placeOrder(wishes);
  }

  /** What stays wrong: the news of what has just happened may still be on its way. */
  async function lastingComplaints() {
    const complaints = () => tablets.flatMap((tablet) => complaintsOf(tablet, control));
    const first = complaints();
    if (first.length > 0) await pass(2 * SECOND);
    const second = complaints();
    return first.filter((complaint) => second.includes(complaint));
  }

  for (const tablet of tablets) {
    await tablet.start();
    await tablet.app().signIn(tablet.name);
  }
  await pass(2 * SECOND);

  const complaints: string[] = [];
  for (let round = 0; round < ROUNDS && complaints.length === 0; round += 1) {
    const end = elapsed() + chance.between(1, 4) * 60 * SECOND;
    while (elapsed() < end) {
      const pause = chance.between(300, 3000);
      await pass(pause);
      letCustomersCome(pause);
      troubles.mayCome(`${Math.round(elapsed() / SECOND)} s:`);
      for (const tablet of tablets) if (chance.happens(zeal)) tablet.work(chance);
    }
    troubles.end();
    for (const tablet of tablets) tablet.isSignedIn();
    await pass(CALM_MS);
    complaints.push(...(await lastingComplaints()));
  }
  for (const tablet of tablets) tablet.app().kill();
  return { complaints, troubles: troubles.log };
}
