/*
 * Shows an order's age as a small caption; the label is worked out inside the callback given to
 * useByTheClock, not once in the render body.
 */
import { SuiteText } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import { relativeTimeLabel } from "./relative-time-label";
import { useByTheClock } from "./use-by-the-clock";

export function OrderAge({ createdAt }: { createdAt: string | undefined }) {
  const { t } = useTranslation();
  return (
    <SuiteText variant="caption" tone="inkSubtle">
      {useByTheClock(() => relativeTimeLabel(createdAt, t))}
    </SuiteText>
  );
}
