import { messageFromApiError } from "@/lib/api";
import type { Translate } from "@/lib/i18n";

/** Tells staff what to do when the platform's records can't be written for want of a name. */
export const namingMissingName = <Answer>(work: Promise<Answer>, t: Translate) =>
  explained(
    work,
    (error) => error instanceof Error && error.message === "MISSING_RESTAURANT_NAME",
    t("suite.restaurant.settings.needName"),
  );

/** The platform's refusal to leave a restaurant without an admin says nothing of the way out. */
export const advisingLastAdmin = <Answer>(work: Promise<Answer>, advice: string, t: Translate) =>
  explained(work, (error) => /last restaurant admin/i.test(messageFromApiError(error, t)), advice);

const explained = <Answer>(
  work: Promise<Answer>,
  isMeant: (error: unknown) => boolean,
  text: string,
) =>
  work.catch((error: unknown) => {
    throw isMeant(error) ? new Error(text) : error;
  });
