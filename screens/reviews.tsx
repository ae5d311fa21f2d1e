import { ReviewsScreen } from "@/features/reviews/reviews-screen";

export default function ReviewsRoute() {
  return <ReviewsScreen />;
}
