import { oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** "queued": the platform has the work and still looks at it. */
export type ReceiptPhase = 'queued' | 'published';

export interface Receipt {
  phase: ReceiptPhase;
  contentId: string;
  publishedAt?: string;
}

/** By job, the latest last. */
type Receipts = Readonly<Record<string, Receipt>>;

const MOST_RECEIPTS = 300;

/** What the server has confirmed. */
export const publishReceipts = createKeptRecord<Receipts>({
  prefix: 'orvanta.publish.state',
  empty: {},
  parse: parseReceipts,
});

/** Changes the receipts, unless another account has signed in meanwhile. True if anything was changed. */
export async function changeReceipts(update: (kept: Receipts) => Receipts): Promise<boolean> {
  const bucket = workspaceCacheBucket();
  const changed = await publishReceipts.change(
    (kept) => {
      const next = stillCurrentWorkspace(bucket) ? update(kept) : kept;
      return next === kept ? null : next;
    },
    { tellUser: false },
  );
  return changed !== null;
}

export function withReceipt(kept: Receipts, jobId: string, receipt: Receipt): Receipts {
  return withReceipts(kept, new Map([[jobId, receipt]]));
}

export function withReceipts(kept: Receipts, added: ReadonlyMap<string, Receipt>): Receipts {
  if (added.size === 0) return kept;
  const rows = Object.entries(kept).filter(([id]) => !added.has(id));
  return Object.fromEntries([...rows, ...added].slice(-MOST_RECEIPTS));
}

export function withoutReceipts(kept: Receipts, jobIds: readonly string[]): Receipts {
  const rows = Object.entries(kept);
  const gone = new Set(jobIds);
  const left = rows.filter(([id]) => !gone.has(id));
  return left.length < rows.length ? Object.fromEntries(left) : kept;
}

function parseReceipts(stored: unknown): Receipts | null {
  if (!isRecord(stored)) return null;
  const rows = Object.entries(stored).flatMap(([jobId, value]) => {
    const phase = oneOf(value, 'phase', ['queued', 'published']);
    const contentId = textOf(value, 'contentId');
    if (!asText(jobId) || !phase || !contentId) return [];
    return [[jobId, withoutNone({ phase, contentId, publishedAt: textOf(value, 'publishedAt') })]];
  });
  return Object.fromEntries(rows);
}
