import { showToast } from '@/kernel/ui/toast/show-toast';
import { shareWork, type WorkToShare } from './share-work';

export interface ShareWords {
  shareOpened: string;
  shareCopied: string;
  shareFailed: string;
}

/** Hands a work to other apps, and says what came of it. */
export async function shareAndTell(work: WorkToShare, words: ShareWords): Promise<void> {
  const outcome = await shareWork(work);
  if (outcome === 'opened') showToast(words.shareOpened);
  if (outcome === 'copied') showToast(words.shareCopied, { type: 'success' });
  if (outcome === 'failed') showToast(words.shareFailed, { type: 'error' });
}
