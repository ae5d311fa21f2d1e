/*
 * Makes NotificationsScreen the route for /notifications; the preferences have their own.
 */
import { NotificationsScreen } from "@/features/notifications/notifications-screen";

export default NotificationsScreen;
