/*
 * Signs restaurant staff in and out and lets them set a new password. Sign-in by password,
 * identity token or refresh token looks for an account in the world and ends in signIn, which
 * hands out the tokens and turns away accounts that are not ACTIVE. One-time codes wait in
 * world.codes under the digits of a phone number: textCode writes them, and the reset route
 * compares and deletes them. Refused requests leave as a Refusal with an HTTP status.
 */
import type { JsonObject } from "@tamzo/api-client";
import { text } from "../json.ts";
import { type PublicCall, type PublicRoutes, Refusal } from "../routes.ts";
import type { Account, World } from "../world.ts";

export const signInRoutes: PublicRoutes = {
  "GET /api/v1/iam/health": () => ({ status: "UP" }),

  "POST /api/v1/iam/login": ({ world, body }) => {
    const identifier = text(body.identifier).toLowerCase();
    // An empty name matches nobody, not even an account whose e-mail address or user name is an
    // empty string.
    const account = world.accounts.find(
      ({ email, phone, userName }) =>
        identifier !== "" &&
        (email?.toLowerCase() === identifier ||
          userName?.toLowerCase() === identifier ||
          samePhone(phone, identifier)),
    );
    // An account without a password is refused first; otherwise a body that leaves the password
    // out would match it, undefined against undefined.
    if (!account?.password || account.password !== body.password) {
      throw new Refusal(401, "The sign-in name or the password is wrong.");
    }
    return signIn(world, account);
  },

  "POST /api/v1/iam/oauth/google": (call) => signInByIdentity(call, "idToken", "Google"),
  "POST /api/v1/iam/oauth/apple": (call) => signInByIdentity(call, "identityToken", "Apple"),

  "POST /api/v1/iam/token/refresh": ({ world, body }) => {
    const accountId = world.tokens.useRefresh(text(body.refreshToken));
    const account = world.accounts.find(({ id }) => id === accountId);
    // An id that belongs to no account leaves account undefined, so it gets the same 401 as an
    // account that is not ACTIVE.
    if (account?.status !== "ACTIVE") throw new Refusal(401, "Please sign in again.");
    return signIn(world, account);
  },

  // The refresh token is proof enough: staff must get out with an expired access token too.
  "POST /api/v1/iam/logout": ({ world, body }) => {
    world.tokens.useRefresh(text(body.refreshToken));
  },

  "POST /api/v1/iam/otp/request": ({ world, body }) => {
    textCode(world, text(body.phone));
    return { status: "OTP_SENT" };
  },

  // The answer is the same whether there is such an account or not.
  "POST /api/v1/iam/password/request-reset": ({ world, body }) => {
    const phone = text(body.phone);
    const email = text(body.email);
    if (phone) {
      const account = findByPhone(world, phone);
      // The code is kept under the account's own number, not the typed one, because the reset
      // route looks it up by account.phone. The two can differ by the country code.
      if (account?.phone) textCode(world, account.phone);
      return { status: "OTP_RESET_SENT" };
    }
    if (!email) throw new Refusal(400, "Enter an e-mail address or a phone number.");
    world.log(`A link to choose a new password would now go to ${email}.`);
    return { status: "EMAIL_RESET_SENT" };
  },

  "POST /api/v1/iam/password/reset-with-otp": ({ world, body }) => {
    const account = findByPhone(world, text(body.phone));
    const code = account && world.codes.get(digits(account.phone));
    if (!account || !code || code !== text(body.otp)) {
      throw new Refusal(400, "This code is wrong or was already used.");
    }
    const password = typeof body.password === "string" ? body.password : "";
    // This check comes before the code is deleted, so a password that is too short does not use up
    // the code.
    if (password.length < 8) throw new Refusal(400, "Use at least 8 characters.");
    world.codes.delete(digits(account.phone));
    world.tokens.revoke(account.id);
    account.password = password;
    // Setting a first password completes an invitation. Any other status stays as it is, so a
    // suspended account still can't sign in afterwards.
    if (account.status === "INVITED") account.status = "ACTIVE";
    return { status: "PASSWORD_RESET" };
  },
};

function signIn(world: World, account: Account) {
  if (account.status !== "ACTIVE") {
    throw new Refusal(403, "Your access was suspended. Ask the restaurant's admin.");
  }
  return {
    accessToken: world.tokens.access(account),
    refreshToken: world.tokens.refresh(account.id),
    tenantId: account.tenantId,
    role: account.role,
    userId: account.id,
    phone: account.phone,
  };
}

/** Takes the e-mail address in the token at its word: there is no provider here to ask. */
function signInByIdentity({ world, body }: PublicCall, field: string, provider: string) {
  // The claims are the second dot-separated part, JSON in base64url. A token without that part
  // gives an empty string, which JSON.parse rejects, so it ends in the 401 below.
  const claims = text(body[field]).split(".")[1] ?? "";
  let email: unknown;
  try {
    email = (JSON.parse(Buffer.from(claims, "base64url").toString()) as JsonObject).email;
  } catch {
    throw new Refusal(401, `${provider} did not confirm who you are. Please try again.`);
  }
  // Accounts without an e-mail address are skipped; otherwise a token without that claim would
  // match the first of them.
  const account = world.accounts.find((other) => other.email && other.email === email);
  if (!account) throw new Refusal(401, `No restaurant account uses this ${provider} sign-in.`);
  return signIn(world, account);
}

/** Keeps a new code for the phone; the terminal stands for the text message. */
function textCode(world: World, phone: string) {
  // Starting at 100,000 gives six digits with no leading zero that String would lose.
  const code = String(world.chance.between(100_000, 999_999));
  // A second request for the same phone overwrites the first code, so just the latest one counts.
  world.codes.set(digits(phone), code);
  world.log(`Text message to ${phone}: your code is ${code}.`);
}

const digits = (phone: string | undefined) => (phone ?? "").replace(/\D/g, "");

/** The same number with and without its country code. */
function samePhone(phone: string | undefined, typed: string) {
  // Strips one prefix: "+44 7700 900123" and "07700 900123" both become "7700900123".
  const local = (value: string | undefined) => digits(value).replace(/^(44|0)/, "");
  // The length test keeps an account without a phone from matching, and the "@" test keeps digits
  // in an e-mail address from being read as a number.
  return local(phone).length >= 8 && !typed.includes("@") && local(phone) === local(typed);
}

const findByPhone = (world: World, phone: string) =>
  world.accounts.find((account) => samePhone(account.phone, phone));
