/*
 * Draws a map pin from a flat shadow, a turned square and a round head, stacked in a box of fixed
 * size over its parent. Touches pass through to the map, and screen readers skip it.
 */
import { View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";

const WIDTH = 52;
const HEIGHT = 56;
/**
 * The head sits at the top of the box and ends 56 - 42 = 14 above its bottom. The turned square
 * reaches lower, to about 5.7, and so shows as the tip.
 */
const HEAD = 42;

/** Its point marks the middle of the map that it lies on. */
export function SuiteMapCenterPin({ color }: { color?: string }) {
  const { colors, shadow } = useSuiteTheme();
  const pin = color ?? colors.primary;
  // The box starts with its corner at the parent's centre. Moving it up by 56 and left by 26 puts
  // the middle of its bottom edge there.
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={{
        position: "absolute",
        top: "50%",
        left: "50%",
        width: WIDTH,
        height: HEIGHT,
        marginTop: -HEIGHT,
        marginLeft: -WIDTH / 2,
        alignItems: "center",
        zIndex: 4,
        elevation: 8,
        pointerEvents: "none",
      }}
    >
      <View
        style={{
          position: "absolute",
          bottom: 0,
          width: 22,
          height: 7,
          borderRadius: 11,
          backgroundColor: "rgba(15, 23, 42, 0.2)",
        }}
      />
      <View
        style={{
          position: "absolute",
          bottom: 9,
          width: 16,
          height: 16,
          borderRadius: 3,
          backgroundColor: pin,
          transform: [{ rotate: "45deg" }],
        }}
      />
      <View
        style={[
          {
            width: HEAD,
            height: HEAD,
            borderRadius: HEAD / 2,
            borderWidth: 4,
            borderColor: colors.card,
            backgroundColor: pin,
            alignItems: "center",
            justifyContent: "center",
          },
          shadow.card,
        ]}
      >
        <View style={{ width: 12, height: 12, borderRadius: 6, backgroundColor: colors.card }} />
      </View>
    </View>
  );
}
