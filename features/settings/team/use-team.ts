import { useRef, useState } from "react";
import { useScreenRead } from "@/kit/use-screen-read";
import { useSessionStore } from "@/lib/account/session";
import { loadTeam, type StaffMember } from "../staff-rows";
import type { TeamPage } from "./team-rows";

type HeldTeam = TeamPage & { nextPage: number };

export type Team = ReturnType<typeof useTeam>;

/** The restaurant's staff accounts, a page of them at first. */
export function useTeam() {
  const who = useSessionStore(({ session }) =>
    [session?.phone, session?.role, session?.tenantId, session?.userId].join("|"),
  );
  const page = useRef(0);
  const { data, running, error, load, change } = useScreenRead<HeldTeam>(
    async (kind) => {
      const asked = kind === "extending" ? page.current : 0;
      const { staff, total } = await loadTeam(asked);
      return (held) => {
        // The platform's last page names who was invited just now, too.
        const before = asked > 0 ? (held?.staff ?? []).filter(({ id }) => id > 0) : [];
        const known = new Set(before.map(({ id }) => id));
        const added = staff.filter(({ id }) => !known.has(id));
        return { staff: [...before, ...added], total, nextPage: asked + 1 };
      };
    },
    { about: who },
  );
  /** Who was invited while the team could not be read. */
  const [invited, setInvited] = useState<StaffMember[]>([]);
  const team: TeamPage | null =
    data ?? (invited.length > 0 ? { staff: invited, total: invited.length } : null);

  return {
    team,
    running,
    error,
    open: () => void load("opening"),
    pull: () => void load("pulling"),
    reload: () => void load("silent"),
    /**
     * Runs a change. Then the platform's own list takes the place of what was changed here; a
     * change that failed may have arrived all the same.
     */
    write: (change: () => Promise<void>) => change().finally(() => void load("silent")),
    loadMore: () => {
      if (!data || running === "extending") return;
      page.current = data.nextPage;
      void load("extending");
    },

    add: (member: StaffMember) => {
      if (!data) setInvited((before) => [...before, member]);
      change((now) => ({ ...now, staff: [...now.staff, member], total: now.total + 1 }));
    },
    update: (id: number, news: Partial<StaffMember>) =>
      change((now) => ({
        ...now,
        staff: now.staff.map((member) => (member.id === id ? { ...member, ...news } : member)),
      })),
    remove: (id: number) =>
      change((now) => ({
        ...now,
        staff: now.staff.filter((member) => member.id !== id),
        total: Math.max(0, now.total - 1),
      })),
  };
}
