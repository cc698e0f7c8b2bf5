import { BLOCKED_KEYWORDS_EN, BLOCKED_KEYWORDS_ZH } from './blocked-words';

/** The word as it stands in its list, not as the user wrote it. */
export type ModerationVerdict = { ok: true } | { ok: false; blockedWord: string };

/** What people put between the letters of a word to hide it. */
const MARKS = /[\s\-_.,!?:;*~`@#$%^&+=|/\\()[\]{}'"]/g;
const WHOLE_WORD_UP_TO = 4;

/** Looks for blocked words before a prompt reaches a model or becomes a creation. */
export function checkPromptModeration(text: string | null | undefined): ModerationVerdict {
  if (!text?.trim()) return { ok: true };
  const lowered = text.toLowerCase();
  const cleaned = lowered.replace(MARKS, '');
  const stands = (word: string) => {
    const sought = word.toLowerCase();
    return lowered.includes(sought) || cleaned.includes(sought);
  };
  const blockedWord =
    BLOCKED_KEYWORDS_ZH.find(stands) ??
    BLOCKED_KEYWORDS_EN.find((word) =>
      word.length <= WHOLE_WORD_UP_TO ? standsAlone(word, text) : stands(word),
    );
  return blockedWord === undefined ? { ok: true } : { ok: false, blockedWord };
}

/**
 * Whether the word stands by itself, and not inside another one. It counts between Chinese characters too, and with
 * spaces or dots between its letters.
 */
function standsAlone(word: string, text: string): boolean {
  const letters = [...word].map((letter) => letter.replace(/\W/, '\\$&'));
  return new RegExp(`(?<!\\w)${letters.join('[\\s\\-_.*~]*')}(?!\\w)`, 'i').test(text);
}
