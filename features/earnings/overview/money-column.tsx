/*
 * Frames a list of amounts with a title and a button for more rows. It holds no state: the caller
 * passes the rows as children, says whether there are more, and extends the list when onMore is
 * called.
 */
import { SuiteButton, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { useTranslation } from "@/lib/i18n";

type MoneyColumnProps = {
  title: string;
  hasMore: boolean;
  /**
   * Seen only while hasMore holds, because the button that shows it is otherwise gone.
   */
  isExtending: boolean;
  onMore: () => void;
  children: ReactNode;
};

/** A list of amounts that grows on request. */
export function MoneyColumn({ title, hasMore, isExtending, onMore, children }: MoneyColumnProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  return (
    <View style={{ gap: space[8] }}>
      <OpsSectionTitle>{title}</OpsSectionTitle>
      {children}
      {hasMore && (
        <SuiteButton
          size="sm"
          variant="secondary"
          label={t("suite.restaurant.earnings.loadMore")}
          loading={isExtending}
          onPress={onMore}
          style={{ alignSelf: "center" }}
        />
      )}
    </View>
  );
}
