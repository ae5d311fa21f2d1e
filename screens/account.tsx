/*
 * Shows StaffAccountScreen at /account, outside the tabs and their bar.
 */
import { StaffAccountScreen } from "@/features/account/staff-account-screen";

export default function AccountRoute() {
  return <StaffAccountScreen />;
}
