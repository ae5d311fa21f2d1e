/*
 * Drives a Google sign-in and reports its outcome through callbacks. An attempt goes from
 * prompting to awaiting the token to handing it over, then back to none; cancelling, failure or a
 * timeout ends it sooner. The prompt's result says that the person came back, but the token is
 * taken from the hook's response, which comes with a render. One effect matches that response to
 * the attempt, another limits the wait.
 */
import { useIdTokenAuthRequest } from "expo-auth-session/providers/google";
import { maybeCompleteAuthSession } from "expo-web-browser";
import { useEffect, useEffectEvent, useState } from "react";

// In a browser the sign-in comes back in a window of its own, which this closes.
maybeCompleteAuthSession();

export type GoogleSignInOptions = {
  webClientId?: string;
  androidClientId?: string;
  iosClientId?: string;
  failedMessage: string;
  onToken: (idToken: string) => Promise<unknown>;
  onError: (message: string, error?: unknown) => void;
  onBusyChange?: (busy: boolean) => void;
};

type Response = ReturnType<typeof useIdTokenAuthRequest>[1];
type Attempt =
  | { kind: "none" | "prompting" | "handing over" }
  /** The person has signed in; Google's answer with the token is on its way. */
  | { kind: "awaiting token"; url?: string; earlier: Response };

/**
 * Counted from the prompt's success, so time spent in the browser doesn't use it up.
 */
const TOKEN_TIMEOUT_MS = 30_000;

/** Runs Google's sign-in in the system's browser, one attempt at a time. */
export function useGoogleSignIn({
  webClientId,
  androidClientId,
  iosClientId,
  failedMessage,
  onToken,
  onError,
  onBusyChange,
}: GoogleSignInOptions) {
  // Empty ids become undefined, so that they count as not given. iOS falls back to the web id.
  const [request, response, prompt] = useIdTokenAuthRequest({
    webClientId: webClientId || undefined,
    androidClientId: androidClientId || undefined,
    iosClientId: iosClientId || webClientId || undefined,
    clientId: androidClientId || webClientId,
  });
  const [attempt, setAttempt] = useState<Attempt>({ kind: "none" });

  const end = () => {
    setAttempt({ kind: "none" });
    onBusyChange?.(false);
  };

  // Doesn't check for a running attempt itself; the caller must hold it back while busy is true.
  const start = async () => {
    setAttempt({ kind: "prompting" });
    onBusyChange?.(true);
    try {
      const result = await prompt({ showInRecents: true });
      // Cancelling or closing the browser is no error: the form unlocks without a message.
      if (result.type !== "success") return end();
      // This is the response from the render in which the button was pressed. If the new one
      // arrived before the prompt settled, it still differs from this and is accepted.
      setAttempt({ kind: "awaiting token", url: result.url, earlier: response });
    } catch (error) {
      end();
      onError(failedMessage, error);
    }
  };

  // An effect event sees the latest callbacks without being a dependency, so new handlers from the
  // parent don't restart the timer.
  const fail = useEffectEvent(() => {
    end();
    onError(failedMessage);
  });
  const handOver = useEffectEvent(async (idToken: string) => {
    // Leaving the awaiting state first makes the effect below return early on later runs, so the
    // token is handed over once.
    setAttempt({ kind: "handing over" });
    try {
      await onToken(idToken);
    } catch (error) {
      onError(failedMessage, error);
    }
    end();
  });

  useEffect(() => {
    if (attempt.kind !== "awaiting token" || !response || response === attempt.earlier) return;
    if (response.type !== "success") return fail();
    // An answer to an earlier attempt, which was given up.
    if (response.url !== attempt.url) return;
    if (response.params.id_token) void handOver(response.params.id_token);
    else fail();
  }, [attempt, response]);

  useEffect(() => {
    if (attempt.kind !== "awaiting token") return;
    const timer = setTimeout(fail, TOKEN_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [attempt]);

  return { ready: !!request, busy: attempt.kind !== "none", start };
}
