import { askToDeleteAccount } from '@/kernel/bff/delete-account';
import {
  hydratePublishStates,
  listPublishedContents,
} from '@/kernel/creation/publish/publish-state';
import { hideWithdrawn } from '@/kernel/creation/publish/withdrawn-contents';
import { ACCOUNT_SHELVES_TEXTS } from '@/kernel/i18n/english/account-shelves';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { textsNow } from '@/kernel/i18n/texts';
import { askOnceMore } from '@/kernel/net/ask-for-sure';
import type { Failure, Result } from '@/kernel/net/result';
import { profileStore } from '@/kernel/profile/live-profile';
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { createGuestSession } from '@/kernel/session/session-record';
import { isSignedIn } from '@/kernel/session/session-settle';
import { writeSession } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { flushKvSoon } from '@/kernel/storage/kv-soon';
import { closeChromeSheet, openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { purgeAllAccountLocalData } from './purge-account';
import { shelfPhrase } from './shelf-words';
import { clearAccountShelves, type HeldShelves, shelvesHeldOnDevice } from './shelves';

const running = createCell(false);

/** One deletion at a time, whatever screen has begun it. */
export const deletionRuns: Source<boolean> = running;

/** Deletes the account of the user, and then what it has left on this device. It tells how it went. */
export async function deleteAccount(): Promise<void> {
  if (running.get()) return;
  const { settings } = textsNow();
  if (!isSignedIn()) {
    showToast(settings.deleteNeedSignIn, { type: 'warning' });
    return;
  }
  running.set(true);
  showToast(settings.deleteWorking);
  // Taken now: somebody else may be signed in when the answer comes.
  const bucket = workspaceCacheBucket();
  try {
    const answer = await deleteForSure();
    if (answer.ok) await leaveNothing(bucket);
    else if (!isSomebodyElse(bucket)) tellFailure(answer.failure);
  } finally {
    running.set(false);
  }
}

/** Somebody else has signed in, who must not read that "your account" is deleted. */
function isSomebodyElse(bucket: WorkspaceBucket): boolean {
  return isSignedIn() && !stillCurrentWorkspace(bucket);
}

/** When no answer came the account may be gone all the same: then the server doesn't know any more who asks again. */
function deleteForSure(): Promise<Result<true>> {
  const { value: profile, failure } = profileStore.get();
  const wasKnown = profile !== null && failure === null;
  return askOnceMore(
    askToDeleteAccount,
    (first) => !first.ok && first.failure.reason === 'offline',
    wasKnown ? { status: 401, value: true } : undefined,
  );
}

async function leaveNothing(bucket: WorkspaceBucket): Promise<void> {
  if (stillCurrentWorkspace(bucket)) {
    await flushKvSoon();
    // Their works go with the account, and the device keeps lists of what everybody sees.
    await hydratePublishStates();
    await hideWithdrawn(listPublishedContents().keys());
    // So that no store writes back what is deleted next.
    announceAccountLeaving();
  }
  const report = await clearAccountShelves(bucket).catch(() => null);
  await purgeAllAccountLocalData(bucket);
  if (stillCurrentWorkspace(bucket)) writeSession(createGuestSession());
  if (isSomebodyElse(bucket)) return;
  tellDone(report && shelvesHeldOnDevice(report));
  closeChromeSheet();
}

function tellDone(held: HeldShelves | null): void {
  const texts = textsNow(PROFILE_EDIT_TEXTS);
  if (!held) {
    showToast(texts.deleteDone, { type: 'success' });
    return;
  }
  const { shelf, count, others } = held;
  const items = shelfPhrase(shelf, count, texts);
  const { deleteDoneHeld } = textsNow(ACCOUNT_SHELVES_TEXTS);
  showToast(deleteDoneHeld(items, others), { type: 'warning' });
}

function tellFailure({ status, reason }: Failure): void {
  const { settings } = textsNow();
  if (status === 401 || status === 403 || reason === 'signed-out') {
    showToast(settings.deleteNeedSignIn, { type: 'warning' });
    openAuth();
  } else {
    showToast(settings.deleteFailed, { type: 'error' });
  }
}
