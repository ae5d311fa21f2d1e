/*
 * Keeps the draft of one reply and sends it. The caller opens it with write, feeds it through
 * setText and ends with send or close. Only after the platform has taken the reply does onSent
 * hear of it.
 */
import type { RestaurantReview } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { serverNow } from "@/lib/server-clock";

type Draft = { review?: RestaurantReview; text: string; isOpen: boolean };

/** The restaurant's public answer to one review. */
export function useReply(onSent: (review: RestaurantReview, reply: string, at: string) => void) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  // The review stays while its sheet slides away.
  const [draft, setDraft] = useState<Draft>({ text: "", isOpen: false });
  const { isBusy, run } = useOneAtATime();
  const reply = draft.text.trim();
  const close = () => setDraft(({ review }) => ({ review, text: "", isOpen: false }));
  return {
    ...draft,
    isSending: isBusy,
    isEmpty: reply === "",
    write: (review: RestaurantReview) => setDraft({ review, text: "", isOpen: true }),
    setText: (text: string) => setDraft((held) => ({ ...held, text })),
    close,
    send() {
      const { review } = draft;
      // A blank reply or a review without an id ends here, before anything is sent.
      if (!review?.id || !reply) return;
      const { id } = review;
      run(async () => {
        // Taken before the request and by the server's clock, as the list will show this time
        // until it is read again.
        const at = new Date(serverNow()).toISOString();
        await api.replyToRestaurantReview(id, reply);
        // A refused request throws above this line, so the sheet stays open with its text.
        close();
        toast.show({ tone: "success", title: t("suite.restaurant.reviews.replySent") });
        onSent(review, reply, at);
      });
    },
  };
}
