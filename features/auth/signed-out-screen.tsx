import { useSessionStore } from "@/lib/account/session";
import { LoginScreen } from "./login-screen";

/** What a screen of the restaurant shows while nobody is signed in, or that isn't known yet. */
export function SignedOutScreen() {
  const isSignedOut = useSessionStore(({ hydrated, session }) => hydrated && !session);
  return isSignedOut ? <LoginScreen /> : null;
}
