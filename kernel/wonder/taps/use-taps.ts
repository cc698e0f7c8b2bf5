import { useEffect, useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { textsNow } from '@/kernel/i18n/texts';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import type { IdSet } from '@/kernel/workspace/id-set-store';
import {
  loadWonderFollows,
  loadWonderLikes,
  subscribeWonderFollows,
  subscribeWonderLikes,
} from './likes-and-follows';
import { type SyncTap, syncWonderFollow, syncWonderLike } from './sync-taps';

interface TapSource {
  load: () => Promise<IdSet>;
  subscribe: (listener: (ids: IdSet) => void) => () => void;
  sync: SyncTap;
}

/** The comments that the user likes. */
export const WONDER_LIKES: TapSource = {
  load: loadWonderLikes,
  subscribe: subscribeWonderLikes,
  sync: syncWonderLike,
};

/** The creators whom they follow. */
export const WONDER_FOLLOWS: TapSource = {
  load: loadWonderFollows,
  subscribe: subscribeWonderFollows,
  sync: syncWonderFollow,
};

interface TapWords {
  /** The message after the tap. */
  done: string;
  /** The label of the button that undoes it. */
  undo?: string;
}

/** The set as the buttons show it, at once, and what a press on one does. */
export function useWonderTaps({ load, subscribe, sync }: TapSource) {
  const account = useSessionIdentityKey();
  const [ids, setIds] = useState<IdSet>({});
  const run = useLatestRun();
  useEffect(() => subscribe(setIds), [subscribe]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has a set of its own.
  useEffect(() => void run(load, setIds), [run, load, account]);

  function mark(id: string, on: boolean, tellKept?: () => void): void {
    setIds((shown) => withTap(shown, id, on));
    void run(async () => {
      const kept = await sync(id, on);
      if (kept) tellKept?.();
      else showToast(textsNow().common.markNotKept, { type: 'warning' });
      return kept ?? load();
    }, setIds);
  }

  function tap(id: string, on: boolean, words?: TapWords): void {
    const putBack = inThisWorkspace(() => mark(id, !on));
    mark(id, on, words && (() => tell(id, words, putBack)));
  }

  return { ids, tap };
}

function tell(id: string, { done, undo }: TapWords, putBack: () => void): void {
  const action = undo === undefined ? undefined : { label: undo, onPress: putBack };
  showToast(done, { type: 'success', action, about: `tap:${id}` });
}

function withTap(ids: IdSet, id: string, on: boolean): IdSet {
  const { [id]: _, ...others } = ids;
  return on ? { ...others, [id]: true } : others;
}
