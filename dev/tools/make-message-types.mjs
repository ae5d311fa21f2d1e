/**
 * Writes the types of the message catalog, so that a misspelt key or a forgotten value doesn't
 * compile. With --check it writes nothing and fails when the types no longer fit the catalog.
 */
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import {
  isArgumentElement,
  isNumberElement,
  isPluralElement,
  parse,
} from "@formatjs/icu-messageformat-parser";
import { root } from "./setup.mjs";

const target = "lib/i18n/locales/message-types.ts";

/** Every message of a part of the catalog, as [key, text]. */
const messagesIn = (branch, path = "") =>
  Object.entries(branch).flatMap(([name, value]) =>
    typeof value === "string" ? [[path + name, value]] : messagesIn(value, `${path}${name}.`),
  );

/** The type of each value that a message takes, by the value's name. */
function valueTypes(elements, types = {}) {
  for (const element of elements) {
    if (isPluralElement(element) || isNumberElement(element)) types[element.value] = "number";
    if (isArgumentElement(element)) types[element.value] ??= "string | number";
    for (const branch of Object.values(element.options ?? {})) valueTypes(branch.value, types);
  }
  return types;
}

const plain = [];
const withValues = [];
const catalog = JSON.parse(readFileSync(join(root, "lib/i18n/locales/en.json"), "utf8"));
for (const [key, text] of messagesIn(catalog)) {
  const types = Object.entries(valueTypes(parse(text, { ignoreTag: true })));
  if (types.length === 0) plain.push(`  | "${key}"`);
  else withValues.push(`  "${key}": { ${types.map((pair) => pair.join(": ")).join("; ")} };`);
}

const source = `// Made from en.json by npm run fix.

/** A message that takes no values. */
export type MessageKey =
${plain.join("\n")};

/** The values of every other message. */
export interface MessageValues {
${withValues.join("\n")}
}
`;

if (!process.argv.includes("--check")) {
  writeFileSync(join(root, target), source);
} else if (readFileSync(join(root, target), "utf8") !== source) {
  console.error(`${target} is out of date: npm run fix renews it.`);
  process.exitCode = 1;
}
