/*
 * Draws one colleague with initials, name, badges, contacts and status, and a button for more
 * actions if the caller passes a handler. The role and the status come in as finished labels, so
 * the card decides nothing about rights or groups; it only reads from the member whether to mark
 * an owner or the user's own account.
 */
import {
  SuiteAvatar,
  SuiteBadge,
  SuitePressable,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { SettingsCard } from "@/kit/settings";
import { spokenDetails } from "@/kit/spoken-details";
import { useTranslation } from "@/lib/i18n";
import { type StaffMember, staffInitials } from "../staff-rows";

type StaffCardProps = {
  member: StaffMember;
  roleLabel: string;
  statusLabel: string;
  /**
   * Leaving this out removes the button, which is how the caller shows that this colleague can't
   * be changed.
   */
  onMore?: () => void;
};

export function StaffCard({ member, roleLabel, statusLabel, onMore }: StaffCardProps) {
  const { t } = useTranslation();
  // The button is a full control.touch square around an icon of 16. Its negative right margin
  // takes back the padding of the card by space[12], so the larger press area doesn't push the
  // icon as far inwards.
  const { control, fonts, space } = useSuiteTheme();
  // Name and contacts pass their limit of two through this function, whereas the status keeps a
  // fixed two.
  const lineLimit = useSuiteLineLimit();
  // Email and phone are drawn only where they aren't empty, so a colleague with neither gets no
  // blank line. Each contact is also the React key of its line. The name goes into the button's
  // spoken details too, because its label is the same on each card.
  const { name, owner, you, email, phone } = member;
  return (
    <SettingsCard>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <SuiteAvatar decorative size={40} initials={staffInitials(name)} />
        <View style={{ flex: 1, gap: space[4] }}>
          <View
            style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[8] }}
          >
            <SuiteText
              accessibilityRole="header"
              aria-level={3}
              numberOfLines={lineLimit(2)}
              style={{ flexShrink: 1, minWidth: 0, fontFamily: fonts.bodyBold }}
            >
              {name}
            </SuiteText>
            <SuiteBadge label={roleLabel} tone={owner ? "primary" : "neutral"} />
            {you && <SuiteBadge label={t("suite.restaurant.settings.you")} tone="success" />}
          </View>
          {[email, phone].filter(Boolean).map((contact) => (
            <SuiteText key={contact} variant="caption" numberOfLines={lineLimit(2)}>
              {contact}
            </SuiteText>
          ))}
          <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
            {statusLabel}
          </SuiteText>
        </View>
        {onMore && (
          <SuitePressable
            accessibilityLabel={t("suite.restaurant.settings.staffActions")}
            {...spokenDetails(name)}
            onPress={onMore}
            style={{
              width: control.touch,
              height: control.touch,
              alignItems: "center",
              justifyContent: "center",
              marginRight: -space[12],
            }}
          >
            <SettingsIcon name="moreVertical" size={16} />
          </SuitePressable>
        )}
      </View>
    </SettingsCard>
  );
}
