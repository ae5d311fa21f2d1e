/*
 * Lays out the blocks of the settings hub in a wrapping row that serves for one column as well as
 * for two. The blocks read from one hub record and report presses upwards: name, contact and
 * delivery go to onEdit, the banner to onChangeBanner, while hours and staff navigate to their own
 * screens.
 */
import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View, type ViewStyle } from "react-native";
import { routes } from "@/navigation/routes";
import type { SettingsHub } from "../model";
import { ActiveStaff } from "./active-staff";
import { BannerPicture, bannerHeight } from "./banner-picture";
import { ContactCard } from "./contact-card";
import { DeliveryCard } from "./delivery-card";
import { HoursCard } from "./hours-card";
import type { EditTarget } from "./hub-draft";
import { LinkGroups } from "./link-groups";
import { NameBlock } from "./name-block";

type HubBlocksProps = {
  hub: SettingsHub;
  isWide: boolean;
  isBusy: boolean;
  onEdit: (target: EditTarget) => void;
  onChangeBanner: () => void;
};

/** In one column, or in two where there is room. */
export function HubBlocks({ hub, isWide, isBusy, onEdit, onChangeBanner }: HubBlocksProps) {
  const { space } = useSuiteTheme();
  const router = useRouter();
  // The name block takes this height as its minimum, so beside the picture its text is centred,
  // yet long text can still make it taller.
  const height = bannerHeight(useSuiteLayout(), isWide);
  // Two bases of 47% leave room for the gap: in a row 900 wide they take 846 and leave 54. At 50%
  // each, the gap would push the second block onto the next line. flexGrow shares out what
  // remains.
  const half: ViewStyle = isWide ? { flexGrow: 1, flexBasis: "47%" } : { width: "100%" };
  const head: ViewStyle = isWide ? { ...half, minWidth: 260 } : half;
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[20] }}>
      <View style={head}>
        <BannerPicture
          coverUrl={hub.coverUrl}
          height={height}
          isBusy={isBusy}
          onPress={onChangeBanner}
        />
      </View>
      <View style={[head, { minHeight: height, justifyContent: "center" }]}>
        <NameBlock hub={hub} onEdit={onEdit} />
      </View>
      <View style={half}>
        <ContactCard hub={hub} onEdit={onEdit} />
      </View>
      <View style={half}>
        <HoursCard hub={hub} onPress={() => router.navigate(routes.hours)} />
      </View>
      <View style={half}>
        <DeliveryCard hub={hub} onPress={() => onEdit("delivery")} />
      </View>
      <View style={half}>
        <ActiveStaff staff={hub.staff} onPress={() => router.navigate(routes.team)} />
      </View>
      <LinkGroups isWide={isWide} groupStyle={half} />
    </View>
  );
}
