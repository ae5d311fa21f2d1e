/*
 * Checks which failures count as worth another try.
 */
import { isRetryableApiError, StoreApiError } from "./errors";

// 599 and 600 mark the upper edge of the retryable server errors; undefined stands for no answer.
test.each([
  ...[undefined, 408, 429, 500, 599].map((status) => ({ status, retryable: true })),
  ...[400, 401, 404, 409, 410, 422, 600].map((status) => ({ status, retryable: false })),
])("status $status is worth another try: $retryable", ({ status, retryable }) => {
  expect(isRetryableApiError(new StoreApiError("timeout", status))).toBe(retryable);
});

// "SOCKET" shows that case is ignored, "thrown text" that a non-Error is retryable.
test.each([
  { failure: new TypeError("Load failed"), retryable: true },
  { failure: new Error("SOCKET hang up"), retryable: true },
  { failure: "thrown text", retryable: true },
  { failure: new Error("aborted"), retryable: false },
])("$failure is worth another try: $retryable", ({ failure, retryable }) => {
  expect(isRetryableApiError(failure)).toBe(retryable);
});
