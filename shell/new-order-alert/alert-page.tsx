import type { RestaurantOrder } from "@tamzo/api-client";
import {
  SuiteCard,
  SuiteDivider,
  SuiteEnter,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { isLowWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { AlertHeadline } from "./alert-headline";
import { AlertItems } from "./alert-items";
import { AlertCustomer, AlertPayout } from "./alert-rows";
import { Countdown } from "./countdown";

/** The order's number beside the bell, in one line. */
const NUMBER_WIDTH = 220;

type AlertPageProps = { order: RestaurantOrder; prepChips: ReactNode };

/** The order to answer. Its details may scroll; its countdown stays in sight. */
export function AlertPage({ order, prepChips }: AlertPageProps) {
  const { space } = useSuiteTheme();
  const layout = useSuiteLayout();
  const isLow = isLowWindow(layout);
  // Only a tablet has room for a large bell above the dishes.
  const compact = !layout.isTablet;
  const gap = space[compact ? 8 : 12];
  const page = {
    flex: 1,
    gap,
    width: "100%",
    maxWidth: isLow ? undefined : layout.overlayMaxWidth,
    alignSelf: "center",
  } as const;
  const details = (
    <>
      <AlertCustomer order={order} />
      {prepChips}
      <SuiteDivider />
      <AlertItems order={order} />
      <SuiteDivider />
      <AlertPayout order={order} />
    </>
  );

  // A phone on its side has no height for the number above the dishes, but room for it beside them.
  // It needs all its width: each line that breaks hides a dish.
  if (isLow) {
    return (
      <View style={[page, { flexDirection: "row" }]}>
        <View style={{ flex: 3, minWidth: NUMBER_WIDTH, gap }}>
          <ScrollArea>
            <IncomingLine gap={0} isRow />
            <AlertHeadline order={order} compact isRow />
          </ScrollArea>
          <Countdown order={order} />
        </View>
        <View style={{ flex: 7 }}>
          <ScrollArea>
            <SuiteCard style={{ gap }}>{details}</SuiteCard>
            <RingingLine />
          </ScrollArea>
        </View>
      </View>
    );
  }
  return (
    <View style={page}>
      <ScrollArea>
        <IncomingLine gap={gap} />
        <SuiteCard style={{ gap }}>
          <AlertHeadline order={order} compact={compact} />
          <SuiteDivider />
          {details}
        </SuiteCard>
        <RingingLine />
      </ScrollArea>
      <Countdown order={order} />
    </View>
  );
}

/** A browser gives the focus to the first of these as the alert opens, and would frame it in black. */
function ScrollArea({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      style={{ flex: 1, outlineStyle: "solid", outlineWidth: 0 }}
      showsVerticalScrollIndicator={false}
    >
      <SuiteEnter variant="hero">{children}</SuiteEnter>
    </ScrollView>
  );
}

const centredRow = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "center",
} as const;

function IncomingLine({ gap, isRow = false }: { gap: number; isRow?: boolean }) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  return (
    <View
      style={[
        centredRow,
        { gap: space[8], paddingBottom: gap },
        isRow && { justifyContent: "flex-start" },
      ]}
    >
      <View
        style={{
          width: space[8],
          height: space[8],
          borderRadius: radius.pill,
          backgroundColor: colors.coral,
        }}
      />
      <SuiteText
        variant="title"
        tone="coral"
        accessibilityRole="header"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {t("suite.restaurant.ops.criticalDispatch")}
      </SuiteText>
    </View>
  );
}

function RingingLine() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  return (
    <View style={[centredRow, { gap: space[8], paddingVertical: space[12] }]}>
      <OpsIcon name="volume2" size={16} />
      <SuiteText variant="caption" tone="inkMuted" style={{ flexShrink: 1 }}>
        {t("suite.restaurant.ops.ringingAlert")}
      </SuiteText>
    </View>
  );
}
