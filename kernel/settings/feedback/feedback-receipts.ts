import { isFeedbackReference } from '@/kernel/bff/feedback/feedback-rules';
import { listOf, textOf } from '@/kernel/net/fields';
import { type WorkspaceBucket, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** The reference by which the user can ask about feedback that was sent. */
export interface FeedbackReceipt {
  reference: string;
  /** When it was sent, in ISO 8601; empty when nobody knows. */
  at: string;
}

type Receipts = readonly FeedbackReceipt[];

const MOST_RECEIPTS = 10;

/** The newest first. */
export const feedbackReceipts = createKeptRecord<Receipts>({
  prefix: 'orvanta.feedback.receipt',
  empty: [],
  // A single one is how they were once kept.
  parse: (stored) =>
    listOf(Array.isArray(stored) ? stored : [stored], [], readReceipt, { max: MOST_RECEIPTS }),
  merge: (account, guest) => guest.reduceRight(withReceipt, account),
});

export const loadFeedbackReceipts = feedbackReceipts.load;
export const subscribeFeedbackReceipts = feedbackReceipts.subscribe;

/** The bucket is that from which it was sent. */
export function keepFeedbackReceipt(
  reference: string,
  at: string = new Date().toISOString(),
  bucket: WorkspaceBucket = workspaceCacheBucket(),
): void {
  const receipt = readReceipt({ reference, at });
  if (!receipt) return;
  void feedbackReceipts.change((receipts) => withReceipt(receipts, receipt), { bucket });
}

/** "returning" ones are gone for now, but the device still holds them and shows them at the next start. */
export async function clearFeedbackReceipts(bucket?: WorkspaceBucket) {
  const { landing, own, waiting } = await feedbackReceipts.clearIn(bucket);
  const count = new Set([...own, ...waiting].map(({ reference }) => reference)).size;
  return landing === 'kept' ? { cleared: count, returning: 0 } : { cleared: 0, returning: count };
}

function withReceipt(receipts: Receipts, receipt: FeedbackReceipt): Receipts {
  const others = receipts.filter(({ reference }) => reference !== receipt.reference);
  return [receipt, ...others].slice(0, MOST_RECEIPTS);
}

function readReceipt(stored: unknown): FeedbackReceipt | null {
  const reference = textOf(stored, 'reference');
  if (!reference || !isFeedbackReference(reference)) return null;
  return { reference, at: textOf(stored, 'at') ?? '' };
}
