import type { Notice, Restaurant, World } from "../world.ts";

/** Puts a notice into the restaurant's inbox. */
export function notify(
  world: World,
  restaurant: Restaurant,
  notice: Omit<Notice, "id" | "createdAt" | "readAt"> & Partial<Notice>,
) {
  restaurant.notices.push({
    id: world.nextNumber(),
    createdAt: world.time.iso(),
    readAt: null,
    ...notice,
  });
}
