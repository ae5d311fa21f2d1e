/*
 * Makes RestaurantHelpScreen the route for /help itself.
 */
import { RestaurantHelpScreen } from "@/features/help/help-screen";

export default RestaurantHelpScreen;
