/*
 * Checks that a plain, a regional, an empty and a malformed language all lead to the English
 * address.
 */
import { legalUrl } from "./legal-documents";

test.each(["en", "en-GB", "", "-GB"])("documents have their address in language %j", (language) => {
  expect(legalUrl(language, "terms")).toBe("https://tamzo.example/en/legal/terms");
});
