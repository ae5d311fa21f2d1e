/*
 * Draws one help category as a list row that opens the category's FAQ address when pressed. The id
 * alone decides title, article count and target, so a new category needs a message key under
 * help.categories and an entry in HELP_ARTICLE_COUNTS.
 */
import { SuiteIconTile, SuiteListRow, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";
import { helpFaqHref } from "@/navigation/routes";
import { HELP_ARTICLE_COUNTS, type HelpCategory } from "./help-categories";

export function CategoryRow({ id }: { id: HelpCategory }) {
  const { t } = useTranslation();
  const { colors, radius } = useSuiteTheme();
  const router = useRouter();
  return (
    <SuiteListRow
      level
      title={t(`suite.restaurant.help.categories.${id}`)}
      subtitle={t("suite.restaurant.help.articleCount", { count: HELP_ARTICLE_COUNTS[id] })}
      leading={
        <SuiteIconTile side={32} radius={radius.md} color={colors.actionSecondary}>
          <OpsIcon name="bookOpen" size={18} />
        </SuiteIconTile>
      }
      trailing={<OpsIcon name="chevronRight" size={16} color={colors.inkMuted} />}
      onPress={() => router.navigate(helpFaqHref(id))}
    />
  );
}
