import type { TestContext } from "node:test";
import { setTimeout as sleep } from "node:timers/promises";
import { createPlatform } from "../platform/platform.ts";
import { SAMPLE_PASSWORD, sampleAccounts } from "../platform/sample/accounts.ts";
import { startPlatformServer } from "../platform/server.ts";
import { startApp } from "./app.ts";
import { enterText, touch } from "./touch.ts";
import type { View } from "./view.ts";

/** Long enough for a machine whose cores are all busy. */
const PATIENCE_MS = 30_000;

/** The app takes a press that follows sooner for a slip. */
const SLIP_MS = 600;

/** A phone with the app and a platform of its own, in the hands of somebody. */
export async function openPhone(test: TestContext) {
  const platform = createPlatform({ sampleOrders: false });
  const server = await startPlatformServer({ platform, port: 0 });
  const storage = { secure: new Map<string, string>(), plain: new Map<string, string>() };
  const problems: string[] = [];
  const report = (problem: string) => problems.push(problem);
  const start = (link: string | null) =>
    startApp({ storage, platformUrl: server.url, link, report });

  let app = start(null);
  test.after(async () => {
    app.end();
    await server.close();
  });

  /** Waits for something to come true. A problem that the app reports ends the wait. */
  async function until<Result>(wish: string, look: () => Result | undefined | false) {
    const end = Date.now() + PATIENCE_MS;
    for (;;) {
      if (problems[0]) throw new Error(`The app reports: ${problems[0]}`);
      const result = look();
      if (result) return result;
      if (Date.now() > end) {
        const texts = app.drawing.views().filter(isText).map(words);
        throw new Error(`In vain: ${wish}. The screen says: ${texts.join(" | ")}`);
      }
      await sleep(20);
    }
  }

  /** The uppermost such view. */
  const find = (test: (view: View) => boolean) => app.drawing.views().findLast(test);
  const says = (text: string) => (view: View) =>
    isCalled(view, text) || (isText(view) && words(view) === text);

  const untilButton = (label: string) =>
    until(`the button "${label}"`, () =>
      find(
        (view) =>
          (isCalled(view, label) || (view.props.accessible === true && words(view) === label)) &&
          isEnabled(view),
      ),
    );

  let lastTouch = 0;
  /** When the app was done with it: a busy machine takes a while. */
  let lastPress = 0;

  async function press(label: string) {
    await untilButton(label);
    await sleep(Math.max(0, lastPress + SLIP_MS - performance.now()));
    await tap(label, performance.now());
  }

  async function tap(label: string, time: number) {
    touch(app.drawing, await untilButton(label), time);
    lastTouch = time;
    lastPress = Math.max(time, performance.now());
  }

  async function type(label: string, text: string) {
    const isField = (view: View) => view.name === "AndroidTextInput" && isCalled(view, label);
    enterText(app.drawing, await until(`the field "${label}"`, () => find(isField)), text);
  }

  return {
    platform,
    storage,
    until,
    press,
    /** Follows the last press too quickly to be meant for what that one has brought. */
    tapAgain: (label: string) => tap(label, lastTouch + 200),
    type,
    see: (text: string) => until(`"${text}"`, () => find(says(text))),
    /** The page that a web view is given. */
    webPage: () =>
      until("a page in a web view", () => {
        const { newSource } = find(({ name }) => name === "RNCWebView")?.props ?? {};
        return (newSource as { html?: string } | undefined)?.html;
      }),
    /** The file that the app hands to another one. */
    sharedFile: () => until("a shared file", () => app.device.shared.at(-1)),
    ring: () => until("the alarm", () => app.device.sounds.size > 0),
    fallSilent: () => until("the end of the alarm", () => app.device.sounds.size === 0),
    stayOn: () => until("a screen that stays on", () => app.device.screenHolds.size > 0),
    mayGoDark: () => until("a screen that may go dark", () => app.device.screenHolds.size === 0),

    async signIn(account: keyof typeof sampleAccounts = "owner") {
      await type("Email, phone, or username", sampleAccounts[account].email);
      await type("Password", SAMPLE_PASSWORD);
      await press("Sign in");
    },

    /** From the home screen, with which the app starts. */
    openQueue: () => press("Orders, no new orders"),

    pressBack: () => app.device.tell("hardwareBackPress"),
    openLink: (url: string) => app.device.tell("url", { url }),

    /** Staff turn to another app, or the screen goes dark. */
    leaveApp: () => app.device.bringToFront(false),
    comeBack: () => app.device.bringToFront(true),

    /** As when somebody has enlarged the phone's letters or changed its language. */
    reopenWindow: () => app.reopenWindow(),

    /** Something fails in a press or a timer. The test wants to know what comes after. */
    failOnce() {
      app.fail(new Error("This button is broken."));
      problems.pop();
    },

    /** Ends the app and opens it anew, by a link if there is one. */
    restart(link: string | null = null) {
      app.end();
      app = start(link);
    },
  };
}

const isText = ({ name }: View) => name === "RCTText";
const isCalled = ({ props }: View, label: string) => props.accessibilityLabel === label;
const isEnabled = ({ props }: View) =>
  !(props.accessibilityState as { disabled?: boolean } | undefined)?.disabled;

const words = ({ name, props, children }: View): string =>
  name === "RCTRawText" ? String(props.text) : children.map(words).join("");
