/*
 * Shows the legal documents as links to the web site and lets staff accept the partner terms.
 * Whatever is under way is held by `useLegalActions`, whose `running` is shared by the header,
 * both cards and the button at the foot. While it is set they are all disabled, so that one action
 * runs at a time. Once the preferences say that the contract is reviewed, the button for accepting
 * gives way to one that leads back to the settings.
 */
import {
  SuiteButton,
  SuiteGlyph,
  type SuiteGlyphName,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { ScrollingPage } from "@/kit/scrolling-page";
import { SettingsBackHeader, SettingsCard } from "@/kit/settings";
import { fitsTwoColumns } from "@/kit/window-size";
import { usePrefsStore } from "@/lib/account/prefs";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { DOCUMENT_LABELS, type LegalDocument } from "./legal-documents";
import { useLegalActions } from "./use-legal-actions";

export function LegalScreen() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  // Settles several things together: the page may be 820 wide instead of 640, and the cards stand
  // side by side instead of stacked.
  const isWide = fitsTwoColumns(useSuiteLayout());
  const actions = useLegalActions();
  // Undefined while nothing is under way, otherwise "accepting" or the name of the document being
  // opened.
  const { running } = actions;
  // Read from the store, not kept here, so the button at the foot changes as soon as the
  // preference does.
  const isAccepted = usePrefsStore((prefs) => prefs.contractReviewed);
  // Serves both the back button and Done, so that the two lead to the same place.
  const toSettings = () => popTo(router, routes.settings);
  // Both cards get the same `actions`. If each called the hook for itself, neither would be sure
  // to know what the other is doing.
  const card = { actions, isWide };
  return (
    <ScrollingPage contentMaxWidth={isWide ? 820 : 640}>
      <SettingsBackHeader
        title={t("suite.restaurant.settings.legalTitle")}
        backLabel={t("suite.restaurant.menu.back")}
        backDisabled={running !== undefined}
        onBack={toSettings}
      />
      <View style={{ flexDirection: isWide ? "row" : "column", gap: space[16] }}>
        <DocumentCard
          {...card}
          icon="document"
          title={t("suite.restaurant.settings.legalTerms")}
          body={t("suite.restaurant.settings.legalTermsBody")}
          documents={["terms"]}
        />
        <DocumentCard
          {...card}
          icon="shield"
          title={t("suite.restaurant.settings.legalPrivacy")}
          body={t("suite.restaurant.settings.legalPrivacyBody")}
          documents={["privacy", "account-deletion"]}
        />
      </View>
      <View style={{ width: "100%", maxWidth: 440, alignSelf: "center" }}>
        {isAccepted ? (
          <SuiteButton
            fullWidth
            label={t("suite.restaurant.settings.done")}
            disabled={running !== undefined}
            onPress={toSettings}
          />
        ) : (
          <SuiteButton
            fullWidth
            label={t("suite.restaurant.settings.acceptContract")}
            loading={running === "accepting"}
            disabled={running !== undefined}
            onPress={actions.accept}
          />
        )}
      </View>
    </ScrollingPage>
  );
}

/**
 * What a card needs: its texts, its links and the state it shares with the rest of the page.
 */
type DocumentCardProps = {
  icon: SuiteGlyphName;
  title: string;
  body: string;
  /**
   * Each becomes a link, in this order. The names also serve as React keys, so none may come twice
   * in a card.
   */
  documents: LegalDocument[];
  /**
   * Passed whole, as a card both starts the opening and has to know of actions begun elsewhere on
   * the page.
   */
  actions: ReturnType<typeof useLegalActions>;
  isWide: boolean;
};

/**
 * A link shows itself as loading only for its own document but is disabled by any action. While
 * "privacy" opens, "account-deletion" is locked without a sign of loading, and during "accepting"
 * that holds for every link.
 */
function DocumentCard({ icon, title, body, documents, actions, isWide }: DocumentCardProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { running, open } = actions;
  // In a row the outer view takes an equal share of the width, and the card inside grows to the
  // full height, so that both cards end level even if one has more links.
  return (
    <View style={isWide && { flex: 1 }}>
      <SettingsCard style={{ flexGrow: 1 }}>
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
          <SuiteGlyph name={icon} size={22} color={colors.primary} />
          <SuiteText
            variant="title"
            accessibilityRole="header"
            aria-level={2}
            style={{ flex: 1, minWidth: 0 }}
          >
            {title}
          </SuiteText>
        </View>
        <SuiteText tone="inkMuted">{body}</SuiteText>
        {/* Their words, not their edges, stand below the text. */}
        <View style={{ alignItems: "flex-start", marginLeft: -space[16], marginBottom: -space[8] }}>
          {documents.map((document) => (
            <SuiteButton
              key={document}
              size="sm"
              variant="ghost"
              accessibilityRole="link"
              label={t(DOCUMENT_LABELS[document])}
              loading={running === document}
              disabled={running !== undefined}
              onPress={() => open(document)}
            />
          ))}
        </View>
      </SettingsCard>
    </View>
  );
}
