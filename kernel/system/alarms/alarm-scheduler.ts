/*
 * Sets and ends alarms, keeping two places in step: the ledger, which knows every alarm of the
 * workspace, and the phone's scheduled notices. The notice id stored with a task links the two.
 * Work that changes them goes through `onAlarmLine`, so that checking and writing aren't
 * interleaved with another alarm's. Only the question to the user is asked before joining that
 * line.
 */
import { numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';
import { cancelNotice, dismissNotice, scheduleNotice } from '@/kernel/platform/local-notices';
import { randomHex } from '@/kernel/platform/random-hex';
import { settledWorkspaceBucket, stillCurrentWorkspace } from '@/kernel/workspace/bucket';
import {
  type AlarmTask,
  addTask,
  getTask,
  isWaiting,
  listTasks,
  updateTaskStatus,
} from './alarm-ledger';
import { noticeOf } from './alarm-notice';
import { onAlarmLine } from './hold-notices';
import { mayRing } from './may-ring';

/**
 * Both limits count waiting alarms only; those that have rung, ended or passed their time take no
 * room.
 */
const MOST_PER_APP = 20;
const MOST_IN_ALL = 100;

interface ScheduledAlarm {
  ok: boolean;
  taskId: string;
  scheduledAt: number;
  reason?: string;
}

export async function scheduleAlarm(
  appId: string,
  tenantId: string,
  userId: string,
  request: JsonRecord,
  /** The app's name for the notification. Absent for pages that Orvanta itself has made. */
  appName?: string,
): Promise<ScheduledAlarm> {
  // A delay becomes a fixed time here, so the user's hesitation over the permission doesn't push
  // the alarm back.
  const triggerAt = triggerTimeOf(request);
  const isToCome = triggerAt !== null && triggerAt > Date.now();
  // Noted before the user is asked: if the account changes meanwhile, the check on the line
  // refuses instead of writing into the other workspace.
  const bucket = await settledWorkspaceBucket();
  // The user may take a while to answer, and other alarms must not wait for that.
  if (isToCome && !(await mayRing())) return refused('notifications_unavailable');
  // The limits hold also for alarms that are set at the same moment.
  return onAlarmLine(async () => {
    if (!stillCurrentWorkspace(bucket)) return refused('alarm_not_kept');
    const waiting = (await listTasks()).filter(isWaiting);
    const ofApp = waiting.filter((task) => task.appId === appId);
    if (ofApp.length >= MOST_PER_APP) return refused('app_quota_exceeded');
    if (waiting.length >= MOST_IN_ALL) return refused('global_quota_exceeded');
    // While the user was answering, the time of the alarm may have passed.
    if (triggerAt === null || triggerAt <= Date.now()) return refused('invalid_trigger_time');

    const task = await taskOf(request, { appId, appName, tenantId, userId, triggerAt });
    const noticeId = `alarm_${randomHex(8)}`;
    // The notice comes first, because the ledger entry needs one that really exists. If the ledger
    // then doesn't keep the task, the notice is withdrawn, or it would ring for an alarm nobody
    // can find.
    if (!(await scheduleNotice(noticeOf(task, noticeId)))) {
      return refused('notifications_unavailable');
    }
    // Has to be read before `addTask`, which overwrites the entry with the same id and with it the
    // old notice id.
    const replaced = await getTask(task.taskId);
    if (!(await addTask({ ...task, osNotifId: noticeId }))) {
      await cancelNotice(noticeId);
      return refused('alarm_not_kept');
    }
    // Comes last, so that a failure further up leaves the earlier alarm and its notice as they
    // were.
    await cancelNoticeOf(replaced);
    return { ok: true, taskId: task.taskId, scheduledAt: triggerAt };
  });
}

export function cancelAlarm(appId: string, taskId: string): Promise<boolean> {
  return settleAlarm(appId, taskId, 'cancelled');
}

export function markAlarmDone(appId: string, taskId: string): Promise<boolean> {
  return settleAlarm(appId, taskId, 'done');
}

export function listAlarms(appId: string): Promise<AlarmTask[]> {
  return listTasks(appId);
}

/** Ends an alarm, whether it is done or cancelled: either way its notification has to go. */
function settleAlarm(
  appId: string,
  taskId: string,
  status: 'cancelled' | 'done',
): Promise<boolean> {
  return onAlarmLine(async () => {
    const task = await getTask(taskId);
    // An unknown id and another app's alarm get the same answer, so a page can't find out which
    // ids exist.
    if (task?.appId !== appId) return false;
    // The notice id is kept when an alarm rings, so the notice may be either still scheduled or
    // already on show; both are dealt with.
    await cancelNoticeOf(task);
    if (task.osNotifId) await dismissNotice(task.osNotifId);
    await updateTaskStatus(taskId, status);
    return true;
  });
}

async function cancelNoticeOf(task: AlarmTask | undefined): Promise<void> {
  if (task?.osNotifId) await cancelNotice(task.osNotifId);
}

function triggerTimeOf(request: JsonRecord): number | null {
  // A given time wins over a delay. A delay of 90 means now plus 90,000 ms; a delay of 0 gives
  // null, which ends as "invalid_trigger_time".
  const delay = numberOf(request, 'delaySeconds');
  return numberOf(request, 'triggerAt') ?? (delay ? Date.now() + delay * 1000 : null);
}

async function taskOf(
  request: JsonRecord,
  owner: Pick<AlarmTask, 'appId' | 'appName' | 'tenantId' | 'userId' | 'triggerAt'>,
): Promise<AlarmTask> {
  const now = Date.now();
  const seconds = numberOf(request, 'intervalSeconds');
  return {
    ...owner,
    ...withoutNone({
      title: textOf(request, 'title'),
      message: textOf(request, 'message'),
      voiceText: textOf(request, 'voiceText'),
      contextJson: request.context === undefined ? null : JSON.stringify(request.context),
      intervalMs: seconds === null ? null : seconds * 1000,
    }),
    taskId: await taskIdOf(request, owner.appId),
    sound: textOf(request, 'sound') ?? 'default',
    priority: textOf(request, 'priority') ?? 'normal',
    recurrence: textOf(request, 'recurrence') ?? 'none',
    status: 'pending',
    createdAt: now,
    updatedAt: now,
    cloudSynced: false,
  };
}

/** The id that the page has chosen, or a new one if another app's alarm already has it. */
async function taskIdOf(request: JsonRecord, appId: string): Promise<string> {
  const wanted = textOf(request, 'taskId');
  const holder = wanted === null ? undefined : await getTask(wanted);
  // An alarm of the same app gives up its id whatever its status, and the new task then takes its
  // place in the ledger.
  if (wanted !== null && (!holder || holder.appId === appId)) return wanted;
  return `task_${randomHex(4)}${Date.now().toString(36)}`;
}

function refused(reason: string): ScheduledAlarm {
  return { ok: false, taskId: '', scheduledAt: 0, reason };
}
