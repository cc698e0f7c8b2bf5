import type { LocalNotice, NoticeListeners, PermissionQuery, RearmOptions } from './local-notice';
import { safeRequire } from './optional-modules';

/** Some phones take their time with a notice that is due. */
const LATEST_MS = 60_000;

let listeners: NoticeListeners | null = null;

const library = () => safeRequire('expo-notifications');

/** Null where the build has no notices. */
export function noticePermission(): PermissionQuery | null {
  const notices = library();
  return (
    notices && {
      read: () => notices.getPermissionsAsync(),
      ask: () => notices.requestPermissionsAsync(),
    }
  );
}

/** Without it reminders may come up to an hour late. Asking leads into the phone's settings. */
export function exactAlarmPermission(): PermissionQuery | null {
  const notices = library();
  return (
    notices && {
      read: () => notices.getExactAlarmPermissionsAsync(),
      ask: () => notices.requestExactAlarmPermissionsAsync(),
    }
  );
}

/** Resolves to whether the phone took it. */
export async function scheduleNotice(notice: LocalNotice): Promise<boolean> {
  const notices = library();
  if (!notices) return false;
  const { id, kind, title, body, sound, priority, data, at } = notice;
  // On Android, the channel alone decides whether a notice makes a sound and shows over other apps.
  const channelId = sound === null ? 'alarms-silent' : 'alarms';
  try {
    await notices.setNotificationChannelAsync(channelId, {
      name: kind,
      importance: notices.AndroidImportance.HIGH,
      sound: sound === null ? null : 'default',
    });
    await notices.scheduleNotificationAsync({
      identifier: id,
      content: { title, body, sound: sound ?? false, priority, data },
      trigger: {
        type: notices.SchedulableTriggerInputTypes.DATE,
        date: at,
        channelId,
        // Some phones delay all other kinds of alarm by minutes.
        delivery: 'alarmClock',
      },
    });
    return true;
  } catch {
    return false;
  }
}

/** One that was shown already stays. */
export async function cancelNotice(id: string): Promise<void> {
  try {
    await library()?.cancelScheduledNotificationAsync(id);
  } catch {
    // The notice is not scheduled any more.
  }
}

/** Takes away one that was shown. */
export async function dismissNotice(id: string): Promise<void> {
  try {
    await library()?.dismissNotificationAsync(id);
  } catch {
    // The notice is not shown any more.
  }
}

/**
 * Replaces all notices that are scheduled. The phone keeps them over a restart, and shows them while the app is closed.
 */
export async function rearmNotices(
  notices: readonly LocalNotice[],
  { wereAway = false }: RearmOptions = {},
): Promise<void> {
  // What was shown to the account that has left would still name its reminders, and open them.
  if (wereAway)
    await library()
      ?.dismissAllNotificationsAsync()
      .catch(() => undefined);
  const held = await heldIds();
  const wanted = new Set(notices.map(({ id }) => id));
  await Promise.all([...held].filter((id) => !wanted.has(id)).map(cancelNotice));
  const now = Date.now();
  for (const notice of notices) {
    if (notice.at > now) {
      if (!held.has(notice.id)) await scheduleNotice(notice);
    } else if (wereAway || now - notice.at > LATEST_MS) {
      listeners?.onArrived(notice.data);
      if (wereAway) listeners?.showInApp(notice, () => listeners?.onTapped(notice.data));
    }
  }
}

async function heldIds(): Promise<Set<string>> {
  try {
    const held = await library()?.getAllScheduledNotificationsAsync();
    return new Set(held?.map(({ identifier }) => identifier));
  } catch {
    return new Set();
  }
}

export function watchNotices(next: NoticeListeners): void {
  const { onArrived, onTapped } = next;
  listeners = next;
  const notices = library();
  if (!notices) return;
  // Without a handler, no notice shows while the app is open.
  notices.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  notices.addNotificationReceivedListener(({ request }) => onArrived(request.content.data ?? {}));

  let lastTapped = '';
  const tell = ({ notification }: { notification: import('expo-notifications').Notification }) => {
    const { identifier, content } = notification.request;
    // The tap that started the app may come both ways.
    if (identifier === lastTapped) return;
    lastTapped = identifier;
    onTapped(content.data ?? {});
  };
  notices.addNotificationResponseReceivedListener(tell);
  const first = notices.getLastNotificationResponse();
  if (!first) return;
  notices.clearLastNotificationResponse();
  tell(first);
}
