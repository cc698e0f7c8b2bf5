import { titleFromText } from '@/kernel/bff/workspace/title-from-text';
import { cutAtWord, cutText } from '@/kernel/i18n/cut-text';
import { TITLE_MAX } from './notes/note-record';

interface Titled {
  title: string;
  body: string;
}

/**
 * The title of a note or to-do for whoever reads it. Where the user gave none, it was cut from the text, maybe within a
 * word: it is drawn to a whole one, with a sign that more follows.
 */
export function titleToRead({ title, body }: Titled): string {
  const isCut = title !== body && isTitleFromText({ title, body });
  return isCut ? `${cutAtWord(body, title.length)}…` : title;
}

/** Whether the title is but the beginning of the text: nobody gave it, and it would outlive a text that changes. */
export function isTitleFromText({ title, body }: Titled): boolean {
  return [cutText(body, TITLE_MAX), titleFromText(body)].some((cut) => cut.trim() === title);
}

/** The title that was made from the text before somebody changed it, if the text is still the same. */
export function titleStill(body: string, seen?: Titled): string {
  return seen?.body === body && isTitleFromText(seen) ? seen.title : '';
}
