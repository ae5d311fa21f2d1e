/*
 * Draws a one-line label with a dot before it, in a frame whose colours and corners follow the
 * tone. LOOKS holds names of theme colours, which are turned into real colours at render. The open
 * tone gets an icon for its dot and the other tones a plain StatusDot, which can also be used by
 * itself.
 */
import { type SuiteColorName, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { EdgeIcon } from "@/kit/icons/edge-icon";

export type OpenStatusTone = "open" | "paused" | "closed";
export type OpenStatusPillProps = { label: string; tone: OpenStatusTone };

const DOT = 8;

type Look = {
  background: SuiteColorName;
  /**
   * Left out, the frame takes the colour of the background: it still has its width but can't be
   * seen.
   */
  border?: SuiteColorName;
  radius: "sm" | "xl";
  dot: SuiteColorName;
  text: SuiteColorName;
};

const LOOKS: Record<OpenStatusTone, Look> = {
  open: { background: "actionSecondary", radius: "xl", dot: "primary", text: "ink" },
  paused: {
    background: "dangerSurface",
    border: "coral",
    radius: "sm",
    dot: "danger",
    text: "danger",
  },
  closed: { background: "card", border: "border", radius: "xl", dot: "inkSubtle", text: "ink" },
};

/** Tells at a glance whether the restaurant takes orders. */
export function OpenStatusPill({ label, tone }: OpenStatusPillProps) {
  const { colors, fonts, radius, space } = useSuiteTheme();
  // The types allow three tones, but a value from elsewhere at runtime might be another. It then
  // gets the open colours, with a plain dot, since the icon is drawn for exactly "open".
  const look = LOOKS[tone] ?? LOOKS.open;
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        alignSelf: "flex-start",
        maxWidth: "100%",
        gap: space[8],
        paddingHorizontal: space[12],
        paddingVertical: space[4],
        borderRadius: radius[look.radius],
        // Also where none shows, so that a change of state moves nothing below.
        borderWidth: 1,
        borderColor: colors[look.border ?? look.background],
        backgroundColor: colors[look.background],
      }}
    >
      {tone === "open" ? (
        <View style={{ width: DOT, height: DOT }}>
          <EdgeIcon name="pulseDot" size={DOT} color={colors.primary} />
        </View>
      ) : (
        <StatusDot color={colors[look.dot]} />
      )}
      <SuiteText
        variant="label"
        tone={look.text}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={{ flexShrink: 1, fontFamily: fonts.bodySemi }}
      >
        {label}
      </SuiteText>
    </View>
  );
}

/**
 * Half the side as radius makes a circle: a size of 8 gives 4. The colour is a finished value, not
 * a theme name.
 */
export function StatusDot({ color, size = DOT }: { color: string; size?: number }) {
  return (
    <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
  );
}
