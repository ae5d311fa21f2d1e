/*
 * Draws the card of one pending invitation: a contact as its title, a line with the role and the
 * time of inviting, and a badge. PendingCard keeps no state of its own; it passes the member on to
 * PendingActions, which reads from the invitations object what is running and calls back into it
 * to cancel or resend. Cancelling goes through askToCancel, while a resend starts at the press.
 */
import { SuiteButton, SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View, type ViewStyle } from "react-native";
import { PendingBadge, SettingsCard } from "@/kit/settings";
import { spokenDetails } from "@/kit/spoken-details";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { invitedWhen, mapRoleKey, type StaffMember } from "../staff-rows";
import type { Invitations } from "./use-invitations";

type PendingCardProps = {
  member: StaffMember;
  /** Only who manages the team may change an invitation. */
  invitations?: Invitations;
};

/**
 * Without invitations the row of buttons is left out altogether, not drawn disabled.
 */
export function PendingCard({ member, invitations }: PendingCardProps) {
  const { t } = useTranslation();
  const { fonts, radius, space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  // The title takes the first of email, phone and name that isn't empty, so an empty string is
  // passed over just as a missing value is.
  const { email, phone, name, role, createdAt } = member;
  return (
    <SettingsCard radius={radius.xl}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <View style={{ flex: 1, gap: space[4] }}>
          <SuiteText numberOfLines={2} style={{ fontFamily: fonts.bodyBold }}>
            {email || phone || name}
          </SuiteText>
          <SuiteText variant="caption" tone="inkMuted">
            {t("suite.restaurant.settings.pendingLine", {
              role: t(`suite.restaurant.settings.${mapRoleKey(role)}`),
              when: invitedWhen(createdAt, locale, t),
            })}
          </SuiteText>
        </View>
        <PendingBadge label={t("suite.restaurant.settings.pendingBadge")} />
      </View>
      {invitations && <PendingActions member={member} invitations={invitations} />}
    </SettingsCard>
  );
}

/**
 * Required takes the optional mark off invitations; the check in PendingCard makes sure it is
 * there.
 */
function PendingActions({ member, invitations }: Required<PendingCardProps>) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  // For member 7, running is compared with "cancel:7" and "resend:7", so only the button concerned
  // shows loading, while isBusy disables the buttons of each card.
  const { running, isBusy } = invitations;
  const { email, phone, name } = member;
  // Same order as in the card's title, so both speak of the same contact. The button labels are
  // alike on each card and can't tell the invitations apart.
  const whose = spokenDetails(email || phone || name);
  // Two buttons at 46% take 92% of the row and leave the rest for the gap, which two halves of 50%
  // would not, so they would wrap. Below a width of 360 each takes a full row, and flexGrow fills
  // what is left over.
  const half: ViewStyle = {
    flexGrow: 1,
    flexBasis: width >= 360 ? "46%" : "100%",
    alignSelf: "stretch",
    // On most phones both labels then take one line.
    paddingHorizontal: space[8],
  };
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
      <SuiteButton
        {...whose}
        size="sm"
        variant="destructive"
        label={t("suite.restaurant.settings.cancelInvite")}
        // Until the platform's list comes, a new invitation has no number to cancel it by.
        disabled={isBusy || member.id < 0}
        loading={running === `cancel:${member.id}`}
        onPress={() => invitations.askToCancel(member)}
        style={half}
      />
      <SuiteButton
        {...whose}
        size="sm"
        variant="secondary"
        label={t("suite.restaurant.settings.resend")}
        disabled={isBusy}
        loading={running === `resend:${member.id}`}
        // Most answers come sooner than the end of a double tap, which would text two codes.
        pressCooldownMs={1000}
        onPress={() => invitations.resend(member)}
        style={half}
      />
    </View>
  );
}
