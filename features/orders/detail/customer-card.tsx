/*
 * Gathers the customer's name, place, phone, handoff wishes and note on one card, where every part
 * but the name can be left out. Whether the order is a pickup decides two of them: what replaces a
 * missing address, and whether there is a row for calling. The handoff lines are worked out once
 * and used twice, as badges and to judge whether the note merely repeats them.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuitePressable, SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";
import {
  customerAddress,
  customerName,
  customerPhone,
  handoffLines,
  isPickup,
} from "@/lib/order-model";
import { isRedundantStructuredNote } from "@/lib/order-model/redundant-note";
import { DetailCard } from "./detail-card";
import { SpecialNote } from "./special-note";
import { useCustomerCall } from "./use-customer-call";

/** Who gets the order, and how they want it handed over. */
export function CustomerCard({ order, isBusy }: { order: RestaurantOrder; isBusy: boolean }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const isCollected = isPickup(order);
  // An address on the order wins even for a pickup. Without one, a pickup names the restaurant,
  // and a delivery gives false, which drops the line.
  const place =
    customerAddress(order) ?? (isCollected && t("suite.restaurant.ops.collectionAtRestaurant"));
  // A delivery gives false here, so its card has no call row even when the order holds a number.
  const phone = isCollected && customerPhone(order);
  // Each line also serves as the key of its badge, so the lines of one order must differ from one
  // another.
  const handoff = handoffLines(order, t);
  // Trimmed once, so the check for repetition and the note on screen work with the same text.
  const note = order.orderNotes?.trim();
  return (
    <DetailCard title={t("suite.restaurant.ops.customerDetails")}>
      <View style={{ alignItems: "flex-start", gap: space[2] }}>
        <SuiteText variant="bodyLg" style={{ maxWidth: "100%", fontFamily: fonts.bodyBold }}>
          {customerName(order) ?? t("suite.restaurant.ops.customer")}
        </SuiteText>
        {place && (
          <SuiteText tone="inkMuted" numberOfLines={lineLimit(3)}>
            {place}
          </SuiteText>
        )}
      </View>
      {phone && <CallRow phone={phone} isBusy={isBusy} />}
      {handoff.length > 0 && (
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {handoff.map((line) => (
            <HandoffBadge key={line} label={line} />
          ))}
        </View>
      )}
      {note && !isRedundantStructuredNote(note, handoff) && <SpecialNote note={note} />}
    </DetailCard>
  );
}

/** Unlike other badges it takes as many lines as it needs: an allergy must never be cut off. */
function HandoffBadge({ label }: { label: string }) {
  // The maximum width keeps a long line inside the card, where it can wrap because its text sets
  // no numberOfLines.
  const { colors, radius, space } = useSuiteTheme();
  return (
    <View
      style={{
        maxWidth: "100%",
        paddingHorizontal: space[8],
        paddingVertical: space[4],
        borderRadius: radius.xl,
        borderWidth: 1,
        borderColor: colors.border,
      }}
    >
      <SuiteText variant="label">{label}</SuiteText>
    </View>
  );
}

/**
 * The number is part of the translated label, which is both the visible text and what a screen
 * reader says.
 */
function CallRow({ phone, isBusy }: { phone: string; isBusy: boolean }) {
  const { t } = useTranslation();
  const { colors, control, fonts, space } = useSuiteTheme();
  const { call, isCalling } = useCustomerCall();
  // Two things hold a call back: work on the order, reported from above, and a call already begun
  // from this row. Either one blocks the press and dims the row to 0.55.
  const isDisabled = isBusy || isCalling;
  const label = t("suite.restaurant.ops.callCustomer", { phone });
  return (
    <SuitePressable
      accessibilityLabel={label}
      disabled={isDisabled}
      haptic="selection"
      onPress={() => call(phone)}
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[8],
        minHeight: control.touch,
        // The touch area is taller than its text, which stands as close as the card's other lines.
        marginVertical: -space[12],
        ...(isDisabled && { opacity: 0.55 }),
      }}
    >
      <OpsIcon name="phone" size={16} color={colors.primary} />
      <SuiteText tone="primary" style={{ flexShrink: 1, fontFamily: fonts.bodySemi }}>
        {label}
      </SuiteText>
    </SuitePressable>
  );
}
