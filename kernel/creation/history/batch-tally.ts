import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { interpolate } from '@/kernel/i18n/translate';

type RetryBatchCopy = TextsOf<typeof CREATION_TEXTS>['retryBatch'];

interface Tally {
  total: number;
  /** Back in the queue. */
  ok: number;
  /** Had ended otherwise meanwhile. */
  unchanged: number;
}

/** What came of running many jobs again. */
export function retryBatchToast(copy: RetryBatchCopy, { total, ok, unchanged }: Tally): string {
  if (ok === total) return interpolate(copy.doneAll, { count: total });
  if (ok > 0) return interpolate(copy.donePart, { ok, left: total - ok });
  return unchanged === total ? copy.doneUnchanged : copy.doneNone;
}
