import { bindUnansweredDeletions } from '@/kernel/profile/account/follow-deletions';
import { bindCrossTabSession } from '@/kernel/session/account-watch';
import { bindForegroundRenew } from '@/kernel/session/renew-on-return';
import { bindRenewSchedule } from '@/kernel/session/renew-schedule';
import type { Session } from '@/kernel/session/session-record';
import { restoreSession } from '@/kernel/session/session-settle';
import { readSession } from '@/kernel/session/session-store';
import { maybeDevAutoSignIn } from '@/kernel/sign-in/dev-sign-in';
import { runLate } from '@/kernel/signals/late-work';
import { createOnce } from '@/kernel/signals/single-flight';
import { releaseKeepEcho } from '@/kernel/storage/keep-echo';
import { bindKvRetry } from '@/kernel/storage/kv-retry';
import { letGoFirst } from '@/kernel/storage/kv-store';
import { bindParkedTelemetry } from '@/kernel/telemetry/event-queue';
import { bindRecordCarry } from '@/kernel/workspace/carry-records';
import { PAGE_COPIES } from '@/kernel/workspace/stored-records';
import { bindKeepReceipt } from './keep-receipt';

/** What starts as soon as the stored session is known, in this order. */
const SERVICES: readonly (() => void)[] = [
  bindKeepReceipt,
  // The cloud syncs use the network, so they wait until the app is idle. One that can't be loaded now starts when its
  // screen is opened.
  () => void runLate([async () => runLate((await import('./late-steps')).CLOUD_SYNCS)]),
  bindUnansweredDeletions,
  bindCrossTabSession,
  bindForegroundRenew,
  bindRenewSchedule,
  () => letGoFirst(PAGE_COPIES),
  () => bindKvRetry(releaseKeepEcho),
  bindParkedTelemetry,
  bindRecordCarry,
];

/** Makes the stored session the live one. Runs once; every caller gets the same promise. */
export const bootSession = createOnce(async (): Promise<Session> => {
  try {
    await restoreSession();
    await maybeDevAutoSignIn();
  } finally {
    for (const bind of SERVICES) bind();
  }
  return readSession();
});
