import * as Updates from "expo-updates";

const DELAY_MS = 1500;
let scheduled = false;

/** Fetches a newer version of the app once a run, for its next start: service is never interrupted. */
export function scheduleBackgroundUpdateCheck() {
  if (!Updates.isEnabled || scheduled) return;
  scheduled = true;
  setTimeout(() => {
    void fetchUpdate().catch(() => {});
  }, DELAY_MS);
}

async function fetchUpdate() {
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (isAvailable) await Updates.fetchUpdateAsync();
}
