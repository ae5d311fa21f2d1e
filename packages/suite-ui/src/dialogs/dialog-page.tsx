/*
 * Draws a dialog as a page that fills its window, with the content above and the buttons at the
 * foot, the primary one on top. The foot hands its layout to the toasts.
 */
import { View } from "react-native";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { useSuiteTheme } from "../theme/theme-context";
import { useSuiteToastAvoidance } from "../toasts/use-suite-toast-avoidance";
import { DialogButtons } from "./dialog-buttons";
import { DialogHeading } from "./dialog-heading";
import type { DialogFormProps } from "./dialog-props";

export function DialogPage(props: DialogFormProps) {
  // Children take the place of the heading, so title and body are not drawn beside them. Only null
  // or undefined brings the heading back; a child of false leaves the space empty.
  const { children, primaryAction, secondaryAction, surface } = props;
  const { colors, space } = useSuiteTheme();
  const insets = useSuiteInsets();
  const navigationInset = useSuiteNavigationInset();
  const { pageGutter, overlayMaxWidth } = useSuiteLayout();
  const avoidToasts = useSuiteToastAvoidance("sticky");
  // Holds the heading and the buttons to a centred column. Children are not put in it and may use
  // the full width between the gutters.
  const column = { width: "100%", maxWidth: overlayMaxWidth, alignSelf: "center" } as const;
  return (
    <View
      {...surface({
        flex: 1,
        gap: space[24],
        paddingTop: insets.top + space[20],
        paddingLeft: Math.max(pageGutter, insets.left),
        paddingRight: Math.max(pageGutter, insets.right),
        backgroundColor: colors.canvas,
      })}
    >
      <View style={{ flex: 1, gap: space[16] }}>
        {children ?? (
          <View style={[column, { gap: space[16] }]}>
            <DialogHeading {...props} />
          </View>
        )}
      </View>
      <View
        onLayout={avoidToasts}
        style={[column, { paddingBottom: Math.max(navigationInset, space[20]) }]}
      >
        <DialogButtons
          primaryAction={primaryAction}
          secondaryAction={secondaryAction}
          primaryFirst
        />
      </View>
    </View>
  );
}
