import { CategoriesScreen } from "@/features/menu/categories-screen";

export default CategoriesScreen;
