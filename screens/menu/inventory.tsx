import { InventoryScreen } from "@/features/menu/inventory-screen";

export default InventoryScreen;
