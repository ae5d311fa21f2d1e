/*
 * Shows TeamScreen at /team, outside the settings tab.
 */
import { TeamScreen } from "@/features/settings/team/team-screen";

export default function TeamRoute() {
  return <TeamScreen />;
}
