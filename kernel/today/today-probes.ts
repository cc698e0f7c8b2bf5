import { type DayflowBriefItem, fetchDayflowBrief } from '@/kernel/bff/dayflow/brief';
import { type SessionIdentityKey, sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import type { TodayNote } from './notebook/notes/note-record';
import { hydrateTodayNotesFromWorkspace } from './notebook/notes/note-store';
import type { TodayTask } from './notebook/tasks/task-record';
import { hydrateTodayTasksFromWorkspace } from './notebook/tasks/task-store';
import { type Probe, settledProbe, unreachedProbe } from './surface/surface-kind';

// These only tell how the last read went. The notes and to-dos themselves are in their stores.

export async function fetchTodayNotes(): Promise<Probe<readonly TodayNote[]>> {
  return probeOf(await hydrateTodayNotesFromWorkspace());
}

/** Whose to-dos were read last. */
export const tasksReadOf = createCell<SessionIdentityKey>('guest');

export async function fetchTodayTasks(): Promise<Probe<readonly TodayTask[]>> {
  const tasks = await hydrateTodayTasksFromWorkspace();
  if (tasks) tasksReadOf.set(sessionIdentityKey(readSession()));
  return probeOf(tasks);
}

/** An item without a tag of its own gets the given one. */
export async function fetchTodayBrief(tag = ''): Promise<Probe<readonly DayflowBriefItem[]>> {
  const items = await fetchDayflowBrief();
  return probeOf(items?.map((item) => ({ ...item, tag: item.tag ?? tag.trim() })));
}

function probeOf<T>(rows: readonly T[] | null | undefined): Probe<readonly T[]> {
  return rows ? settledProbe(rows) : unreachedProbe;
}
