/*
 * Shows a split pane with a list and its detail, and a sticky bar with a button. The chosen name
 * links the two sides: the list sets it and marks its row, and the detail is built from it. The
 * pane stands in a box of fixed height.
 */
import {
  SuiteButton,
  SuiteCard,
  SuiteListRow,
  SuiteSplitPane,
  SuiteStickyBar,
  SuiteText,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { Section } from "../section";

const SECTIONS = ["Starters", "Noodles", "Desserts"];

export function Panes() {
  // Null means that nothing is chosen. Pressing "Noodles" stores it and pressing it again stores
  // null, which leaves the detail null, the case emptyDetail is given for.
  const [chosen, setChosen] = useState<string | null>(null);
  return (
    <Section title="Panes and bars">
      <View style={{ height: 480 }}>
        <SuiteSplitPane
          master={
            <View style={{ gap: 8 }}>
              {SECTIONS.map((name) => (
                <SuiteListRow
                  key={name}
                  title={name}
                  selected={name === chosen}
                  onPress={() => setChosen(name === chosen ? null : name)}
                />
              ))}
            </View>
          }
          detail={
            chosen && (
              <SuiteCard>
                <SuiteText>{`The dishes of ${chosen}`}</SuiteText>
              </SuiteCard>
            )
          }
          emptyDetail={<SuiteText tone="inkMuted">Choose a section</SuiteText>}
        />
      </View>
      <SuiteStickyBar>
        <SuiteButton fullWidth label="Save changes" />
      </SuiteStickyBar>
    </Section>
  );
}
