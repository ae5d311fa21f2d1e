/*
 * Draws the title bar of an order with its way back to the queue; a compact layout shows the bare
 * number, a wider one puts it into a translated phrase.
 */
import { SuiteScreenHeader, useSuiteLayout } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";

type OrderHeaderProps = { orderNumber: string; backDisabled?: boolean; onBack?: () => void };

export function OrderHeader({ orderNumber, ...back }: OrderHeaderProps) {
  const { t } = useTranslation();
  const { isCompact } = useSuiteLayout();
  return (
    <SuiteScreenHeader
      {...back}
      title={isCompact ? orderNumber : t("suite.restaurant.ops.orderHash", { number: orderNumber })}
      backLabel={t("suite.restaurant.ops.backQueue")}
      backVariant="white"
    />
  );
}
