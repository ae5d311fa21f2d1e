/*
 * Makes CategoriesScreen the route for /menu/categories, outside the menu tab.
 */
import { CategoriesScreen } from "@/features/menu/screens";

export default CategoriesScreen;
