import { playEvening } from "./evening";

/** `npm run evenings` plays others, and more of them. */
const wanted = String(process.env.EVENINGS ?? "1,2,3");

// One clock for all: the streams keep the timers that they first found.
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

const seeds = wanted.split(",").map((seed) => ({ seed: Number(seed) }));

test.each(seeds)("evening $seed ends well", async ({ seed }) => {
  const { complaints, troubles } = await playEvening(seed);
  expect({ complaints, troubles }).toEqual({ complaints: [], troubles });
});
