import type { WorkspaceTask } from '@/kernel/bff/workspace/task-row';
import type { TodayTask } from './task-record';

/**
 * Due dates are stored as words. They are listed in all languages, since the user may have changed the language since.
 */
const TODAY_WORDS = new Set([
  ...['今天', 'today', '今日', 'heute', "aujourd'hui", 'hoy', 'hoje', 'oggi', 'vandaag', 'сегодня'],
  ...['आज', 'i dag', 'idag', 'bugün', 'hari ini', 'วันนี้', 'hôm nay', 'اليوم', '오늘'],
]);
const TOMORROW_WORDS = new Set([
  ...['明天', 'tomorrow', '明日', 'morgen', 'demain', 'mañana', 'amanhã', 'domani', 'завтра'],
  ...['कल', 'i morgen', 'imorgon', 'yarın', 'besok', 'พรุ่งนี้', 'ngày mai', '내일'],
  // One word in its three spellings: the mark after the last letter, none, the mark before it.
  ...['\u063a\u062f\u0627\u064b', '\u063a\u062f\u0627', '\u063a\u062f\u064b\u0627'],
]);

const PRIORITY = { high: 20, medium: 10, low: 0 };

/** Open ones first, the newest of them at the top. */
export function orderCloudTaskRows(rows: readonly WorkspaceTask[]): readonly WorkspaceTask[] {
  return [...rows.filter(({ done }) => !done).sort(newestFirst), ...rows.filter(isDone)];
}

/** Those that are done are not set apart. */
export function sortPendingByUrgency(tasks: readonly TodayTask[]): readonly TodayTask[] {
  return [...tasks].sort((a, b) => urgencyOf(b) - urgencyOf(a) || newestFirst(a, b));
}

/** What is open in both lists, by its urgency, and then what is done. */
export function pendingFirst(
  first: readonly TodayTask[],
  second: readonly TodayTask[],
): readonly TodayTask[] {
  const all = [...first, ...second];
  return [...sortPendingByUrgency(all.filter(({ done }) => !done)), ...all.filter(isDone)];
}

export function urgencyOf({ priority = 'low', dueDate = '', tovraneStatus }: TodayTask): number {
  const due = dueDate.trim().toLowerCase();
  const byDue = TODAY_WORDS.has(due) ? 15 : TOMORROW_WORDS.has(due) ? 5 : 0;
  const isUnderWay = tovraneStatus === 'planned' || tovraneStatus === 'dispatched';
  return PRIORITY[priority] + byDue + (isUnderWay ? 5 : 0);
}

function isDone({ done }: { done: boolean | null }): boolean {
  return done === true;
}

/** As texts: ISO times of one form sort by time, and none comes last. */
function newestFirst(a: { createdAt?: string }, b: { createdAt?: string }): number {
  const [one = '', other = ''] = [a.createdAt, b.createdAt];
  return one === other ? 0 : one < other ? 1 : -1;
}
