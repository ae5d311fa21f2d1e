/*
 * Answers requests that need no sign-in: fixed market and map settings, error reports and
 * heartbeats from the app, and uploaded files. Reports are kept on world in the order they arrive.
 */
import { type PublicRoutes, RawAnswer, Refusal } from "../routes.ts";

/** What the platform answers to anybody, signed in or not. */
export const openRoutes: PublicRoutes = {
  "GET /api/v1/platform/public-config": () => ({
    market: {
      currency: "GBP",
      locale: "en-GB",
      timezone: "Europe/London",
      distanceUnit: "mi",
    },
    branding: { supportPhone: "+44 20 7946 0100", supportEmail: "partners@tamzo.example" },
  }),

  "GET /api/v1/platform/maps": () => ({ provider: "open" }),

  "POST /api/v1/analytics/client/errors": ({ world, body }) => {
    world.clientErrors.push(body);
    world.log(`The app reports an error: ${body.message}`);
    return { received: true };
  },

  "POST /api/v1/analytics/client/heartbeat": ({ world, body }) => {
    world.heartbeats.push(body);
    return { received: true };
  },

  "GET /media/{number}": ({ world, params }) => {
    // The number is an index into world.media, as in the URL the upload returns. Something like
    // "abc" becomes NaN, finds nothing and ends in the 404.
    const file = world.media[Number(params.number)];
    if (!file) throw new Refusal(404, "There is no such file.");
    return new RawAnswer(file.type, file.content);
  },
};
