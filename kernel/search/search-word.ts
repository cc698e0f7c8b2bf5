import { createCell } from '@/kernel/signals/cell';

const LONGEST = 60;
const SETTLES_MS = 300;

const word = createCell('');
let next = '';
let timer: ReturnType<typeof setTimeout> | undefined;

/** What is searched for at this moment, for a window's title; empty while the search is closed. @public */
export const currentSearchWord = word.get;
/** For followers outside of views. @public */
export const subscribeSearchWord = word.subscribe;

/** Stores the text in the search field. While the user types, it is only updated from time to time. */
export function noteSearchWord(visible: boolean, query: string): void {
  next = visible ? query.trim().slice(0, LONGEST) : '';
  if (next !== '' && word.get() !== '') {
    timer ??= setTimeout(tell, SETTLES_MS);
  } else {
    tell();
  }
}

function tell(): void {
  clearTimeout(timer);
  timer = undefined;
  word.set(next);
}
