/*
 * Shows the customer's name, the place, the hand-over wishes and a note for one order, leaving out
 * the parts that have nothing to show. A collected order with a phone number also gets a row that
 * calls it. The order model supplies the details, and useCustomerCall does the calling.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteBadge, SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import {
  customerAddress,
  customerName,
  customerPhone,
  handoffLines,
  isPickup,
} from "@/features/ops/order-model";
import { isRedundantStructuredNote } from "@/features/ops/redundant-note";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";
import { DetailCard } from "./detail-card";
import { useCustomerCall } from "./use-customer-call";

/** Who gets the order, and how they want it handed over. */
export function CustomerCard({ order, isBusy }: { order: RestaurantOrder; isBusy: boolean }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const isCollected = isPickup(order);
  // An address on the order comes first, even for a collected one. Without it, a collected order
  // names the restaurant as the place, and any other order gets no line at all.
  const place =
    customerAddress(order) ?? (isCollected && t("suite.restaurant.ops.collectionAtRestaurant"));
  // False for orders that aren't collected, which leaves out the call row even if the order
  // carries a number.
  const phone = isCollected && customerPhone(order);
  // The lines also serve as keys of their badges, so they have to differ from each other.
  const handoff = handoffLines(order, t);
  // A note of nothing but spaces becomes empty and draws no box. One that merely repeats what the
  // badges say is left out by isRedundantStructuredNote.
  const note = order.orderNotes?.trim();
  return (
    <DetailCard title={t("suite.restaurant.ops.customerDetails")}>
      <View style={{ gap: space[2] }}>
        <SuiteText variant="bodyLg" style={{ fontFamily: fonts.bodyBold }}>
          {customerName(order) ?? t("suite.restaurant.ops.customer")}
        </SuiteText>
        {place && (
          <SuiteText tone="inkMuted" numberOfLines={3}>
            {place}
          </SuiteText>
        )}
      </View>
      {phone && <CallRow phone={phone} isBusy={isBusy} />}
      {handoff.length > 0 && (
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {handoff.map((line) => (
            <SuiteBadge key={line} label={line} tone="neutral" />
          ))}
        </View>
      )}
      {note && !isRedundantStructuredNote(note, handoff) && <SpecialNote note={note} />}
    </DetailCard>
  );
}

/**
 * A component of its own, so the calling state exists just where there is a number to call. The
 * label contains the number, which makes it both the visible text and what a screen reader says.
 */
function CallRow({ phone, isBusy }: { phone: string; isBusy: boolean }) {
  const { t } = useTranslation();
  const { colors, control, fonts, space } = useSuiteTheme();
  const { call, isCalling } = useCustomerCall();
  // Blocked by a task running on the order as well as by a call being handed over; either one also
  // fades the row.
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

/**
 * Stands out in coral from the neutral badges. The text has no line limit, unlike the address with
 * its three lines, so a long instruction can be read to its end.
 */
function SpecialNote({ note }: { note: string }) {
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  return (
    <View
      style={{
        gap: space[4],
        padding: space[12],
        borderRadius: radius.lg,
        borderWidth: 1,
        borderColor: colors.coral,
        backgroundColor: colors.dangerSurface,
      }}
    >
      <SuiteText variant="overline" tone="coral">
        {t("suite.restaurant.ops.specialInstructions")}
      </SuiteText>
      <SuiteText variant="bodyLg" tone="coral" style={{ fontFamily: fonts.bodySemi }}>
        {`“${note}”`}
      </SuiteText>
    </View>
  );
}
