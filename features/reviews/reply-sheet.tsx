/*
 * Lets staff write an answer to a review in a sheet, with the review quoted above the field. The
 * text, the review and the sending all live in useReply; the sheet itself keeps just whether it is
 * asking to discard. Closing goes straight through while the reply is empty and otherwise by way
 * of the discard dialog. While a reply is being sent, the field is locked and the sheet can't be
 * dismissed.
 */
import type { RestaurantReview } from "@tamzo/api-client";
import {
  SuiteButton,
  SuiteCard,
  SuiteField,
  SuiteRating,
  SuiteSheet,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { DiscardDialog } from "@/kit/discard-dialog";
import { useTranslation } from "@/lib/i18n";
import { ratingOf } from "./review-filters";
import { guestName, orderLine, ratingText } from "./review-texts";
import type { useReply } from "./use-reply";

/**
 * Limits the field and also gives the maximum in the counter below it, so the two agree. The
 * counter uses the string's length, in which an emoji takes two units or more.
 */
const LONGEST = 2000;

export function ReplySheet({ reply }: { reply: ReturnType<typeof useReply> }) {
  const { t } = useTranslation();
  // The review may be absent, in which case the quote is left out.
  const { review, text, isOpen, isSending, isEmpty } = reply;
  const [asksToDiscard, setAsksToDiscard] = useState(false);
  return (
    <>
      <SuiteSheet
        scrollable
        visible={isOpen}
        title={t("suite.restaurant.reviews.replyTitle")}
        dismissDisabled={isSending}
        onClose={() => (isEmpty ? reply.close() : setAsksToDiscard(true))}
        footer={
          <SuiteButton
            label={t("suite.restaurant.reviews.sendReply")}
            fullWidth
            loading={isSending}
            disabled={isEmpty}
            onPress={reply.send}
          />
        }
      >
        {review && <Quote review={review} />}
        <SuiteField
          multiline
          numberOfLines={4}
          label={t("suite.restaurant.reviews.replyLabel")}
          placeholder={t("suite.restaurant.reviews.replyPlaceholder")}
          maxLength={LONGEST}
          editable={!isSending}
          value={text}
          onChangeText={reply.setText}
        />
        <SuiteText variant="caption" tone="inkMuted" style={{ textAlign: "right" }}>
          {t("suite.restaurant.reviews.replyCount", { count: text.length, max: LONGEST })}
        </SuiteText>
      </SuiteSheet>
      <DiscardDialog
        visible={asksToDiscard}
        onKeep={() => setAsksToDiscard(false)}
        onDiscard={() => {
          // The dialog's visibility hangs on this flag alone, not on the sheet, so without the
          // reset it would remain after the sheet has closed.
          setAsksToDiscard(false);
          reply.close();
        }}
      />
    </>
  );
}

/** What the guest wrote, to be answered. */
function Quote({ review }: { review: RestaurantReview }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  // A review without a usable rating is quoted with 0 stars and read out as 0.0.
  const rating = ratingOf(review);
  return (
    <SuiteCard variant="tinted" style={{ gap: space[8] }}>
      <SuiteText variant="bodyLg" style={{ fontFamily: fonts.bodyBold }}>
        {guestName(review, t)}
      </SuiteText>
      <SuiteRating
        value={rating}
        size={18}
        accessibilityLabel={t("suite.restaurant.reviews.ratingA11y", {
          rating: ratingText(rating),
        })}
      />
      <SuiteText variant="caption" tone="inkMuted">
        {orderLine(review, t)}
      </SuiteText>
      {!!review.body && <SuiteText>{review.body}</SuiteText>}
    </SuiteCard>
  );
}
