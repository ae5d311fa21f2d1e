/*
 * Makes InventoryScreen the route for /menu/inventory, outside the menu tab.
 */
import { InventoryScreen } from "@/features/menu/screens";

export default InventoryScreen;
