/** Gives a function that runs steps one by one, each when the one before has ended, well or not. */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <Answer>(step: () => Promise<Answer>): Promise<Answer> => {
    const answer = last.then(step, step);
    last = answer;
    return answer;
  };
}
