import { LanguageScreen } from "@/features/account/language-screen";

export default function LanguageRoute() {
  return <LanguageScreen />;
}
