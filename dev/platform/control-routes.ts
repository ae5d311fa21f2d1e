/*
 * Turns a method, a path and a JSON body into one call on a `Control`. A single table holds each
 * address with its help text and the function to run, and both the help and the router are built
 * from it, so a new entry shows up in both. `runControl` finds the command, parses the body and
 * passes on the result; an unknown address or broken JSON becomes a `Refusal`.
 */
import type { JsonObject } from "@tamzo/api-client";
import { type Control, type OrderStep, orderSteps } from "./control.ts";
import { asObject } from "./json.ts";
import { createRouter, Refusal } from "./routes.ts";
import type { JobStatus } from "./world.ts";

/**
 * `about` is printed in the help, and `params` holds what stood in the braces of the address.
 */
type Command = {
  about: string;
  run: (control: Control, params: Record<string, string>, body: JsonObject) => unknown;
};

/** The control functions for a terminal and for tests in another process. */
const commands: Record<`${"GET" | "POST" | "DELETE"} /__control${string}`, Command> = {
  "GET /__control": {
    about: "this list",
    // Has to stay a function: `controlHelp` is built from this table further down and has no value
    // yet while the table is being made.
    run: () => controlHelp,
  },
  "POST /__control/orders": {
    about: 'place an order now; any field of it, or {"ageSeconds": 290}',
    run: (control, _, body) => control.placeOrder(body),
  },
  "GET /__control/orders/{orderNumber}": {
    about: "an order as the platform has it, its pickup code too",
    run: (control, { orderNumber = "" }) => control.order(orderNumber),
  },
  "POST /__control/orders/{orderNumber}/courier": {
    about: 'take its delivery on, {"status": "AT_PICKUP"}',
    run: (control, { orderNumber = "" }, { status }) =>
      control.moveCourier(orderNumber, status as JobStatus),
  },
  "POST /__control/orders/{orderNumber}/{step}": {
    about: `act as a colleague or the customer: ${orderSteps.join(", ")}; {"detail": 20}`,
    run: (control, { orderNumber = "", step }, { detail }) => {
      // `act` looks the step up without checking it, so an unknown name has to be stopped here;
      // otherwise it would end in calling `undefined`.
      if (!orderSteps.includes(step as OrderStep)) {
        throw new Refusal(404, `An order can take these steps: ${orderSteps.join(", ")}.`);
      }
      // A missing `detail` arrives as `undefined`, which lets the defaults of the steps apply,
      // such as 20 minutes for an accept.
      return control.act(orderNumber, step as OrderStep, detail as string | number | undefined);
    },
  },
  "POST /__control/colleagues": {
    about: 'more people for the team, {"count": 250}',
    run: (control, _, { count }) => control.hire(Number(count ?? 1)),
  },
  "POST /__control/faults": {
    about: '{"path": "/orders/*/accept", "times": 1, "status": 409, "message": "…", "delayMs": 0}',
    run: (control, _, body) => control.fail(body),
  },
  "DELETE /__control/faults": {
    about: "no more faults",
    run: (control) => control.clearFaults(),
  },
  "POST /__control/service": {
    about: '{"up": false} breaks every connection until {"up": true}',
    // Only a literal `false` takes the service down; an empty body brings it up.
    run: (control, _, { up }) => control.setService(up !== false),
  },
  "POST /__control/streams/drop": {
    about: 'end the event streams; {"broken": true} in the middle',
    // Here only a literal `true` breaks the streams; an empty body ends them properly.
    run: (control, _, { broken }) => ({ dropped: control.dropStreams(broken === true) }),
  },
  "POST /__control/streams/silence": {
    about: 'nothing comes through any more, heartbeats included, until {"silent": false}',
    // An empty body silences the streams, as only a literal `false` lets them through again.
    run: (control, _, { silent }) => control.silenceStreams(silent !== false),
  },
  "POST /__control/chats/drop": {
    about: "break the sockets of the support chat",
    run: (control) => ({ dropped: control.dropChats() }),
  },
  "POST /__control/chats/message": {
    about: 'support writes into the newest conversation, {"body": "Hello!"}',
    run: (control, _, { body }) => control.writeAsSupport(String(body ?? "Hello!")),
  },
  "POST /__control/tokens/expire": {
    about: "all access tokens given out so far are refused",
    run: (control) => control.expireTokens(),
  },
  "GET /__control/codes/{phone}": {
    about: "the code last texted to a phone",
    run: (control, { phone = "" }) => ({ code: control.textedCode(phone) }),
  },
  "POST /__control/reset": {
    about: "back to the sample data",
    run: (control) => control.reset(),
  },
};

/**
 * Built once on loading: each address on a line of its own, with its text indented below.
 */
export const controlHelp = Object.entries(commands)
  .map(([address, { about }]) => `  ${address}\n      ${about}`)
  .join("\n");

const findCommand = createRouter<Command>(commands);

/** Runs a control request; what it gives is for JSON, a text for people. */
export function runControl(control: Control, method: string, path: string, body: string): unknown {
  // The address is looked up before the body is read, so an unknown one gives a 404 even if the
  // JSON is broken.
  const found = findCommand(method, path);
  if (!found) throw new Refusal(404, `These are the control addresses:\n${controlHelp}`);
  let json: unknown;
  try {
    // An empty body counts as an empty object, so commands can be sent without one and fall back
    // on their defaults.
    json = body ? JSON.parse(body) : {};
  } catch {
    throw new Refusal(400, "The body holds no valid JSON.");
  }
  // Runs outside the `try`, so that an error thrown by the command keeps its own status and
  // message and is not reported as invalid JSON.
  return found.handler.run(control, found.params, asObject(json));
}
