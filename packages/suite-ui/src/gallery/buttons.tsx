/*
 * Lays out sample buttons for viewing: text buttons by variant and state, then by size, then icon
 * buttons. Nothing here handles a press, and the only input is the theme, for the colour of one
 * glyph.
 */
import { SuiteButton, type SuiteButtonVariant } from "../buttons/suite-button";
import { SuiteIconButton, type SuiteIconButtonVariant } from "../headers/suite-icon-button";
import { SuiteGlyph } from "../text/suite-glyph";
import { useSuiteTheme } from "../theme/theme-context";
import { Shelf } from "./section";

/**
 * The type rejects a wrong name but not a missing one, so a newly added variant has to be listed
 * here by hand to be shown. The same goes for the icon variants.
 */
const VARIANTS: SuiteButtonVariant[] = ["primary", "secondary", "ghost", "destructive"];
const ICON_VARIANTS: SuiteIconButtonVariant[] = ["white", "tinted", "mint", "plain"];

export function Buttons() {
  const { colors } = useSuiteTheme();
  // Each text variant gets a shelf with its resting, loading and disabled states, twelve buttons
  // in all. The icon buttons made from the list have no child and use the variant's name as both
  // key and spoken label.
  return (
    <>
      {VARIANTS.map((variant) => (
        <Shelf key={variant}>
          <SuiteButton label="Accept" variant={variant} />
          <SuiteButton label="Accept" variant={variant} loading />
          <SuiteButton label="Accept" variant={variant} disabled />
        </Shelf>
      ))}
      <Shelf>
        <SuiteButton label="Large" size="lg" shape="pill" />
        <SuiteButton label="Medium" shape="pill" />
        <SuiteButton label="Small" size="sm" shape="pill" />
        <SuiteButton
          label="Add dish"
          variant="secondary"
          leading={<SuiteGlyph name="plus" size={18} />}
        />
      </Shelf>
      <SuiteButton
        fullWidth
        label="Download the statement of all payouts and fees since the restaurant was opened"
        trailing={<SuiteGlyph name="document" size={18} color={colors.onPrimary} />}
      />
      <Shelf>
        {ICON_VARIANTS.map((variant) => (
          <SuiteIconButton key={variant} variant={variant} accessibilityLabel={variant} />
        ))}
        <SuiteIconButton shape="circle" accessibilityLabel="Search">
          <SuiteGlyph name="search" size={20} />
        </SuiteIconButton>
        <SuiteIconButton loading accessibilityLabel="Loading" />
        <SuiteIconButton disabled accessibilityLabel="Disabled" />
      </Shelf>
    </>
  );
}
