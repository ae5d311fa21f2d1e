/*
 * Shows up to three members of the team in one card that can be pressed as a whole. ActiveStaff
 * picks the members once and uses that choice for the spoken names as well as for the visible
 * lines, so the two can't differ. Each line is drawn by StaffLine; when no one is left, a short
 * text takes their place.
 */
import { SuiteAvatar, SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { SectionTitle, SettingsCard } from "@/kit/settings";
import { spokenDetails } from "@/kit/spoken-details";
import { useTranslation } from "@/lib/i18n";
import { mapRoleKey, type StaffMember, staffInitials } from "../staff-rows";

type ActiveStaffProps = { staff: StaffMember[]; onPress: () => void };

/** The first of the team; the rest is on its own screen. */
export function ActiveStaff({ staff, onPress }: ActiveStaffProps) {
  const { t } = useTranslation();
  // Filters before it cuts, so pending members take up no places: with five members of whom the
  // first two are pending, the last three show.
  const active = staff.filter(({ pending }) => !pending).slice(0, 3);
  return (
    <SuitePressable
      accessibilityLabel={t("suite.restaurant.settings.activeStaff")}
      {...spokenDetails(active.map(({ name }) => name).join(", "))}
      haptic="selection"
      onPress={onPress}
      style={{ flexGrow: 1 }}
    >
      <SettingsCard radius={12} elevated={false} style={{ flexGrow: 1 }}>
        <SectionTitle>{t("suite.restaurant.settings.activeStaff")}</SectionTitle>
        {active.map((member) => (
          <StaffLine key={member.id} member={member} />
        ))}
        {active.length === 0 && (
          <SuiteText variant="caption">{t("suite.restaurant.settings.noStaff")}</SuiteText>
        )}
      </SettingsCard>
    </SuitePressable>
  );
}

/**
 * The avatar is decorative because the name stands beside it. The role goes through mapRoleKey to
 * become part of a translation key, so each key it can return needs a text.
 */
function StaffLine({ member: { name, role, you } }: { member: StaffMember }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
      <SuiteAvatar decorative size={32} initials={staffInitials(name)} />
      <View style={{ flex: 1 }}>
        <SuiteText numberOfLines={2} style={{ fontFamily: fonts.bodyBold }}>
          {you ? t("suite.restaurant.settings.youName", { name }) : name}
        </SuiteText>
        <SuiteText variant="overline" tone="inkMuted">
          {t(`suite.restaurant.settings.${mapRoleKey(role)}`)}
        </SuiteText>
      </View>
    </View>
  );
}
