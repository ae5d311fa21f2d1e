/*
 * Shows HubScreen in the last tab, at /settings.
 */
import { HubScreen } from "@/features/settings/hub/hub-screen";

export default function SettingsHubRoute() {
  return <HubScreen />;
}
