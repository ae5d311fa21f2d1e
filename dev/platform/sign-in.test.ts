/*
 * Tests signing in through calls made straight to a platform whose clock the test moves: how long
 * an access token lasts, who is turned away, and how a password is reset. Each test builds its own
 * platform, so tokens and changed passwords do not carry over.
 */
import { BASE, platformUnderTest } from "./test-kit.ts";

const profile = "/api/v1/merchant/profile";

test("a sign-in is good for its time and then bought anew, once with each refresh token", async () => {
  const { call, signIn, wind } = platformUnderTest({ accessTokenSeconds: 60 });
  const { accessToken, refreshToken, role } = await signIn();
  expect(role).toBe("RESTAURANT_ADMIN");

  wind(59);
  expect(await call("GET", profile, undefined, accessToken)).toMatchObject({ status: 200 });
  // 59 + 1 = 60 seconds, and a token is refused from the very second it expires, not one later.
  wind(1);
  expect(await call("GET", profile, undefined, accessToken)).toMatchObject({ status: 401 });

  // Sends the same refresh token each time; asking uses it up, so the second call must fail.
  const refresh = () => call("POST", "/api/v1/iam/token/refresh", { refreshToken });
  const { json: renewed } = await refresh();
  expect(await call("GET", profile, undefined, renewed.accessToken)).toMatchObject({ status: 200 });
  expect(await refresh()).toMatchObject({ status: 401 });
});

test("the platform keeps out who does not belong", async () => {
  const log: string[] = [];
  const { call, platform, send, signIn } = platformUnderTest({ log: (line) => log.push(line) });
  const { accessToken, as } = await signIn();

  const wrong = { identifier: "leyla", password: "guess" };
  expect(await call("POST", "/api/v1/iam/login", wrong)).toEqual({
    status: 401,
    json: { status: 401, message: "The sign-in name or the password is wrong." },
  });
  expect(await call("GET", profile)).toMatchObject({ status: 401 });
  const [head, , signature] = accessToken.split(".");
  // The expiry lies far ahead, but the signature was made over other claims and no longer fits.
  const claims = Buffer.from(JSON.stringify({ sub: "1", exp: 9e9 })).toString("base64url");
  const forged = `${head}.${claims}.${signature}`;
  expect(await call("GET", profile, undefined, forged)).toMatchObject({ status: 401 });

  // The token is good but the restaurant named is not its own, so the answer is 403 and not 401.
  const headers = { authorization: `Bearer ${accessToken}`, "X-Tenant-Id": "noodle-attic" };
  expect(await send(`${BASE}${profile}`, { headers })).toMatchObject({ status: 403 });
  const courier = await signIn("courier");
  expect(courier.role).toBe("COURIER");
  expect(await courier.as("GET", profile)).toMatchObject({ status: 403 });

  expect(await as("GET", "/api/v1/merchant/profil")).toMatchObject({ status: 404 });
  expect(log).toEqual(["There is no such address: GET /api/v1/merchant/profil"]);

  // The clock has not moved, so the refusal below cannot come from the token's age.
  platform.control.expireTokens();
  expect(await as("GET", profile)).toMatchObject({ status: 401 });
});

test("a texted code sets a new password once and ends older sign-ins", async () => {
  const { call, platform, signIn } = platformUnderTest();
  const { refreshToken } = await signIn("staff");
  const phone = "07700 900202";
  await call("POST", "/api/v1/iam/password/request-reset", { phone });
  // The same number in its international form: both spellings must lead to one code.
  const otp = platform.control.textedCode("+44 7700 900202");

  const reset = (code: string | undefined) =>
    call("POST", "/api/v1/iam/password/reset-with-otp", {
      phone,
      otp: code,
      password: "new-pass-1",
    });
  // A wrong guess must not use up the real code, which is tried next.
  expect(await reset("000000")).toMatchObject({ status: 400 });
  expect(await reset(otp)).toMatchObject({ status: 200 });
  expect(await reset(otp)).toMatchObject({ status: 400 });
  expect(await signIn("staff", "new-pass-1")).toHaveProperty("accessToken");
  // This token was given out before the reset and never used, so only the reset can have ended it.
  expect(await call("POST", "/api/v1/iam/token/refresh", { refreshToken })).toMatchObject({
    status: 401,
  });
});
