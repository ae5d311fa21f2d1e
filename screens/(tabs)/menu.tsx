import { MenuListScreen } from "@/features/menu/menu-list-screen";

export default MenuListScreen;
