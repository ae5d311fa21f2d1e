import { View } from "react-native";
import { ModalWindow } from "../dialogs/modal-window";
import { useNewsRegion } from "../signals/news-region";
import { useSuiteTheme } from "../theme/theme-context";
import {
  SuiteConnectivityScreen,
  type SuiteConnectivityScreenProps,
} from "./suite-connectivity-screen";

export type SuiteConnectivityOverlayProps = SuiteConnectivityScreenProps;

/** Covers the whole app for as long as it is mounted; only its own actions lead out of it. */
export function SuiteConnectivityOverlay(props: SuiteConnectivityOverlayProps) {
  const { colors } = useSuiteTheme();
  const newsRegion = useNewsRegion();
  return (
    // Its words are read out as they come and change, so the window needs no title to be read out.
    <ModalWindow visible isPage accessibilityLabel={props.title} onRequestClose={() => {}}>
      <View
        accessible={false}
        accessibilityViewIsModal
        accessibilityLiveRegion={newsRegion}
        style={{ flex: 1, zIndex: 80, backgroundColor: colors.canvas }}
      >
        <SuiteConnectivityScreen {...props} />
      </View>
    </ModalWindow>
  );
}
