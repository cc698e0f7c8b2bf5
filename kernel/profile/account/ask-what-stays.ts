/*
 * Asks a user who is signed out whether the data of a possibly deleted account goes from the
 * device, carries out the answer and then closes the matter.
 */
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { textsNow } from '@/kernel/i18n/texts';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { clearAccount } from './purge-account';
import { shelfPhrase } from './shelf-words';
import { settleDeletion, type UnansweredDeletion } from './unanswered-deletion';

/** No call tells whether an account exists, so its user decides. Whatever they answer, they are not asked again. */
export async function askWhatStays(
  { account, name }: UnansweredDeletion,
  until: AbortSignal,
): Promise<void> {
  const texts = textsNow(PROFILE_EDIT_TEXTS);
  const removes = await askUser({
    title: texts.leftTitle,
    body: texts.leftBody(name),
    answers: [
      { label: texts.leftRemove, value: true, look: 'danger' },
      { label: texts.leftKeep, value: false },
    ],
    isUncalled: true,
    until,
  });
  // A question that was called off is no answer: the deletion stays unsettled and can be asked
  // about later.
  if (until.aborted) return;
  if (removes) await remove(account);
  // Settled last, so that if clearing fails or the app ends midway, the open deletion still
  // stands. A question closed without an answer gets here too, with the data kept.
  await settleDeletion(account);
}

async function remove(account: string): Promise<void> {
  const texts = textsNow(PROFILE_EDIT_TEXTS);
  const held = await clearAccount(account);
  if (held) {
    const { returning } = textsNow(SETTINGS_TEXTS).clearData;
    showToast(returning(shelfPhrase(held.shelf, held.count, texts)), { type: 'warning' });
  } else {
    showToast(texts.leftRemoved, { type: 'success' });
  }
}
