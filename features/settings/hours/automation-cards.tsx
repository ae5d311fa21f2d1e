/*
 * Shows two switches, for accepting orders and for pausing the kitchen, and stores what staff
 * choose. Both go through runSwitch of the shared hours object, which also tells which switch is
 * busy and whether all are blocked. The first shows its new value before the platform answers and
 * takes it back on failure; the second is led by a preference, which is put back if the branch
 * can't be written.
 */
import { SuiteSwitch, type SuiteSwitchProps, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View, type ViewStyle } from "react-native";
import { SettingsCard } from "@/kit/settings";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { followsHours } from "@/lib/branch/follows-hours";
import { useTranslation } from "@/lib/i18n";
import { readFlag } from "@/lib/json";
import { useKitchenContext } from "@/lib/kitchen";
import { DEFAULT_PREP_MINUTES } from "@/lib/order-model";
import { namingMissingName } from "../explained-failures";
import { type SettingsHub, saveAutoAccept } from "../model";
import type { Hours } from "./use-hours";

type AutomationCardsProps = { hours: Hours; cardStyle: ViewStyle };

/** What the platform does by itself. */
export function AutomationCards({ hours, cardStyle }: AutomationCardsProps) {
  const { t } = useTranslation();
  const { hub, busySwitch, isBlocked, change, runSwitch } = hours;
  const autoPause = usePrefsStore((prefs) => prefs.autoPauseKitchen);
  const { readBranches } = useKitchenContext();

  const switchAutoAccept = (shown: SettingsHub, isOn: boolean) =>
    runSwitch("autoAccept", async () => {
      // Works on the hub as it is at that moment, so changes that came in during the request
      // aren't overwritten by the one shown at the tap.
      const show = (autoAcceptOrders: boolean) =>
        change((now) => ({ ...now, profile: { ...now.profile, autoAcceptOrders } }));
      show(isOn);
      try {
        await namingMissingName(saveAutoAccept(shown, isOn), t);
      } catch (failure) {
        // Only this one flag goes back. The failure is thrown on, so that runSwitch learns of it.
        show(!isOn);
        throw failure;
      }
    });

  const switchAutoPause = ({ branch }: SettingsHub, isOn: boolean) =>
    runSwitch("autoPause", async () => {
      // Read from the store at the time of the tap, as only the action is needed and not a
      // subscription.
      const { setAutoPauseKitchen } = usePrefsStore.getState();
      // The switch draws its value from this preference, so it moves before the platform is asked.
      await setAutoPauseKitchen(isOn);
      const branchId = Number(branch?.id);
      // Without a branch id the number is NaN, and NaN > 0 is false, as is 0 > 0. The preference
      // then stays changed and no request goes out.
      if (!(branchId > 0)) return;
      try {
        await api.patchRestaurantBranchOps(branchId, { autoPauseKitchen: isOn });
      } catch (failure) {
        // Undoes the preference, or the switch would show a setting that the branch doesn't have.
        await setAutoPauseKitchen(!isOn);
        throw failure;
      }
      // Home would go by the old setting for half a minute.
      void readBranches();
      // Reached only when the platform has taken the setting, so the hub needs no way back here.
      change((now) => ({ ...now, branch: { ...now.branch, autoPauseKitchen: isOn } }));
    });

  return (
    <>
      <SwitchCard
        style={cardStyle}
        title={t("suite.restaurant.settings.autoAccept")}
        accessibilityHint={t("suite.restaurant.settings.autoAcceptBody", {
          minutes: DEFAULT_PREP_MINUTES,
        })}
        value={readFlag(hub?.profile.autoAcceptOrders) ?? false}
        loading={busySwitch === "autoAccept"}
        disabled={!hub || isBlocked}
        onValueChange={(isOn) => hub && switchAutoAccept(hub, isOn)}
      />
      <SwitchCard
        style={cardStyle}
        title={t("suite.restaurant.settings.autoPause")}
        accessibilityHint={t("suite.restaurant.settings.autoPauseBody")}
        value={autoPause}
        loading={busySwitch === "autoPause"}
        disabled={followsHours(hub?.branch) === undefined || isBlocked}
        onValueChange={(isOn) => hub && switchAutoPause(hub, isOn)}
      />
    </>
  );
}

/**
 * The title doubles as the accessibility label, so callers can't pass a label of their own.
 */
type SwitchCardProps = Omit<SuiteSwitchProps, "accessibilityLabel"> & {
  title: string;
  style: ViewStyle;
};

function SwitchCard({ title, style, ...control }: SwitchCardProps) {
  const { fonts, space } = useSuiteTheme();
  return (
    <SettingsCard style={style}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <SuiteText style={{ flex: 1, fontFamily: fonts.bodyBold }}>{title}</SuiteText>
        <SuiteSwitch {...control} accessibilityLabel={title} />
      </View>
    </SettingsCard>
  );
}
