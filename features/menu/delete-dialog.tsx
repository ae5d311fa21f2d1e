/*
 * Asks before a dish, a section or an option is deleted, with the texts picked from one table by
 * kind. The subject both opens the dialog and gives the name in its body, while the remaining
 * props go straight to SuiteConfirmDialog.
 */
import { SuiteConfirmDialog } from "@tamzo/suite-ui";
import { useLastGiven } from "@/kit/use-last-given";
import { useTranslation } from "@/lib/i18n";

type Kind = "dish" | "section" | "option";

type DeleteDialogProps = {
  kind: Kind;
  /** What is to be deleted; undefined while nobody is asked. */
  subject: { name: string } | undefined;
  busy?: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

/**
 * A new Kind doesn't compile until it has its texts here.
 */
const TEXTS = {
  dish: { title: "suite.restaurant.menu.deleteTitle", body: "suite.restaurant.menu.deleteBody" },
  section: {
    title: "suite.restaurant.menu.deleteCategoryTitle",
    body: "suite.restaurant.menu.deleteCategoryBody",
  },
  option: {
    title: "suite.restaurant.menu.removeOptionTitle",
    body: "suite.restaurant.menu.removeOptionBody",
  },
} as const satisfies Record<Kind, unknown>;

/** Asks before a part of the menu goes. */
export function DeleteDialog({ kind, subject, ...dialog }: DeleteDialogProps) {
  const { t } = useTranslation();
  // Only the name comes from here; visible has to follow subject itself, or the dialog would never
  // close.
  const shown = useLastGiven(subject);
  const { title, body } = TEXTS[kind];
  return (
    <SuiteConfirmDialog
      {...dialog}
      destructive
      visible={subject !== undefined}
      title={t(title)}
      body={t(body, { name: shown?.name ?? "" })}
      cancelLabel={t("suite.restaurant.menu.cancel")}
      confirmLabel={t("suite.restaurant.menu.delete")}
    />
  );
}
