import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { deviceIsOffline } from '@/kernel/signals/online';
import { LONG_TOAST_MS, showToast } from '@/kernel/ui/toast/show-toast';
import type { OrderedWork } from './start-job';

/** What the user reads of a work that was taken on. One that an earlier press had ordered may be finished. */
export function startedWords(
  { status, isEarlier }: Pick<OrderedWork, 'status' | 'isEarlier'>,
  usual: string,
): string {
  const isThere = isEarlier && status === 'completed';
  return isThere ? textsNow(CREATION_TEXTS).submit.alreadyMade : usual;
}

/** For an order that no answer came to: with other words, it would be another one, and paid as well. */
export function tellUnheard(): void {
  const { unheard } = textsNow(CREATION_TEXTS).submit;
  const words = deviceIsOffline() ? textsNow().common.unreachedBody : unheard;
  showToast(words, { type: 'warning', durationMs: LONG_TOAST_MS });
}
