/*
 * Prints a sample line in each type variant, one line in italics, and a shelf of tones that each
 * spell their own name.
 */
import { SuiteText } from "../text/suite-text";
import { type SuiteTypeVariant, suiteType } from "../theme/tokens";
import { Shelf } from "./section";

const TONES = ["ink", "inkMuted", "inkSubtle", "primary", "gold", "success", "danger"] as const;

/**
 * The variants are read from the tokens, so a new one turns up by itself. The tones come from the
 * list above and have to be added by hand.
 */
export function Texts() {
  return (
    <>
      {(Object.keys(suiteType) as SuiteTypeVariant[]).map((variant) => (
        <SuiteText key={variant} variant={variant}>
          {`${variant}: 12 orders waiting`}
        </SuiteText>
      ))}
      <SuiteText variant="displaySm" italic>
        Slow food, quick kitchen
      </SuiteText>
      <Shelf>
        {TONES.map((tone) => (
          <SuiteText key={tone} tone={tone}>
            {tone}
          </SuiteText>
        ))}
      </Shelf>
    </>
  );
}
