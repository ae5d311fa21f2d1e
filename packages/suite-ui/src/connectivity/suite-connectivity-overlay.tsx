import { Modal, View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import {
  SuiteConnectivityScreen,
  type SuiteConnectivityScreenProps,
} from "./suite-connectivity-screen";

export type SuiteConnectivityOverlayProps = SuiteConnectivityScreenProps;

/** Covers the whole app for as long as it is mounted; only its own actions lead out of it. */
export function SuiteConnectivityOverlay(props: SuiteConnectivityOverlayProps) {
  const { colors } = useSuiteTheme();
  return (
    <Modal
      visible
      animationType="fade"
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => {}}
      aria-label={props.title}
    >
      <View
        accessible={false}
        accessibilityViewIsModal
        accessibilityLiveRegion="polite"
        style={{ flex: 1, zIndex: 80, backgroundColor: colors.canvas }}
      >
        <SuiteConnectivityScreen {...props} />
      </View>
    </Modal>
  );
}
