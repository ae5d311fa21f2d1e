/*
 * Shows the components for picking a value, with local state behind the ones that respond. The top
 * component holds the cutlery, spice and star choices, while the cooking time lives in a component
 * of its own, so moving it redraws just the steppers and sliders. Fixed values stand beside the
 * live ones to show disabled and read-only looks.
 */
import { useState } from "react";
import { SuiteAccordion } from "../inputs/suite-accordion";
import { SuiteCheckbox } from "../inputs/suite-checkbox";
import { SuiteRadioGroup } from "../inputs/suite-radio-group";
import { SuiteRating } from "../inputs/suite-rating";
import { SuiteStepper } from "../inputs/suite-stepper";
import { SuiteSlider } from "../other-apps/suite-slider";
import { SuiteText } from "../text/suite-text";
import { Shelf } from "./section";

const SPICES = [
  { value: "mild", label: "Mild" },
  { value: "hot", label: "Hot, with the chef's own chilli oil on the side" },
  { value: "fire", label: "Fire", disabled: true },
];

export function Choices() {
  const [hasCutlery, setCutlery] = useState(true);
  const [spice, setSpice] = useState("mild");
  const [stars, setStars] = useState(4);
  return (
    <>
      <SuiteCheckbox label="Send cutlery" checked={hasCutlery} onChange={setCutlery} />
      <SuiteCheckbox label="Alcohol" checked={false} disabled onChange={setCutlery} />
      <SuiteRadioGroup
        accessibilityLabel="How hot"
        options={SPICES}
        value={spice}
        onChange={setSpice}
      />
      <Amounts />
      <SuiteRating interactive value={stars} onChange={setStars} accessibilityLabel="The soup" />
      <SuiteRating value={3.6} accessibilityLabel="3.6 of 5 stars" />
      <SuiteAccordion title="Allergens" defaultExpanded>
        <SuiteText tone="inkMuted">Wheat, soy and sesame.</SuiteText>
      </SuiteAccordion>
      <SuiteAccordion title="Nutrition" disabled />
    </>
  );
}

/**
 * The steppers and sliders share one number, so a change in one shows in the others. Props written
 * after the spread add to the shared set.
 */
function Amounts() {
  const [minutes, setMinutes] = useState(20);
  // From 20, one step up gives 25 and one down gives 15. Both limits are multiples of the step, so
  // 5 and 60 can be reached exactly.
  const amount = { value: minutes, onChange: setMinutes, min: 5, max: 60, step: 5 };
  return (
    <>
      <Shelf>
        <SuiteStepper {...amount} />
        <SuiteStepper {...amount} variant="pill" valueLabel={`${minutes} min`} />
        <SuiteStepper {...amount} disabled />
      </Shelf>
      <SuiteSlider
        {...amount}
        accessibilityLabel="Time to cook"
        accessibilityValueText={`${minutes} minutes`}
      />
      <SuiteSlider {...amount} disabled accessibilityLabel="Time to deliver" />
    </>
  );
}
