/*
 * Lists the phone, email and address of the hub, one row each. A press on a pencil only reports
 * which target to edit; the caller opens the editor, and a new value comes back through hub.
 */
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { SettingsIcon, type SettingsIconName } from "@/kit/icons/settings-icon";
import { PencilButton, SectionTitle, SettingsCard } from "@/kit/settings";
import { useTranslation } from "@/lib/i18n";
import type { SettingsHub } from "../model";
import type { EditTarget } from "./hub-draft";

type ContactCardProps = { hub: SettingsHub; onEdit: (target: EditTarget) => void };

/**
 * The email row is given no onEdit and can therefore only be read here.
 */
export function ContactCard({ hub, onEdit }: ContactCardProps) {
  const { t } = useTranslation();
  return (
    <SettingsCard style={{ flexGrow: 1 }}>
      <SectionTitle>{t("suite.restaurant.settings.contact")}</SectionTitle>
      <ContactRow
        icon="phone"
        value={hub.phone}
        label={t("suite.restaurant.settings.phoneTitle")}
        onEdit={() => onEdit("phone")}
      />
      <ContactRow icon="mail" value={hub.email} label={t("suite.restaurant.settings.emailTitle")} />
      <ContactRow
        icon="mapPin"
        value={hub.address}
        label={t("suite.restaurant.settings.addressTitle")}
        onEdit={() => onEdit("address")}
      />
    </SettingsCard>
  );
}

type ContactRowProps = {
  icon: SettingsIconName;
  value: string | undefined;
  label: string;
  /**
   * Leaving this out removes the pencil altogether, instead of showing one that does nothing.
   */
  onEdit?: () => void;
};

/**
 * An undefined and an empty value both show the dash, in a paler tone. The zero minimum width lets
 * a long address wrap beside the pencil rather than push it out.
 */
function ContactRow({ icon, value, label, onEdit }: ContactRowProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  return (
    <View
      style={{ flexDirection: "row", alignItems: "center", gap: space[8], minHeight: space[32] }}
    >
      <SettingsIcon name={icon} size={14} />
      <SuiteText
        variant="caption"
        tone={value ? "ink" : "inkSubtle"}
        numberOfLines={2}
        style={{ flex: 1, minWidth: 0 }}
      >
        {value || t("suite.restaurant.settings.dash")}
      </SuiteText>
      {onEdit && <PencilButton label={label} onPress={onEdit} />}
    </View>
  );
}
