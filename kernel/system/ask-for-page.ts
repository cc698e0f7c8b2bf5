import { isRunInFront, subscribeRunInFront } from '@/kernel/apps/run-in-front';
import { TRIAL_APP_ID } from '@/kernel/env/app-id';
import { askUser } from '@/kernel/ui/modals/ask-user';
import type { CapabilityContext } from './capability-types';

/**
 * Asks what a page has brought up. The question closes with its page, and as soon as another screen is in front: over
 * the page of another app it would seem to come from there.
 */
export async function askForPage<Value>(
  question: Parameters<typeof askUser<Value>>[0],
  { appId = TRIAL_APP_ID, isOwnPage, registerCleanup }: CapabilityContext,
): Promise<Value | null> {
  const page = new AbortController();
  registerCleanup(() => page.abort());
  const unsubscribe = subscribeRunInFront((front) => {
    if (front !== appId) page.abort();
  });
  const answer = await askUser({
    ...question,
    until: page.signal,
    // A stranger might write its question as if it were a part of one of Orvanta's own sheets.
    ...(!isOwnPage && { isUncalled: true, fitsNow: () => isRunInFront(appId) }),
  });
  unsubscribe();
  return answer;
}
