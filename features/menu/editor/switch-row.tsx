/*
 * Lays out a title, with an optional caption under it, beside a switch that receives the remaining
 * props unchanged.
 */
import { SuiteSwitch, type SuiteSwitchProps, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";

type SwitchRowProps = Omit<SuiteSwitchProps, "loading"> & { title: string; body?: string };

/** A switch with what it stands for. */
export function SwitchRow({ title, body, accessibilityLabel = title, ...control }: SwitchRowProps) {
  const { fonts, space } = useSuiteTheme();
  // The label was taken out of `control` to default to the title, so the switch has to be given it
  // separately.
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
      <View style={{ flex: 1, gap: space[2] }}>
        <SuiteText style={{ fontFamily: fonts.bodySemi }}>{title}</SuiteText>
        {!!body && (
          <SuiteText variant="caption" tone="inkMuted">
            {body}
          </SuiteText>
        )}
      </View>
      <SuiteSwitch {...control} accessibilityLabel={accessibilityLabel} />
    </View>
  );
}
