import { activeLocale } from './active-locale';
import { shortenText } from './cut-text';
import { getLocaleMeta } from './locale';

const LONGEST_NAME = 32;

/** Marks that nobody sees. Some of them turn the reading direction of all that follows. */
const UNSEEN = /[\u061c\u200b\u200e\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g;
/** With these a name could end where it is quoted, and go on as if we were speaking. */
const QUOTES = /["“”„‟«»「」『』〝〞＂]/g;
/** Reads the same in every sentence, whichever way that runs. */
const STEADY = /^[a-z](?:[^\p{Script=Arabic}\p{Script=Hebrew}]*[a-z\d])?$/iu;

/**
 * A name that others have given, for a sentence of ours. It must not break, turn or fill that sentence, above all not a
 * question. `most` is for names that have to be recognised by more than their beginning.
 */
export function nameInText(name: string, most = LONGEST_NAME): string {
  const plain = name
    .replace(UNSEEN, '')
    .replace(QUOTES, "'")
    .replace(/[\s\p{Cc}]+/gu, ' ');
  const shown = shortenText(plain.trim(), most);
  if (STEADY.test(shown)) return shown;
  // Any other is set apart by marks of our own. The first says which way the sentence runs, should it begin with the name.
  const turn = getLocaleMeta(activeLocale()).dir === 'rtl' ? '\u200f' : '\u200e';
  return `${turn}\u2068${shown}\u2069`;
}
