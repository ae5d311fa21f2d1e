/*
 * Shows the form inputs in small groups, each with its own state, so typing in one group doesn't
 * redraw the rest. Within a group, the variants mostly share one value and one setter through a
 * spread object. Props written after the spread override it, which is how a single variant gets a
 * fixed value, other options or a disabled look.
 */
import { useState } from "react";
import { SuiteDateField } from "../inputs/suite-date-field";
import { SuiteOtpField } from "../inputs/suite-otp-field";
import { SuiteSearchField } from "../inputs/suite-search-field";
import { SuiteSegmented } from "../inputs/suite-segmented";
import { SuiteSelect } from "../inputs/suite-select";
import { SuiteSwitch } from "../inputs/suite-switch";
import { Shelf } from "./section";

const PERIODS = [
  { value: "today", label: "Today" },
  { value: "week", label: "Last 7 days", subtitle: "16 to 22 December" },
  { value: "month", label: "Last 30 days", subtitle: "23 November to 22 December" },
];

/**
 * Entries are identified by key here, unlike PERIODS, which uses value. The state of the segments
 * holds such a key, for example "staff".
 */
const ROLES = [
  { key: "staff", label: "Kitchen staff" },
  { key: "manager", label: "Manager" },
  { key: "owner", label: "Owner", disabled: true },
];

export function Inputs() {
  return (
    <>
      <Search />
      <Selects />
      <Dates />
      <Codes />
      <Segments />
      <Switches />
    </>
  );
}

/**
 * The first two fields show the same text, so typing in either changes both. The last two get no
 * value from here and stay apart from it.
 */
function Search() {
  const [text, setText] = useState("Ramen");
  const search = { placeholder: "Search orders", value: text, onChangeText: setText };
  return (
    <>
      <SuiteSearchField {...search} clearLabel="Clear" />
      <SuiteSearchField {...search} elevated loading typography="display" />
      <SuiteSearchField placeholder="Search the menu" focused />
      <SuiteSearchField placeholder="Search the menu" editable={false} />
    </>
  );
}

function Selects() {
  const [period, setPeriod] = useState("week");
  // The sample labelled Paper keeps its own fixed value but still shares the setter, so a choice
  // made there moves the period of the others.
  const select = { options: PERIODS, value: period, onChange: setPeriod };
  return (
    <>
      <SuiteSelect {...select} label="Period" />
      <SuiteSelect {...select} label="Paper" value="" error="Choose the width of the paper." />
      <SuiteSelect {...select} label="Branch" disabled />
      <SuiteSelect {...select} label="Section" options={[]} emptyLabel="No sections yet" />
    </>
  );
}

function Dates() {
  // Dates travel as year-month-day strings. This one is also the min of the end field, so a later
  // start moves the earliest end along with it, while the latest end stays at 15 January 2027.
  const [day, setDay] = useState("2026-12-22");
  const [end, setEnd] = useState("2026-12-01");
  return (
    <>
      <SuiteDateField label="Starts" value={day} onChange={setDay} locale="en-GB" />
      <SuiteDateField label="Ends" value={end} onChange={setEnd} min={day} max="2027-01-15" />
      <SuiteDateField label="Holiday" value="" onChange={setDay} editable={false} />
    </>
  );
}

function Codes() {
  const [code, setCode] = useState("482");
  // Builds the spoken label of one digit box: position 2 of length 6 gives "Digit 2 of 6".
  const box = (position: number, length: number) => `Digit ${position} of ${length}`;
  const field = { value: code, onChange: setCode, accessibilityDigitLabel: box };
  return (
    <>
      <SuiteOtpField {...field} accessibilityLabel="Code from the message" />
      <SuiteOtpField {...field} accessibilityLabel="Wrong code" error />
      <SuiteOtpField {...field} accessibilityLabel="Code being checked" disabled />
    </>
  );
}

function Segments() {
  // One role drives the three controls, so a press in the first or second moves the selection in
  // the disabled one too.
  const [role, setRole] = useState("staff");
  const segments = { items: ROLES, value: role, onChange: setRole };
  return (
    <>
      <SuiteSegmented {...segments} accessibilityLabel="Role" />
      <SuiteSegmented {...segments} accessibilityLabel="Role" variant="filled" density="compact" />
      <SuiteSegmented {...segments} accessibilityLabel="Role" disabled />
    </>
  );
}

function Switches() {
  // The last two switches don't follow this state: a bare value prop means true in JSX, so they
  // stay on while showing the loading and disabled looks.
  const [isOn, setOn] = useState(true);
  return (
    <Shelf>
      <SuiteSwitch accessibilityLabel="Open on Monday" value={isOn} onValueChange={setOn} />
      <SuiteSwitch accessibilityLabel="Open on Sunday" value={!isOn} onValueChange={setOn} />
      <SuiteSwitch accessibilityLabel="Accept orders" value loading onValueChange={setOn} />
      <SuiteSwitch accessibilityLabel="Print receipts" value disabled onValueChange={setOn} />
    </Shelf>
  );
}
