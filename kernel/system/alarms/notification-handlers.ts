import { runAddress } from '@/kernel/apps/run-address';
import { isRunInFront } from '@/kernel/apps/run-in-front';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { formatClock, formatStamp } from '@/kernel/i18n/clock-format';
import { freshStampDayGap } from '@/kernel/i18n/fresh-stamp';
import { textsNow } from '@/kernel/i18n/texts';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { idOf, textOf } from '@/kernel/net/fields';
import type { LocalNotice, NoticeData } from '@/kernel/platform/local-notice';
import { watchNotices } from '@/kernel/platform/local-notices';
import { createOnce } from '@/kernel/signals/single-flight';
import { clearStage } from '@/kernel/stage/stage';
import { speakText } from '@/kernel/system/speech';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { alarmLedger, updateTaskStatus } from './alarm-ledger';
import { holdNotices } from './hold-notices';

const SHOWN_MS = 20_000;
/** If an alarm is shown later than this, the time at which it was due is shown too. */
const LATE_MS = 60_000;

/** A tap on an alarm opens its app, also the tap that started this one. */
export const initNotificationHandlers = createOnce((): void => {
  watchNotices({ onArrived: markFired, onTapped: openAlarm, showInApp });
  alarmLedger.subscribe(() => void holdNotices());
});

function markFired(data: NoticeData): void {
  const taskId = textOf(data, 'taskId');
  if (taskId !== null) void updateTaskStatus(taskId, 'fired');
}

function openAlarm(data: NoticeData): void {
  const appId = idOf(data, 'appId');
  // The page has chosen this id, so it may contain characters that an address can't hold.
  const taskId = textOf(data, 'taskId');
  if (appId === null || taskId === null) return;
  markFired(data);
  // The app is open already, so only what covers it is closed. Opening its address would load the page again, and
  // interrupt the user.
  if (isRunInFront(appId)) clearStage();
  else navigateScreen(runAddress(appId, { taskId }));
  void speakText(textOf(data, 'voiceText') ?? '');
}

function showInApp({ title, body, at }: LocalNotice, onTap: () => void): void {
  const words = [title, body].filter(Boolean).join(' · ') || getSystemCapText('alarms');
  const text = Date.now() - at > LATE_MS ? `${timeOf(at)} · ${words}` : words;
  showToast(text, {
    durationMs: SHOWN_MS,
    action: { label: textsNow().search.open, onPress: onTap },
  });
}

function timeOf(at: number): string {
  const stamp = new Date(at).toISOString();
  const locale = activeLocale();
  return freshStampDayGap(stamp) === 0 ? formatClock(at, locale) : formatStamp(stamp, locale);
}
