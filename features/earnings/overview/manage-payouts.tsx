import { SuiteIconButton, SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { TabIcon } from "@/kit/icons/tab-icon";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";

/** The way to the payout account: a link, or an icon where a link has no room. */
export function ManagePayouts({ isNarrow = false }: { isNarrow?: boolean }) {
  const { t } = useTranslation();
  const { colors, control, space } = useSuiteTheme();
  const router = useRouter();
  const label = t("suite.restaurant.earnings.managePayouts");
  const open = () => router.navigate(routes.earningsSetup);
  if (isNarrow) {
    return (
      <SuiteIconButton shape="circle" elevated={false} accessibilityLabel={label} onPress={open}>
        <TabIcon name="settings" size={20} color={colors.primary} />
      </SuiteIconButton>
    );
  }
  return (
    <SuitePressable
      accessibilityRole="link"
      accessibilityLabel={label}
      onPress={open}
      style={{
        alignSelf: "flex-start",
        minHeight: control.touch,
        justifyContent: "center",
        // What can be pressed reaches into the card's edge, so that the text ends where it should.
        marginBottom: -space[12],
      }}
    >
      <SuiteText variant="label" tone="primary" style={{ textDecorationLine: "underline" }}>
        {label}
      </SuiteText>
    </SuitePressable>
  );
}
