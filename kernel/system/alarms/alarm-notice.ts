import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import type { LocalNotice, NoticeData } from '@/kernel/platform/local-notice';
import type { AlarmTask } from './alarm-ledger';

const PRIORITIES: Readonly<Record<string, LocalNotice['priority']>> = {
  critical: 'max',
  high: 'high',
};

/** What the phone shows for an alarm, and gives back when it is tapped. */
export function noticeOf(task: AlarmTask, id: string): LocalNotice {
  const { taskId, appId, appName, title, message, sound, priority, contextJson, voiceText } = task;
  const isSilent = sound === 'silent';
  return {
    id,
    kind: getSystemCapText(isSilent ? 'silentAlarms' : 'alarms'),
    // The title begins with the app's name, so that nobody takes a page's words for a message from Orvanta.
    title: [appName, title].filter(Boolean).join(' · ') || undefined,
    body: message,
    sound: isSilent ? null : sound,
    priority: (Object.hasOwn(PRIORITIES, priority) && PRIORITIES[priority]) || 'default',
    data: { taskId, appId, context: contextJson, voiceText } satisfies NoticeData,
    at: task.triggerAt,
  };
}
