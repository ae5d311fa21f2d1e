import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteTheme } from "../theme/tokens";
import { splitRaisedCardStyle } from "./split-raised-card-style";

export type SuiteCardVariant = "raised" | "inverse" | "tinted" | "flat";

export type SuiteCardProps = ViewProps & {
  variant?: SuiteCardVariant;
  padded?: boolean;
};

export function SuiteCard({ variant = "raised", padded = true, style, ...view }: SuiteCardProps) {
  const theme = useSuiteTheme();
  const look: ViewStyle = {
    ...(LOOKS[variant]?.(theme) ?? { backgroundColor: theme.colors.card }),
    borderRadius: theme.radius.card,
    overflow: "hidden",
    padding: padded ? theme.space[16] : undefined,
  };
  return variant === "raised" ? (
    <RaisedCard {...view} look={look} shadow={theme.shadow.card} style={style} />
  ) : (
    <View {...view} style={[look, style]} />
  );
}

const LOOKS: Record<SuiteCardVariant, (theme: SuiteTheme) => ViewStyle> = {
  raised: ({ colors }) => ({
    backgroundColor: colors.card,
    borderColor: colors.border,
    borderWidth: 1,
  }),
  inverse: ({ colors }) => ({ backgroundColor: colors.inverse }),
  tinted: ({ colors }) => ({ backgroundColor: colors.primarySurface }),
  flat: ({ colors }) => ({ backgroundColor: colors.canvas }),
};

type RaisedCardProps = ViewProps & { look: ViewStyle; shadow: ViewStyle };

function RaisedCard({ look, shadow, style, ...view }: RaisedCardProps) {
  const { outer, surface, fills } = splitRaisedCardStyle(style as StyleProp<ViewStyle>);
  const inside = { ...look, ...surface };
  return (
    <View style={[shadow, outline(inside), { pointerEvents: "box-none" }, outer]}>
      <View {...view} style={[inside, fills && { flex: 1 }]} />
    </View>
  );
}

/** The shadow takes its shape from the wrapper's own background and corners. */
function outline({
  backgroundColor,
  borderRadius,
  borderTopLeftRadius,
  borderTopRightRadius,
  borderBottomLeftRadius,
  borderBottomRightRadius,
}: ViewStyle): ViewStyle {
  return {
    backgroundColor,
    borderRadius,
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  };
}
