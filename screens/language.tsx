/*
 * Makes LanguageScreen the route for /language, with no wrapper between.
 */
import { LanguageScreen } from "@/features/account/language-screen";

export default LanguageScreen;
