/*
 * Puts the team screen together: a searchable list of colleagues and invitations, with the sheets
 * and dialogs that change them. useTeam holds the loaded staff, and the hooks for inviting, access
 * and invitations each get that same object to work on. buildTeamRows turns it into rows at each
 * render, and drawRow picks a card for each kind. Rights are applied here: the cards only draw the
 * buttons they are given handlers for.
 */
import {
  SuiteIconButton,
  SuiteRefreshControl,
  SuiteScreen,
  SuiteSearchField,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { FlatList, Platform, View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { SectionTitle, SettingsBackHeader, SettingsCard } from "@/kit/settings";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { canManageRestaurantTeam } from "@/lib/account/auth";
import { useSessionStore } from "@/lib/account/session";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { mapRoleKey } from "../staff-rows";
import { CancelInvitationDialog } from "./cancel-invitation-dialog";
import { InviteSheet } from "./invite-sheet";
import { PendingCard } from "./pending-card";
import { RoleSummary } from "./role-summary";
import { StaffAccess } from "./staff-access";
import { StaffCard } from "./staff-card";
import { TeamNotices } from "./team-notices";
import { buildTeamRows, type StaffState, type TeamRow } from "./team-rows";
import { useInvitations } from "./use-invitations";
import { useInvite } from "./use-invite";
import { useStaffAccess } from "./use-staff-access";
import { useTeam } from "./use-team";

/**
 * Status labels for the states a staff row can have. The satisfies clause makes the compiler
 * demand an entry for each StaffState, while the const assertion keeps the exact message keys.
 */
const STATES = {
  active: "suite.restaurant.settings.activeNow",
  suspended: "suite.restaurant.settings.statusSuspended",
  restricted: "suite.restaurant.settings.statusRestricted",
} as const satisfies Record<StaffState, string>;

export function TeamScreen() {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const router = useRouter();
  const locale = useMarketSnapshot((market) => market.locale);
  // The selector gives a plain yes or no, so other changes to the session don't redraw the screen.
  // Without a session the role is undefined.
  const isManager = useSessionStore(({ session }) => canManageRestaurantTeam(session?.role));
  // The search filters only the staff loaded so far; it isn't passed to useTeam.
  const [search, setSearch] = useState("");
  const team = useTeam();
  // Inviting and changing access share this one instance, so it has to be made before both and
  // must not be split in two. Invitations get only the team.
  const changes = useOneAtATime();
  const invite = useInvite(team, changes);
  const access = useStaffAccess(team, changes);
  const invitations = useInvitations(team);
  const searchLabel = t("suite.restaurant.settings.teamSearchPlaceholder");

  // Each kind narrows the row's type, so the label, member or state is known in its case. A new
  // kind in TeamRow needs its own case here, or nothing is drawn for it.
  const drawRow = (row: TeamRow) => {
    switch (row.kind) {
      case "heading":
        return (
          // Nearer to its own cards than to those above.
          <View style={{ paddingTop: space[8], marginBottom: -space[4] }}>
            <SectionTitle>{row.label}</SectionTitle>
          </View>
        );
      case "empty":
        return (
          <SettingsCard>
            <SuiteText variant="caption" tone="inkMuted" numberOfLines={3}>
              {row.label}
            </SuiteText>
          </SettingsCard>
        );
      // Others than managers see the same card without its buttons.
      case "pending":
        return (
          <PendingCard member={row.member} invitations={isManager ? invitations : undefined} />
        );
      case "staff": {
        const { member, state } = row;
        // Users can't change their own access here, and an account restricted by anyone but the
        // restaurant's admin can't be changed either. A colleague with the status SUSPENDED and
        // the reason "fraud" therefore has no button, while one with "restaurant_admin" has it.
        const mayChange = isManager && !member.you && state !== "restricted";
        return (
          <StaffCard
            member={member}
            roleLabel={t(`suite.restaurant.settings.${mapRoleKey(member.role)}`)}
            statusLabel={t(STATES[state])}
            onMore={mayChange ? () => access.choose(member) : undefined}
          />
        );
      }
    }
  };

  // The negative margin and the list's padding are both space[12], so the cards keep their place.
  // The header is passed as an element, not as an inline function, which would be a new component
  // at each render and cost the search field its focus. Each kind of reading shows in one place:
  // "opening" in the search field while there is no team, "pulling" in the refresh control and
  // "extending" in TeamNotices. Taps set to "handled" let a button react at the first press while
  // the keyboard is open.
  return (
    <SuiteScreen keyboard contentMaxWidth={760}>
      {/* The shadows of the cards need room inside the scrolling area. */}
      <View style={{ flex: 1, marginHorizontal: -space[12] }}>
        <FlatList
          data={buildTeamRows(team.team, search, locale)}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => drawRow(item)}
          ListHeaderComponent={
            <>
              <SettingsBackHeader
                title={t("suite.restaurant.settings.teamTitle")}
                backLabel={t("suite.restaurant.menu.back")}
                onBack={() => popTo(router, routes.settings)}
                trailing={
                  isManager && (
                    <SuiteIconButton
                      variant="mint"
                      elevated={false}
                      accessibilityLabel={t("suite.restaurant.settings.invite")}
                      onPress={invite.open}
                      style={{ borderRadius: radius.pill }}
                    >
                      <SettingsIcon name="plus" size={18} color={colors.primary} />
                    </SuiteIconButton>
                  )
                }
              />
              <SuiteSearchField
                placeholder={searchLabel}
                clearLabel={t("common.clear")}
                autoCapitalize="none"
                autoCorrect={false}
                loading={team.running === "opening" && !team.team}
                value={search}
                onChangeText={setSearch}
              />
              <TeamNotices team={team} />
            </>
          }
          ListHeaderComponentStyle={{ gap: space[12] }}
          ListFooterComponent={<RoleSummary />}
          refreshControl={
            <SuiteRefreshControl refreshing={team.running === "pulling"} onRefresh={team.pull} />
          }
          initialNumToRender={12}
          maxToRenderPerBatch={12}
          windowSize={7}
          removeClippedSubviews
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
          contentContainerStyle={{
            gap: space[12],
            paddingHorizontal: space[12],
            paddingBottom: space[24],
          }}
        />
      </View>
      <InviteSheet invite={invite} />
      <StaffAccess access={access} />
      <CancelInvitationDialog invitations={invitations} />
    </SuiteScreen>
  );
}
