/*
 * Offers a link that opens a sheet with the year's statements as buttons, and below them one for
 * the payouts portal. The statements come from the snapshot already held, so opening the sheet
 * reads nothing here. usePayoutsPortal tells through opening which button is at work, and the
 * sheet can't be dismissed until that ends.
 */
import {
  SuiteButton,
  SuitePressable,
  SuiteSheet,
  SuiteSkeleton,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { LoadingGroup } from "@/kit/loading-group";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isoDate } from "@/lib/sales/report-range";
import type { EarningsSnapshot } from "./earnings-snapshot";
import { usePayoutsPortal } from "./use-payouts-portal";

/**
 * At most this many statements get a button, the first ones in the order of the list; the portal
 * button is there in any case.
 */
const SHOWN = 8;

/** The way to the documents of this tax year. */
export function TaxDocuments({ statements }: Pick<EarningsSnapshot, "statements">) {
  const { t } = useTranslation();
  const { control, radius, space } = useSuiteTheme();
  const [isOpen, setOpen] = useState(false);
  const timeZone = useMarketSnapshot((market) => market.timezone);
  // The year is that of the market's time zone, not the device's, which can differ around New
  // Year. "2026-05-02" gives "2026".
  const year = useByTheClock((now) => isoDate(new Date(now), timeZone).slice(0, 4));
  const { opening, openForStatement, openPortal } = usePayoutsPortal();
  // Undefined means that no statements have been read, and shows placeholders unless there is an
  // error; an empty list means that the year has none, and shows a text. The dates are compared as
  // text, so "2026-03-31" belongs to "2026" with no time zone applied.
  const ofYear = statements.value?.items.filter(({ periodEnd, updatedAt, createdAt }) =>
    (periodEnd || updatedAt || createdAt)?.startsWith(year),
  );
  const label = t("suite.restaurant.earnings.taxDocsYear", { year });
  // The key is a statement's reference or "portal". The button whose key is opening shows as
  // loading and all others are disabled, so only one document can be asked for at a time.
  const button = (key: string) => ({
    fullWidth: true,
    variant: "secondary" as const,
    loading: opening === key,
    disabled: opening !== undefined && opening !== key,
  });
  return (
    <>
      <SuitePressable
        accessibilityRole="link"
        accessibilityLabel={label}
        onPress={() => setOpen(true)}
        style={{ alignSelf: "center", minHeight: control.touch, justifyContent: "center" }}
      >
        <SuiteText
          variant="caption"
          tone="primary"
          style={{ textAlign: "center", textDecorationLine: "underline" }}
        >
          {label}
        </SuiteText>
      </SuitePressable>
      <SuiteSheet
        visible={isOpen}
        onClose={() => setOpen(false)}
        title={t("suite.restaurant.earnings.taxSheetTitle")}
        dismissDisabled={opening !== undefined}
      >
        <View style={{ gap: space[12] }}>
          {!ofYear && !statements.error && (
            <LoadingGroup style={{ gap: space[12] }}>
              <SuiteSkeleton height={control.buttonMd} radius={radius.button} />
              <SuiteSkeleton height={control.buttonMd} radius={radius.button} />
            </LoadingGroup>
          )}
          {ofYear?.length === 0 && (
            <SuiteText tone="inkMuted">{t("suite.restaurant.earnings.taxEmpty")}</SuiteText>
          )}
          {ofYear?.slice(0, SHOWN).map(({ statementRef: ref }) => (
            <SuiteButton
              key={ref}
              {...button(ref)}
              label={t("suite.restaurant.earnings.downloadPdf", { ref })}
              onPress={() => openForStatement(ref)}
            />
          ))}
          <SuiteButton
            {...button("portal")}
            label={t("suite.restaurant.earnings.openPortal")}
            onPress={openPortal}
          />
        </View>
      </SuiteSheet>
    </>
  );
}
