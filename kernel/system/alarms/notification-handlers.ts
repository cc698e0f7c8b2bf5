import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { textsNow } from '@/kernel/i18n/texts';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { textOf } from '@/kernel/net/fields';
import type { LocalNotice, NoticeData } from '@/kernel/platform/local-notice';
import { rearmNotices, watchNotices } from '@/kernel/platform/local-notices';
import { createOnce } from '@/kernel/signals/single-flight';
import { speakText } from '@/kernel/system/speech';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { alarmLedger, isWaiting, updateTaskStatus } from './alarm-ledger';
import { noticeOf } from './alarm-notice';

const SHOWN_MS = 20_000;

/** A tap on an alarm opens its app, also the tap that started this one. */
export const initNotificationHandlers = createOnce((): void => {
  watchNotices({ onArrived: markFired, onTapped: openAlarm, showInApp });
  alarmLedger.subscribe((tasks) => {
    const waiting = tasks.filter(isWaiting);
    rearmNotices(waiting.flatMap((task) => (task.osNotifId ? noticeOf(task, task.osNotifId) : [])));
  });
});

function markFired(data: NoticeData): void {
  const taskId = textOf(data, 'taskId');
  if (taskId !== null) void updateTaskStatus(taskId, 'fired');
}

function openAlarm(data: NoticeData): void {
  const appId = textOf(data, 'appId');
  const taskId = textOf(data, 'taskId');
  if (appId === null || taskId === null) return;
  markFired(data);
  navigateScreen(`/run/${encodeURIComponent(appId)}?taskId=${encodeURIComponent(taskId)}`);
  void speakText(textOf(data, 'voiceText') ?? '');
}

function showInApp({ title, body }: LocalNotice, onTap: () => void): void {
  const text = [title, body].filter(Boolean).join(' · ') || getSystemCapText('alarms');
  showToast(text, {
    durationMs: SHOWN_MS,
    action: { label: textsNow().search.open, onPress: onTap },
  });
}
