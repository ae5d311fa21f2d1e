/*
 * Draws the printer's page for the current branch. All parts work from one settings store, read
 * through a hook: its prefs choose between skeletons and the real controls, and its running task
 * decides which of them are locked. The branch key sits on the outer component, so a switch of
 * branch replaces the page with its store.
 */
import {
  SuiteButton,
  SuiteScreenHeader,
  SuiteSkeleton,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import type { ReactNode } from "react";
import { View } from "react-native";
import { EdgeIcon } from "@/kit/icons/edge-icon";
import { ScrollingPage } from "@/kit/scrolling-page";
import { SectionLabel } from "@/kit/section-label";
import { fitsTwoColumns } from "@/kit/window-size";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { PrinterConfiguration } from "./printer-configuration";
import { PrinterStatusCard } from "./printer-status-card";
import { ThisDeviceCard } from "./this-device-card";
import { Troubleshooting } from "./troubleshooting";
import { usePrinterSettings } from "./use-printer-settings";

// Each branch has a printer of its own.
export const PrinterSetup = () => <PrinterPage key={useBranchKey()} />;

/**
 * Holds state for one branch only. A changed key mounts it anew, which makes a fresh store and
 * loads again, so half-typed values of one branch never show under another.
 */
function PrinterPage() {
  const { t } = useTranslation();
  const { radius } = useSuiteTheme();
  const layout = useSuiteLayout();
  const router = useRouter();
  const settings = usePrinterSettings();
  // The prefs are null until the first load ends, and the task is null when nothing runs.
  const { prefs, task } = settings;
  const isWide = fitsTwoColumns(layout);
  // Back is locked during every task, but the test print stays open during "saving". A press on it
  // can take the focus from a field and so start that very save; tryPrinter waits for it and
  // prints only if it was accepted.
  return (
    <ScrollingPage
      keyboard
      padded={false}
      contentMaxWidth={isWide ? 820 : 640}
      contentStyle={{ paddingHorizontal: layout.pageGutter }}
    >
      <SuiteScreenHeader
        title={t("suite.restaurant.edge.printerTitle")}
        backLabel={t("suite.restaurant.ops.back")}
        backVariant="white"
        backDisabled={task !== null}
        onBack={() => popTo(router, routes.settings)}
      />
      {prefs ? (
        <>
          <PrinterStatusCard {...prefs} />
          <Section title={t("suite.restaurant.edge.configuration")}>
            <PrinterConfiguration settings={settings} prefs={prefs} isWide={isWide} />
          </Section>
          <SuiteButton
            label={t("suite.restaurant.edge.printTest")}
            variant="secondary"
            fullWidth
            leading={<EdgeIcon name="printer" size={18} />}
            loading={task === "printing"}
            disabled={task !== null && task !== "saving"}
            onPress={settings.printTest}
          />
          <Section title={t("suite.restaurant.edge.otherDevices")}>
            <ThisDeviceCard />
          </Section>
        </>
      ) : (
        <>
          <SuiteSkeleton tone="strong" height={88} radius={radius.card} />
          <SuiteSkeleton tone="strong" height={160} radius={radius.card} />
        </>
      )}
      <Troubleshooting disabled={task !== null} />
    </ScrollingPage>
  );
}

/**
 * Keeps a heading closer to its content as one group; the title comes in already translated.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const { space } = useSuiteTheme();
  return (
    <View style={{ gap: space[8] }}>
      <SectionLabel>{title}</SectionLabel>
      {children}
    </View>
  );
}
