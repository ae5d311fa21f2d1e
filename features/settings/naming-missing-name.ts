import type { Translate } from "@/lib/i18n";

/** Tells staff what to do when the platform's records can't be written for want of a name. */
export const namingMissingName = <Answer>(work: Promise<Answer>, t: Translate) =>
  work.catch((error: unknown) => {
    if (error instanceof Error && error.message === "MISSING_RESTAURANT_NAME") {
      throw new Error(t("suite.restaurant.settings.needName"));
    }
    throw error;
  });
