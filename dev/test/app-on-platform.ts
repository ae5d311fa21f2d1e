import { platformUnderTest } from "@/dev/platform/test-kit";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";

type Account = Parameters<ReturnType<typeof platformUnderTest>["signIn"]>[0];

/** For tests: the app with someone signed in, on a fresh platform that can be looked into. */
export async function appOnPlatform(account?: Account) {
  const { platform, send, signIn, wind } = platformUnderTest({ accessTokenSeconds: 7200 });
  globalThis.fetch = send;
  const { accessToken, refreshToken, tenantId, role, userId, phone } = await signIn(account);
  const session = { accessToken, refreshToken, tenantId, role, userId, phone };
  useSessionStore.setState({ session });
  usePrefsStore.setState(usePrefsStore.getInitialState());
  return {
    session,
    control: platform.control,
    /** The platform's own records, to compare with and to change behind the app's back. */
    restaurant: platform.control.restaurant(tenantId),
    wind,
  };
}
