/*
 * Gives the pull-to-refresh spinner the theme's colours; the caller's props come last and win over
 * them.
 */
import { RefreshControl, type RefreshControlProps } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteRefreshControlProps = RefreshControlProps;

export function SuiteRefreshControl(props: SuiteRefreshControlProps) {
  const { colors } = useSuiteTheme();
  // `tintColor` is for iOS, the other two are for Android.
  return (
    <RefreshControl
      tintColor={colors.primary}
      colors={[colors.primary]}
      progressBackgroundColor={colors.card}
      {...props}
    />
  );
}
