import { createHmac, randomBytes, timingSafeEqual } from "node:crypto";

export type Tokens = ReturnType<typeof createTokens>;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString("base64url");

/** Short-lived access tokens that prove themselves, and refresh tokens that work once. */
export function createTokens(now: () => number, accessSeconds: number) {
  const key = randomBytes(32);
  const refreshTokens = new Map<string, number>();
  /** Raised to make every access token given out so far worthless. */
  let generation = 0;

  const sign = (text: string) => createHmac("sha256", key).update(text).digest("base64url");

  return {
    access(account: { id: number; tenantId: string; role: string }) {
      const issuedAt = Math.floor(now() / 1000);
      const head = encode({ alg: "HS256", typ: "JWT" });
      const claims = encode({
        sub: String(account.id),
        tenantId: account.tenantId,
        role: account.role,
        iat: issuedAt,
        exp: issuedAt + accessSeconds,
        generation,
        // Two tokens of the same second would otherwise be one and the same.
        jti: randomBytes(6).toString("base64url"),
      });
      return `${head}.${claims}.${sign(`${head}.${claims}`)}`;
    },

    /** The id of the account that holds a valid access token. */
    readAccess(token: string) {
      const [head, claims, signature] = token.split(".");
      if (!head || !claims || !signature) return undefined;
      const given = Buffer.from(signature);
      const expected = Buffer.from(sign(`${head}.${claims}`));
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const read = JSON.parse(Buffer.from(claims, "base64url").toString());
      if (read.generation !== generation || read.exp * 1000 <= now()) return undefined;
      return Number(read.sub);
    },

    refresh(accountId: number) {
      const token = randomBytes(24).toString("base64url");
      refreshTokens.set(token, accountId);
      return token;
    },

    /** The account that a refresh token belongs to; the token is used up by asking. */
    useRefresh(token: string) {
      const accountId = refreshTokens.get(token);
      refreshTokens.delete(token);
      return accountId;
    },

    expireAccess() {
      generation += 1;
    },

    /** Ends every sign-in of an account. */
    revoke(accountId: number) {
      for (const [token, owner] of refreshTokens) {
        if (owner === accountId) refreshTokens.delete(token);
      }
    },
  };
}
