/*
 * Answers /help/faq/orders and the like, with the last segment as parameter `category`.
 */
import { RestaurantFaqScreen } from "@/features/help/faq-screen";

export default RestaurantFaqScreen;
