/*
 * Joins the list of reviews to the sheet in which one of them is answered. useReviews holds what
 * was read and useReply holds the draft. A reply that the platform has taken returns through
 * noteReply, which shows it in the list at once and then starts a fresh read.
 */
import { SuiteScreen, SuiteScreenHeader } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { ReplySheet } from "./reply-sheet";
import { ReviewList } from "./review-list";
import { useReply } from "./use-reply";
import { useReviews } from "./use-reviews";

export function ReviewsScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const reviews = useReviews();
  const reply = useReply(reviews.noteReply);
  return (
    <SuiteScreen keyboard contentMaxWidth={760}>
      <ReviewList
        reviews={reviews}
        onWriteReply={reply.write}
        title={
          <SuiteScreenHeader
            title={t("suite.restaurant.reviews.title")}
            backLabel={t("suite.restaurant.reviews.back")}
            backVariant="white"
            onBack={() => popTo(router, routes.settings)}
          />
        }
      />
      <ReplySheet reply={reply} />
    </SuiteScreen>
  );
}
