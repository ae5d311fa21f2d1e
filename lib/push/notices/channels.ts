import type { NotificationChannelInput } from "expo-notifications";
import { ANDROID_APPLICATION_ID } from "@/lib/env";
import { i18n, type MessageKey } from "@/lib/i18n";
import { pushDevice } from "@/lib/push/push-device";

/** Which channels the phone has; the platform addresses its messages accordingly. */
export type NotificationChannelSchema = "legacy-v2" | "semantic-v1";

const LEGACY_ORDERS = "new-orders-v2";
const ORDERS = "tamzo-orders-v1";

/** How loudly a channel may speak, as the phone's notification service counts it. */
const IMPORTANCE = { none: 2, default: 5, high: 6, max: 7 };

type Channel = Omit<NotificationChannelInput, "name" | "description"> & {
  name: MessageKey;
  description: MessageKey;
};

/** Where no `sound` is named, the phone's own is heard. */
const CHANNELS: Record<string, Channel> = {
  [ORDERS]: {
    name: "suite.notificationChannels.restaurantName",
    description: "suite.notificationChannels.restaurantDescription",
    importance: IMPORTANCE.max,
    enableVibrate: true,
    vibrationPattern: [0, 260, 110, 260],
    showBadge: true,
  },
  "tamzo-messages-v1": {
    name: "suite.notificationChannels.messagesName",
    description: "suite.notificationChannels.messagesDescription",
    importance: IMPORTANCE.high,
    enableVibrate: true,
    vibrationPattern: [0, 140],
    showBadge: true,
  },
  "tamzo-account-v1": {
    name: "suite.notificationChannels.accountName",
    description: "suite.notificationChannels.accountDescription",
    importance: IMPORTANCE.default,
    enableVibrate: false,
    showBadge: false,
    sound: null,
  },
};

const CATEGORIES: { id: string; action: string; title: MessageKey }[] = [
  {
    id: "TAMZO_ORDER",
    action: "OPEN_ORDER",
    title: "suite.notificationChannels.ordersAction",
  },
  {
    id: "TAMZO_MESSAGE",
    action: "OPEN_MESSAGE",
    title: "suite.notificationChannels.messageAction",
  },
  {
    id: "TAMZO_ACCOUNT",
    action: "OPEN_ACCOUNT",
    title: "suite.notificationChannels.accountAction",
  },
];

let setUp: { schema: NotificationChannelSchema; done: Promise<unknown> } | undefined;

/** Makes the channels and buttons of notifications, once, and answers the phone's schema. */
export async function ensureNotificationPresentation(): Promise<NotificationChannelSchema> {
  const schema = await channelSchema();
  if (setUp?.schema !== schema) setUp = { schema, done: present(schema) };
  const current = setUp;
  try {
    await current.done;
  } catch (error) {
    if (setUp === current) setUp = undefined;
    throw error;
  }
  return schema;
}

/** The channel of everything that needs the kitchen at once. */
export async function getActiveOperationalNotificationChannelId(): Promise<string> {
  return (await channelSchema()) === "legacy-v2" ? LEGACY_ORDERS : ORDERS;
}

export type DeviceAlertState = "granted" | "denied" | "undetermined" | "channel-blocked";

/** Whether this phone shows what needs the kitchen at once, and if not, why. */
export async function getDeviceNotificationState(): Promise<DeviceAlertState> {
  const permission = await pushDevice.permission();
  if (permission !== "granted") return permission;
  try {
    const channel = await pushDevice.getChannel(await getActiveOperationalNotificationChannelId());
    return channel?.importance === IMPORTANCE.none ? "channel-blocked" : "granted";
  } catch {
    return "granted";
  }
}

/** Opens the phone's settings of the order channel, or of the app where it may show nothing. */
export async function openOperationalNotificationSettings(): Promise<void> {
  const app = { "android.provider.extra.APP_PACKAGE": ANDROID_APPLICATION_ID };
  try {
    // The channel's own switch changes nothing while the app's notifications are off as a whole.
    if ((await pushDevice.permission()) !== "granted") {
      await pushDevice.openSystemScreen("android.settings.APP_NOTIFICATION_SETTINGS", {
        extra: app,
      });
      return;
    }
    await pushDevice.openSystemScreen("android.settings.CHANNEL_NOTIFICATION_SETTINGS", {
      extra: {
        ...app,
        "android.provider.extra.CHANNEL_ID": await getActiveOperationalNotificationChannelId(),
      },
    });
  } catch {
    await pushDevice.openAppSettings();
  }
}

/** An earlier version of the app left its channel, which staff may have set to their liking. */
async function channelSchema(): Promise<NotificationChannelSchema> {
  return (await pushDevice.getChannel(LEGACY_ORDERS)) ? "legacy-v2" : "semantic-v1";
}

async function present(schema: NotificationChannelSchema): Promise<void> {
  if (schema === "semantic-v1") {
    await Promise.all(
      Object.entries(CHANNELS).map(([id, channel]) =>
        pushDevice.setChannel(id, {
          ...channel,
          name: i18n.t(channel.name),
          description: i18n.t(channel.description),
          enableLights: true,
          lightColor: "#075E4B",
        }),
      ),
    );
  }
  await Promise.all(
    CATEGORIES.map(({ id, action, title }) =>
      pushDevice.setCategory(id, [
        {
          identifier: action,
          buttonTitle: i18n.t(title),
          options: { opensAppToForeground: true },
        },
      ]),
    ),
  );
}
