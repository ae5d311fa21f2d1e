import { ItemEditorScreen } from "@/features/menu/item-editor-screen";

export default ItemEditorScreen;
