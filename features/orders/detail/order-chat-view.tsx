/*
 * Fills the chat's address with a banner that says chat is unavailable and offers the way to help.
 * The order number from the address decides where both ways out lead.
 */
import { SuiteBanner, SuiteScreen, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useLocalSearchParams, useRouter } from "expo-router";
import { View } from "react-native";
import { OpsHeader } from "@/kit/ops-header";
import { useTranslation } from "@/lib/i18n";
import { firstParam } from "@/navigation/first-param";
import { helpHref, orderHref, popTo, routes } from "@/navigation/routes";

/** Stands where customers could be written to, and leads to help instead. */
export function OrderChatView() {
  const { t } = useTranslation();
  const router = useRouter();
  const { overlayMaxWidth, pageGutter } = useSuiteLayout();
  const { space } = useSuiteTheme();
  // The address can carry the parameter as one string or as a list, so it is reduced to one value.
  // With a number, back pops to that order; without one, it pops to the queue and the banner gets
  // no action label.
  const orderNumber = firstParam(
    useLocalSearchParams<{ orderNumber?: string | string[] }>().orderNumber,
  );
  return (
    <SuiteScreen padded={false} contentMaxWidth={overlayMaxWidth}>
      <OpsHeader
        title={t("suite.restaurant.chat.headerTitle")}
        onBack={() => popTo(router, orderNumber ? orderHref(orderNumber) : routes.orders)}
      />
      <View style={{ paddingHorizontal: pageGutter, paddingTop: space[16] }}>
        <SuiteBanner
          title={t("suite.restaurant.chat.unavailableTitle")}
          body={t("suite.restaurant.chat.unavailableBody")}
          actionLabel={orderNumber && t("suite.restaurant.ops.reportIssue")}
          onAction={() => router.navigate(helpHref(orderNumber))}
        />
      </View>
    </SuiteScreen>
  );
}
