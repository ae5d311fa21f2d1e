/*
 * Lets staff pick the branch this device works for and stores its id in the preferences. The list
 * comes from a screen read tied to the session, and the stored id decides which row is
 * highlighted. A choice runs one at a time: while it is saved, the rows and the back button are
 * locked, a banner shows and the highlight is already on the new branch.
 */
import {
  SuiteBanner,
  SuiteEmptyGlyph,
  SuiteEmptyState,
  SuiteScreenHeader,
  useSuiteLayout,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { ReadFailure } from "@/kit/load-error";
import { ScrollingPage } from "@/kit/scrolling-page";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useScreenRead } from "@/kit/use-screen-read";
import { fitsTwoColumns } from "@/kit/window-size";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { messageFromApiError } from "@/lib/api";
import { readRestaurantBranches } from "@/lib/branch/restaurant-branches";
import { findSelectedBranch } from "@/lib/branch/selected-branch";
import { useTranslation } from "@/lib/i18n";
import { backOrReplace, routes } from "@/navigation/routes";
import { type BranchChoice, branchChoices } from "./branch-choices";
import { BranchList, BranchListPlaceholder } from "./branch-list";

/** Chooses the kitchen for which this device works. */
export function BranchScreen() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const router = useRouter();
  const layout = useSuiteLayout();
  const session = useSessionStore((store) => store.session);
  const read = useScreenRead(async () => branchChoices(await readRestaurantBranches(), t), {
    about: session,
  });
  // The fallback is only for drawing. Whether anything was read yet is asked of read.data itself,
  // because an empty list and an unread one show different things.
  const branches = read.data ?? [];
  const selectedId = usePrefsStore((prefs) => prefs.selectedBranchId);
  // Where the list lacks the selected branch, the kitchen works for none of the others.
  const selected = selectedId === null ? branches[0] : findSelectedBranch(branches, selectedId);
  const choice = useOneAtATime();
  const [chosen, setChosen] = useState<BranchChoice>();

  const select = (branch: BranchChoice) => {
    // A press on the active branch saves nothing. When the stored branch is gone, selected is
    // undefined, so any row can be chosen, the first included.
    if (branch.id === selected?.id) return;
    choice.run(async () => {
      // Set before the await, so that the highlight moves at once. It counts only while the choice
      // is busy; afterwards the stored id decides again.
      setChosen(branch);
      await usePrefsStore.getState().setSelectedBranchId(branch.id);
      toast.show({
        tone: "success",
        title: t("suite.restaurant.branch.selected", { name: branch.name }),
      });
    });
  };

  const isWide = fitsTwoColumns(layout);
  // An error can stand above branches from an earlier read. It also holds back the placeholder and
  // the empty state, since a failed read says nothing about how many branches there are.
  const error = read.error ? messageFromApiError(read.error, t) : undefined;
  // On a wide window one branch gets a width of 580 and any other count 880, which leaves room for
  // two columns; a narrow window gets 640.
  return (
    <ScrollingPage
      contentMaxWidth={isWide ? (branches.length === 1 ? 580 : 880) : 640}
      refreshing={read.running === "pulling"}
      onRefresh={() => {
        // Pulling during a save is ignored, so that the list isn't read again while a choice is
        // being stored.
        if (!choice.isBusy) void read.load("pulling");
      }}
    >
      <SuiteScreenHeader
        title={t("suite.restaurant.branch.title")}
        backLabel={t("common.back")}
        backVariant="white"
        backDisabled={choice.isBusy}
        onBack={() => backOrReplace(router, routes.settings)}
      />
      {error && (
        <ReadFailure
          hasContent={branches.length > 0}
          title={error}
          retryLabel={t("suite.restaurant.ops.retry")}
          onRetry={() => void read.load("retrying")}
        />
      )}
      {choice.isBusy && <SuiteBanner compact title={t("common.saving")} />}
      {branches.length > 0 && (
        <BranchList
          branches={branches}
          highlightedId={choice.isBusy ? chosen?.id : selected?.id}
          disabled={choice.isBusy}
          onSelect={select}
        />
      )}
      {!error && !read.data && <BranchListPlaceholder />}
      {!error && read.data?.length === 0 && (
        <SuiteEmptyState
          icon={<SuiteEmptyGlyph name="pin" />}
          title={t("suite.restaurant.branch.emptyTitle")}
          body={t("suite.restaurant.branch.emptyBody")}
        />
      )}
    </ScrollingPage>
  );
}
