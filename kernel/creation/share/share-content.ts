import { contentShareLink } from '@/kernel/env/share-link';
import { cutText } from '@/kernel/i18n/cut-text';
import { copyText } from '@/kernel/ui/share/clipboard';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { shareWork } from './share-work';

interface ContentToShare {
  /** Of the published work. */
  id: string;
  title: string;
  summary?: string;
}

interface ShareWords {
  shareOpened: string;
  shareCopied: string;
  shareFailed: string;
  linkCopied: string;
}

/** With the link that follows. */
const SHARED_MAX = 2000;

/** Hands a published work to other apps and says what came of it. A long summary is cut, never the link. */
export async function shareContent(
  { id, title, summary }: ContentToShare,
  words: ShareWords,
): Promise<void> {
  const url = contentShareLink(id);
  const text = cutText([title, summary].filter(Boolean).join('\n'), SHARED_MAX - url.length - 1);
  const outcome = await shareWork({ title, text, url });
  if (outcome === 'opened') showToast(words.shareOpened);
  if (outcome === 'copied') showToast(words.shareCopied, { type: 'success' });
  if (outcome === 'failed') showToast(words.shareFailed, { type: 'error' });
}

export async function copyContentLink(id: string, words: ShareWords): Promise<void> {
  if (await copyText(contentShareLink(id))) showToast(words.linkCopied, { type: 'success' });
  else showToast(words.shareFailed, { type: 'error' });
}
