import { View, type ViewProps } from "react-native";
import { useTranslation } from "@/lib/i18n";

/** Placeholders, of which a screen reader says no more than that something loads. */
export function LoadingGroup(props: Pick<ViewProps, "children" | "style">) {
  const { t } = useTranslation();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t("suite.skeleton.a11y")}
      {...props}
    />
  );
}
