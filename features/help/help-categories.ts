import type { MessageKey, Translate } from "@/lib/i18n";

/** How many questions each category answers. */
export const HELP_ARTICLE_COUNTS = {
  gettingStarted: 3,
  orders: 3,
  menu: 3,
  payments: 3,
  account: 3,
} as const;

export type HelpCategory = keyof typeof HELP_ARTICLE_COUNTS;

/** In the order in which they are listed. */
export const HELP_CATEGORIES = Object.keys(HELP_ARTICLE_COUNTS) as HelpCategory[];

export const isHelpCategory = (value: unknown): value is HelpCategory =>
  HELP_CATEGORIES.includes(value as HelpCategory);

/** The questions of a category with their answers. */
export const helpArticles = (category: HelpCategory) =>
  Array.from({ length: HELP_ARTICLE_COUNTS[category] }, (_, place) => ({
    question: `suite.restaurant.help.faq.${category}.q${place + 1}` as MessageKey,
    answer: `suite.restaurant.help.faq.${category}.a${place + 1}` as MessageKey,
  }));

/** The categories whose title or questions hold the text; all for a blank one. */
export function searchHelp(text: string, t: Translate): HelpCategory[] {
  const wanted = text.trim().toLowerCase();
  return HELP_CATEGORIES.filter((category) =>
    [
      t(`suite.restaurant.help.categories.${category}`),
      ...helpArticles(category).map(({ question }) => t(question)),
    ].some((each) => each.toLowerCase().includes(wanted)),
  );
}
