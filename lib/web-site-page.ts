import { WEB_SITE } from "./env";

/** A page of the public web site, which has one for each language but not for its regions. */
export const webSitePage = (language: string, path: string) =>
  `${WEB_SITE}/${language.split("-")[0] || "en"}${path}`;
