/*
 * Draws how long ago an order was created, worked out inside the clock hook so that the label can
 * change without new props.
 */
import { SuiteText } from "@tamzo/suite-ui";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import { relativeTimeLabel } from "./relative-time-label";

export function OrderAge({ createdAt }: { createdAt: string | undefined }) {
  const { t } = useTranslation();
  return (
    <SuiteText variant="caption" tone="inkSubtle">
      {useByTheClock(() => relativeTimeLabel(createdAt, t))}
    </SuiteText>
  );
}
