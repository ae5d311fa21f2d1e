/*
 * Shows the spinners, the looping effects and the animated changes between contents. One index
 * drives the interactive part: a chip sets it, the dots mark it, and the swap uses it both as its
 * key and, through the direction hook, to know which way to move.
 */
import {
  SuiteBreathe,
  SuiteChip,
  SuiteDot,
  SuiteEnter,
  SuiteGlyph,
  SuiteKenBurns,
  SuiteSpinner,
  SuiteSwap,
  SuiteText,
  useSuiteSwapDirection,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { Section, Shelf } from "../section";

/**
 * The names are React keys in three lists, so they must differ.
 */
const PERIODS = ["Today", "This week", "This month"];

export function Motion() {
  // An index and not a name, because the direction hook is given this number. Going from "Today"
  // to "This month" changes it from 0 to 2.
  const [period, setPeriod] = useState(0);
  const direction = useSuiteSwapDirection(period);
  return (
    <Section title="Motion">
      <Shelf>
        <SuiteSpinner size="sm" />
        <SuiteSpinner />
        <SuiteSpinner size="lg" tone="danger" />
        <SuiteBreathe>
          <SuiteGlyph name="bell" size={32} />
        </SuiteBreathe>
        <SuiteKenBurns>
          <SuiteGlyph name="chefHat" size={32} />
        </SuiteKenBurns>
      </Shelf>
      <Shelf>
        {PERIODS.map((name, index) => (
          <SuiteChip
            key={name}
            label={name}
            selected={index === period}
            onPress={() => setPeriod(index)}
          />
        ))}
      </Shelf>
      <Shelf>
        {PERIODS.map((name, index) => (
          <SuiteDot key={name} active={index === period} />
        ))}
      </Shelf>
      <SuiteSwap swapKey={period} direction={direction}>
        <SuiteText variant="heading">{PERIODS[period]}</SuiteText>
      </SuiteSwap>
      {PERIODS.map((name, index) => (
        <SuiteEnter key={name} index={index}>
          <SuiteText>{`${name} rises into place`}</SuiteText>
        </SuiteEnter>
      ))}
    </Section>
  );
}
