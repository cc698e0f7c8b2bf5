import { numberOf, textOf } from '@/kernel/net/fields';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeById } from '@/kernel/workspace/merge-by-id';

/** Somebody whose pieces the user does not want to see. */
export interface BlockedCreator {
  id: string;
  name: string;
  /** In milliseconds. */
  blockedAt: number;
}

const BLOCKED_MAX = 500;

/** Oldest first. */
export const blockedCreators = createKeptRecord<readonly BlockedCreator[]>({
  prefix: 'orvanta.blocked.creators',
  empty: [],
  parse: (stored) =>
    Array.isArray(stored)
      ? stored
          .map(readBlock)
          .filter((block) => block !== null)
          .slice(-BLOCKED_MAX)
      : null,
  merge: (account, guest) => mergeById(account, guest).slice(-BLOCKED_MAX),
  kind: 'mark',
});

/** For followers outside of views. @public */
export const subscribeBlockedCreators = blockedCreators.subscribe;

export async function blockCreator(id: string, name: string): Promise<boolean> {
  const block = readBlock({ id, name, blockedAt: Date.now() });
  if (!block) return false;
  const changed = await blockedCreators.change((blocks) =>
    [...without(blocks, block.id), block].slice(-BLOCKED_MAX),
  );
  return changed !== null;
}

/** Whether they were blocked and are no longer. */
export async function unblockCreator(id: string): Promise<boolean> {
  const changed = await blockedCreators.change((blocks) => {
    const left = without(blocks, id.trim());
    return left.length < blocks.length ? left : null;
  });
  return changed !== null;
}

/** For hosts that offer to forget them all at once. @public */
export async function clearBlockedCreators(): Promise<boolean> {
  return (await blockedCreators.change(() => [])) !== null;
}

/** For readers outside of views: the newest first. @public */
export async function listBlockedCreators(): Promise<BlockedCreator[]> {
  return (await blockedCreators.load()).toReversed();
}

export async function loadBlockedCreatorIds(): Promise<ReadonlySet<string>> {
  return idsOf(await blockedCreators.load());
}

export function idsOf(rows: readonly { id: string }[]): ReadonlySet<string> {
  return new Set(rows.map(({ id }) => id));
}

function without(blocks: readonly BlockedCreator[], id: string): BlockedCreator[] {
  return blocks.filter((block) => block.id !== id);
}

function readBlock(value: unknown): BlockedCreator | null {
  const id = textOf(value, 'id');
  if (!id) return null;
  return { id, name: textOf(value, 'name') ?? id, blockedAt: numberOf(value, 'blockedAt') ?? 0 };
}
