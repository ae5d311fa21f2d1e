/*
 * Shows a rating as a row of stars, either as one picture or as a set of radio buttons. The
 * helpers in `rating` first bring the value and maximum into range and then say how much of each
 * star to fill. No rating is stored here: a press reports the star's number, and the row changes
 * when the owner passes a new value.
 */
import { useId } from "react";
import { View } from "react-native";
import Svg, { ClipPath, Defs, Path, Rect } from "react-native-svg";
import { SuitePressable } from "../pressable/suite-pressable";
import { useSuiteTheme } from "../theme/theme-context";
import { ratingStarFill, resolvedRatingMax, resolvedRatingValue } from "./rating";

export type SuiteRatingProps = {
  value: number;
  max?: number;
  size?: number;
  interactive?: boolean;
  /**
   * Gets a whole number from 1 to the maximum. Without it, interactive stars are announced as
   * disabled.
   */
  onChange?: (stars: number) => void;
  accessibilityLabel?: string;
  accessibilityOptionLabel?: (stars: number) => string;
};

/**
 * Drawn for the 24 by 24 view box in `Star`, which uses it for both the fill and the outline.
 */
const STAR =
  "m12 2.8 2.8 5.9 6.4.8-4.7 4.5 1.2 6.4L12 17.3l-5.7 3.1 1.2-6.4L2.8 9.5l6.4-.8L12 2.8Z";

export function SuiteRating({
  value,
  max,
  size = 24,
  interactive = false,
  onChange,
  accessibilityLabel,
  accessibilityOptionLabel,
}: SuiteRatingProps) {
  const { control, space } = useSuiteTheme();
  // React's ids can contain colons, which are taken out because the id ends up inside a
  // `url(#...)` reference.
  const id = useId().replace(/:/g, "");
  const count = resolvedRatingMax(max);
  const rating = resolvedRatingValue(value, max);
  // Built from the value after clamping, so a value of 7 with a maximum of 5 reads "Rating 5 of
  // 5".
  const label = accessibilityLabel ?? `Rating ${rating} of ${count}`;
  const stars = Array.from({ length: count }, (_, index) => {
    // Interactive stars are filled whole: 3.5 fills four of them, while the read-only row shows
    // three and a half.
    const fill = ratingStarFill(value, max, index, interactive);
    const star = (
      <Star key={index} clipId={`suite-rating-${id}-${index + 1}`} fill={fill} size={size} />
    );
    if (!interactive) return star;
    const number = index + 1;
    return (
      <SuitePressable
        key={number}
        accessibilityRole="radio"
        accessibilityLabel={
          accessibilityOptionLabel?.(number) ?? `${accessibilityLabel ?? "Rating"}, ${number}`
        }
        accessibilityState={{ checked: number === Math.round(rating), disabled: !onChange }}
        haptic="selection"
        onPress={() => onChange?.(number)}
        style={{
          minWidth: control.touch,
          minHeight: control.touch,
          alignItems: "center",
          justifyContent: "center",
        }}
      >
        {star}
      </SuitePressable>
    );
  });
  const row = { flexDirection: "row", gap: space[4] } as const;
  // The group isn't marked `accessible`, since that would merge the stars into one element and a
  // screen reader couldn't reach them one by one.
  if (interactive) {
    return (
      <View accessibilityRole="radiogroup" accessibilityLabel={label} style={row}>
        {stars}
      </View>
    );
  }
  // Here the merging is wanted: the row is read out once, with its value, and not star by star.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      accessibilityValue={{ min: 0, max: count, now: rating }}
      style={row}
    >
      {stars}
    </View>
  );
}

/**
 * The clip rectangle uncovers the gold shape from the left: at a fill of 0.5 it is 12 of the 24
 * units wide. The outline comes after it and isn't clipped, so an empty star keeps its shape.
 * `clipId` must differ for each star on the screen, or one star could be cut to another's width.
 */
function Star({ clipId, fill, size }: { clipId: string; fill: number; size: number }) {
  const { colors } = useSuiteTheme();
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Defs>
        <ClipPath id={clipId}>
          <Rect width={24 * fill} height={24} />
        </ClipPath>
      </Defs>
      {fill > 0 && <Path d={STAR} fill={colors.gold} clipPath={`url(#${clipId})`} />}
      <Path
        d={STAR}
        stroke={colors.goldText}
        strokeWidth={fill === 1 ? 1 : 1.75}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
