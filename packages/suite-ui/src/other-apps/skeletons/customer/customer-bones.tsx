/*
 * Holds the parts the customer layouts are built from: a card, a screen header, a bar for the
 * bottom and a column for a whole screen. Colours, radii and shadows come from the theme at render
 * time, so the placeholders follow it. Layouts put cards inside the column, or pair a header with
 * a bottom bar when the last part must stay at the foot.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { BoneDisc, BoneEnds, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import type { SuiteColorName } from "../../../theme/tokens";

type BoneCardProps = {
  children?: ReactNode;
  border?: "default" | "subtle" | "none";
  shadow?: boolean;
  /**
   * Falls back to the theme's card radius only when left out; a radius of 0 is kept, since the
   * fallback uses `??`.
   */
  radius?: number;
  padding?: number;
  gap?: number;
  row?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Maps a border to the name of a theme colour and not to the colour, so the lookup happens in each
 * render with the current theme. "none" has no entry and must be ruled out before the lookup.
 */
const BORDERS: Record<"default" | "subtle", SuiteColorName> = {
  default: "border",
  subtle: "primarySurface",
};

export function BoneCard(props: BoneCardProps) {
  const { children, border = "default", shadow = false, padding = 16, gap, row = false } = props;
  const theme = useSuiteTheme();
  // Later entries win: a caller's `style` can override everything before it, as the cart does when
  // it centres a card that would else stretch its content. Clipping keeps an unpadded image inside
  // the rounded corners. With "none" no border width is set at all, so the content gains 1 on each
  // side.
  return (
    <View
      style={[
        {
          flexDirection: row ? "row" : "column",
          alignItems: row ? "center" : "stretch",
          gap,
          padding,
          overflow: "hidden",
          borderRadius: props.radius ?? theme.radius.card,
          backgroundColor: theme.colors.card,
        },
        border !== "none" && { borderWidth: 1, borderColor: theme.colors[BORDERS[border]] },
        shadow && theme.shadow.card,
        props.style,
      ]}
    >
      {children}
    </View>
  );
}

/**
 * Shared by the back slot and the empty view opposite it. The two must stay equally wide, or the
 * title between them moves off centre.
 */
const BACK_SLOT = 36;

export function ScreenHeader({ titleWidth }: { titleWidth: number }) {
  const { control } = useSuiteTheme();
  // Sets a height but no side padding, so callers place it inside a BonePad.
  return (
    <BoneEnds style={{ height: control.header }}>
      <HeaderBackSlot />
      <SuiteSkeleton width={titleWidth} height={18} tone="strong" />
      <View style={{ width: BACK_SLOT }} />
    </BoneEnds>
  );
}

function HeaderBackSlot() {
  const { colors, radius } = useSuiteTheme();
  return (
    <View
      style={{
        width: BACK_SLOT,
        height: BACK_SLOT,
        alignItems: "center",
        justifyContent: "center",
        borderWidth: 1,
        borderColor: colors.primarySurface,
        borderRadius: radius.button,
        backgroundColor: colors.card,
      }}
    >
      <BoneDisc size={12} tone="bone" />
    </View>
  );
}

/** What stays at the bottom of a screen while the rest of it scrolls. */
export function BottomBar({ children }: { children: ReactNode }) {
  const { colors, space } = useSuiteTheme();
  // Pads its own sides with the page spacing, so it belongs outside any BonePad and its background
  // and top line can reach the full width.
  return (
    <View
      style={{
        paddingHorizontal: space.page,
        paddingVertical: space[12],
        borderTopWidth: 1,
        borderTopColor: colors.primarySurface,
        backgroundColor: colors.card,
      }}
    >
      {children}
    </View>
  );
}

/** A column of a whole screen; without its header it leaves the sides to the screen around it. */
export function BoneColumn({
  embedded,
  children,
}: SkeletonInScreenProps & { children: ReactNode }) {
  const { space } = useSuiteTheme();
  // The gap and bottom padding stay in both forms; top and side padding are added only when it
  // isn't embedded. Leaving `embedded` out counts as a whole screen.
  return (
    <View
      style={[
        { gap: space[16], paddingBottom: space[24] },
        !embedded && { paddingTop: space[16], paddingHorizontal: space.page },
      ]}
    >
      {children}
    </View>
  );
}
