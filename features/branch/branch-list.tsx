import { SuiteGlyph, SuiteListRow, SuiteSkeleton, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";
import type { BranchChoice } from "./branch-choices";

type BranchListProps = {
  branches: BranchChoice[];
  highlightedId: number | undefined;
  hasTwoColumns: boolean;
  disabled: boolean;
  onSelect: (branch: BranchChoice) => void;
};

export function BranchList(props: BranchListProps) {
  const { branches, highlightedId, hasTwoColumns, disabled, onSelect } = props;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={t("suite.restaurant.branch.title")}
      style={[{ gap: space[12] }, hasTwoColumns && inColumns]}
    >
      {branches.map((branch) => {
        const { id, name, address } = branch;
        const isHighlighted = id === highlightedId;
        return (
          <View key={id} style={hasTwoColumns && column}>
            <SuiteListRow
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
          </View>
        );
      })}
      {/* Without it the last of an odd number would take both columns. */}
      {hasTwoColumns && branches.length % 2 === 1 && <View style={column} />}
    </View>
  );
}

export function BranchListPlaceholder({ hasTwoColumns }: { hasTwoColumns: boolean }) {
  const { radius, space } = useSuiteTheme();
  const bone: ReactNode = (
    <View style={hasTwoColumns && column}>
      <SuiteSkeleton tone="strong" height={96} radius={radius.xl} />
    </View>
  );
  return (
    <LoadingGroup style={[{ gap: space[12] }, hasTwoColumns && inColumns]}>
      {bone}
      {bone}
    </LoadingGroup>
  );
}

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

const inColumns: ViewStyle = { flexDirection: "row", flexWrap: "wrap" };
const column: ViewStyle = { flexBasis: "47%", flexGrow: 1 };
