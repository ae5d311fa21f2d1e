/*
 * Fills a tab with an empty state made from its name alone: "orders" gives both the icon and the
 * title suite.restaurant.tabs.orders, so a name needs an entry in the catalog.
 */
import { SuiteEmptyState, SuiteScreen, useSuiteTheme } from "@tamzo/suite-ui";
import { TabIcon, type TabIconName } from "@/kit/icons/tab-icon";
import { useTranslation } from "@/lib/i18n";

/** Keeps the place of a tab that has no screen yet. */
export function ComingTab({ name }: { name: TabIconName }) {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  return (
    <SuiteScreen tabInset contentStyle={{ flexGrow: 1, justifyContent: "center" }}>
      <SuiteEmptyState
        tone="neutral"
        icon={<TabIcon name={name} size={24} color={colors.inkMuted} />}
        title={t(`suite.restaurant.tabs.${name}`)}
      />
    </SuiteScreen>
  );
}
