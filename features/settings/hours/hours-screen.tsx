/*
 * Lays out the opening hours page: the week, the automation switches, the holidays, the emergency
 * close and the editor for a day. HoursPage calls useHours once and hands the same result to each
 * of these parts, so they share one hub, one open edit and one block on saving. A part that called
 * the hook itself would have its own state and could save while another was busy. While there is
 * neither data nor a message, a skeleton holds the week's place; a failed read puts a retry above
 * whatever can still be shown.
 */
import { SuiteSkeleton, SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View, type ViewStyle } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { ScrollingPage } from "@/kit/scrolling-page";
import { LoadError, SettingsBackHeader } from "@/kit/settings";
import { fitsTwoColumns } from "@/kit/window-size";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { useWeekday } from "../use-weekday";
import { AutomationCards } from "./automation-cards";
import { DayEditor } from "./day-editor";
import { DayRow } from "./day-row";
import { EmergencyClose } from "./emergency-close";
import { Holidays } from "./holidays";
import { useHours } from "./use-hours";

/**
 * The key makes React build the page anew when the branch changes, so an open draft or a pending
 * week of one branch can't carry over to another.
 */
export const HoursScreen = () => <HoursPage key={useBranchKey()} />;

function HoursPage() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  const isWide = fitsTwoColumns(useSuiteLayout());
  const today = useWeekday();
  const hours = useHours();
  const { hub, week, running } = hours;
  // Two cards of 47% fit in a row and leave 6% for the gap, while a third would not fit. They grow
  // to fill the rest, so the seventh day, alone in its row, takes the full width.
  const half: ViewStyle = isWide ? { flexGrow: 1, flexBasis: "47%" } : { width: "100%" };
  const columns: ViewStyle = { flexDirection: "row", flexWrap: "wrap", gap: space[12] };
  return (
    <ScrollingPage
      contentMaxWidth={isWide ? 920 : undefined}
      refreshing={running === "pulling"}
      onRefresh={() => hours.load("pulling")}
    >
      <SettingsBackHeader
        title={t("suite.restaurant.settings.hoursTitle")}
        backLabel={t("suite.restaurant.menu.back")}
        backDisabled={hours.isBlocked}
        onBack={() => popTo(router, routes.settings)}
        trailing={hub?.hoursReady && <OpenPill isOpen={hub.storeOpen} />}
      />
      {!hub && !hours.message && <WeekSkeleton />}
      {hours.message && (
        <LoadError
          title={hours.message}
          retryLabel={t("suite.restaurant.settings.retry")}
          onRetry={() => hours.load(hub ? "retrying" : "opening")}
        />
      )}
      {week.length > 0 && (
        <View style={columns}>
          {week.map((day) => (
            <View key={day.dayOfWeek} style={half}>
              <DayRow day={day} isToday={day.dayOfWeek === today} hours={hours} />
            </View>
          ))}
        </View>
      )}
      <View style={columns}>
        <AutomationCards hours={hours} cardStyle={half} />
      </View>
      <Holidays hours={hours} />
      <EmergencyClose hours={hours} />
      <DayEditor hours={hours} />
    </ScrollingPage>
  );
}

/**
 * Shown only before the first answer. The words in the list serve as keys and are never displayed.
 */
function WeekSkeleton() {
  const { space } = useSuiteTheme();
  return (
    <View style={{ gap: space[12] }}>
      {["first", "second", "third", "fourth"].map((place) => (
        <SuiteSkeleton key={place} tone="strong" height={72} radius={12} />
      ))}
    </View>
  );
}

/**
 * The header leaves this out until the hours are ready, so that an unread state isn't announced as
 * closed.
 */
function OpenPill({ isOpen }: { isOpen: boolean }) {
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  const color = isOpen ? colors.primary : colors.coral;
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[8],
        paddingHorizontal: space[12],
        paddingVertical: space[4],
        borderRadius: radius.pill,
        backgroundColor: isOpen ? colors.primaryTint : colors.dangerSurface,
      }}
    >
      <SettingsIcon name="statusDot" size={8} color={color} />
      <SuiteText
        variant="label"
        tone={isOpen ? "primary" : "coral"}
        style={{ fontFamily: fonts.bodySemi }}
      >
        {t(isOpen ? "suite.restaurant.settings.open" : "suite.restaurant.settings.closed")}
      </SuiteText>
    </View>
  );
}
