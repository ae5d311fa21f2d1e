/*
 * Turns message keys into English texts from the JSON catalog. Without values, t returns the text
 * found along the dotted path; with values, it formats that text as an ICU message and keeps the
 * compiled form by key.
 */
import "./plural-rules";
import { IntlMessageFormat } from "intl-messageformat";
import catalog from "./locales/en.json";
import type { MessageKey, MessageValues } from "./locales/message-types";

export type { MessageKey, MessageValues };

/** What a call must pass when its key is one of several: the values of each of them. */
type Every<Values> = (Values extends unknown ? (values: Values) => void : never) extends (
  values: infer All,
) => void
  ? All
  : never;

export interface Translate {
  (key: MessageKey): string;
  <Key extends keyof MessageValues>(key: Key, values: Every<MessageValues[Key]>): string;
}

type CatalogBranch = { [name: string]: string | CatalogBranch };

/** A key that the catalog lacks stands for itself. */
function textOf(key: string): string {
  let found: string | CatalogBranch | undefined = catalog;
  for (const name of key.split(".")) found = typeof found === "object" ? found[name] : undefined;
  // A key that stops at a branch of the catalog gives itself too.
  return typeof found === "string" ? found : key;
}

const compiled = new Map<string, IntlMessageFormat>();

const t: Translate = (key: string, values?: Record<string, string | number>) => {
  // Nothing is parsed here, so braces in the text stay as they are.
  if (!values) return textOf(key);
  let message = compiled.get(key);
  if (!message) {
    // With ignoreTag, "<b>" in a message is plain text and needs no handler.
    message = new IntlMessageFormat(textOf(key), "en", undefined, { ignoreTag: true });
    compiled.set(key, message);
  }
  return String(message.format(values));
};

export const i18n = { language: "en", t };

/**
 * Shared by all callers, so its identity is stable between renders.
 */
const translation = { t, i18n };

export const useTranslation = () => translation;
