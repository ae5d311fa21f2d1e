/*
 * Shows as many of a dish's dietary tags as the layout has room for, and counts the others in a
 * last badge. The tags come from shownDietaryTags, and the same labelOf names them there, on the
 * badges and for a screen reader.
 */
import { SuiteBadge, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { useTranslation } from "@/lib/i18n";
import { DIETARY_TAG_LABELS, type DietaryTagId, type MenuItem } from "../model";
import { shownDietaryTags } from "./shown-dietary-tags";

/** Dishes are picked by these, so they stand out. */
const STRONG: DietaryTagId[] = ["HALAL", "KOSHER"];

/** The first tags of a dish, and how many more there are. */
export function DietaryBadges({ item }: { item: MenuItem }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { isCompact } = useSuiteLayout();
  const labelOf = (tag: DietaryTagId) => t(DIETARY_TAG_LABELS[tag]);
  const tags = shownDietaryTags(item, labelOf);
  if (tags.length === 0) return null;
  // Of three tags a compact layout shows one and "+2", a wider one shows two and "+1".
  const room = isCompact ? 1 : 2;
  // The spoken label names all the tags, including those that are merely counted on the screen.
  return (
    <View accessible accessibilityRole="text" accessibilityLabel={tags.map(labelOf).join(", ")}>
      <SpokenElsewhere style={{ flexDirection: "row", flexWrap: "wrap", gap: space[4] }}>
        {tags.slice(0, room).map((tag) => (
          <SuiteBadge
            key={tag}
            label={labelOf(tag)}
            tone={STRONG.includes(tag) ? "primary" : "neutral"}
          />
        ))}
        {tags.length > room && <SuiteBadge tone="neutral" label={`+${tags.length - room}`} />}
      </SpokenElsewhere>
    </View>
  );
}
