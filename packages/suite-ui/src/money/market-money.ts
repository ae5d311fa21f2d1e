export type SuiteMoneyConfig = { currency?: string; locale?: string };

/** What money functions use where their caller names none; nothing until the market is known. */
export const marketMoney: SuiteMoneyConfig = {};

/** A field that is left out stays as it is, an empty one is cleared. */
export function configureSuiteMoney({ currency, locale }: SuiteMoneyConfig) {
  if (currency !== undefined) marketMoney.currency = currency.trim().toUpperCase() || undefined;
  if (locale !== undefined) marketMoney.locale = locale.trim() || undefined;
}
