import type { LocalNotice, NoticeListeners, PermissionQuery, RearmOptions } from './local-notice';

/** The longest wait that a browser's timer can count. */
const LONGEST_MS = 2_147_483_647;

const timers = new Map<string, ReturnType<typeof setTimeout>>();
let listeners: NoticeListeners | null = null;

/** They are shown in the app, so nobody has to be asked. */
export function noticePermission(): PermissionQuery {
  const granted = async () =>
    ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' }) as Awaited<
      ReturnType<PermissionQuery['read']>
    >;
  return { read: granted, ask: granted };
}

/** A browser's timers ring on time. */
export function exactAlarmPermission(): PermissionQuery | null {
  return null;
}

/** Rings only while the app is open. */
export async function scheduleNotice(notice: LocalNotice): Promise<boolean> {
  arm(notice);
  return true;
}

export async function cancelNotice(id: string): Promise<void> {
  clearTimeout(timers.get(id));
  timers.delete(id);
}

/** What rang is told in a toast, which goes by itself. */
export async function dismissNotice(_id: string): Promise<void> {}

/**
 * Replaces all notices that are scheduled. None could ring while the app was closed: those that were due then ring at
 * once.
 */
export async function rearmNotices(
  notices: readonly LocalNotice[],
  _options?: RearmOptions,
): Promise<void> {
  const wanted = new Set(notices.map(({ id }) => id));
  for (const id of [...timers.keys()]) if (!wanted.has(id)) await cancelNotice(id);
  for (const notice of notices) arm(notice);
}

export function watchNotices(next: NoticeListeners): void {
  listeners = next;
}

function arm(notice: LocalNotice): void {
  clearTimeout(timers.get(notice.id));
  const wait = Math.max(0, notice.at - Date.now());
  const timer =
    wait > LONGEST_MS
      ? setTimeout(() => arm(notice), LONGEST_MS)
      : setTimeout(() => ring(notice), wait);
  timers.set(notice.id, timer);
}

function ring(notice: LocalNotice): void {
  timers.delete(notice.id);
  listeners?.onArrived(notice.data);
  listeners?.showInApp(notice, () => listeners?.onTapped(notice.data));
}
