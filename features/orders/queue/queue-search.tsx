/*
 * Draws the button that opens and closes the order search, and the field to type in. One value
 * from the caller tells both whether the field is open and what it holds. Neither component keeps
 * a copy; each passes the next value to onChange.
 */
import { SuitePressable, SuiteSearchField, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";

/** What staff search for; null while the field is closed. */
export type Search = string | null;

type SearchToggleProps = { search: Search; onChange: (search: Search) => void };

export function SearchToggle({ search, onChange }: SearchToggleProps) {
  const { t } = useTranslation();
  const { colors, control, space } = useSuiteTheme();
  // Only null means closed; the field counts as open whatever its text is.
  const isOpen = search !== null;
  const label = isOpen ? t("suite.restaurant.ops.closeSearch") : t("suite.restaurant.ops.search");
  // A press while open passes null, so the typed text goes together with the field.
  return (
    <SuitePressable
      accessibilityLabel={label}
      accessibilityState={{ selected: isOpen }}
      haptic="selection"
      onPress={() => onChange(isOpen ? null : "")}
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "flex-end",
        gap: space[8],
        maxWidth: "45%",
        minHeight: control.touch,
        paddingLeft: space[12],
      }}
    >
      <OpsIcon name="search" size={16} color={colors.inkSubtle} />
      <SuiteText tone="inkSubtle" numberOfLines={2} style={{ flexShrink: 1 }}>
        {label}
      </SuiteText>
    </SuitePressable>
  );
}

type QueueSearchFieldProps = {
  /**
   * Typed without null, so a caller has to rule out the closed state before it draws the field.
   */
  search: string;
  onChange: (search: string) => void;
  loading: boolean;
};

export function QueueSearchField({ search, onChange, loading }: QueueSearchFieldProps) {
  const { t } = useTranslation();
  return (
    <SuiteSearchField
      autoFocus
      value={search}
      onChangeText={onChange}
      placeholder={t("suite.restaurant.ops.searchPlaceholder")}
      clearLabel={t("common.clear")}
      loading={loading}
    />
  );
}
