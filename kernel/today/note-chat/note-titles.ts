import { cutAtWord, cutText } from '@/kernel/i18n/cut-text';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { TITLE_MAX } from '@/kernel/today/notebook/notes/note-record';

export const LONGEST_TITLE = 40;
const LONGEST_FROM_TEXT = 30;

/** Signs of lists and headings, and numbers, with which a line may begin. */
const LINE_MARKS = /^[#*>\-\d.\s、]+/;

/** The title of a note that was made from an answer. `contextTitle` is what the chat was about. */
export function getNoteChatAiTitle(contextTitle = ''): string {
  const { aiSuggestions, noteChatAiTitle } = textsNow(TODAY_TEXTS).notes;
  const name = contextTitle.trim();
  if (!name) return noteChatAiTitle;
  // If there is no room for the words after the dot, the dot is removed too.
  return cutText(`${name} · ${aiSuggestions}`, TITLE_MAX).replace(/[\s·]+$/, '');
}

/** What to call a text: its first line that says something, else by what it is about. */
export function extractInitialTitle(text: string, contextTitle = ''): string {
  const lines = text.split('\n').map((line) => line.replace(LINE_MARKS, '').trim());
  const first = lines.find((line) => line.length >= 2);
  if (first) return cutAtWord(first, LONGEST_FROM_TEXT);
  const { highlights, keyNote } = textsNow(TODAY_TEXTS).notes;
  const name = contextTitle.trim();
  return name ? interpolate(highlights, { name }) : keyNote;
}
