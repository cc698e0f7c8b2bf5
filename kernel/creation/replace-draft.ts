import { cutText } from '@/kernel/i18n/cut-text';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';

type DraftCopy = TextsOf<typeof CREATION_TEXTS>['draft'];

const LONGEST_SHOWN = 72;

export function createDraftCopy(locale: string): DraftCopy {
  return textsIn(locale, CREATION_TEXTS).draft;
}

/** What is asked before another text takes the place of the user's own, which it shows the beginning of. */
export function replaceBodyFor({ replaceBody, replaceIncoming }: DraftCopy, text: string): string {
  const words = text.replace(/\s+/g, ' ').trim();
  if (!words) return replaceBody;
  const shown = words.length > LONGEST_SHOWN ? `${cutText(words, LONGEST_SHOWN)}…` : words;
  // By a function: the text may hold the signs that a replacement gives a meaning.
  return `${replaceBody}\n\n${interpolate(replaceIncoming, { text: shown })}`;
}
