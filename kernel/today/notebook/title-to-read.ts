import { titleFromText } from '@/kernel/bff/workspace/title-from-text';
import { cutAtWord, cutText } from '@/kernel/i18n/cut-text';
import { TITLE_MAX } from './notes/note-record';

/**
 * The title of a note or to-do for whoever reads it. Where the user gave none, it was cut from the text, maybe within a
 * word: it is drawn to a whole one, with a sign that more follows.
 */
export function titleToRead({ title, body }: { title: string; body: string }): string {
  const cuts = [cutText(body, TITLE_MAX), titleFromText(body)];
  const isCut = title !== body && cuts.some((cut) => cut.trim() === title);
  return isCut ? `${cutAtWord(body, title.length)}…` : title;
}
