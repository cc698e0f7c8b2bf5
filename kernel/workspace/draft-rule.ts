/**
 * One rule for every draft. Where two meet, a guest's and that of the account which signs in, one stands in the field and
 * the other waits beside it, for that account alone. It stands there when the screen next opens and the field is empty,
 * and is then a draft like any other. It never comes right after sending or clearing: another tap would send it too.
 */

interface Dated {
  /** When it was last written, in ISO 8601. Earlier releases did not keep it for each draft. */
  at?: string;
}

/** Of two drafts the one that was written last: it is what its writer has just seen. One without a time is the older. */
export function laterDraft<T extends Dated>(account: T, guest: T): T {
  return (guest.at ?? '') > (account.at ?? '') ? guest : account;
}

/** So that the record stays small, whoever signs in and out all day. */
const MOST = 20;

/**
 * What waits beside the drafts that stand in the fields. The last to give way comes first, and each text waits once,
 * however often the same two are joined.
 */
export function waitingBeside<T>(
  standing: readonly T[],
  others: readonly T[],
  wordsOf: (draft: T) => string,
): readonly T[] {
  const known = new Set(['', ...standing.map(wordsOf)]);
  const waiting = others.filter((draft) => {
    const words = wordsOf(draft);
    const isNew = !known.has(words);
    known.add(words);
    return isNew;
  });
  return waiting.slice(0, MOST);
}
