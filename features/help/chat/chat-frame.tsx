/*
 * Gives the chat's states one common frame, so that the header stays the same when the starting
 * screen gives way to the conversation. Content goes into a centred column at most 840 wide, and
 * the skeleton fills that column while there is nothing to show. Back leads to the help page,
 * whatever came before, and is disabled while the caller is busy.
 */
import { SuiteScreen, SuiteSkeleton, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import type { ReactNode } from "react";
import { View } from "react-native";
import { LoadingGroup } from "@/kit/loading-group";
import { OpsHeader } from "@/kit/ops-header";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";

/** The chat's header, and the column below it. */
export function ChatFrame({ isBusy, children }: { isBusy: boolean; children: ReactNode }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { pageGutter } = useSuiteLayout();
  const router = useRouter();
  // The screen's own padding and bottom inset are off: the column adds the gutter, and the
  // conversation page the space at the bottom.
  return (
    <SuiteScreen keyboard fullBleed padded={false} includeBottomInset={false}>
      <OpsHeader
        title={t("suite.restaurant.help.liveChat")}
        backDisabled={isBusy}
        onBack={() => popTo(router, routes.help)}
      />
      <View
        style={{
          flex: 1,
          alignSelf: "center",
          width: "100%",
          maxWidth: 840,
          gap: space[8],
          paddingHorizontal: pageGutter,
          paddingTop: space[16],
        }}
      >
        {children}
      </View>
    </SuiteScreen>
  );
}

export function ChatSkeleton() {
  const { radius, space } = useSuiteTheme();
  return (
    <LoadingGroup style={{ gap: space[8] }}>
      <SuiteSkeleton tone="strong" height={72} radius={radius.card} />
      <SuiteSkeleton tone="strong" height={72} radius={radius.card} />
    </LoadingGroup>
  );
}
