import { hapticLight, hapticSuccess } from '@/kernel/platform/haptics';
import { copyText } from '@/kernel/ui/share/clipboard';
import { openShareSheet } from '@/kernel/ui/share/share-sheet';

/** What came of it; the words for the user are the caller's. */
export type ShareOutcome = 'opened' | 'cancel' | 'copied' | 'failed';

export interface WorkToShare {
  title: string;
  text: string;
  url?: string;
}

/** Hands a work to other apps, or to the clipboard where that cannot be. */
export async function shareWork({ title, text, url = '' }: WorkToShare): Promise<ShareOutcome> {
  hapticLight();
  const message = shareMessage(text.trim(), url.trim());
  const outcome = await openShareSheet({ title, message });
  if (outcome === 'dismissed') return 'cancel';
  if (outcome === 'shared') {
    hapticSuccess();
    // Also copied, for users who want to paste it elsewhere. The user is not told, so a failure doesn't matter.
    void copyText(message);
    return 'opened';
  }
  if (!(await copyText(message))) return 'failed';
  hapticSuccess();
  return 'copied';
}

function shareMessage(text: string, url: string): string {
  return text.includes(url) ? text : [text, url].filter(Boolean).join('\n');
}
