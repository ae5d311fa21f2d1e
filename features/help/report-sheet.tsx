/*
 * Shows the report as a sheet with two fields and a submit button. The text and the open state
 * live in the report object passed in, so closing the sheet loses nothing.
 */
import { SuiteButton, SuiteField, SuiteSheet, useSuiteTheme } from "@tamzo/suite-ui";
import { useRef } from "react";
import { type TextInputInstance, View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import type { Report } from "./use-report";

export function ReportSheet({ report }: { report: Report }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // Lets the keyboard's next key on the subject move on to the details. The subject submits
  // without giving up focus, so the keyboard needn't close in between.
  const details = useRef<TextInputInstance>(null);
  // While a report is being sent the fields are locked and the sheet can't be dismissed, as
  // success empties both fields and would wipe anything typed meanwhile.
  return (
    <SuiteSheet
      visible={report.isOpen}
      onClose={report.close}
      title={t("suite.restaurant.help.reportTitle")}
      dismissDisabled={report.isBusy}
      footer={
        <SuiteButton
          fullWidth
          label={t("suite.restaurant.help.reportSubmit")}
          loading={report.isBusy}
          disabled={!report.isComplete}
          onPress={report.submit}
        />
      }
    >
      <View style={{ gap: space[16] }}>
        <SuiteField
          label={t("suite.restaurant.help.reportSubject")}
          placeholder={t("suite.restaurant.help.reportSubjectHint")}
          value={report.subject}
          onChangeText={report.setSubject}
          editable={!report.isBusy}
          maxLength={160}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => details.current?.focus()}
        />
        <SuiteField
          ref={details}
          label={t("suite.restaurant.help.reportDetails")}
          placeholder={t("suite.restaurant.help.reportDetailsHint")}
          value={report.details}
          onChangeText={report.setDetails}
          editable={!report.isBusy}
          maxLength={2000}
          multiline
        />
      </View>
    </SuiteSheet>
  );
}
