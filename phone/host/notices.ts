/**
 * Keeps scheduled notices by identifier and hands the app the one that was tapped. The app fills
 * and reads the map through the modules, while tap works from outside: it moves a notice from the
 * map into a single slot, where the app finds it as its last response until that is cleared.
 */
interface Notice {
  request: { identifier: string; content: { title?: string }; trigger: object };
}

/** The notices that wait on the phone, whether the app is open or not. */
export function createNotices() {
  const waiting = new Map<string, Notice>();
  let tapped: Notice | null = null;
  const granted = async () => ({ granted: true, status: 'granted' });
  const notYet = async () => ({ granted: false, canAskAgain: true, status: 'undetermined' });

  return {
    /** The app has to be opened after it. */
    tap(title: string) {
      // Of several notices with the same title, the one that was added first is taken.
      tapped = [...waiting.values()].find(({ request }) => request.content.title === title) ?? null;
      if (!tapped) throw new Error(`No notice "${title}" waits on the phone`);
      waiting.delete(tapped.request.identifier);
    },
    modules: {
      ExpoNotificationScheduler: {
        getAllScheduledNotificationsAsync: async () =>
          [...waiting.values()].map(({ request }) => request),
        async scheduleNotificationAsync(identifier: string, content: object, trigger: object) {
          // A second notice with the same identifier replaces the first but keeps its place in the
          // order.
          waiting.set(identifier, { request: { identifier, content, trigger } });
          return identifier;
        },
        cancelScheduledNotificationAsync: async (identifier: string) => waiting.delete(identifier),
      },
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => tapped && { notification: tapped },
        clearLastNotificationResponse() {
          tapped = null;
        },
      },
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: granted,
        getExactAlarmPermissionsAsync: notYet,
        requestExactAlarmPermissionsAsync: granted,
      },
      ExpoNotificationChannelManager: {},
      ExpoNotificationsHandlerModule: {},
      ExpoPushTokenManager: {},
    },
  };
}
