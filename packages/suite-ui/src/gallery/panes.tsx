/*
 * Shows a split pane above a sticky bar, with one piece of state joining the two halves of the
 * pane. Pressing a row in the master list changes the chosen section; the next render marks that
 * row as selected and hands the pane a card about it as the detail.
 */
import { useState } from "react";
import { View } from "react-native";
import { SuiteButton } from "../buttons/suite-button";
import { SuiteCard } from "../cards/suite-card";
import { SuiteSplitPane } from "../panes/suite-split-pane";
import { SuiteStickyBar } from "../panes/suite-sticky-bar";
import { SuiteListRow } from "../rows/suite-list-row";
import { SuiteText } from "../text/suite-text";

const SECTIONS = ["Starters", "Noodles", "Desserts"];

export function Panes() {
  // Null means that nothing is chosen, and then the detail is null too. Pressing the chosen row
  // again goes back to null: Noodles and then Noodles leaves no section chosen.
  const [chosen, setChosen] = useState<string | null>(null);
  return (
    <>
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
    </>
  );
}
