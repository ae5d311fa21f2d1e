/*
 * Builds the gallery screen from one table that maps section names to components. The table yields
 * the filter chips, the headings and the contents, so they can't drift apart. Pressing a chip
 * stores its name and narrows the page to that section. The currency is handed to each section
 * alike, whether or not it shows amounts.
 */
import { useState } from "react";
import { View } from "react-native";
import { SuiteButton } from "../buttons/suite-button";
import { SuiteChip } from "../cards/suite-chip";
import { headingLevel } from "../headers/heading-level";
import { SuiteScreenHeader } from "../headers/suite-screen-header";
import { SuiteScreen } from "../screen/suite-screen";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { Buttons } from "./buttons";
import { Cards } from "./cards";
import { Charts } from "./charts";
import { Chat } from "./chat";
import { Choices } from "./choices";
import { Colors } from "./colors";
import { Dialogs } from "./dialogs";
import { Forms } from "./forms";
import { Glyphs } from "./glyphs";
import { Headers } from "./headers";
import { Inputs } from "./inputs";
import { Loading } from "./loading";
import { Media } from "./media";
import { Messages } from "./messages";
import { Motion } from "./motion";
import { Navigation } from "./navigation";
import { Panes } from "./panes";
import { Rows } from "./rows";
import { Sheets } from "./sheets";
import { Texts } from "./texts";

/**
 * The keys are the visible labels, and their order is the order of chips and sections. A key may
 * differ from its component's name, as with Pictures and Media. To add a section, add an entry.
 */
const SECTIONS = {
  Colours: Colors,
  Texts,
  Glyphs,
  Buttons,
  Forms,
  Inputs,
  Choices,
  Cards,
  Rows,
  Charts,
  Headers,
  Panes,
  Pictures: Media,
  Messages,
  Chat,
  Loading,
  Sheets,
  Dialogs,
  Navigation,
  Motion,
};
type SectionName = keyof typeof SECTIONS;

export type FoundationGalleryProps = {
  title: string;
  subtitle: string;
  /** The currency of the sample amounts, such as "GBP". */
  sampleCurrency: string;
  onBack: () => void;
  /** The button is drawn only with both a label and a handler. */
  skeletonActionLabel?: string;
  onOpenSkeletons?: () => void;
};

/**
 * Must stay the default export, because the lazy import resolves to it. In the markup, the double
 * negation turns an empty label into false, which React skips, instead of leaving a bare string
 * inside a View.
 */
export default function GalleryScreen({
  title,
  subtitle,
  sampleCurrency,
  onBack,
  skeletonActionLabel,
  onOpenSkeletons,
}: FoundationGalleryProps) {
  const { space } = useSuiteTheme();
  // Undefined shows the full list. Pressing Charts stores "Charts"; pressing it again clears the
  // choice. The picked section keeps its state when the others go, since its key stays the same,
  // but the others unmount and start afresh later.
  const [only, setOnly] = useState<SectionName>();
  const names = Object.keys(SECTIONS) as SectionName[];
  return (
    <SuiteScreen scroll contentStyle={{ gap: space[32] }}>
      <View style={{ gap: space[12] }}>
        <SuiteScreenHeader title={title} subtitle={subtitle} onBack={onBack} />
        {!!skeletonActionLabel && onOpenSkeletons && (
          <SuiteButton label={skeletonActionLabel} variant="secondary" onPress={onOpenSkeletons} />
        )}
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {names.map((name) => (
            <SuiteChip
              key={name}
              label={name}
              density="compact"
              selected={name === only}
              onPress={() => setOnly(name === only ? undefined : name)}
            />
          ))}
        </View>
      </View>
      {(only ? [only] : names).map((name) => {
        // The capital letter matters: JSX would read a lowercase name as a built-in element, not
        // as this variable.
        const Content = SECTIONS[name];
        return (
          <View key={name} style={{ gap: space[12] }}>
            <SuiteText {...headingLevel(2)} variant="displaySm">
              {name}
            </SuiteText>
            <Content currency={sampleCurrency} />
          </View>
        );
      })}
    </SuiteScreen>
  );
}
