/** How HTTP clients say that no answer came. */
export const NETWORK_WORDS =
  /failed to fetch|fetch failed|network request failed|networkerror|load failed|aborterror|timed?\s*out/i;

const UNFIT = [
  NETWORK_WORDS,
  // A page in place of an answer.
  /^<|<\/?[a-z][^>]*>|<!doctype html|502 bad gateway/i,
  // An answer in which the client found no sentence.
  /^[{[].*[}\]]$/s,
  // Settings, keys and addresses.
  /(tamzo|expo_public|next_public)_\w+/i,
  /(sk|pk)_(live|test)_[a-z0-9]+|whsec_[a-z0-9]+|dashboard\.stripe\.com|https?:\/\//i,
  /api[_ -]?key|secret key|environment variable|not configured|configuration error/i,
  // The server's insides.
  /\bjava\.|\bcom\.tamzo\.|\bexception\b|stack trace|sqlstate|jdbc:/i,
  /raw response|response body|deseriali[sz]e|\bparse error\b/i,
];

/** The trimmed text, or nothing when it isn't fit to be shown to people. */
export function presentable(text: string): string {
  const trimmed = text.trim();
  return UNFIT.some((pattern) => pattern.test(trimmed)) ? "" : trimmed;
}
