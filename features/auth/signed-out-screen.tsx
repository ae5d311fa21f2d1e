import { useSessionStore } from "@/lib/account/session";
import { LoginScreen } from "./login-screen";

/** What a screen of the restaurant shows without a session: the sign-in, once none was found. */
export function SignedOutScreen() {
  const isSessionRead = useSessionStore((store) => store.hydrated);
  return isSessionRead ? <LoginScreen /> : null;
}
