import { useState } from 'react';
import { dropFromList, growList, stepInList } from '@/kernel/nav/list-steps';
import type { ContentMore, ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import type { ExploreDetailPort } from './explore-detail-sheet';
import { useExploreDetail } from './use-explore-detail';

type Seeds = readonly ContentSeed[];

interface PieceSteps {
  /** For the detail sheet. */
  port: ExploreDetailPort;
  /** Brings a piece to the front, with the list that it was picked from. */
  open: (seed: ContentSeed, siblings: Seeds, more?: ContentMore | null) => void;
  /** Replaces the list by a more complete one. */
  handSiblings: (siblings: Seeds) => void;
  close: () => void;
}

const NO_LIST = {
  siblings: [] as Seeds,
  more: null as ContentMore | null,
  left: 0,
  dropped: new Set() as ReadonlySet<string>,
};

/** One piece in front, and the steps through its list. `onClosed` hears that the user has left it. */
export function usePieceSteps(onClosed?: () => void): PieceSteps {
  const detail = useExploreDetail();
  const [list, setList] = useState(NO_LIST);
  const { siblings, more, left, dropped } = list;
  const front = detail.seed;

  function close() {
    detail.close();
    onClosed?.();
  }

  function show(next: ContentSeed | null) {
    if (next) detail.open(next);
  }

  function drop() {
    if (!front) return close();
    const { rest, next } = dropFromList(siblings, front.id);
    if (!next) return close();
    setList({ ...list, siblings: rest, dropped: new Set([...dropped, front.id]) });
    show(next);
  }

  function grow() {
    if (!more) return;
    const grown = more.expand();
    const { list: all, next } = growList(grown.queue, front?.id ?? '', dropped);
    setList({ ...list, siblings: all, left: grown.left });
    show(next);
  }

  return {
    port: {
      ...detail,
      close,
      siblings,
      drop,
      step: (count) => show(front && stepInList(siblings, front.id, count)),
      ...(more && left > 0 && { more: left, onMore: grow }),
    },
    open(seed, given, rest = null) {
      setList({ ...NO_LIST, siblings: given, more: rest, left: rest?.left ?? 0 });
      detail.open(seed);
    },
    handSiblings: (given) => setList((now) => ({ ...now, siblings: given })),
    close() {
      setList(NO_LIST);
      detail.close();
    },
  };
}
