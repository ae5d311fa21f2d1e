/*
 * Renders a link that opens a sheet with one line per role and a button to close it. RoleSummary
 * alone holds whether the sheet is open, translates the keys in ROLES while rendering and gives
 * the finished texts to PermLine.
 */
import { SuiteButton, SuitePressable, SuiteSheet, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { type MessageKey, useTranslation } from "@/lib/i18n";

/**
 * Holds message keys, not texts, so the lines follow the language in use at each render. The order
 * here is the order on the sheet, and role is also the React key of its line, so it must not occur
 * twice.
 */
const ROLES: { role: MessageKey; body: MessageKey }[] = [
  { role: "suite.restaurant.settings.owner", body: "suite.restaurant.settings.ownerPermBody" },
  { role: "suite.restaurant.settings.staffRole", body: "suite.restaurant.settings.staffPermBody" },
  {
    role: "suite.restaurant.settings.reception",
    body: "suite.restaurant.settings.receptionPermBody",
  },
];

/** A link to what each role may do. */
export function RoleSummary() {
  const { t } = useTranslation();
  const { control, fonts, space } = useSuiteTheme();
  // The sheet shows only what this says: its own onClose and the button below must both set it to
  // false.
  const [isOpen, setOpen] = useState(false);
  const link = t("suite.restaurant.settings.rolesLink");
  return (
    <>
      <SuitePressable
        accessibilityLabel={link}
        onPress={() => setOpen(true)}
        style={{
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "center",
          gap: space[8],
          width: "100%",
          minHeight: control.touch,
        }}
      >
        <SuiteText
          tone="primary"
          numberOfLines={2}
          style={{ flexShrink: 1, fontFamily: fonts.bodyBold }}
        >
          {link}
        </SuiteText>
        <SettingsIcon name="arrowRight" size={12} />
      </SuitePressable>
      <SuiteSheet
        visible={isOpen}
        title={t("suite.restaurant.settings.permissions")}
        onClose={() => setOpen(false)}
      >
        <View style={{ gap: space[8] }}>
          {ROLES.map(({ role, body }) => (
            <PermLine key={role} role={t(role)} body={t(body)} />
          ))}
        </View>
        <SuiteButton
          label={t("suite.restaurant.settings.done")}
          variant="ghost"
          fullWidth
          onPress={() => setOpen(false)}
        />
      </SuiteSheet>
    </>
  );
}

/**
 * Expects texts that are already translated. Role and body share one text, as in "• Staff: Orders,
 * menu, hours, and payouts", so the limit of four lines counts for both together.
 */
const PermLine = ({ role, body }: { role: string; body: string }) => (
  <SuiteText variant="caption" tone="inkSecondary" numberOfLines={4}>
    {`• ${role}: ${body}`}
  </SuiteText>
);
