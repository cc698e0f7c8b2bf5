/*
 * Counts what an account holds on this device and clears it shelf by shelf. Counting gives one
 * number for each shelf, while clearing gives a pair that separates what is gone from what will
 * come back. The clearing functions take a workspace bucket and work side by side, and their
 * partial reports are merged into one. That report can then be searched for a shelf that the
 * device held on to.
 */
import { clearInboxReadMarks, countInboxReadMarks } from '@/kernel/inbox/read-marks';
import { clearOrderReceipts, loadOrderReceipts } from '@/kernel/payments/orders/order-receipts';
import { clearFeedbackDraft, loadFeedbackDraft } from '@/kernel/settings/feedback/feedback-draft';
import {
  clearFeedbackReceipts,
  loadFeedbackReceipts,
} from '@/kernel/settings/feedback/feedback-receipts';
import { clearSearchLanesIn, countSearchTerms } from '@/kernel/surfaces/search/lanes';
import { clearWonderTapsIn, countWonderTaps } from '@/kernel/wonder/taps/likes-and-follows';
import { type WorkspaceBucket, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** What an account has on this device alone, and is told of before it goes: an unsent feedback draft … read marks. */
const ACCOUNT_SHELVES = ['draft', 'terms', 'orders', 'refs', 'taps', 'reads'] as const;

/**
 * Derived from the list, so a name added there must also get a count and a drop before the records
 * below type-check.
 */
export type AccountShelf = (typeof ACCOUNT_SHELVES)[number];
export type ShelfCounts = Readonly<Record<AccountShelf, number>>;

/** "returning" ones are gone for now, but the device still holds them and shows them at the next start. */
export interface ShelfDrop {
  cleared: number;
  returning: number;
}
type ShelvesReport = Readonly<Record<AccountShelf, ShelfDrop>>;

/** The first shelf that the device didn't give up, and how many there are beside it. */
export interface HeldShelves {
  shelf: AccountShelf;
  count: number;
  /**
   * Counts further shelves, not the things on them.
   */
  others: number;
}

/**
 * A draft counts as 1 or 0, receipts by the length of their lists. The reads run together, and if
 * one rejects, the whole count rejects.
 */
export async function countAccountShelves(): Promise<ShelfCounts> {
  const [draft, terms, orders, refs, taps, reads] = await Promise.all([
    loadFeedbackDraft(),
    countSearchTerms(),
    loadOrderReceipts(),
    loadFeedbackReceipts(),
    countWonderTaps(),
    countInboxReadMarks(),
  ]);
  return {
    draft: draft ? 1 : 0,
    terms,
    orders: orders.length,
    refs: refs.length,
    taps,
    reads,
  };
}

/**
 * The default bucket is worked out once, at the call, and handed to each clearing, so a change of
 * account midway can't split the work between two workspaces.
 */
export async function clearAccountShelves(
  bucket: WorkspaceBucket = workspaceCacheBucket(),
): Promise<ShelvesReport> {
  const [draft, terms, traces, receipts] = await Promise.all([
    clearFeedbackDraft(bucket).then(({ landing, drafts }) => shelfDrop(landing, drafts)),
    clearSearchLanesIn(bucket),
    clearTraceShelves(bucket),
    clearReceiptShelves(bucket),
  ]);
  return { draft, terms, ...traces, ...receipts };
}

export async function clearTraceShelves(bucket: WorkspaceBucket = workspaceCacheBucket()) {
  const [taps, reads] = await Promise.all([
    clearWonderTapsIn(bucket),
    clearInboxReadMarks(bucket).then(({ landing, marks }) => shelfDrop(landing, marks)),
  ]);
  return { taps, reads };
}

export async function clearReceiptShelves(bucket: WorkspaceBucket = workspaceCacheBucket()) {
  const [orders, refs] = await Promise.all([
    clearOrderReceipts(bucket),
    clearFeedbackReceipts(bucket),
  ]);
  return { orders, refs };
}

/**
 * The order of the shelf list decides which is first. With 2 refs and 1 tap returning, refs is
 * named with count 2 and others 1. Null means that nothing is returning.
 */
export function shelvesHeldOnDevice(report: ShelvesReport): HeldShelves | null {
  const [shelf, ...others] = ACCOUNT_SHELVES.filter((name) => report[name].returning > 0);
  return shelf ? { shelf, count: report[shelf].returning, others: others.length } : null;
}

/**
 * The count goes wholly to one side: 3 with "kept" gives 3 cleared and 0 returning, 3 with
 * "session" the reverse.
 */
function shelfDrop(landing: 'kept' | 'session', count: number): ShelfDrop {
  return landing === 'kept' ? { cleared: count, returning: 0 } : { cleared: 0, returning: count };
}
