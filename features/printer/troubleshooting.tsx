/*
 * Offers a link that opens a sheet with fixed, translated advice. The sheet's visibility is local
 * state, which the link sets and both the sheet's own closing and its button clear.
 */
import {
  SuiteButton,
  SuitePressable,
  SuiteSheet,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { useTranslation } from "@/lib/i18n";

/** A link to the usual remedies when nothing comes out of the printer. */
export function Troubleshooting({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const { control, fonts } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // A disabled link only keeps the sheet from being opened. One that is already open stays so when
  // a task starts, and can still be closed.
  const [isOpen, setOpen] = useState(false);
  // One text serves as the link, its accessibility label and the sheet's title, so the three can't
  // drift apart.
  const title = t("suite.restaurant.edge.troubleshooting");
  return (
    <>
      <SuitePressable
        accessibilityLabel={title}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={{
          alignSelf: "center",
          justifyContent: "center",
          minHeight: control.touch,
          ...(disabled && { opacity: 0.5 }),
        }}
      >
        <SuiteText
          tone="primary"
          style={{
            textAlign: "center",
            textDecorationLine: "underline",
            fontFamily: fonts.bodySemi,
          }}
        >
          {title}
        </SuiteText>
      </SuitePressable>
      <SuiteSheet visible={isOpen} title={title} onClose={() => setOpen(false)}>
        <SuiteText tone="inkMuted" numberOfLines={lineLimit(6)}>
          {t("suite.restaurant.edge.troubleshootingBody")}
        </SuiteText>
        <SuiteButton
          label={t("suite.restaurant.ops.back")}
          fullWidth
          onPress={() => setOpen(false)}
        />
      </SuiteSheet>
    </>
  );
}
