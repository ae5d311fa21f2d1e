/*
 * Lists the links from the settings hub to other screens, as two cards of rows. LinkGroups cuts
 * one fixed list in two, SettingsLinkGroup translates the labels and navigates, and SettingsLink
 * draws a single row. The groups are returned as a bare array, so they become direct children of
 * the caller's wrapping row and take their width from groupStyle.
 */
import { SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View, type ViewStyle } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { SettingsCard } from "@/kit/settings";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";

/**
 * The order here is the order on screen, and it decides which card a link falls into. The
 * addresses also serve as React keys, so each may occur once.
 */
const LINKS: { label: MessageKey; address: string }[] = [
  { label: "suite.restaurant.settings.reviews", address: routes.reviews },
  { label: "suite.restaurant.settings.notifications", address: routes.notifications },
  { label: "suite.restaurant.settings.payments", address: routes.earnings },
  { label: "suite.restaurant.settings.legal", address: routes.legal },
  { label: "suite.restaurant.settings.alertPreferences", address: routes.notificationSettings },
  { label: "suite.restaurant.help.title", address: routes.help },
  { label: "suite.restaurant.promos.title", address: routes.promotions },
  { label: "suite.restaurant.zones.title", address: routes.deliveryZones },
  { label: "suite.restaurant.edge.settingsPrinter", address: routes.printer },
  { label: "suite.restaurant.branch.title", address: routes.branch },
  { label: "suite.restaurant.account.title", address: routes.account },
];

type LinkGroupsProps = { isWide: boolean; groupStyle: ViewStyle };

export function LinkGroups({ isWide, groupStyle }: LinkGroupsProps) {
  // Side by side the two are as even as they can be.
  const first = isWide ? Math.ceil(LINKS.length / 2) : 4;
  // The eleven links split into six and five when wide, and into four and seven in one column.
  // Each card is keyed by its first address, so a change of width keeps the first card and mounts
  // the second anew.
  return [LINKS.slice(0, first), LINKS.slice(first)].map((links) => (
    <View key={links[0]?.address} style={groupStyle}>
      <SettingsLinkGroup links={links} />
    </View>
  ));
}

/**
 * The card has no padding or gap, which lets the rows reach its edges; as they paint their own
 * background, overflow is hidden to keep them inside its outline.
 */
function SettingsLinkGroup({ links }: { links: typeof LINKS }) {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  const router = useRouter();
  return (
    <SettingsCard padding={0} gap={0} style={{ borderColor: colors.border, overflow: "hidden" }}>
      {links.map(({ label, address }, index) => (
        <SettingsLink
          key={address}
          label={t(label)}
          divided={index > 0}
          onPress={() => router.navigate(address)}
        />
      ))}
    </SettingsCard>
  );
}

/**
 * divided is false for the first row, so lines appear between rows and not along the top of the
 * card.
 */
type SettingsLinkProps = { label: string; divided: boolean; onPress: () => void };

function SettingsLink({ label, divided, onPress }: SettingsLinkProps) {
  // The row's minimum height builds on the theme's touch size, and a label of two lines can make
  // it taller. The arrow is hidden from screen readers, as the label already names the row.
  const { colors, control, fonts, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={label}
      haptic="selection"
      onPress={onPress}
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: control.touch + 8,
        paddingHorizontal: space[16],
        paddingVertical: space[8],
        backgroundColor: colors.card,
        borderTopWidth: divided ? 1 : 0,
        borderColor: colors.border,
      }}
    >
      <SuiteText numberOfLines={2} style={{ flex: 1, fontFamily: fonts.bodySemi }}>
        {label}
      </SuiteText>
      <View
        aria-hidden
        style={{ width: 24, height: 24, alignItems: "center", justifyContent: "center" }}
      >
        <SettingsIcon name="chevronRight" size={14} color={colors.inkSubtle} />
      </View>
    </SuitePressable>
  );
}
