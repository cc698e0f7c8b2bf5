import { askToDeleteAccount } from '@/kernel/bff/delete-account';
import {
  hydratePublishStates,
  listPublishedContents,
} from '@/kernel/creation/publish/publish-state';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { textsNow } from '@/kernel/i18n/texts';
import { askOnceMore } from '@/kernel/net/ask-for-sure';
import { paidOf } from '@/kernel/net/paid';
import type { Result } from '@/kernel/net/result';
import { profileStore } from '@/kernel/profile/live-profile';
import { isSignedIn } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { askedDeletion, deletionRuns, isRefusedByServer } from './asked-deletion';
import { isSomebodyElse, leaveNothing } from './leave-nothing';

/** "unknown": the server may have deleted the account, and can't be reached to find out. */
type Outcome = 'gone' | 'needs-sign-in' | 'failed' | 'unknown';

const SIGNED_OUT: Result<true> = {
  ok: false,
  failure: { reason: 'signed-out', status: 0, error: 'http' },
};

/** Deletes the account of the user, and then what it has left on this device. It tells how it went. */
export async function deleteAccount(): Promise<void> {
  if (deletionRuns.get()) return;
  const { settings } = textsNow();
  if (!isSignedIn()) {
    showToast(settings.deleteNeedSignIn, { type: 'warning' });
    return;
  }
  deletionRuns.set(true);
  showToast(settings.deleteWorking);
  // Taken now: somebody else may be signed in when the answer comes.
  const bucket = workspaceCacheBucket();
  try {
    await hydratePublishStates();
    const works = [...listPublishedContents().keys()];
    const outcome = await deleteForSure(bucket);
    if (outcome === 'gone') {
      await keepAsked(bucket, true);
      await leaveNothing(bucket, works);
    } else if (!isSomebodyElse(bucket)) {
      tellFailure(outcome);
    }
  } finally {
    deletionRuns.set(false);
  }
}

/**
 * When no answer came the account may be gone all the same: the server refuses the sign-in then. That says so only of a
 * sign-in which was good before, and after a request that may have been carried out.
 */
async function deleteForSure(bucket: WorkspaceBucket): Promise<Outcome> {
  let isRefused = false;
  const unsubscribe = subscribeAccountChange((_session, before) => {
    isRefused ||= isRefusedByServer(before);
  });
  try {
    // An earlier request may still be without an answer.
    let isUnclear = (await askedDeletion.readNow()) !== null;
    const wasKnown = await isKnownToServer(bucket);
    if (wasKnown) await keepAsked(bucket, false);

    const answer = await askOnceMore(
      async () => (stillCurrentWorkspace(bucket) ? askToDeleteAccount() : SIGNED_OUT),
      (first) => {
        const isLost = paidOf(first) === 'unknown';
        isUnclear ||= wasKnown && isLost;
        return isLost;
      },
    );
    if (answer.ok) return 'gone';
    const { status, reason } = answer.failure;
    const isNo = paidOf(answer) === 'refused' && !(isUnclear && status === 401);
    // Where this request gets no answer, another one may.
    const isKnown = !isNo && (await isKnownToServer(bucket));
    // A session that can't be renewed stays, though the server refuses it.
    isRefused ||= status === 401 && reason === 'signed-out' && stillCurrentWorkspace(bucket);
    if (isUnclear && isRefused) return 'gone';

    if (isNo) await askedDeletion.clearIn(bucket);
    if (!isSignedIn() || (isNo && (status === 401 || status === 403))) return 'needs-sign-in';
    return isUnclear && !isNo && !isKnown ? 'unknown' : 'failed';
  } finally {
    unsubscribe();
  }
}

async function isKnownToServer(bucket: WorkspaceBucket): Promise<boolean> {
  if (!stillCurrentWorkspace(bucket)) return false;
  const { value, failure } = await profileStore.load(true);
  return value !== null && failure === null && stillCurrentWorkspace(bucket);
}

async function keepAsked(bucket: WorkspaceBucket, isGone: boolean): Promise<void> {
  await askedDeletion.change(() => ({ at: Date.now(), isGone }), { bucket, tellUser: false });
}

function tellFailure(outcome: Exclude<Outcome, 'gone'>): void {
  const { settings } = textsNow();
  if (outcome === 'needs-sign-in') {
    showToast(settings.deleteNeedSignIn, { type: 'warning' });
    openAuth();
  } else if (outcome === 'unknown') {
    showToast(textsNow(PROFILE_EDIT_TEXTS).deleteUnknown, { type: 'warning' });
  } else {
    showToast(settings.deleteFailed, { type: 'error' });
  }
}
