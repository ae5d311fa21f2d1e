/*
 * Lists the best-selling dishes, each with its rank, the number sold and a bar that compares it
 * with the strongest one. TopSellersCard works out ranks and shares and has the texts built by the
 * caller's functions, and SellerRow only draws them. An empty list shows a note instead.
 */
import { SuiteProgressBar, SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import type { TopItem } from "../top-items";
import { EmptyNote, TitledCard } from "./titled-card";

export type TopSellersCardProps = {
  title: string;
  soldLabel: (count: number) => string;
  rankName: (rank: number, name: string) => string;
  items: TopItem[];
  empty: string;
};

export function TopSellersCard({ title, soldLabel, rankName, items, empty }: TopSellersCardProps) {
  // The leading 0 keeps an empty list from giving -Infinity. Shares are measured against the best
  // dish, not the total: with 40 sold at best, a dish sold 10 times fills 0.25 of its bar.
  const best = Math.max(0, ...items.map(({ sold }) => sold));
  // Rank is the place in the list, so items must arrive in the order to be shown; nothing sorts
  // them here. It also serves as the row key, which two dishes of the same name would not break.
  const ranked = items.map((item, index) => ({ ...item, rank: index + 1 }));
  return (
    <TitledCard title={title}>
      {items.length === 0 && <EmptyNote>{empty}</EmptyNote>}
      {ranked.map(({ name, sold, rank }) => (
        <SellerRow
          key={rank}
          rank={rank}
          name={name}
          label={rankName(rank, name)}
          sold={soldLabel(sold)}
          share={best > 0 ? sold / best : 0}
        />
      ))}
    </TitledCard>
  );
}

/**
 * name is what the row shows; label is the spoken form, with the rank in it.
 */
type SellerRowProps = { rank: number; name: string; label: string; sold: string; share: number };

/**
 * The rank does not scale with the font setting, as its circle is fixed at 26 and larger digits
 * would outgrow it.
 */
function SellerRow({ rank, name, label, sold, share }: SellerRowProps) {
  const { colors, fonts, radius, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  return (
    <View accessible accessibilityLabel={`${label}, ${sold}`} style={{ gap: space[8] }}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
        <View
          style={{
            width: 26,
            height: 26,
            alignItems: "center",
            justifyContent: "center",
            borderRadius: radius.pill,
            backgroundColor: colors.primary,
          }}
        >
          <SuiteText variant="label" tone="onPrimary" allowFontScaling={false}>
            {String(rank)}
          </SuiteText>
        </View>
        <SuiteText
          numberOfLines={lineLimit(2)}
          style={{ flex: 1, minWidth: 0, fontFamily: fonts.bodySemi }}
        >
          {name}
        </SuiteText>
        <SuiteText
          tone="primary"
          numberOfLines={2}
          style={{ flexShrink: 0, maxWidth: "40%", fontFamily: fonts.bodyBold }}
        >
          {sold}
        </SuiteText>
      </View>
      <SpokenElsewhere>
        <SuiteProgressBar progress={share} accessibilityLabel={sold} />
      </SpokenElsewhere>
    </View>
  );
}
