/** The short code of a group order that the server holds; 0, 1, I and O look too much alike. */
export const LIVE_GROUP_ORDER_CODE = /^[A-HJ-NP-Z2-9]{6}$/i;

export const isLiveGroupCode = (code: string) => LIVE_GROUP_ORDER_CODE.test(code.trim());

export const groupOrderAppPath = (code: string) => `/cart/join/${encodeURIComponent(code.trim())}`;

export const groupOrderSharePath = (locale: string, code: string) =>
  `/${locale}${groupOrderAppPath(code)}`;

export const groupOrderJoinUrl = (
  siteBase: string,
  locale: string | null | undefined,
  code: string,
) => siteBase.replace(/\/+$/, "") + groupOrderSharePath(locale || "en", code);
