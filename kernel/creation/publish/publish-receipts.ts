/*
 * Keeps a small copy of the user's publications on the device, so their phases are known at the
 * next start before the server answers. Publications are reduced to receipts by job when written
 * and widened to publications again when read. The ledger runs latest first and the stored record
 * latest last, so both ways reverse the order. What is stored is checked row by row before use.
 */
import type { PublicationStatus } from '@/kernel/bff/publications/publication';
import { oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { isOut, type OwnPublication } from './own-publications';

/** "queued": the platform has the work and still looks at it. */
export type ReceiptPhase = 'queued' | 'published';

interface Receipt {
  phase: ReceiptPhase;
  contentId: string;
  publishedAt?: string;
}

/** By job, the latest last. */
type Receipts = Readonly<Record<string, Receipt>>;

const MOST_RECEIPTS = 300;

/** A copy of what is out, for the next start. Whoever subscribes only hears what another tab has written. */
export const publishReceipts = createKeptRecord<Receipts>({
  prefix: 'orvanta.publish.state',
  empty: {},
  parse: parseReceipts,
  echo: false,
});

/**
 * Whatever isn't published becomes "queued", a withdrawn work too, so those have to be filtered
 * out beforehand.
 */
export function phaseOf(status: PublicationStatus): ReceiptPhase {
  return status === 'published' ? 'published' : 'queued';
}

export function statusOf(phase: string): PublicationStatus {
  return phase === 'published' ? 'published' : 'pending';
}

/**
 * The title isn't stored and comes back empty, which keeps these rows out of `myPublications`
 * until the server has told of them.
 */
export async function readReceipts(): Promise<readonly OwnPublication[]> {
  const rows = Object.entries(await publishReceipts.load()).reverse();
  return rows.map(([jobId, { phase, ...receipt }]) => ({
    ...{ ...receipt, jobId, title: '', status: statusOf(phase) },
  }));
}

export async function keepReceipts(publications: readonly OwnPublication[]): Promise<void> {
  // Remembers whose publications these are before the wait, as the account may change until the
  // record can be written.
  const bucket = workspaceCacheBucket();
  await publishReceipts.change(
    (kept) => {
      const isOld = stillCurrentWorkspace(bucket) && !isKept(kept, publications);
      // Null leaves the record as it is, for another account as well as for equal content.
      return isOld ? receiptsOf(publications) : null;
    },
    { tellUser: false },
  );
}

/**
 * Compares as text, so the order of rows and fields counts. `parseReceipts` and `receiptsOf` must
 * build the fields in the same order, or equal receipts would be written again.
 */
export function isKept(kept: Receipts, publications: readonly OwnPublication[]): boolean {
  return JSON.stringify(receiptsOf(publications)) === JSON.stringify(kept);
}

function receiptsOf(publications: readonly OwnPublication[]): Receipts {
  const rows = publications.filter(isOut).flatMap(({ jobId, contentId, status, publishedAt }) => {
    const receipt = withoutNone({ phase: phaseOf(status), contentId, publishedAt });
    return jobId ? [[jobId, receipt]] : [];
  });
  // Cuts before reversing, so of 301 rows the oldest is dropped. If a job has two publications,
  // the later entry wins in `fromEntries`, which after reversing is the latest one.
  return Object.fromEntries(rows.slice(0, MOST_RECEIPTS).reverse());
}

function parseReceipts(stored: unknown): Receipts | null {
  if (!isRecord(stored)) return null;
  const rows = Object.entries(stored).flatMap(([jobId, value]) => {
    const phase = oneOf(value, 'phase', ['queued', 'published']);
    const contentId = textOf(value, 'contentId');
    // A damaged row is dropped alone and the others stay. Only a stored value that is no record at
    // all gives null.
    if (!asText(jobId) || !phase || !contentId) return [];
    return [[jobId, withoutNone({ phase, contentId, publishedAt: textOf(value, 'publishedAt') })]];
  });
  return Object.fromEntries(rows);
}
