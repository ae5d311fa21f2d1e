import { SuiteEmptyState, SuiteScreen } from "@tamzo/suite-ui";
import { type MessageKey, useTranslation } from "@/lib/i18n";

/** Keeps the place of a tab that has no screen yet. */
export function ComingTab({ title }: { title: MessageKey }) {
  const { t } = useTranslation();
  return (
    <SuiteScreen tabInset contentStyle={{ flexGrow: 1, justifyContent: "center" }}>
      <SuiteEmptyState tone="neutral" title={t(title)} />
    </SuiteScreen>
  );
}
