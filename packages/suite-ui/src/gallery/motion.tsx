/*
 * Shows the animated components, some running by themselves and some driven by a choice. The
 * selected period is kept as a position in a list, and that one number sets the active chip, the
 * active dot, the swapped text and the direction of the swap.
 */
import { useState } from "react";
import { SuiteChip } from "../cards/suite-chip";
import { SuiteBreathe } from "../motion/suite-breathe";
import { SuiteEnter } from "../motion/suite-enter";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuiteSwap } from "../motion/suite-swap";
import { useSuiteSwapDirection } from "../motion/swap-direction";
import { SuiteDot } from "../other-apps/suite-dot";
import { SuiteKenBurns } from "../other-apps/suite-ken-burns";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { Shelf } from "./section";

/**
 * The order matters: positions in this list are compared and used as the swap key, and the names
 * serve as React keys, so they must be unique.
 */
const PERIODS = ["Today", "This week", "This month"];

export function Motion() {
  // Starts at 0, "Today". Pressing "This month" stores 2, which makes the third dot active and
  // swaps in PERIODS[2].
  const [period, setPeriod] = useState(0);
  // Called on each draw with the current position, so that the direction handed to the swap
  // belongs to the same period as its key.
  const direction = useSuiteSwapDirection(period);
  return (
    <>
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
    </>
  );
}
