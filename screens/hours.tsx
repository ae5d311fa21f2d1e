/*
 * Makes HoursScreen the route for /hours, which isn't nested under /settings.
 */
import { HoursScreen } from "@/features/settings/hours/hours-screen";

export default HoursScreen;
