/** What a read gave; undefined when it failed. */
export function answerOf<Answer>(read: PromiseSettledResult<Answer>): Answer | undefined {
  return read.status === "fulfilled" ? read.value : undefined;
}
