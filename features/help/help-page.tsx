/*
 * Brings together the search through help categories, the report sheet, the support call and the
 * live chat. The page holds the search text and the order it is about, and the hooks for chat and
 * report both read that order. A report that was sent clears the order and leads on into the chat.
 * Chat, call and report share one busy state, so that one of them runs at a time.
 */
import { SuiteSearchField, SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { FootedPage } from "@/kit/footed-page";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { InColumns } from "@/kit/in-columns";
import { OpsFloatingCta } from "@/kit/ops-floating-cta";
import { OpsHeader } from "@/kit/ops-header";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { CategoryRow } from "./category-row";
import { searchHelp } from "./help-categories";
import { QuickAction } from "./quick-action";
import { ReportSheet } from "./report-sheet";
import { useLiveChat } from "./use-live-chat";
import { useReport } from "./use-report";
import { useSupportCall } from "./use-support-call";

/** Answers to look up, and the ways to reach support: about an order, until that is reported. */
export function HelpPage({ openedFor }: { openedFor: string }) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  const router = useRouter();
  const [search, setSearch] = useState("");
  // Takes openedFor just once, on mounting. Another order reaches this state because the screen
  // gives the page a new key, which mounts it afresh.
  const [orderNumber, setOrderNumber] = useState(openedFor);
  const chat = useLiveChat(orderNumber);
  // The new state is seen from the next render on, while chat.open here belongs to the render that
  // sent the report. For "TZ-7" the chat therefore still opens with "TZ-7", and the next report
  // starts with no order.
  const report = useReport(orderNumber, () => {
    setOrderNumber("");
    // Still about the order of the report.
    return chat.open();
  });
  // The chat is the way on when the call can't be made.
  const support = useSupportCall(chat.open);
  // The words filled in for an order count as text too, so the guard is on from the start there.
  // It is off while a report is being sent.
  const { guard } = useLeaveGuard({ hasChanges: report.hasText && !report.isBusy });
  const isBusy = chat.isOpening || support.isCalling || report.isBusy;

  // A blank search keeps the whole list, since every title contains the empty text. An empty
  // result shows the notice instead.
  const categories = searchHelp(search, t);
  // From 300 up two actions share a row; at 299 each takes a full one.
  const isSideBySide = width >= 300;

  // The chat button isn't disabled by its own opening, just by a call or a report; chat.open
  // itself ignores a second press.
  return (
    <FootedPage
      maxWidth={960}
      header={
        <OpsHeader
          title={t("suite.restaurant.help.title")}
          backDisabled={isBusy}
          onBack={() => popTo(router, routes.settings)}
        />
      }
      footer={
        <OpsFloatingCta
          label={t("suite.restaurant.help.liveChat")}
          leading={<OpsIcon name="messageCircle" size={16} color={colors.onPrimary} />}
          loading={chat.isOpening}
          disabled={support.isCalling || report.isBusy}
          onPress={chat.open}
        />
      }
    >
      <SuiteSearchField
        value={search}
        onChangeText={setSearch}
        placeholder={t("suite.restaurant.help.search")}
        clearLabel={t("common.clear")}
        leading={<OpsIcon name="search" size={16} />}
      />
      <OpsSectionTitle>{t("suite.restaurant.help.quickActions")}</OpsSectionTitle>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[12] }}>
        <QuickAction
          sideBySide={isSideBySide}
          highlighted
          icon="alertTriangle"
          iconBg={colors.primary}
          iconColor={colors.onPrimary}
          title={t("suite.restaurant.help.reportTitle")}
          disabled={isBusy}
          onPress={report.open}
        />
        <QuickAction
          sideBySide={isSideBySide}
          icon="phone"
          iconBg={colors.primaryPressed}
          iconColor={colors.onPrimary}
          title={t("suite.restaurant.help.contactTitle")}
          loading={support.isCalling}
          disabled={isBusy}
          onPress={support.call}
        />
      </View>
      <OpsSectionTitle>{t("suite.restaurant.help.categoriesTitle")}</OpsSectionTitle>
      {categories.length === 0 && (
        <SuiteText tone="inkMuted">{t("suite.restaurant.help.noMatches")}</SuiteText>
      )}
      <InColumns gap={12}>
        {categories.map((category) => (
          <CategoryRow key={category} id={category} />
        ))}
      </InColumns>
      <ReportSheet report={report} />
      {guard}
    </FootedPage>
  );
}
