/*
 * Draws the bar at the top of the home screen: the avatar that opens the profile, the switch for
 * taking orders and the bell for notifications. It keeps no state. A press on the switch only
 * calls onChange, and both label and colours change once the owner passes a new active.
 */
import {
  SuiteAvatar,
  SuiteIconButton,
  SuitePressable,
  SuiteSwitch,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useSpacing } from "./use-spacing";

export type RestaurantHomeHeaderProps = {
  /**
   * Goes to the avatar along with the logo; an empty logoUri is turned into undefined on the way,
   * so that it isn't taken for an address.
   */
  initials: string;
  /** Empty without a logo. */
  logoUri: string;
  /** The restaurant takes new orders. */
  active: boolean;
  /**
   * Shows the switch as loading, but leaves the colours as they are.
   */
  busy: boolean;
  /**
   * Besides blocking the switch it takes away the open or paused background.
   */
  disabled: boolean;
  /**
   * Shown while active is true, since a press then pauses; resumeLabel is its counterpart.
   */
  pauseLabel: string;
  resumeLabel: string;
  profileLabel: string;
  notificationsLabel: string;
  /**
   * Handed to the switch as it is, so it gets the value asked for, not the present one.
   */
  onChange: (active: boolean) => void;
  onProfile: () => void;
  onNotifications: () => void;
};

export function RestaurantHomeHeader(props: RestaurantHomeHeaderProps) {
  const { initials, logoUri, onProfile, onNotifications } = props;
  const { colors, control, radius, space } = useSuiteTheme();
  const padding = useSpacing({ tightest: 4, tight: 8, wide: 12 });
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "space-between",
        gap: space[12],
        padding,
        borderWidth: 1,
        borderColor: colors.border,
        borderRadius: radius.xxl,
        backgroundColor: colors.card,
      }}
    >
      <SuitePressable
        accessibilityLabel={props.profileLabel}
        haptic="light"
        onPress={onProfile}
        style={{
          width: control.touch,
          height: control.touch,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: radius.pill,
        }}
      >
        <SuiteAvatar bordered decorative size={44} initials={initials} uri={logoUri || undefined} />
      </SuitePressable>
      <OpenSwitch {...props} />
      <SuiteIconButton
        accessibilityLabel={props.notificationsLabel}
        shape="circle"
        onPress={onNotifications}
      >
        <OpsIcon name="bell" size={20} color={colors.primary} />
      </SuiteIconButton>
    </View>
  );
}

/**
 * All the header's props are spread into the switch, but this type lets it read only the ones it
 * needs.
 */
type OpenSwitchProps = Pick<
  RestaurantHomeHeaderProps,
  "active" | "busy" | "disabled" | "pauseLabel" | "resumeLabel" | "onChange"
>;

/** Named after what a press does. Its colour tells from afar whether orders come in. */
function OpenSwitch(props: OpenSwitchProps) {
  const { active, busy, disabled, onChange } = props;
  const { colors, control, fonts, radius, space } = useSuiteTheme();
  // Both the visible text and the switch's accessibility label, so they can't drift apart. With
  // active true it reads pauseLabel although the switch stands at on.
  const label = active ? props.pauseLabel : props.resumeLabel;
  // For the background disabled is asked first: a disabled switch looks neutral whether or not the
  // restaurant is active, while the text's tone goes on following active.
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "center",
        flexGrow: 1,
        flexShrink: 1,
        maxWidth: 180,
        minHeight: control.touch,
        gap: space[4],
        paddingLeft: space[12],
        borderRadius: radius.pill,
        backgroundColor:
          colors[disabled ? "actionSecondary" : active ? "primarySurface" : "warningSurface"],
      }}
    >
      <SuiteText
        variant="button"
        tone={active ? "gold" : "primary"}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={{ flexShrink: 1, fontFamily: fonts.bodyBold }}
      >
        {label}
      </SuiteText>
      <SuiteSwitch
        value={active}
        loading={busy}
        disabled={disabled}
        accessibilityLabel={label}
        onValueChange={onChange}
      />
    </View>
  );
}
