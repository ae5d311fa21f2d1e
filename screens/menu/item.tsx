/*
 * Makes ItemEditorScreen the route for /menu/item; no item is part of the path.
 */
import { ItemEditorScreen } from "@/features/menu/screens";

export default ItemEditorScreen;
