/*
 * Sets the header components next to each other in their variants: with and without a back button,
 * subtitle, trailing button or action. It holds no state.
 */
import { SuiteBadge } from "../cards/suite-badge";
import { SuiteIconButton } from "../headers/suite-icon-button";
import { SuiteScreenHeader } from "../headers/suite-screen-header";
import { SuiteSectionHeader } from "../headers/suite-section-header";
import { SuiteGlyph } from "../text/suite-glyph";

/**
 * The empty handlers are there to have the back buttons and actions drawn, not to do anything. The
 * long title is sample text for checking how a header wraps and cuts off.
 */
export function Headers() {
  return (
    <>
      <SuiteScreenHeader title="Orders" />
      <SuiteScreenHeader
        title="Order 1042"
        subtitle="Placed at 18:20"
        onBack={() => {}}
        trailing={
          <SuiteIconButton variant="plain" accessibilityLabel="Help">
            <SuiteGlyph name="chat" size={20} />
          </SuiteIconButton>
        }
      />
      <SuiteScreenHeader
        title="A title so long that it needs a second line, and is then cut short where that ends too"
        onBack={() => {}}
        backVariant="white"
      />
      <SuiteSectionHeader title="Today" actionLabel="See all" onAction={() => {}} />
      <SuiteSectionHeader
        size="title"
        title="Dishes that sold best in the last four weeks"
        actionEmphasis="compact"
        actionLabel="Change the period"
        onAction={() => {}}
      />
      <SuiteSectionHeader size="lg" title="Reviews" />
      <SuiteBadge label="18 new" />
    </>
  );
}
