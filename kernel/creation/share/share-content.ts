import { contentShareLink } from '@/kernel/env/share-link';
import { cutText } from '@/kernel/i18n/cut-text';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { type ShareWords, shareAndTell } from './share-and-tell';

interface ContentToShare {
  /** Of the published work. */
  id: string;
  title: string;
  summary?: string;
}

/** The most characters that are shared, including the link. */
const SHARED_MAX = 2000;

/** A long summary is cut, never the link. */
export async function shareContent(
  { id, title, summary }: ContentToShare,
  words: ShareWords,
): Promise<void> {
  const url = contentShareLink(id);
  const text = cutText([title, summary].filter(Boolean).join('\n'), SHARED_MAX - url.length - 1);
  await shareAndTell({ title, text, url }, words);
}

export async function copyContentLink(id: string, told: string): Promise<void> {
  await copyAndTell(contentShareLink(id), told);
}
