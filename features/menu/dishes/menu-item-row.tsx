/*
 * Draws one dish as a card with its photo, texts and a switch for whether it is sold. The card
 * lies in a SwipeRow, which offers editing and deleting, and the pressable part inside repeats
 * both for those who don't swipe. What is spoken is gathered on that part, while the switch stays
 * a control of its own beside it. All changes go out through the callbacks; the row keeps no
 * state, so the switch shows item.available until the parent passes a changed item.
 */
import {
  SuiteCard,
  SuitePressable,
  SuiteSwitch,
  SuiteText,
  useSuiteLayout,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { spokenDetails } from "@/kit/spoken-details";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { deleteWithoutSwipe } from "../delete-without-swipe";
import { DishPhoto } from "../dish-photo";
import { isLowStock, type MenuItem, moneyLabel } from "../model";
import { SwipeRow } from "../swipe-row";
import { DietaryBadges } from "./dietary-badges";
import { DishStatus } from "./dish-status";

type MenuItemRowProps = {
  item: MenuItem;
  /**
   * Shown on a dish that is off when there is no time of return to tell.
   */
  unavailableLabel: string;
  editLabel: string;
  deleteLabel: string;
  photoLabel: string;
  availableLabel: string;
  /** It stands beside another one. */
  grid?: boolean;
  /** Something on the screen is being changed: the row takes no touch. */
  busy?: boolean;
  /**
   * Gets the value that is wanted, not the one that holds now.
   */
  onToggle: (available: boolean) => void;
  onEdit: () => void;
  onDelete: () => void;
};

/** A dish in the menu: what it is, whether it is sold, and the way to change both. */
export function MenuItemRow(props: MenuItemRowProps) {
  const { item, editLabel, deleteLabel, grid = false, busy = false } = props;
  const { onToggle, onEdit, onDelete } = props;
  const { colors, space } = useSuiteTheme();
  const { isCompact } = useSuiteLayout();
  const locale = useMarketSnapshot((market) => market.locale);
  const price = moneyLabel(item.pricePence, item.currency, locale);
  const photoSize = isCompact ? 56 : 64;
  // The card is palest while busy (0.55), less so when its dish is off (0.75), and busy wins when
  // both hold. Its edge tells the dish's state independently of that.
  return (
    <SwipeRow
      busy={busy}
      editLabel={editLabel}
      deleteLabel={deleteLabel}
      onEdit={onEdit}
      onDelete={onDelete}
    >
      <SuiteCard
        padded={false}
        style={{
          flexGrow: 1,
          flexDirection: "row",
          alignItems: "center",
          minHeight: grid ? 128 : photoSize + space[24],
          paddingRight: space[8],
          borderColor: edgeOf(item, colors),
          opacity: busy ? 0.55 : item.available ? 1 : 0.75,
        }}
      >
        <SuitePressable
          accessibilityLabel={`${item.name}. ${editLabel}`}
          {...spokenDetails(price, item.sectionName)}
          accessibilityState={{ disabled: busy, busy }}
          {...deleteWithoutSwipe(deleteLabel, () => {
            // The screen reader's action and the delete key don't go through the swipe, so busy
            // has to be checked here, too.
            if (!busy) onDelete();
          })}
          haptic="selection"
          onPress={onEdit}
          // Else a finger that rests on the row would open the dish, too.
          onLongPress={() => {}}
          // Names that stand side by side are level, however much is said below them.
          style={{
            flex: 1,
            alignSelf: "stretch",
            flexDirection: "row",
            gap: space[12],
            padding: space[12],
          }}
        >
          <SpokenElsewhere>
            <DishPhoto url={item.photoUrl} size={photoSize} label={props.photoLabel} />
          </SpokenElsewhere>
          <DishTexts {...props} price={price} />
        </SuitePressable>
        <SuiteSwitch
          value={item.available}
          disabled={busy}
          loading={busy}
          accessibilityLabel={`${item.name}. ${props.availableLabel}`}
          onValueChange={onToggle}
        />
      </SuiteCard>
    </SwipeRow>
  );
}

type DishTextsProps = Pick<MenuItemRowProps, "item" | "unavailableLabel" | "grid"> & {
  /**
   * Formatted once in MenuItemRow, which needs the same text for the spoken details.
   */
  price: string;
};

function DishTexts({ item, unavailableLabel, grid, price }: DishTextsProps) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // The section name's least width grows with the reader's font size: 56 at a scale of 1, 84 at
  // 1.5. So large letters send it below the price sooner instead of squeezing it into a narrow
  // column.
  const { fontScale } = useWindowDimensions();
  // In a grid the block of name and price is at least 52 high, so badges below a one-line name can
  // start level with those of a neighbour whose name takes two.
  return (
    <View style={{ flex: 1, gap: space[4] }}>
      <View style={{ gap: space[2], minHeight: grid ? 52 : undefined }}>
        <SuiteText numberOfLines={lineLimit(2)} style={{ fontFamily: fonts.bodyBold }}>
          {item.name}
        </SuiteText>
        <View
          style={{
            flexDirection: "row",
            flexWrap: "wrap",
            alignItems: "center",
            columnGap: space[8],
          }}
        >
          <SuiteText
            variant="price"
            tone={item.available ? "primary" : "inkMuted"}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            // A long section name would leave it no room.
            style={{ flexShrink: 0, maxWidth: "75%" }}
          >
            {price}
          </SuiteText>
          <SuiteText
            variant="caption"
            tone="inkMuted"
            numberOfLines={lineLimit(2)}
            // With less room than its words need it goes below the price.
            style={{ flex: 1, minWidth: 56 * fontScale }}
          >
            {item.sectionName}
          </SuiteText>
        </View>
      </View>
      <DietaryBadges item={item} />
      {item.ageRestricted && (
        <SuiteText variant="caption" tone="coral">
          {t("suite.restaurant.menu.ageRestricted")}
        </SuiteText>
      )}
      <DishStatus item={item} unavailableLabel={unavailableLabel} />
    </View>
  );
}

/**
 * Just the colours that edgeOf picks from, so it doesn't depend on the whole theme.
 */
type EdgeColors = Record<"danger" | "warning" | "border", string>;

/**
 * Being off outranks low stock: a dish that is both gets the danger edge, though DishStatus shows
 * a badge for each.
 */
function edgeOf({ available, stockCount }: MenuItem, colors: EdgeColors): string {
  if (!available) return colors.danger;
  return isLowStock(stockCount) ? colors.warning : colors.border;
}
