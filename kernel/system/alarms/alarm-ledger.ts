import { listOf, numberOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

const STATUSES = ['pending', 'fired', 'cancelled', 'done'] as const;

type AlarmStatus = (typeof STATUSES)[number];

export interface AlarmTask {
  taskId: string;
  /** Whoever set it; no other app may see or change it. */
  appId: string;
  /** The app's name in the notification. Absent for pages that Orvanta itself has made. */
  appName?: string;
  tenantId: string;
  userId: string;
  title?: string;
  message?: string;
  voiceText?: string;
  sound: string;
  priority: string;
  contextJson?: string;
  triggerAt: number;
  /** Stored only so that the page can read it again: every alarm rings just once. */
  recurrence: string;
  intervalMs?: number;
  status: AlarmStatus;
  createdAt: number;
  updatedAt: number;
  firedAt?: number;
  cloudSynced: boolean;
  osNotifId?: string;
}

/** The alarms of the present workspace, of every status. */
export const alarmLedger = createKeptRecord<AlarmTask[]>({
  prefix: 'alarm_ledger',
  empty: [],
  parse: (stored) => listOf(stored, [], readTask, { unique: 'taskId' }),
});

export const initLedger = (): Promise<AlarmTask[]> => alarmLedger.load();

/** Replaces a task with the same id, in its place. */
export async function addTask(task: AlarmTask): Promise<boolean> {
  const tasks = await alarmLedger.change((known) =>
    known.some(({ taskId }) => taskId === task.taskId)
      ? known.map((other) => (other.taskId === task.taskId ? task : other))
      : [...known, task],
  );
  return tasks !== null;
}

export async function getTask(taskId: string): Promise<AlarmTask | undefined> {
  return (await alarmLedger.load()).find((task) => task.taskId === taskId);
}

export async function listTasks(appId?: string, status?: AlarmStatus): Promise<AlarmTask[]> {
  const tasks = await alarmLedger.load();
  return tasks.filter(
    (task) =>
      (appId === undefined || task.appId === appId) &&
      (status === undefined || task.status === status),
  );
}

export async function updateTaskStatus(taskId: string, status: AlarmStatus): Promise<void> {
  await alarmLedger.change((tasks) => {
    const isKnown = tasks.some((task) => task.taskId === taskId && mayBecome(task, status));
    if (!isKnown) return null;
    const now = Date.now();
    return tasks.map((task) =>
      task.taskId === taskId
        ? { ...task, status, updatedAt: now, ...(status === 'fired' && { firedAt: now }) }
        : task,
    );
  });
}

/**
 * The notification may arrive after the user has finished or cancelled the alarm. Then it must not count as ringing
 * again.
 */
function mayBecome(task: AlarmTask, status: AlarmStatus): boolean {
  return status !== 'fired' || task.status === 'pending';
}

/**
 * Whether the alarm is still to come. One that rang while Orvanta was closed may still be marked as pending, so the
 * time counts too.
 */
export function isWaiting({ status, triggerAt }: AlarmTask): boolean {
  return status === 'pending' && triggerAt > Date.now();
}

function readTask(row: unknown): AlarmTask | null {
  const taskId = textOf(row, 'taskId');
  const appId = textOf(row, 'appId');
  const triggerAt = numberOf(row, 'triggerAt');
  const status = oneOf(row, 'status', STATUSES);
  if (taskId === null || appId === null || triggerAt === null || status === null) return null;
  const createdAt = numberOf(row, 'createdAt') ?? triggerAt;
  return withoutNone({
    taskId,
    appId,
    appName: textOf(row, 'appName'),
    tenantId: textOf(row, 'tenantId') ?? '',
    userId: textOf(row, 'userId') ?? '',
    title: textOf(row, 'title'),
    message: textOf(row, 'message'),
    voiceText: textOf(row, 'voiceText'),
    sound: textOf(row, 'sound') ?? 'default',
    priority: textOf(row, 'priority') ?? 'normal',
    contextJson: textOf(row, 'contextJson'),
    triggerAt,
    recurrence: textOf(row, 'recurrence') ?? 'none',
    intervalMs: numberOf(row, 'intervalMs'),
    status,
    createdAt,
    updatedAt: numberOf(row, 'updatedAt') ?? createdAt,
    firedAt: numberOf(row, 'firedAt'),
    cloudSynced: false,
    osNotifId: textOf(row, 'osNotifId'),
  });
}
