import { create } from "zustand";

/** The number of new orders, for the tab bar, which lies outside the kitchen. */
export const useIncomingBadgeStore = create<{ count: number; setCount: (count: number) => void }>()(
  (set, get) => ({
    count: 0,
    setCount: (count) => {
      if (count !== get().count) set({ count });
    },
  }),
);
