import { hideWithdrawn } from '@/kernel/creation/publish/withdrawn-contents';
import { ACCOUNT_SHELVES_TEXTS } from '@/kernel/i18n/english/account-shelves';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { textsNow } from '@/kernel/i18n/texts';
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { createGuestSession } from '@/kernel/session/session-record';
import { isSignedIn } from '@/kernel/session/session-settle';
import { writeSession } from '@/kernel/session/session-store';
import { flushKvSoon } from '@/kernel/storage/kv-soon';
import { forgetChromeIntent } from '@/kernel/surfaces/chrome/chrome-intent';
import { closeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import { purgeAllAccountLocalData } from './purge-account';
import { shelfPhrase } from './shelf-words';
import { clearAccountShelves, type HeldShelves, shelvesHeldOnDevice } from './shelves';

/**
 * Clears what an account that is deleted has left on this device, and says that it is deleted. Its works go with it,
 * and the device keeps lists of what everybody sees.
 */
export async function leaveNothing(
  bucket: WorkspaceBucket,
  works: Iterable<string> = [],
): Promise<void> {
  await flushKvSoon();
  await hideWithdrawn(works);
  // So that no store writes back what is deleted next.
  if (stillCurrentWorkspace(bucket)) announceAccountLeaving();
  const report = await clearAccountShelves(bucket).catch(() => null);
  await purgeAllAccountLocalData(bucket);
  if (stillCurrentWorkspace(bucket)) writeSession(createGuestSession());
  if (isSomebodyElse(bucket)) return;
  tellDone(report && shelvesHeldOnDevice(report));
  forgetChromeIntent();
  closeChromeSheet();
}

/** Somebody else has signed in, who must not read that "your account" is deleted. */
export function isSomebodyElse(bucket: WorkspaceBucket): boolean {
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
