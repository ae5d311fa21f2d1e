/** Done when the work has ended, well or not, or when the time is over. */
export function waitAtMost(work: Promise<unknown>, milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    work.then(finish, finish);
  });
}

/** The work's answer, or a failure when it doesn't come in time. */
export function answerWithin<Answer>(work: Promise<Answer>, milliseconds: number): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("Timed out")), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
