/*
 * Dresses the suite's search field with translated texts and a muted glyph, and asks for focus as
 * it mounts; the text itself stays with the caller, who gets each change through onChangeText.
 */
import { SuiteSearchField, useSuiteTheme } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import { SearchGlyph } from "./glyphs";

type MenuSearchFieldProps = {
  value: string;
  onChangeText: (text: string) => void;
  editable: boolean;
};

export function MenuSearchField(props: MenuSearchFieldProps) {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  return (
    <SuiteSearchField
      {...props}
      autoFocus
      placeholder={t("suite.restaurant.menu.searchPlaceholder")}
      clearLabel={t("common.clear")}
      leading={<SearchGlyph color={colors.inkMuted} />}
    />
  );
}
