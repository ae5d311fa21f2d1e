/*
 * Makes MenuListScreen itself the tab's route, with no wrapper between.
 */
import { MenuListScreen } from "@/features/menu/screens";

export default MenuListScreen;
