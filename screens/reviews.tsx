/*
 * Makes ReviewsScreen the route for /reviews, with no wrapper between.
 */
import { ReviewsScreen } from "@/features/reviews/reviews-screen";

export default ReviewsScreen;
