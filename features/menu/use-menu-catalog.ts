import { useSuiteAppActive } from "@tamzo/suite-ui";
import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent } from "react";
import { useNewestRead } from "@/kit/use-newest-read";
import { useOnReconnection } from "@/kit/use-on-reconnection";
import { useSteadyCallback } from "@/kit/use-steady-callback";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api, messageFromApiError } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import { keepUnchanged } from "@/lib/keep-unchanged";
import { useKitchenContext } from "@/lib/kitchen";
import { isLiveStaffSession } from "@/lib/live";
import { flattenItems, type MenuItem, type MenuSection, parseMenuSections } from "./model";

type LoadMode =
  | "initial"
  | "refresh"
  /** Nobody asked for it. */
  | "silent";

/** What the reads so far have brought; without sections none has succeeded yet. */
type Held = {
  sections?: MenuSection[];
  /** The orders that were known to be accepted before those sections were asked for. */
  accepted?: ReadonlySet<string>;
  error?: string;
};

export type MenuCatalog = ReturnType<typeof useMenuCatalog>;

/** The selected branch's whole menu, as it is while its screen is in front. */
export function useMenuCatalog() {
  const { data, running, load: read, change } = useNewestRead<Held, LoadMode>();
  const { accepted } = useKitchenContext();
  // A save ends with a read, which has to count the orders accepted since the press, too.
  const load = useSteadyCallback(async (mode: LoadMode = "initial") => {
    // A change that a sign-out has ended would else look what became of it.
    if (isLiveStaffSession()) await read(mode, () => readMenu(accepted));
  });

  // A phone that was put away comes back to a menu that sold on meanwhile.
  const isFocused = useIsFocused();
  const isInFront = useSuiteAppActive() && isFocused;
  const isSignedIn = useSessionStore((store) => store.hydrated && store.session !== null);
  const branchId = usePrefsStore((prefs) => prefs.selectedBranchId);
  const readAnew = useEffectEvent((mode: LoadMode) => {
    if (isInFront && isSignedIn) void load(mode);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a branch has its own menu.
  useEffect(() => readAnew("refresh"), [isInFront, isSignedIn, branchId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: orders take portions.
  useEffect(() => readAnew("silent"), [accepted]);
  useOnReconnection(() => {
    if (isInFront && isSignedIn && data?.error) void load("refresh");
  });

  const changeItems = (next: (items: MenuItem[]) => MenuItem[]) =>
    change((held) => ({
      ...held,
      sections: held.sections?.map((section) => ({ ...section, items: next(section.items) })),
    }));

  const sections = data?.sections ?? none;
  return {
    /** Some read has succeeded: an empty menu is empty. */
    isKnown: data?.sections !== undefined,
    sections,
    /** The others hold the dishes of deleted sections, and can't be changed. */
    editableSections: sections.filter(isEditable),
    items: flattenItems(sections),
    loading: !data || (running === "initial" && !data.sections),
    refreshing: running === "refresh" || (running === "initial" && !!data?.sections),
    /** An order may have taken portions that the dishes still count. */
    mayBeOutdated: running !== undefined || data?.accepted !== accepted,
    /** Stays until a read succeeds. */
    error: data?.error,
    load,
    /** Shows what the platform has accepted, before the menu is read again. */
    patchItems: (patches: { id: number; patch: Partial<MenuItem> }[]) => {
      const byId = new Map(patches.map(({ id, patch }) => [id, patch]));
      changeItems((items) =>
        items.map((item) => (byId.has(item.id) ? { ...item, ...byId.get(item.id) } : item)),
      );
    },
    removeItems: (ids: number[]) =>
      changeItems((items) => items.filter(({ id }) => !ids.includes(id))),
  };
}

export type EditableSection = MenuSection & { id: number };

const isEditable = (section: MenuSection): section is EditableSection => section.id !== null;

const none: MenuSection[] = [];

/** The selected branch's menu as the platform has it now. */
export async function readMenuSections(): Promise<MenuSection[]> {
  const branchId = usePrefsStore.getState().selectedBranchId;
  return parseMenuSections(await api.listMenuSectionsFull(undefined, branchId));
}

async function readMenu(accepted: Held["accepted"]): Promise<(held: Held | undefined) => Held> {
  try {
    const sections = await readMenuSections();
    return (held) => ({ sections: keepSame(held?.sections ?? none, sections), accepted });
  } catch (error) {
    return (held) => ({ ...held, error: messageFromApiError(error, i18n.t) });
  }
}

/** Dishes without any change stay the very same, so that their rows aren't drawn again. */
function keepSame(last: MenuSection[], next: MenuSection[]): MenuSection[] {
  const known = flattenItems(last);
  return next.map((section) => ({
    ...section,
    items: keepUnchanged(known, section.items, ({ id }) => id),
  }));
}
