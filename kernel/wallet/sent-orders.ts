import { flagOf, numberOf, recordOf, textOf } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { createSentBook, readSent, type SentWish } from './sent-book';

/** A purchase that has gone to the server. */
export interface SentOrder extends SentWish {
  /** What is bought. There may be several wishes for it. */
  what: string;
  /** What tells this purchase from earlier ones. */
  before: JsonRecord;
  /** The app stopped waiting for the answer while the server may still have been at work. */
  isLate?: boolean;
}

export const sentOrders = createSentBook<SentOrder>('orvanta.wallet.sent-orders', (stored) => {
  const row = isRecord(stored) && 'doneAt' in stored ? fromEarlier(stored) : stored;
  const [sent, what, before] = [readSent(row), textOf(row, 'what'), recordOf(row, 'before')];
  if (!sent || !what || !before) return null;
  return { ...sent, what, before, isLate: flagOf(row, 'isLate') };
});

/** Names the very wish among all for the same. */
export function orderWish(what: string, wish?: string | null): string {
  return [what, wish].filter(Boolean).join(' ');
}

/** Earlier releases wrote the same in other fields. */
function fromEarlier(row: JsonRecord): JsonRecord {
  const [what, doneAt] = [textOf(row, 'key') ?? '', numberOf(row, 'doneAt')];
  return {
    ...row,
    what,
    wish: orderWish(what, textOf(row, 'wish')),
    key: textOf(row, 'idempotencyKey') ?? `earlier-${numberOf(row, 'sentAt')}`,
    ...(doneAt !== null && { came: 'done', cameAt: doneAt }),
  };
}
