/*
 * Shows a card in two parts: the signed-in person's role and phone number above the divider, the
 * restaurant's name below it. The role and the phone come from the session store, the names from
 * the kitchen context, and the card changes neither. Where a phone number or a readable name is
 * missing, a translated text takes its place. The screen that places the card can pass it an outer
 * style.
 */
import { SuiteDivider, SuiteIconTile, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { mapRoleKey } from "@/features/settings/staff-rows";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { SettingsCard } from "@/kit/settings";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { readText } from "@/lib/json";
import { type KitchenState, useKitchenContext } from "@/lib/kitchen";
import { AccountGlyph } from "./account-glyph";

/** Who is signed in, and for which restaurant. */
export function IdentityCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const { colors, fonts, radius, shadow, space } = useSuiteTheme();
  // The selector takes the session alone, so other changes in the store don't redraw the card. The
  // session is null when nobody is signed in, hence the optional reads below.
  const session = useSessionStore((store) => store.session);
  const restaurant = restaurantName(useKitchenContext());
  // The result of mapRoleKey becomes the last part of a translation key, so each of its answers
  // needs a text in the catalog. The upper part of the card is one element for screen readers,
  // which hear this role and then the phone number.
  const role = t(`suite.restaurant.settings.${mapRoleKey(session?.role)}`);
  return (
    <SettingsCard tinted style={style}>
      <View
        accessible
        accessibilityLabel={session?.phone ? `${role}, ${session.phone}` : role}
        style={{ flexDirection: "row", alignItems: "center", gap: space[16] }}
      >
        <View
          aria-hidden
          style={[
            {
              width: 64,
              height: 64,
              alignItems: "center",
              justifyContent: "center",
              borderRadius: radius.avatar,
              borderWidth: 1.5,
              borderColor: colors.border,
              backgroundColor: colors.card,
            },
            shadow.card,
          ]}
        >
          <AccountGlyph name="person" size={26} color={colors.primary} />
        </View>
        <View style={{ flex: 1 }}>
          <SuiteText
            variant="heading"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.78}
          >
            {role}
          </SuiteText>
          <SuiteText
            tone="inkSecondary"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.82}
          >
            {session?.phone || t("suite.restaurant.settings.dash")}
          </SuiteText>
        </View>
      </View>
      <SuiteDivider />
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <SuiteIconTile side={32} radius={radius.md} color={colors.actionSecondary}>
          <SettingsIcon name="mapPin" size={14} color={colors.primary} />
        </SuiteIconTile>
        <View style={{ flex: 1 }}>
          <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
            {t("suite.restaurant.account.restaurant")}
          </SuiteText>
          <SuiteText numberOfLines={2} style={{ fontFamily: fonts.bodySemi }}>
            {restaurant ?? t("suite.restaurant.ops.restaurantFallback")}
          </SuiteText>
        </View>
      </View>
    </SettingsCard>
  );
}

/**
 * The first readable name wins: the business name, then the brand, then the branch. A business
 * name that comes as the number 1847 shows as "1847". If none of the three can be read, the result
 * is undefined and the card shows its fallback.
 */
const restaurantName = ({ profile, brandName, branchName }: KitchenState) =>
  [profile?.businessName, brandName, branchName]
    // The profile comes as the platform sends it.
    .map(readText)
    .find(Boolean);
