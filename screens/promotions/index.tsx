/*
 * Makes PromotionsScreen the route for /promotions, the folder's own address.
 */
import { PromotionsScreen } from "@/features/promotions/promotions-screen";

export default PromotionsScreen;
