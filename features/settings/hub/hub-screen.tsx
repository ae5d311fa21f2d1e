/*
 * Shows the settings hub of the selected branch together with its two edit sheets. The state and
 * the actions come from useHub: record feeds the blocks, error becomes a message, and running
 * drives the pull-to-refresh sign. Both sheets get the same props, and the target of the open
 * draft settles which of them applies.
 */
import {
  SuiteEnter,
  SuiteScreen,
  SuiteSkeleton,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { LoadError } from "@/kit/settings";
import { fitsTwoColumns } from "@/kit/window-size";
import { messageFromApiError } from "@/lib/api";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { useTranslation } from "@/lib/i18n";
import { DeliverySheet } from "./delivery-sheet";
import { HubBlocks } from "./hub-blocks";
import { TextSheet } from "./text-sheet";
import { useHub } from "./use-hub";

/**
 * A new branch gives a new key, so React drops the page with its open draft and mounts a fresh
 * one. Without it, text begun for one branch could be saved to the next.
 */
export const HubScreen = () => <HubPage key={useBranchKey()} />;

function HubPage() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const isWide = fitsTwoColumns(useSuiteLayout());
  const hub = useHub();
  const { record, running, error } = hub;
  // Message and record are independent. With neither, the skeleton shows; with a message alone,
  // retrying calls open; with both, the message stands above the blocks and retrying calls
  // refresh.
  const message = error ? messageFromApiError(error, t) : undefined;
  return (
    <SuiteScreen
      scroll
      tabInset
      padded={false}
      contentMaxWidth={isWide ? 920 : undefined}
      contentStyle={{ paddingHorizontal: space.page, paddingTop: space[8], gap: space[20] }}
      refreshing={running === "pulling"}
      onRefresh={hub.refresh}
    >
      {!record && !message && <HubSkeleton />}
      {message && (
        <LoadError
          title={message}
          retryLabel={t("suite.restaurant.settings.retry")}
          onRetry={record ? hub.refresh : hub.open}
        />
      )}
      {record && (
        <SuiteEnter>
          <HubBlocks
            hub={record}
            isWide={isWide}
            isBusy={hub.isBusy}
            onEdit={hub.edit}
            onChangeBanner={hub.changeBanner}
          />
        </SuiteEnter>
      )}
      <TextSheet {...hub.sheet} />
      <DeliverySheet {...hub.sheet} />
    </SuiteScreen>
  );
}

function HubSkeleton() {
  const { space } = useSuiteTheme();
  return (
    <View style={{ gap: space[12] }}>
      <SuiteSkeleton tone="media" height={140} radius={16} />
      <SuiteSkeleton tone="strong" height={28} width="70%" />
      <SuiteSkeleton tone="strong" height={160} radius={16} />
    </View>
  );
}
