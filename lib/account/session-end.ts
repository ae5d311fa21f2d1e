import { create } from "zustand";
import { restaurantAccountOwner } from "./account-owner";
import { useSessionStore } from "./session";

/**
 * How many sessions have ended since the start. A renewed token ends none, nor does the same account
 * when it is read from the storage again.
 */
export const useEndedSessions = create(() => 0);

useSessionStore.subscribe(({ session }, { session: before }) => {
  if (!before || restaurantAccountOwner(before) === restaurantAccountOwner(session)) return;
  useEndedSessions.setState((count) => count + 1);
});

/** Fails what was under way for somebody who has left. Nobody is to be told. */
export class SessionEndedError extends Error {
  override readonly name = "SessionEndedError";
}

const waits = new Set<() => void>();

/**
 * Gives a step's answer only while the session that began it lasts. Whatever was to follow would else
 * go on as whoever signs in next.
 */
export function untilSessionEnds<Answer>(step: Promise<Answer>): Promise<Answer> {
  const endedBefore = useEndedSessions.getState();
  return new Promise((resolve, reject) => {
    const end = () => reject(new SessionEndedError("The session has ended."));
    waits.add(end);
    step
      .then((answer) => {
        if (useEndedSessions.getState() === endedBefore) resolve(answer);
        else end();
      }, reject)
      .finally(() => waits.delete(end));
  });
}

/**
 * Ends all such steps at once, to be called as soon as staff have signed out: what their work does
 * about the failure is then over before the next ones sign in. A session that the platform has ended
 * needs none of this, since it refuses the steps as well.
 */
export function giveUpSteps() {
  for (const end of waits) end();
}

/** What tells somebody of their work: once they have left, it does nothing. */
export function whileSessionLasts<Message>(
  tell: (message: Message) => void,
  endedBefore = useEndedSessions.getState(),
) {
  return (message: Message) => {
    if (useEndedSessions.getState() === endedBefore) tell(message);
  };
}

/** Lets work do without an answer that failed to come, unless it has ended with its session. */
export const goOnWith =
  <Fallback>(fallback: Fallback) =>
  (error: unknown): Fallback => {
    if (error instanceof SessionEndedError) throw error;
    return fallback;
  };
