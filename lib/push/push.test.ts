/*
 * Runs registration, sign-out, take-over and retries against a simulated phone and platform. The
 * mocked API calls change the recipients map, so a test can ask who would get a token's messages.
 * The session store and the text stored under KEY carry state from step to step. Before each test
 * Ana is signed in, nothing is stored and the phone allows messages.
 */
import { type AuthSession, StoreApiError } from "@tamzo/api-client";
import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import {
  attachPushTokenRefreshHandler,
  reconcilePersistedPushToken,
  registerForPushNotifications,
  unregisterPushNotifications,
} from ".";
import { pushDevice } from "./push-device";

jest.mock("@/lib/api", () => ({ api: { registerDevice: jest.fn(), unregisterDevice: jest.fn() } }));
jest.mock("@/lib/push/notices", () => ({
  ensureNotificationPresentation: async () => "semantic-v1",
}));
jest.mock("./push-device", () => ({
  pushDevice: {
    isAllowed: jest.fn(),
    askToAllow: jest.fn(),
    getDeviceToken: jest.fn(),
    getRelayToken: jest.fn(),
    onDeviceToken: jest.fn(),
  },
}));

const KEY = "tamzo_restaurant_push_token";
const phone = jest.mocked(pushDevice);

/** Whom the platform sends a token's messages to: a token has one account, and only it may go. */
const recipients = new Map<string, unknown>();
/**
 * While true, both API calls reject before they touch recipients, as without a network.
 */
let refusesAnswers = false;

/**
 * Accounts differ here by userId alone. A second access token for the same userId stands for a
 * refreshed session of the same account.
 */
const session = (userId: string, accessToken = `access-${userId}`): AuthSession => ({
  accessToken,
  refreshToken: `refresh-${userId}`,
  tenantId: "bistro",
  role: "RESTAURANT_STAFF",
  userId,
});
const ana = session("ana");
const ben = session("ben");

const signIn = (next: AuthSession | null) => useSessionStore.setState({ session: next });
const readState = async () => JSON.parse((await getItemAsync(KEY)) ?? "null");
/**
 * A Map keeps the order in which tokens were first registered, and the expected lists rely on
 * that.
 */
const ownTokens = (userId: string) =>
  [...recipients].filter(([, recipient]) => recipient === userId).map(([token]) => token);

beforeEach(async () => {
  // This clears the recorded calls but keeps the implementations, so those that tests replace are
  // set again below.
  jest.clearAllMocks();
  await deleteItemAsync(KEY);
  recipients.clear();
  refusesAnswers = false;
  signIn(ana);
  phone.isAllowed.mockResolvedValue(true);
  phone.askToAllow.mockResolvedValue(true);
  givePhoneToken("ExpoPushToken[one]");
  jest.mocked(api.registerDevice).mockImplementation(async ({ token }, options) => {
    if (refusesAnswers) throw new Error("Network request failed");
    recipients.set(token, options?.sessionOverride?.userId);
    return null;
  });
  jest.mocked(api.unregisterDevice).mockImplementation(async ({ token }, options) => {
    if (refusesAnswers) throw new Error("Network request failed");
    // A removal by anyone but the recipient still succeeds but changes nothing. Code that uses the
    // wrong session therefore shows up as a token left in recipients, not as an error.
    if (recipients.get(token) === options?.sessionOverride?.userId) recipients.delete(token);
    return null;
  });
});

function givePhoneToken(token: string) {
  phone.getDeviceToken.mockResolvedValue({ type: "android", data: `device of ${token}` });
  phone.getRelayToken.mockResolvedValue({ type: "expo", data: token });
}

test("a registration tells the platform about the phone and remembers for whom", async () => {
  await expect(registerForPushNotifications()).resolves.toBe("ExpoPushToken[one]");

  expect(api.registerDevice).toHaveBeenCalledWith(
    {
      platform: "EXPO",
      token: "ExpoPushToken[one]",
      applicationId: "com.tamzo.restaurant",
      notificationChannelSchema: "semantic-v1",
    },
    { sessionOverride: ana },
  );
  // The owner key is a hash that pushOwnerKey writes in base 36, hence only digits and lower-case
  // letters.
  expect(await readState()).toEqual({
    version: 2,
    active: { token: "ExpoPushToken[one]", ownerKey: expect.stringMatching(/^[a-z0-9]+$/) },
    pendingCleanup: [],
  });
});

test("a push service that never answers holds up nobody", async () => {
  jest.useFakeTimers();
  phone.getRelayToken.mockReturnValueOnce(new Promise(() => {}));
  const registration = registerForPushNotifications();
  await jest.advanceTimersByTimeAsync(1000);
  const signingOut = unregisterPushNotifications();
  // With the 1,000 ms before sign-out this makes 15 seconds, by which the wait for the relay must
  // be over. Once real timers are back, a fake one still pending would never fire and the test
  // would hang.
  await jest.advanceTimersByTimeAsync(14_000);
  jest.useRealTimers();
  await expect(registration).resolves.toBeNull();
  await signingOut;
  await expect(registerForPushNotifications()).resolves.toBe("ExpoPushToken[one]");
});

test("two requests at once are one registration", async () => {
  const first = registerForPushNotifications();
  // Asks for the very same promise, not just an equal answer: an async function would wrap the
  // shared one in a new promise and fail here.
  expect(registerForPushNotifications({ requestPermission: false })).toBe(first);
  await first;
  expect(api.registerDevice).toHaveBeenCalledTimes(1);
});

test("staff are asked for permission only where they expect it", async () => {
  phone.isAllowed.mockResolvedValue(false);
  await expect(registerForPushNotifications({ requestPermission: false })).resolves.toBeNull();
  expect(phone.askToAllow).not.toHaveBeenCalled();
  await expect(registerForPushNotifications()).resolves.toBe("ExpoPushToken[one]");
});

test("the next account on a shared phone takes over the token that the last one left", async () => {
  await registerForPushNotifications();
  signIn(ben);
  // The stored token is still Ana's, so Ben gets nothing until the reconciliation has moved it to
  // him.
  await expect(registerForPushNotifications()).resolves.toBeNull();
  expect(ownTokens("ana")).toEqual(["ExpoPushToken[one]"]);

  await reconcilePersistedPushToken(true);
  await expect(registerForPushNotifications()).resolves.toBe("ExpoPushToken[one]");
  expect(ownTokens("ben")).toEqual(["ExpoPushToken[one]"]);
  expect(ownTokens("ana")).toEqual([]);
});

test("a new token replaces the old one, and a failed removal is made up for later", async () => {
  await registerForPushNotifications();
  givePhoneToken("ExpoPushToken[two]");
  jest.mocked(api.unregisterDevice).mockRejectedValueOnce(new Error("Network request failed"));
  await registerForPushNotifications();
  // The new token was registered although the removal of the old one failed. For now Ana has both,
  // and the next registration makes up for the removal.
  expect(ownTokens("ana")).toEqual(["ExpoPushToken[one]", "ExpoPushToken[two]"]);

  await registerForPushNotifications();
  expect(ownTokens("ana")).toEqual(["ExpoPushToken[two]"]);
  expect(await readState()).toMatchObject({
    active: { token: "ExpoPushToken[two]" },
    pendingCleanup: [],
  });
});

test("the token in use survives when it was once left behind", async () => {
  const token = "ExpoPushToken[one]";
  // The token about to be registered is also listed for removal. Unless registering strikes it off
  // that list, the cleanup would cut off the phone's only working token.
  const pendingCleanup = [{ token, ownerKey: null }];
  await setItemAsync(KEY, JSON.stringify({ version: 2, active: null, pendingCleanup }));
  await registerForPushNotifications();
  expect(ownTokens("ana")).toEqual([token]);

  // Now the token is active under another owner's key as well as listed. The recipients map still
  // has it for Ana from the first half, so the check fails if the take-over lets the cleanup
  // remove it.
  const active = { token, ownerKey: "ben" };
  await setItemAsync(KEY, JSON.stringify({ version: 2, active, pendingCleanup }));
  await reconcilePersistedPushToken(true);
  expect(ownTokens("ana")).toEqual([token]);
});

test("signing out removes the token, even from a registration under way", async () => {
  await registerForPushNotifications();
  const registration = registerForPushNotifications();
  // Not awaited yet, so that the sign-out meets a registration under way. The store is emptied
  // before it ends, which is why the session is passed in.
  const end = unregisterPushNotifications({ sessionOverride: ana });
  await expect(registration).resolves.toBeNull();
  signIn(null);
  await end;
  expect(recipients.size).toBe(0);
  expect(await getItemAsync(KEY)).toBeNull();
});

test("a registration that the server got just before sign-out is taken back", async () => {
  // The platform has the token, but the account is gone before the answer arrives. Taking it back
  // needs Ana's session, which the store no longer holds.
  jest.mocked(api.registerDevice).mockImplementationOnce(async ({ token }) => {
    recipients.set(token, "ana");
    signIn(null);
    return null;
  });
  await expect(registerForPushNotifications()).resolves.toBeNull();
  expect(recipients.size).toBe(0);
  expect(await getItemAsync(KEY)).toBeNull();
});

test("signing out without a network leaves the token to whoever comes next", async () => {
  await registerForPushNotifications();
  refusesAnswers = true;
  await unregisterPushNotifications({ sessionOverride: ana });
  // The failed removal must leave the entry in storage, as it is the only trace from which the
  // next account can clean up.
  expect(await readState()).toMatchObject({ active: { token: "ExpoPushToken[one]" } });

  refusesAnswers = false;
  signIn(ben);
  // The mock lets only the recipient remove a token, so Ben's session can clear Ana's token only
  // after registering it for Ben.
  await reconcilePersistedPushToken(false);
  expect(recipients.size).toBe(0);
  expect(await getItemAsync(KEY)).toBeNull();
});

test("a registration that can't be stored is taken back", async () => {
  // A token that the platform knows but the phone hasn't stored could not be found for removal
  // after a restart.
  jest.mocked(setItemAsync).mockRejectedValueOnce(new Error("disk full"));
  await expect(registerForPushNotifications()).resolves.toBeNull();
  expect(recipients.size).toBe(0);
});

test("a session refreshed during the call is used for a second try", async () => {
  // The user is the same, so the owner key still matches, while the access token differs. That is
  // what makes whileSignedIn call again instead of passing the error on.
  const refreshed = session("ana", "access-2");
  jest.mocked(api.registerDevice).mockImplementationOnce(async () => {
    signIn(refreshed);
    throw new Error("expired");
  });
  await expect(registerForPushNotifications()).resolves.toBe("ExpoPushToken[one]");
  expect(api.registerDevice).toHaveBeenLastCalledWith(expect.anything(), {
    sessionOverride: refreshed,
  });
});

test("a changed phone token is registered, but not each time the phone repeats it", async () => {
  let report: (token: { type: "android"; data: string }) => void = () => {};
  phone.onDeviceToken.mockImplementation((listener) => {
    report = listener;
    return { remove: () => {} };
  });
  attachPushTokenRefreshHandler();
  givePhoneToken("ExpoPushToken[first]");
  const first = { type: "android", data: "device of ExpoPushToken[first]" } as const;
  // Here merely asking for the token makes the phone report it. A listener that registered on each
  // report would set off another registration from within the first.
  phone.getDeviceToken.mockImplementation(async () => {
    report(first);
    return first;
  });
  await expect(registerForPushNotifications()).resolves.toBe("ExpoPushToken[first]");
  report(first);
  // Lets waiting promise callbacks run, so that a registration wrongly started by the repeated
  // report would be counted.
  await new Promise(setImmediate);
  expect(api.registerDevice).toHaveBeenCalledTimes(1);

  givePhoneToken("ExpoPushToken[two]");
  report({ type: "android", data: "device of ExpoPushToken[two]" });
  await registerForPushNotifications();
  expect(ownTokens("ana")).toEqual(["ExpoPushToken[two]"]);
});

const offline = new TypeError("Network request failed");
/**
 * Only the next call fails, so a test that needs two failures has to ask twice.
 */
const platformFails = (fault: Error) =>
  jest.mocked(api.registerDevice).mockRejectedValueOnce(fault);

describe("a registration that failed", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    { fault: "no network", fail: () => platformFails(offline) },
    {
      fault: "an overloaded platform",
      fail: () => platformFails(new StoreApiError("Busy", 503)),
    },
    {
      fault: "a push service out of reach",
      // Unlike platformFails, this lasts until givePhoneToken sets the mock anew; the same goes
      // for the silent relay.
      fail: () => phone.getDeviceToken.mockRejectedValue(new Error("SERVICE_NOT_AVAILABLE")),
    },
    {
      fault: "a silent relay",
      fail: () => phone.getRelayToken.mockReturnValue(new Promise(() => {})),
    },
  ])("for $fault is tried again each minute until it works", async ({ fail }) => {
    fail();
    const registration = registerForPushNotifications();
    await jest.advanceTimersByTimeAsync(15_000);
    await expect(registration).resolves.toBeNull();
    fail();
    // This brings the clock to 90 s. A quick failure at 0 s is tried again at 60 s; a silent relay
    // fails only after 15 s, so its second try starts at 75 s and fails at 90 s. Either way there
    // have been two tries.
    await jest.advanceTimersByTimeAsync(75_000);
    expect(phone.isAllowed).toHaveBeenCalledTimes(2);
    expect(recipients.size).toBe(0);
    givePhoneToken("ExpoPushToken[one]");
    // At 150 s the third try has run in each case: at 120 s after quick failures, at 150 s after
    // the relay's silence.
    await jest.advanceTimersByTimeAsync(60_000);
    expect(ownTokens("ana")).toEqual(["ExpoPushToken[one]"]);
    expect(jest.getTimerCount()).toBe(0);
  });

  test.each([
    {
      end: "the platform's refusal",
      fail: () => platformFails(new StoreApiError("Unknown app", 422)),
    },
    {
      end: "want of a push project",
      // A plain Error like SERVICE_NOT_AVAILABLE above, yet final: the error's class alone can't
      // decide whether to try again.
      fail: () => phone.getRelayToken.mockRejectedValue(new Error('No "projectId" found.')),
    },
    {
      end: "want of permission",
      fail: () => {
        phone.isAllowed.mockResolvedValue(false);
        phone.askToAllow.mockResolvedValue(false);
      },
    },
  ])("for $end is not tried again", async ({ fail }) => {
    fail();
    await expect(registerForPushNotifications()).resolves.toBeNull();
    expect(jest.getTimerCount()).toBe(0);
  });

  test("is tried again without asking for permission", async () => {
    platformFails(offline);
    await registerForPushNotifications();
    // The first try was free to ask. With permission gone, the retry has to give up quietly, or a
    // system question would pop up a minute later out of nowhere.
    phone.isAllowed.mockResolvedValue(false);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(phone.isAllowed).toHaveBeenCalledTimes(2);
    expect(phone.askToAllow).not.toHaveBeenCalled();
  });

  test("is not tried again for whoever has left", async () => {
    platformFails(offline);
    await registerForPushNotifications();
    await unregisterPushNotifications();
    expect(jest.getTimerCount()).toBe(0);

    platformFails(offline);
    await registerForPushNotifications();
    signIn(ben);
    // The platform would accept a call by now, so a retry made for Ben or with Ana's old session
    // would show in recipients.
    await jest.advanceTimersByTimeAsync(60_000);
    expect(recipients.size).toBe(0);
  });
});

describe("a shared phone that the next account could not take over", () => {
  // The order matters: the reconciliation acts for the account in the store, and a registration
  // gets nowhere before the take-over.
  const signInFully = async (next: AuthSession) => {
    signIn(next);
    await reconcilePersistedPushToken(true);
    await registerForPushNotifications({ requestPermission: false });
  };

  // Runs after the outer beforeEach, so each test starts with Ana holding token one.
  beforeEach(async () => {
    jest.useFakeTimers();
    await registerForPushNotifications();
  });
  afterEach(() => jest.useRealTimers());

  test("is taken over each minute until it works, and then gets the account's own messages", async () => {
    // The phone's token has changed too, so the take-over concerns the stored token one, while
    // Ben's own registration is for token two.
    givePhoneToken("ExpoPushToken[two]");
    refusesAnswers = true;
    await signInFully(ben);
    await jest.advanceTimersByTimeAsync(60_000);
    refusesAnswers = false;
    // The platform answers again, but the phone is still Ana's until the next take-over, due at
    // 120 s. Registering by hand doesn't jump that queue.
    await expect(registerForPushNotifications()).resolves.toBeNull();
    expect(ownTokens("ana")).toEqual(["ExpoPushToken[one]"]);

    await jest.advanceTimersByTimeAsync(60_000);
    expect(ownTokens("ana")).toEqual([]);
    expect(ownTokens("ben")).toEqual(["ExpoPushToken[two]"]);
    expect(jest.getTimerCount()).toBe(0);
  });

  test("is left alone after the platform's refusal", async () => {
    platformFails(new StoreApiError("Forbidden", 403));
    await signInFully(ben);
    expect(jest.getTimerCount()).toBe(0);
  });

  test("is not taken over for whoever has left", async () => {
    const carl = session("carl");
    platformFails(offline);
    await signInFully(ben);
    // Only the session changes here, without a reconciliation, so the timer left from Ben's
    // attempt fires while Carl is signed in.
    signIn(carl);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(ownTokens("ana")).toEqual(["ExpoPushToken[one]"]);

    platformFails(offline);
    await signInFully(ben);
    // This time Carl's own take-over succeeds, and it must also leave no timer of Ben's behind.
    await signInFully(carl);
    expect(jest.getTimerCount()).toBe(0);
    expect(ownTokens("carl")).toEqual(["ExpoPushToken[one]"]);
  });
});

describe("what earlier versions stored", () => {
  test("a bare token is taken over and then replaced", async () => {
    // The bare text names no owner, so it has to be taken over like another account's token. That
    // Ana ends up with token one alone shows that the old one was removed.
    await setItemAsync(KEY, "fcm:old");
    await reconcilePersistedPushToken(true);
    expect(api.registerDevice).toHaveBeenCalledWith(
      expect.objectContaining({ platform: "FCM", token: "fcm:old" }),
      expect.anything(),
    );
    await registerForPushNotifications();
    expect(ownTokens("ana")).toEqual(["ExpoPushToken[one]"]);
  });

  // In turn: JSON cut short, which must not pass for a bare token; the right version with fields
  // of the wrong type; and an unknown version. None may throw or send anything to the platform.
  test.each([
    '{"version":2,"active":{"tok',
    '{"version":2,"active":7,"pendingCleanup":[null,{"token":""}]}',
    '{"version":3}',
  ])("%s counts as nothing", async (text) => {
    await setItemAsync(KEY, text);
    await reconcilePersistedPushToken(true);
    expect(api.registerDevice).not.toHaveBeenCalled();
    await expect(registerForPushNotifications()).resolves.toBe("ExpoPushToken[one]");
  });
});
