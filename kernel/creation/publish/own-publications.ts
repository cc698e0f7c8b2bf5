import type { Publication, PublicationList } from '@/kernel/bff/publications/publication';
import { withoutNone } from '@/kernel/net/fields';
import { msSince } from '@/kernel/signals/elapsed';

/** What others see, soon will, or did. The title is empty as long as the server has not told of it. */
export interface OwnPublication extends Publication {
  /** When it was published or taken down here. */
  changedAt?: number;
}

interface ServerList extends PublicationList {
  askedAt: number;
  /** Whether its work is being published at the moment: then only the server knows how it stands. */
  isOpen(own: OwnPublication): boolean;
}

/** For so long the server's list may not know yet of what was just done. */
const GRACE_MS = 90_000;

export function isOut({ status }: Publication): boolean {
  return status !== 'withdrawn';
}

export function isTakenDownHere(own: OwnPublication): boolean {
  return !isOut(own) && own.changedAt !== undefined;
}

/** Takes over the server's list, the latest first. What is missing in a complete one is no longer published. */
export function withList(
  known: readonly OwnPublication[],
  { publications, complete, askedAt, isOpen }: ServerList,
): readonly OwnPublication[] {
  const listed = new Set(publications.map(({ contentId }) => contentId));
  const missing = known.filter(({ contentId }) => !listed.has(contentId));
  // What was taken down here can be published again, whether the server still lists it or not.
  const isAhead = (own: OwnPublication) => isTakenDownHere(own) || isFresh(own);

  function join(told: Publication): OwnPublication {
    const own = known.find(({ contentId }) => contentId === told.contentId);
    if (!own) return told;
    const isSame = isOut(own) === isOut(told);
    const isYounger = (own.changedAt ?? 0) > askedAt || (!isOut(own) && !isOpen(own));
    if (!isSame && isYounger && isFresh(own)) return own;
    return withoutNone({ ...own, ...told, changedAt: isSame ? own.changedAt : null });
  }

  return [
    ...missing.filter(isAhead),
    ...publications.map(join),
    ...missing.filter((own) => !complete && !isAhead(own)),
  ];
}

function isFresh({ changedAt }: OwnPublication): boolean {
  return changedAt !== undefined && msSince(changedAt) < GRACE_MS;
}
