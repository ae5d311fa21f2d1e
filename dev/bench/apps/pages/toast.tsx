/*
 * Shows a button that opens a toast for 300 ms, above 20 rows that have no part in it. The toast's
 * hook is called in the button's own component, not in the page, and the rows lie in an element
 * with an id, so that what is drawn anew among them can be told apart.
 */
import {
  SuiteButton,
  SuiteListRow,
  SuiteProvider,
  SuiteScreen,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { View } from "react-native";

const numbers = Array.from({ length: 20 }, (_, at) => at + 1);

function ToastButton() {
  const toast = useSuiteToast();
  return (
    <SuiteButton label="Show" onPress={() => toast.show({ title: "A toast", durationMs: 300 })} />
  );
}

/** A screen of which only the button has to do with toasts. */
export default function ToastPage() {
  return (
    <SuiteProvider preference="light">
      <ToastButton />
      <View id="below" style={{ flex: 1 }}>
        <SuiteScreen scroll>
          {numbers.map((number) => (
            <SuiteListRow key={number} title={`Row ${number}`} />
          ))}
        </SuiteScreen>
      </View>
    </SuiteProvider>
  );
}
