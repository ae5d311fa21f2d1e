/*
 * Draws the branches as a group of radio rows, and a placeholder for the time before they are
 * known. It holds no selection of its own: the caller says which id is highlighted and whether
 * rows can be pressed, and gets the whole branch back on a press.
 */
import { SuiteGlyph, SuiteListRow, SuiteSkeleton, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { InColumns } from "@/kit/in-columns";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";
import type { BranchChoice } from "./branch-choices";

type BranchListProps = {
  branches: BranchChoice[];
  /**
   * Undefined, or an id that isn't in the list, highlights no row.
   */
  highlightedId: number | undefined;
  disabled: boolean;
  onSelect: (branch: BranchChoice) => void;
};

export function BranchList(props: BranchListProps) {
  const { branches, highlightedId, disabled, onSelect } = props;
  const { t } = useTranslation();
  const rows = branches.map((branch) => {
    const { id, name, address } = branch;
    // Drives the tile, the selected state and the spoken label together, so that what is seen and
    // what is read out agree. The id also serves as the row's key and has to be unique in the
    // list.
    const isHighlighted = id === highlightedId;
    return (
      <SuiteListRow
        key={id}
        level
        title={name}
        subtitle={address}
        leading={<BranchTile isHighlighted={isHighlighted} />}
        selected={isHighlighted}
        disabled={disabled}
        accessibilityRole="radio"
        accessibilityLabel={
          isHighlighted
            ? t("suite.restaurant.branch.selectedA11y", { name })
            : t("suite.restaurant.branch.selectA11y", { name })
        }
        accessibilityHint={address || undefined}
        onPress={() => onSelect(branch)}
      />
    );
  });
  // A single row stays out of the columns. With two or more, InColumns lays them out.
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={t("suite.restaurant.branch.title")}>
      {rows.length > 1 ? <InColumns gap={12}>{rows}</InColumns> : rows}
    </View>
  );
}

export function BranchListPlaceholder() {
  const { radius } = useSuiteTheme();
  // The same element can stand in both places, as React elements are only descriptions; each place
  // gets its own instance.
  const bone = <SuiteSkeleton tone="strong" height={96} radius={radius.xl} />;
  return (
    <LoadingGroup>
      <InColumns gap={12}>
        {bone}
        {bone}
      </InColumns>
    </LoadingGroup>
  );
}

/**
 * Hidden from screen readers, since the row's label already says which kitchen it is and whether
 * it is selected. Highlighting swaps the fill to the card colour and tints the border.
 */
function BranchTile({ isHighlighted }: { isHighlighted: boolean }) {
  const { colors, control, radius } = useSuiteTheme();
  return (
    <View
      aria-hidden
      style={{
        width: control.touch,
        height: control.touch,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.lg,
        borderWidth: 1,
        borderColor: isHighlighted ? colors.primaryTint : colors.border,
        backgroundColor: isHighlighted ? colors.card : colors.primarySurface,
      }}
    >
      <SuiteGlyph name="chefHat" size={20} color={colors.primary} strokeWidth={1.9} />
    </View>
  );
}
