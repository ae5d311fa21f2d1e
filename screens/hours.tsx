import { HoursScreen } from "@/features/settings/hours/hours-screen";

export default function HoursRoute() {
  return <HoursScreen />;
}
