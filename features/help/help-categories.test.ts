/*
 * Checks the help search and that the article counts agree with the texts in the catalog.
 */
import { i18n } from "@/lib/i18n";
import { HELP_CATEGORIES, helpArticles, isHelpCategory, searchHelp } from "./help-categories";

test.each([
  ["  ", HELP_CATEGORIES],
  ["ALLERGENS", ["menu"]],
  ["payouts", ["payments"]],
  // Only an answer holds it.
  ["Google", []],
])("the search for %j finds %j", (text, categories) => {
  expect(searchHelp(text, i18n.t)).toEqual(categories);
});

test("every question of the catalog is listed with its answer", () => {
  for (const category of HELP_CATEGORIES) {
    for (const { question, answer } of helpArticles(category)) {
      // A missing text is expected to come back as its own key, so raising a count without adding
      // texts fails here.
      expect(i18n.t(question)).not.toBe(question);
      expect(i18n.t(answer)).not.toBe(answer);
    }
  }
  expect(isHelpCategory("Orders")).toBe(false);
});
