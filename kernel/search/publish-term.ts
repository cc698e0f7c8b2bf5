import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { keepSearchTerm } from '@/kernel/nav/search-term';

const terms = createParkedIntent<string>();

/** Has the publish center search for a term, at once or when it next opens. */
export function deliverPublishCenterTerm(text: string): void {
  const term = keepSearchTerm(text);
  if (term) terms.deliver(term);
}

export const subscribePublishCenterTerm = terms.subscribe;
