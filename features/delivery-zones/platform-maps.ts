import type { PlatformMapsConfig } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { createReadCache } from "@/lib/read-cache";

const FIVE_MINUTES = 300_000;
const cache = createReadCache(FIVE_MINUTES);

/** Who draws the platform's maps; the same for everybody. */
export const loadPlatformMaps = (): Promise<PlatformMapsConfig> =>
  cache.read("maps", () => api.getPlatformMaps());

export const resetPlatformMaps = cache.reset;
