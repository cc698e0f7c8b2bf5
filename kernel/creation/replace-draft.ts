import type { TextsOf } from '@/kernel/i18n/define-texts';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';

type DraftCopy = TextsOf<typeof CREATION_TEXTS>['draft'];

const LONGEST_SHOWN = 72;

export function createDraftCopy(locale: string): DraftCopy {
  return textsIn(locale, CREATION_TEXTS).draft;
}

/** The question before another text replaces the user's own. It quotes the beginning of the new text. */
export function replaceBodyFor({ replaceBody, replaceIncoming }: DraftCopy, text: string): string {
  if (!text.trim()) return replaceBody;
  // `interpolate` puts the text in as it is: `String.replace` would give a meaning to signs such as "$&".
  return `${replaceBody}\n\n${interpolate(replaceIncoming, { text: nameInText(text, LONGEST_SHOWN) })}`;
}
