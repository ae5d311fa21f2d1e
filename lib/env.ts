/**
 * The settings of a build; the README lists them. The bundler puts their values in place of
 * `process.env.EXPO_PUBLIC_…`, so every name stands here in full.
 */

export const API_BASE = address(process.env.EXPO_PUBLIC_API_BASE, "https://api.tamzo.example");

/** The tenant of calls that name none while nobody is signed in. */
export const DEFAULT_TENANT_ID = text(process.env.EXPO_PUBLIC_DEFAULT_TENANT_ID, "tamzo-default");

export const ANDROID_APPLICATION_ID = text(
  process.env.EXPO_PUBLIC_ANDROID_APPLICATION_ID,
  "com.tamzo.restaurant",
);

/** The project for which the push relay hands out tokens. Without it there are no push messages. */
export const PUSH_PROJECT_ID = text(process.env.EXPO_PUBLIC_PUSH_PROJECT_ID);

/** How the relay's own tokens begin; any other token belongs to the phone's push service. */
export const PUSH_RELAY_TOKEN_PREFIXES = list(
  process.env.EXPO_PUBLIC_PUSH_RELAY_TOKEN_PREFIXES,
  "ExponentPushToken,ExpoPushToken",
);

/** Sign-in with Google is off while these are empty. */
export const GOOGLE_WEB_CLIENT_ID = text(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID);
export const GOOGLE_ANDROID_CLIENT_ID = text(process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID);
export const GOOGLE_IOS_CLIENT_ID = text(process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID);

export const WEB_SITE = address(process.env.EXPO_PUBLIC_WEB_SITE, "https://tamzo.example");

/** Links to these hosts open in the app. */
export const WEB_SITE_HOSTS = list(
  process.env.EXPO_PUBLIC_WEB_SITE_HOSTS,
  "tamzo.example,www.tamzo.example",
);

function text(value: string | undefined, standard = "") {
  return value?.trim() || standard;
}

/** Paths are put right behind it, so it ends without a "/". */
function address(value: string | undefined, standard: string) {
  return text(value, standard).replace(/\/+$/, "");
}

function list(value: string | undefined, standard: string) {
  return text(value, standard)
    .split(",")
    .map((item) => item.trim());
}
