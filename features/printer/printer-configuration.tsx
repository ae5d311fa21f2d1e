/*
 * Puts the address, the test of the connection, the two print switches and the paper size on one
 * card. All of them read from `settings` or `prefs` and report back to `settings`, so the card
 * holds no state of its own. The running `task` decides what is locked and which progress is
 * shown.
 */
import {
  SuiteButton,
  SuiteCard,
  SuiteDivider,
  SuiteSelect,
  SuiteSwitch,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import type { PrinterPrefs } from "@/lib/printing/printer-prefs";
import { ConfigRow } from "./config-row";
import { PrinterAddress } from "./printer-address";
import type { PrinterSettings } from "./printer-settings";

type PrinterConfigurationProps = {
  settings: PrinterSettings;
  /**
   * Passed apart from `settings`, whose own `prefs` may still be missing; here the switches and
   * the select can rely on them.
   */
  prefs: PrinterPrefs;
  isWide: boolean;
};

export function PrinterConfiguration({ settings, prefs, isWide }: PrinterConfigurationProps) {
  const { t } = useTranslation();
  const { space, type } = useSuiteTheme();
  const { task } = settings;
  // Any task locks the switches and the select. The address fields and the test button stay usable
  // during a save, since leaving a field starts one just as the next control is pressed.
  const isBusy = task !== null;
  const paperTitle = t("suite.restaurant.edge.paperSize");
  // The select works with texts, so the width is turned into a text for it and back into a number
  // on a change. Whatever isn't "58" becomes 80.
  return (
    <SuiteCard>
      <View style={{ gap: space[4], paddingBottom: space[16] }}>
        <PrinterAddress settings={settings} isWide={isWide} />
        {/* Its line is always there, or the controls would jump with each change. */}
        <SuiteText
          variant="caption"
          tone="inkMuted"
          accessibilityLiveRegion="polite"
          style={{ minHeight: type.caption.line }}
        >
          {task === "saving" && t("suite.restaurant.edge.printerSaving")}
        </SuiteText>
        <SuiteButton
          label={t("suite.restaurant.edge.printerProbe")}
          variant="secondary"
          fullWidth
          loading={task === "checking"}
          // Pressed straight from a field, it waits for that field's save.
          disabled={isBusy && task !== "saving"}
          onPress={settings.probe}
        />
      </View>
      {(["autoPrint", "customerCopy"] as const).map((name) => {
        // The same name picks the translation and the setting, so another switch needs a text
        // under its very name. A change sends that one setting alone.
        const title = t(`suite.restaurant.edge.${name}`);
        return (
          <View key={name}>
            <SuiteDivider />
            <ConfigRow title={title}>
              <SuiteSwitch
                accessibilityLabel={title}
                value={prefs[name]}
                disabled={isBusy}
                onValueChange={(on) => void settings.change({ [name]: on })}
              />
            </ConfigRow>
          </View>
        );
      })}
      <SuiteDivider style={{ marginBottom: space[16] }} />
      <SuiteSelect
        label={paperTitle}
        sheetTitle={paperTitle}
        accessibilityLabel={paperTitle}
        emptyLabel={t("common.noOptions")}
        value={String(prefs.paperMm)}
        disabled={isBusy}
        options={[
          { value: "80", label: t("suite.restaurant.edge.paper80") },
          { value: "58", label: t("suite.restaurant.edge.paper58") },
        ]}
        onChange={(width) => void settings.change({ paperMm: width === "58" ? 58 : 80 })}
      />
    </SuiteCard>
  );
}
