/*
 * Lists the questions of one help category, which the route names in its parameters, as accordions
 * with the first one open. The category is checked before its articles are looked up, and the same
 * check picks the title. Without a known category the screen keeps the general help title and says
 * that there are no articles.
 */
import {
  SuiteAccordion,
  SuiteScreen,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useLocalSearchParams, useRouter } from "expo-router";
import { ScrollView } from "react-native";
import { OpsHeader } from "@/kit/ops-header";
import { useTranslation } from "@/lib/i18n";
import { firstParam } from "@/navigation/first-param";
import { popTo, routes } from "@/navigation/routes";
import { helpArticles, isHelpCategory } from "./help-categories";

export function RestaurantFaqScreen() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { pageGutter } = useSuiteLayout();
  const router = useRouter();
  const category = firstParam(useLocalSearchParams<{ category?: string | string[] }>().category);
  // The match is exact, case included: "orders" passes, while "Orders" or a missing category leads
  // to the notice. helpArticles must not be reached with an unknown name, as it takes its count by
  // that name.
  const isKnown = isHelpCategory(category);
  return (
    <SuiteScreen padded={false} contentMaxWidth={760}>
      <OpsHeader
        title={t(
          isKnown ? `suite.restaurant.help.categories.${category}` : "suite.restaurant.help.title",
        )}
        onBack={() => popTo(router, routes.help)}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          gap: space[12],
          paddingHorizontal: pageGutter,
          paddingTop: space[12],
          paddingBottom: space[24],
        }}
      >
        {isKnown ? (
          helpArticles(category).map(({ question, answer }, place) => (
            <SuiteAccordion key={question} title={t(question)} defaultExpanded={place === 0}>
              <SuiteText tone="inkMuted">{t(answer)}</SuiteText>
            </SuiteAccordion>
          ))
        ) : (
          <SuiteText tone="inkMuted" numberOfLines={3}>
            {t("suite.restaurant.help.noArticles")}
          </SuiteText>
        )}
      </ScrollView>
    </SuiteScreen>
  );
}
