import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { keepSearchTerm } from '@/kernel/nav/search-term';

const words = createParkedIntent<string>();

/** Has the history search for a word, at once or when it next shows. */
export function deliverCreateHistoryTerm(text: string): void {
  const word = keepSearchTerm(text);
  if (word) words.deliver(word);
}

export const subscribeCreateHistoryTerm = words.subscribe;
