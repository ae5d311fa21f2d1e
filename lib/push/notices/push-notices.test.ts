/*
 * Runs the notification code as a whole against a pretend phone: addresses, channels, notices
 * while the app is open, taps and signing out. `phone` holds what outlives the app, while startApp
 * loads the modules afresh, so each start begins with an unsafe boundary and no remembered set-up.
 * Tests send events in through `receive` and `tapOn`, then look at `phone`, the mocks and the
 * storage. A test that expects a notification to be shown or a tap to be followed must first await
 * reconcileRestaurantNotificationBoundary.
 */
import type { AuthSession } from "@tamzo/api-client";
import type { Notification, NotificationHandler, NotificationResponse } from "expo-notifications";

jest.mock("expo-router", () => ({ router: { navigate: jest.fn() } }));

/**
 * Has to equal the key in boundary.ts, which doesn't export it.
 */
const MARKER = "tamzo_restaurant_notification_boundary";

/** What the phone shows and remembers; it outlives the app. */
const phone = {
  channels: [] as string[],
  categories: [] as string[],
  delivered: 0,
  lastTap: null as NotificationResponse | null,
  isBroken: false,
};

/**
 * Without a `userId`, the session's user is read from the middle part of this token, whose subject
 * is "7".
 */
const ana: AuthSession = {
  accessToken: `x.${btoa(JSON.stringify({ sub: "7" }))}.x`,
  tenantId: "Bistro",
  role: "RESTAURANT_STAFF",
};
/**
 * Fits `ana` although her tenant is written "Bistro", because tenants are compared regardless of
 * case.
 */
const forAna = { recipientTenantId: "bistro", recipientUserId: "7" };

/**
 * `content` is spread last, so a test can replace the empty title and body.
 */
function notification(data: object, content: object = {}, identifier = "n1"): Notification {
  const request = { identifier, content: { title: null, body: null, data, ...content } };
  return { request } as unknown as Notification;
}

/**
 * Two taps with the same identifier count as one and the same; a test that needs another tap
 * passes another identifier, such as "n2".
 */
function tap(data: object, identifier = "n1"): NotificationResponse {
  return { notification: notification(data, {}, identifier), actionIdentifier: "open" };
}

/** A freshly started app on that phone. */
function startApp(session: AuthSession | null = ana) {
  // Drops module state such as the boundary's `isSafe` and the remembered channel set-up. It has
  // to come before the mock and the `require` calls below, which fill the registry again.
  jest.resetModules();
  let received: (notification: Notification) => void = () => {};
  let tapped: (response: NotificationResponse) => void = () => {};
  let handler: NotificationHandler | null = null;
  const pushDevice = {
    permission: jest.fn(async () => "granted"),
    getChannel: jest.fn(async (id: string) => (phone.channels.includes(id) ? { id } : null)),
    setChannel: jest.fn(async (id: string) => phone.channels.push(id)),
    setCategory: jest.fn(async (id: string) => phone.categories.push(id)),
    setForegroundHandler: (next: NotificationHandler) => {
      handler = next;
    },
    onReceived: (listener: typeof received) => {
      received = listener;
      return { remove: () => {} };
    },
    onTap: (listener: typeof tapped) => {
      tapped = listener;
      return { remove: () => {} };
    },
    getLastTap: () => phone.lastTap,
    forgetLastTap: () => {
      phone.lastTap = null;
    },
    dismissAll: async () => {
      if (phone.isBroken) throw new Error("busy");
      phone.delivered = 0;
    },
    openSystemScreen: jest.fn(async () => {}),
    openAppSettings: jest.fn(async () => {}),
  };
  // Unlike jest.mock, doMock is not moved to the top of the file, so it can use the object built
  // just above. Modules loaded before it would not get this mock.
  jest.doMock("@/lib/push/push-device", () => ({ pushDevice }));
  const { useSessionStore } =
    require("@/lib/account/session") as typeof import("@/lib/account/session");
  // The store comes from the same fresh registry as the notices. One imported at the top of the
  // file would be another instance, and a session set there would go unnoticed.
  useSessionStore.setState({ session });
  return {
    pushDevice,
    storage: require("expo-secure-store") as typeof import("expo-secure-store"),
    notices: require("./") as typeof import("./"),
    signIn: (next: AuthSession | null) => useSessionStore.setState({ session: next }),
    receive: (next: Notification) => received(next),
    // The phone both remembers a tap and reports it, so the code under test can meet the same tap
    // in two ways.
    tapOn: (response: NotificationResponse) => {
      phone.lastTap = response;
      tapped(response);
    },
    // Answers undefined as long as configurePushNotifications has set no handler.
    isListed: async (next: Notification) =>
      (await handler?.handleNotification(next))?.shouldShowList,
  };
}

/**
 * Lets waiting promises and timers that are already due run, without moving the clock towards the
 * two-second retry.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  // Three delivered notifications at the start make a removal visible as 0.
  Object.assign(phone, {
    channels: [],
    categories: [],
    delivered: 3,
    lastTap: null,
    isBroken: false,
  });
});
afterEach(() => jest.useRealTimers());

describe("the address of a notification", () => {
  // Runs while the tests are being collected, before any beforeEach; only routeNotification is
  // taken from this app.
  const { routeNotification } = startApp().notices;
  // The rows also settle precedence and clean-up: a ticket number wins over an order number, the
  // case of the event type doesn't matter, and members that are no text count as missing. An order
  // number is trimmed and encoded, so " TZ/1 " becomes "TZ%2F1" and its slash doesn't split the
  // path.
  test.each([
    [{ eventType: "chat_message", threadKey: "t 1" }, "/help/chat?threadKey=t+1"],
    [{ eventType: "CHAT_MESSAGE", orderNumber: "TZ-1" }, null],
    [{ eventType: "ORDER_PLACED", ticketNumber: "S-1", orderNumber: "TZ-1" }, "/help"],
    [{ eventType: "PAYOUT_SENT" }, "/earnings"],
    [{ eventType: "ORDER_REVIEW_ADDED", orderNumber: "TZ-1" }, "/reviews"],
    [{ eventType: "MAINTENANCE" }, "/notifications"],
    [{ eventType: "REFUNDED", orderNumber: " TZ/1 " }, "/order/TZ%2F1"],
    [{ eventType: "NO_COURIER_FOUND", orderNumber: "TZ-1" }, "/order/TZ-1"],
    [{ orderNumber: "TZ-1" }, "/order/TZ-1"],
    [{ eventType: "ORDER_PLACED" }, null],
    [{ eventType: "GREETING", orderNumber: "TZ-1" }, null],
    [{ eventType: 7, ticketNumber: 8, orderNumber: 9 }, null],
  ])("%j leads to %s", (data, address) => {
    expect(routeNotification(data)).toBe(address);
  });
});

describe("channels", () => {
  test("a new phone gets three channels, once", async () => {
    const { notices, pushDevice } = startApp();
    await notices.ensureNotificationPresentation();
    // The mock adds an id with each call, so a second set-up would leave six channels in the list
    // instead of three.
    await expect(notices.ensureNotificationPresentation()).resolves.toBe("semantic-v1");
    expect(phone.channels).toEqual(["tamzo-orders-v1", "tamzo-messages-v1", "tamzo-account-v1"]);
    expect(phone.categories).toEqual(["TAMZO_ORDER", "TAMZO_MESSAGE", "TAMZO_ACCOUNT"]);
    expect(pushDevice.setChannel).toHaveBeenCalledWith(
      "tamzo-orders-v1",
      expect.objectContaining({ name: "New orders", vibrationPattern: [0, 260, 110, 260] }),
    );
  });

  test("the channel of an earlier version stays the only one", async () => {
    phone.channels = ["new-orders-v2"];
    const { notices, pushDevice } = startApp();
    await expect(notices.ensureNotificationPresentation()).resolves.toBe("legacy-v2");
    expect(phone.channels).toEqual(["new-orders-v2"]);
    // The buttons are made under either schema; only the channels are left out on a phone with the
    // legacy one.
    expect(phone.categories).toHaveLength(3);

    await notices.openOperationalNotificationSettings();
    expect(pushDevice.openSystemScreen).toHaveBeenCalledWith(
      "android.settings.CHANNEL_NOTIFICATION_SETTINGS",
      {
        extra: {
          "android.provider.extra.APP_PACKAGE": "com.tamzo.restaurant",
          "android.provider.extra.CHANNEL_ID": "new-orders-v2",
        },
      },
    );
  });

  test("where staff have refused all notifications, the app's own settings of them open", async () => {
    const { notices, pushDevice } = startApp();
    pushDevice.permission.mockResolvedValue("denied");
    await notices.openOperationalNotificationSettings();
    // Comparing the whole list of calls also shows that the channel's own screen is not opened
    // after this one.
    expect(pushDevice.openSystemScreen.mock.calls).toEqual([
      [
        "android.settings.APP_NOTIFICATION_SETTINGS",
        { extra: { "android.provider.extra.APP_PACKAGE": "com.tamzo.restaurant" } },
      ],
    ]);
  });

  test("a failed set-up is tried again, and a phone without that screen opens the app's", async () => {
    const { notices, pushDevice } = startApp();
    pushDevice.setCategory.mockRejectedValueOnce(new Error("busy"));
    await expect(notices.ensureNotificationPresentation()).rejects.toThrow("busy");
    // Works only because the failed set-up was forgotten; a kept promise would reject with "busy"
    // again.
    await expect(notices.ensureNotificationPresentation()).resolves.toBe("semantic-v1");

    pushDevice.openSystemScreen.mockRejectedValueOnce(new Error("no such screen"));
    await notices.openOperationalNotificationSettings();
    expect(pushDevice.openAppSettings).toHaveBeenCalled();
  });
});

describe("while the app is open", () => {
  test.each([
    { whose: "the account's own", data: forAna, listed: true },
    { whose: "a colleague's", data: { ...forAna, recipientUserId: "8" }, listed: false },
    { whose: "another restaurant's", data: { ...forAna, recipientTenantId: "x" }, listed: false },
    { whose: "nobody's", data: {}, listed: false },
  ])("$whose notification is listed: $listed", async ({ data, listed }) => {
    const app = startApp();
    const showToast = jest.fn();
    app.notices.configurePushNotifications();
    app.notices.attachForegroundPushNotices(showToast);
    const arriving = notification(data);
    // The boundary has not been reconciled yet, so ownership is "defer" and even the account's own
    // notification stays unlisted.
    await expect(app.isListed(arriving)).resolves.toBe(false);

    await app.notices.reconcileRestaurantNotificationBoundary();
    await expect(app.isListed(arriving)).resolves.toBe(listed);
    app.receive(arriving);
    // Listing and toast ask for the same ownership, so their answers go together.
    expect(showToast).toHaveBeenCalledTimes(listed ? 1 : 0);
  });

  test("a notice offers the way to its screen; new orders are left to their alarm", async () => {
    const app = startApp();
    const showToast = jest.fn();
    const navigate = jest.fn();
    await app.notices.reconcileRestaurantNotificationBoundary();
    app.notices.attachForegroundPushNotices(showToast, navigate);
    // In lower case, to show that the event type is compared regardless of case.
    app.receive(notification({ ...forAna, eventType: "restaurant_order_placed" }));
    expect(showToast).not.toHaveBeenCalled();

    // A title of blanks is empty once trimmed and gives way to the translated heading, while the
    // body only loses its outer blanks.
    app.receive(notification({ ...forAna, orderNumber: "TZ-1" }, { title: " ", body: " Late " }));
    const toast = showToast.mock.calls[0][0];
    expect(toast).toMatchObject({ title: "Notifications", body: "Late", actionLabel: "Open" });
    toast.onAction();
    expect(navigate).toHaveBeenCalledWith("/order/TZ-1");
  });
});

describe("taps", () => {
  const order = (number: number) => ({ ...forAna, orderNumber: `TZ-${number}` });

  test("the tap that launched the app waits for the boundary and is followed once", async () => {
    phone.lastTap = tap(order(1));
    const app = startApp();
    const navigate = jest.fn();
    app.notices.attachPushResponseHandler(navigate);
    // The same tap arrives twice, as the last one the phone remembers and through the listener.
    // Neither may be followed before the boundary is safe.
    app.tapOn(tap(order(1)));
    await settle();
    expect(navigate).not.toHaveBeenCalled();

    await app.notices.reconcileRestaurantNotificationBoundary();
    await settle();
    expect(phone.lastTap).toBeNull();
    // Reported once more after it was followed and forgotten: the identifier is still known, so
    // the count stays at one.
    app.tapOn(tap(order(1)));
    await settle();
    expect(navigate.mock.calls).toEqual([["/order/TZ-1"]]);
  });

  test("the tap that launched the app is not followed again when the system brings the app back", async () => {
    const app = startApp();
    const navigate = jest.fn();
    await app.notices.reconcileRestaurantNotificationBoundary();
    // Each round attaches a new handler while the phone still names a launching tap. The second
    // round repeats "n1" and is passed over, the third brings "n2", so three rounds make two
    // navigations.
    for (const launchedBy of [tap(order(1)), tap(order(1)), tap(order(2), "n2")]) {
      phone.lastTap = launchedBy;
      const close = app.notices.attachPushResponseHandler(navigate);
      await settle();
      close();
    }
    expect(navigate.mock.calls).toEqual([["/order/TZ-1"], ["/order/TZ-2"]]);
  });

  test("a tap is tried again when the screens were not ready", async () => {
    const app = startApp();
    await app.notices.reconcileRestaurantNotificationBoundary();
    // Throws on the first call alone; the later ones succeed.
    const navigate = jest.fn().mockImplementationOnce(() => {
      throw new Error("no navigator yet");
    });
    app.notices.attachPushResponseHandler(navigate);
    app.tapOn(tap(order(1)));
    await settle();
    // The change of session sets off the second try. Tenant and access token stay the same, so the
    // tap still belongs to whoever is signed in.
    app.signIn({ ...ana, refreshToken: "next" });
    await settle();
    // The call that threw is counted too.
    expect(navigate).toHaveBeenCalledTimes(2);
  });

  test("a tap leads nobody who signs in after it", async () => {
    const app = startApp({ ...ana, userId: 8 });
    const navigate = jest.fn();
    app.notices.attachPushResponseHandler(navigate);
    app.tapOn(tap(order(1)));
    await settle();
    app.signIn(null);
    app.tapOn(tap(order(2), "n2"));
    app.tapOn(tap(order(2), "n2"));
    await settle();
    // With nobody signed in the phone's remembered tap is dropped, not kept for the next account.
    expect(phone.lastTap).toBeNull();

    // The taps are addressed to this very account, and the boundary becomes safe on the next line,
    // so a tap that was still held would be followed now.
    app.signIn(ana);
    await app.notices.reconcileRestaurantNotificationBoundary();
    await settle();
    expect(navigate).not.toHaveBeenCalled();
  });

  test("only one handler is at work, until it is detached", async () => {
    const app = startApp();
    await app.notices.reconcileRestaurantNotificationBoundary();
    const [first, second] = [jest.fn(), jest.fn()];
    const detach = app.notices.attachPushResponseHandler(first);
    // The second pair of parentheses detaches this handler at once, which must leave the first one
    // at work.
    app.notices.attachPushResponseHandler(second)();
    app.tapOn(tap(order(1)));
    await settle();
    expect(first).toHaveBeenCalledTimes(1);

    detach();
    // Once the first is detached the place is free, and the same function that was turned away
    // before now gets the taps.
    app.notices.attachPushResponseHandler(second);
    app.tapOn(tap(order(2), "n2"));
    await settle();
    expect(second).toHaveBeenCalledTimes(1);
    expect(first).toHaveBeenCalledTimes(1);
  });
});

describe("signing out", () => {
  test("removes what the phone shows, and tries until that worked", async () => {
    const app = startApp();
    app.notices.configurePushNotifications();
    await app.notices.reconcileRestaurantNotificationBoundary();
    expect(phone.delivered).toBe(3);

    phone.isBroken = true;
    // The marker can't be written this time, yet the error that comes out is "busy" from
    // dismissAll: a failed write doesn't keep the removal from being tried. The retry then relies
    // on `isClearPending` in memory rather than on the marker.
    jest.mocked(app.storage.setItemAsync).mockRejectedValueOnce(new Error("disk full"));
    await expect(app.notices.clearRestaurantDeliveredNotifications()).rejects.toThrow("busy");
    // Reaches the first retry, which fails as well and sets the next timer; until one succeeds,
    // nothing is listed.
    await jest.advanceTimersByTimeAsync(2000);
    await expect(app.isListed(notification(forAna))).resolves.toBe(false);

    phone.isBroken = false;
    // The second retry, 4000 ms after the sign-out, finds the phone working and makes the boundary
    // safe.
    await jest.advanceTimersByTimeAsync(2000);
    expect(phone.delivered).toBe(0);
    await expect(app.isListed(notification(forAna))).resolves.toBe(true);
    await expect(app.storage.getItemAsync(MARKER)).resolves.toBeNull();
  });

  test("is finished by the next start when the app was closed midway", async () => {
    // Nobody is signed in, which shows that the clean-up needs no session.
    const app = startApp(null);
    // Leaves the storage as a sign-out would that wrote its marker and got no further.
    await app.storage.setItemAsync(MARKER, "1");
    await app.notices.reconcileRestaurantNotificationBoundary();
    expect(phone.delivered).toBe(0);
    await expect(app.storage.getItemAsync(MARKER)).resolves.toBeNull();
  });
});
