import { rearmNotices } from '@/kernel/platform/local-notices';
import { createKeyLine } from '@/kernel/signals/key-line';
import { type WorkspaceBucket, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { type AlarmTask, alarmLedger } from './alarm-ledger';
import { noticeOf } from './alarm-notice';

/** Whatever reads the ledger and then acts on it does so one after the other. */
const inLine = createKeyLine();

export function onAlarmLine<T>(work: () => Promise<T>): Promise<T> {
  return inLine('alarms', work);
}

/**
 * The workspace whose notifications are set on the phone. Null until they have been set once since Orvanta was started.
 */
let holder: WorkspaceBucket | null = null;

/**
 * The phone holds the notices of the present account alone: those of one that has left would tell the next one of its
 * reminders. They are set again from the ledger once it returns.
 */
export function holdNotices(): Promise<void> {
  return onAlarmLine(async () => {
    const tasks = await readLedger();
    const account = workspaceCacheBucket();
    const hasChanged = holder !== null && holder !== account;
    if (tasks) {
      const notices = tasks.flatMap((task) =>
        task.status === 'pending' && task.osNotifId ? noticeOf(task, task.osNotifId) : [],
      );
      await rearmNotices(notices, { wereAway: hasChanged });
      holder = account;
    } else if (hasChanged) await rearmNotices([], { wereAway: true });
  });
}

/** Null when the device can't say: an empty ledger would take back every notice. */
async function readLedger(): Promise<readonly AlarmTask[] | null> {
  let found: readonly AlarmTask[] | null = null;
  await alarmLedger.change(
    (tasks) => {
      found = tasks;
      return null;
    },
    { tellUser: false },
  );
  return found;
}
