/*
 * Shows a centred note for a list without orders, with a button when the caller can take staff to
 * the restaurant's status.
 */
import { SuiteEmptyState, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { EdgeIcon } from "@/kit/icons/edge-icon";
import { useTranslation } from "@/lib/i18n";

export type OrdersEmptyProps = {
  /**
   * Falls back to the general title for an empty queue; a missing body has no such fallback.
   */
  title?: string;
  body?: string;
  /** Takes staff to where they can open the restaurant. */
  onCheckStatus?: () => void;
  /**
   * Grows to fill the parent's free height, which centres the note in it.
   */
  fill?: boolean;
};

export function OrdersEmpty({ title, body, onCheckStatus, fill = false }: OrdersEmptyProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  return (
    <View style={{ flexGrow: fill ? 1 : 0, justifyContent: "center", paddingVertical: space[24] }}>
      <SuiteEmptyState
        compact
        icon={<EdgeIcon name="chefHat" size={24} />}
        title={title ?? t("suite.restaurant.edge.emptyTitle")}
        body={body}
        actionLabel={onCheckStatus && t("suite.restaurant.edge.checkStatus")}
        onAction={onCheckStatus}
      />
    </View>
  );
}
