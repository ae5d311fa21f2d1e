import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { readJwtSubject } from "./jwt";

export type AuthSession = {
  accessToken: string;
  refreshToken?: string;
  tenantId: string;
  role: string;
  userId?: string | number;
  phone?: string;
};

/** The server's answer to every sign-in and to a token refresh. */
export type AuthTokenResponse = AuthSession;

type MaybeSession = AuthSession | null | undefined;

/** Names the signed-in account in storage and cache keys, so it never holds the token itself. */
export function authSessionPrincipal(session: MaybeSession): string | undefined {
  if (!session) return undefined;
  const userId = userIdOf(session);
  if (userId) return `user:${userId}`;
  const subject = readJwtSubject(session.accessToken);
  if (subject) return `sub:${subject}`;
  const phone = phoneOf(session);
  if (phone) return `phone:${phone}`;
  const token = session.accessToken.trim();
  return token ? `token:${bytesToHex(sha256(utf8ToBytes(token)))}` : undefined;
}

/** Whether nothing has changed between the two, tokens included. */
export function sameAuthSession(a: MaybeSession, b: MaybeSession): boolean {
  if (!a || !b) return !a && !b;
  return (
    a.accessToken === b.accessToken &&
    a.refreshToken === b.refreshToken &&
    a.tenantId === b.tenantId &&
    a.role === b.role &&
    a.userId === b.userId &&
    a.phone === b.phone
  );
}

/** Whether both are the same account, whatever became of its tokens. */
export function sameAuthPrincipal(a: MaybeSession, b: MaybeSession): boolean {
  if (!a || !b) return false;
  if (a.tenantId.trim().toLowerCase() !== b.tenantId.trim().toLowerCase()) return false;
  if (a.role.trim().toUpperCase() !== b.role.trim().toUpperCase()) return false;

  const [userA, userB] = [userIdOf(a), userIdOf(b)];
  if (userA && userB) return userA === userB;

  const principal = authSessionPrincipal(a);
  if (principal && principal === authSessionPrincipal(b)) return true;

  const [subjectA, subjectB] = [readJwtSubject(a.accessToken), readJwtSubject(b.accessToken)];
  if (subjectA && subjectB) return subjectA === subjectB;

  const phone = phoneOf(a);
  return phone !== "" && phone === phoneOf(b);
}

/** The session after a token refresh; what the answer leaves out stays as it was. */
export function renewedSession(session: AuthSession, answer: AuthTokenResponse): AuthSession {
  return {
    accessToken: answer.accessToken,
    refreshToken: answer.refreshToken || session.refreshToken,
    tenantId: answer.tenantId || session.tenantId,
    role: answer.role || session.role,
    userId: answer.userId ?? session.userId,
    phone: answer.phone ?? session.phone,
  };
}

/** Tells two sessions apart in memory. It holds the tokens, so it must never be stored. */
export function sessionFingerprint(session: AuthSession): string {
  const { accessToken, refreshToken = "", tenantId, role, userId = "", phone = null } = session;
  return JSON.stringify([accessToken, refreshToken, tenantId, role, userId, phone]);
}

function userIdOf(session: AuthSession): string {
  return String(session.userId ?? "").trim();
}

function phoneOf(session: AuthSession): string {
  return (session.phone ?? "").trim().toLowerCase();
}
