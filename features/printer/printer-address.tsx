/*
 * Shows the fields for the printer's host and port, side by side when there is room. Typing goes
 * to the settings at once, and leaving a field triggers its save. The port is shown from
 * `portText` and not from the saved prefs, so that a half-typed or refused port can stay on the
 * screen beside its error.
 */
import { SuiteField, useSuiteTheme } from "@tamzo/suite-ui";
import { useRef } from "react";
import { type TextInputInstance, View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import type { PrinterSettings } from "./printer-settings";

type PrinterAddressProps = { settings: PrinterSettings; isWide: boolean };

/** Where the printer is in the restaurant's network. What is typed is saved on leaving a field. */
export function PrinterAddress({ settings, isWide }: PrinterAddressProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // "Next" on the host's keyboard moves the focus here. That blurs the host, which saves it.
  const portField = useRef<TextInputInstance>(null);
  // Saving leaves the fields open, so staff can go on to the port while the host is being saved.
  // Other tasks lock them.
  const isEditable = settings.task === null || settings.task === "saving";
  return (
    <View style={{ flexDirection: isWide ? "row" : "column", gap: space[12] }}>
      <SuiteField
        label={t("suite.restaurant.edge.printerHost")}
        placeholder={t("suite.restaurant.edge.printerHostPlaceholder")}
        value={settings.prefs?.host}
        editable={isEditable}
        maxLength={253}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => portField.current?.focus()}
        onChangeText={settings.typeHost}
        onBlur={settings.leaveHost}
        containerStyle={isWide && { flex: 2 }}
      />
      <SuiteField
        ref={portField}
        label={t("suite.restaurant.edge.printerPort")}
        error={settings.isPortInvalid ? t("suite.restaurant.edge.printerPortInvalid") : undefined}
        value={settings.portText}
        editable={isEditable}
        maxLength={5}
        keyboardType="number-pad"
        returnKeyType="done"
        onChangeText={settings.typePort}
        onBlur={settings.leavePort}
        containerStyle={isWide && { flex: 1 }}
      />
    </View>
  );
}
