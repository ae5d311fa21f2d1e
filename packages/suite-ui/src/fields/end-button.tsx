import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { useSuiteTheme } from "../theme/theme-context";

export type EndButtonProps = Pick<
  SuitePressableProps,
  "accessibilityLabel" | "accessibilityState" | "children" | "disabled" | "onPress"
>;

/** Lies over the right end of an input, as tall as its box. */
export function EndButton(props: EndButtonProps) {
  const { control, space } = useSuiteTheme();
  return (
    <SuitePressable
      {...props}
      haptic="selection"
      style={{
        position: "absolute",
        top: 0,
        bottom: 0,
        right: space[8],
        width: control.touch,
        minHeight: control.touch,
        alignItems: "center",
        justifyContent: "center",
        // The phone paints raised views last, and an input is raised while it has the focus.
        elevation: 1,
        ...(props.disabled && { opacity: 0.45 }),
      }}
    />
  );
}
