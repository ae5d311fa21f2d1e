/** The claims of an access token. Its signature is the server's to judge, not ours. */
function readClaims(token: string | null | undefined): { sub?: unknown; exp?: unknown } | null {
  const payload = token?.split(".")[1];
  if (payload === undefined) return null;
  const base64 = payload
    .padEnd(Math.ceil(payload.length / 4) * 4, "=")
    .replaceAll("-", "+")
    .replaceAll("_", "/");
  try {
    return JSON.parse(atob(base64));
  } catch {
    return null;
  }
}

export function readJwtSubject(token: string | null | undefined): string | undefined {
  const subject = readClaims(token)?.sub;
  return typeof subject === "string" ? subject.trim() || undefined : undefined;
}

/** Seconds since the epoch. */
export function readJwtExpirySeconds(token: string | null | undefined): number | undefined {
  const expiry = readClaims(token)?.exp;
  return typeof expiry === "number" ? expiry : undefined;
}

/** Whether a token has run out or will within `skewSeconds`; true too when it doesn't say. */
export function accessTokenNeedsRefresh(
  token: string | null | undefined,
  skewSeconds = 60,
  nowSeconds = Math.floor(Date.now() / 1000),
): boolean {
  const expiry = readJwtExpirySeconds(token);
  return expiry === undefined || expiry <= nowSeconds + skewSeconds;
}
