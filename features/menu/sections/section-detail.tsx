/*
 * Shows the name of a section, the number of its dishes and a row for each dish, with buttons to
 * edit the section and to add a dish. The section comes from the parent, and editing goes back
 * there through onEdit. Adding a dish and opening one are navigation, which starts here. A section
 * without dishes gets an empty state that offers the same way to add one.
 */
import {
  SuiteBadge,
  SuiteButton,
  SuiteEmptyState,
  SuiteListRow,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { ScrollView, View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { menuItemHref } from "@/navigation/routes";
import { DishPhoto } from "../dish-photo";
import { type MenuItem, moneyLabel } from "../model";
import type { EditableSection } from "../use-menu-catalog";
import { useAddDish } from "./use-add-dish";

/**
 * busy disables the two buttons of the heading. The rows of the dishes can be opened all the same.
 */
type SectionDetailProps = { section: EditableSection; busy: boolean; onEdit: () => void };

/** The dishes of one section, beside the list of all. */
export function SectionDetail({ section, busy, onEdit }: SectionDetailProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { id, name, items } = section;
  // Both places that offer a new dish share this one function. It returns to the form of a new
  // dish if one waits lower in the stack, and opens a form otherwise.
  const addDish = useAddDish(id);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        gap: space[12],
        paddingHorizontal: space[4],
        paddingTop: space[12],
        paddingBottom: space[24],
      }}
    >
      <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[8] }}>
        <View style={{ flex: 1, minWidth: 160 }}>
          <SuiteText variant="title" accessibilityRole="header" aria-level={2}>
            {name}
          </SuiteText>
          <SuiteText variant="caption" tone="inkMuted">
            {t("suite.restaurant.menu.itemsListed", { count: items.length })}
          </SuiteText>
        </View>
        <SuiteButton
          label={t("suite.restaurant.menu.edit")}
          variant="secondary"
          size="sm"
          disabled={busy}
          onPress={onEdit}
        />
        <SuiteButton
          label={t("suite.restaurant.menu.addItem")}
          size="sm"
          disabled={busy}
          onPress={addDish}
        />
      </View>
      {items.map((item) => (
        <DishOfSection key={item.id} item={item} />
      ))}
      {items.length === 0 && (
        <SuiteEmptyState
          compact
          iconName="bag"
          title={t("suite.restaurant.menu.emptyFilterTitle")}
          body={t("suite.restaurant.menu.emptyFilterBody")}
          actionLabel={t("suite.restaurant.menu.addItem")}
          onAction={addDish}
        />
      )}
    </ScrollView>
  );
}

/**
 * One dish as a row. Pressing it opens the form of that dish by its id.
 */
function DishOfSection({ item }: { item: MenuItem }) {
  const { t } = useTranslation();
  const router = useRouter();
  // The market decides how a price is written, while the currency is the dish's own.
  const locale = useMarketSnapshot((market) => market.locale);
  const price = moneyLabel(item.pricePence, item.currency, locale);
  // The badge and the spoken label use the same text, so whether a dish is available is not told
  // by colour alone.
  const status = item.available
    ? t("menuBuilder.available")
    : t("suite.restaurant.menu.unavailable");
  // The label joins name, price and status in this order, since the badge and the price are
  // separate pieces on the screen.
  return (
    <SuiteListRow
      title={item.name}
      subtitle={price}
      leading={
        <DishPhoto url={item.photoUrl} size={56} label={t("suite.restaurant.menu.photoA11y")} />
      }
      trailing={<SuiteBadge tone={item.available ? "success" : "danger"} label={status} />}
      accessibilityLabel={`${item.name}. ${price}. ${status}`}
      onPress={() => router.navigate(menuItemHref(item.id))}
    />
  );
}
