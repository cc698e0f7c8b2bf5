import { askToDeleteAccount } from '@/kernel/bff/delete-account';
import {
  hydratePublishStates,
  listPublishedContents,
} from '@/kernel/creation/publish/publish-state';
import { hideWithdrawn } from '@/kernel/creation/publish/withdrawn-contents';
import { ACCOUNT_SHELVES_TEXTS } from '@/kernel/i18n/english/account-shelves';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { textsNow } from '@/kernel/i18n/texts';
import { isTurnedDown, paidOf } from '@/kernel/net/paid';
import type { Failure, Result } from '@/kernel/net/result';
import { profileStore } from '@/kernel/profile/live-profile';
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { createGuestSession } from '@/kernel/session/session-record';
import { isSignedIn } from '@/kernel/session/session-settle';
import { readSession, writeSession } from '@/kernel/session/session-store';
import { forgetChromeIntent } from '@/kernel/surfaces/chrome/chrome-intent';
import { closeChromeSheet, openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { clearAccount } from './purge-account';
import { shelfPhrase } from './shelf-words';
import type { HeldShelves } from './shelves';
import { deletionRuns, noteDeletionAsked, settleDeletion } from './unanswered-deletion';

const SIGNED_OUT: Result<true> = {
  ok: false,
  failure: { reason: 'signed-out', status: 0, error: 'http' },
};

/** Deletes the account of the user, and then what it has left on this device. It tells how it went. */
export async function deleteAccount(): Promise<void> {
  if (deletionRuns.get()) return;
  const { settings } = textsNow();
  const session = readSession();
  if (session.kind !== 'signed-in') {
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
    const name = session.displayName ?? session.username ?? session.email ?? session.userId;
    const isRepeated = await noteDeletionAsked(bucket, name);
    const answer = stillCurrentWorkspace(bucket) ? await askToDeleteAccount() : SIGNED_OUT;
    if (answer.ok) {
      await leaveNothing(bucket, works);
      return;
    }
    // After a request without an answer, only a server that has looked at this one says anything of the account.
    const isUnclear = isRepeated ? !isTurnedDown(answer) : paidOf(answer) === 'unknown';
    if (!isUnclear) await settleDeletion(bucket);
    if (isSomebodyElse(bucket)) return;
    if (isUnclear) tellUnclear(answer.failure);
    else tellRefused(answer.failure);
  } finally {
    deletionRuns.set(false);
  }
}

/** The works of the account go with it, and the device keeps lists of what everybody sees. */
async function leaveNothing(bucket: WorkspaceBucket, works: readonly string[]): Promise<void> {
  await hideWithdrawn(works);
  // First, so that no store asks in the name of an account that is gone, or writes back what is deleted next.
  if (stillCurrentWorkspace(bucket)) {
    announceAccountLeaving();
    writeSession(createGuestSession());
  }
  const held = await clearAccount(bucket);
  await settleDeletion(bucket);
  if (isSomebodyElse(bucket)) return;
  tellDone(held);
  forgetChromeIntent();
  closeChromeSheet();
}

/** Somebody else has signed in, who must not read what became of "your account". */
function isSomebodyElse(bucket: WorkspaceBucket): boolean {
  return isSignedIn() && !stillCurrentWorkspace(bucket);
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

function tellRefused({ status, reason }: Failure): void {
  const { settings } = textsNow();
  if (reason === 'signed-out' || status === 401 || status === 403) {
    showToast(settings.deleteNeedSignIn, { type: 'warning' });
    openAuth();
  } else {
    showToast(settings.deleteFailed, { type: 'error' });
  }
}

function tellUnclear({ status }: Failure): void {
  // Whoever is signed out by now is asked what becomes of the data here.
  if (!isSignedIn()) return;
  const { settings } = textsNow();
  // The server itself says that it failed. Any other answer was lost on its way.
  if (status === 500) showToast(settings.deleteFailed, { type: 'error' });
  else showToast(textsNow(PROFILE_EDIT_TEXTS).deleteUnknown, { type: 'warning' });
  // Where the account is gone, this ends the sign-in.
  void profileStore.load(true);
}
