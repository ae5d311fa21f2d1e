import { SuiteChip, SuiteProvider, SuiteScreen, suiteSafeAreaMetrics } from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Buttons } from "./sections/buttons";
import { Cards } from "./sections/cards";
import { Forms } from "./sections/forms";
import { Headers } from "./sections/headers";
import { Inputs } from "./sections/inputs";
import { Media } from "./sections/media";
import { Messages } from "./sections/messages";
import { Motion } from "./sections/motion";
import { Navigation } from "./sections/navigation";
import { Panes } from "./sections/panes";
import { Rows } from "./sections/rows";
import { Sheets } from "./sections/sheets";
import { Skeletons } from "./sections/skeletons";
import { Texts } from "./sections/texts";

const SECTIONS = {
  Texts,
  Buttons,
  Forms,
  Inputs,
  Cards,
  Rows,
  Headers,
  Panes,
  Media,
  Messages,
  Skeletons,
  Sheets,
  Navigation,
  Motion,
};
type SectionName = keyof typeof SECTIONS;

/** `?scheme=dark&section=Rows` opens one section in the dark, for taking pictures. */
const asked = new URLSearchParams(globalThis.location?.search);

export function Gallery() {
  const [scheme, setScheme] = useState(asked.get("scheme") === "dark" ? "dark" : "light");
  const [only, setOnly] = useState(asked.get("section"));
  const names = Object.keys(SECTIONS) as SectionName[];
  return (
    <SafeAreaProvider initialMetrics={suiteSafeAreaMetrics()}>
      <SuiteProvider preference={scheme === "dark" ? "dark" : "light"}>
        <SuiteScreen scroll contentStyle={{ gap: 32 }}>
          <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 8 }}>
            <SuiteChip
              label="Dark"
              density="compact"
              selected={scheme === "dark"}
              onPress={() => setScheme(scheme === "dark" ? "light" : "dark")}
            />
            {names.map((name) => (
              <SuiteChip
                key={name}
                label={name}
                density="compact"
                selected={name === only}
                onPress={() => setOnly(name === only ? null : name)}
              />
            ))}
          </View>
          {names
            .filter((name) => !only || name === only)
            .map((name) => {
              const Section = SECTIONS[name];
              return <Section key={name} />;
            })}
        </SuiteScreen>
      </SuiteProvider>
    </SafeAreaProvider>
  );
}
