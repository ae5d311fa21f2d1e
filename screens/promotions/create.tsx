/*
 * Makes CreatePromotionScreen the route for /promotions/create, beside the list.
 */
import { CreatePromotionScreen } from "@/features/promotions/create/create-promotion-screen";

export default CreatePromotionScreen;
