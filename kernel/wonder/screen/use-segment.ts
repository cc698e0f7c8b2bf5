import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useModulesReady } from '@/kernel/modules/module-gate';
import { readModuleRemote, subscribeModules } from '@/kernel/modules/module-remote';
import { isModuleOnNow } from '@/kernel/modules/module-rule';
import { useAddressLane, useLaneFallback } from '@/kernel/nav/use-address-lane';
import { useKeptChoice } from '@/kernel/nav/use-kept-choice';
import {
  consumePendingWonderSegment,
  publishWonderSegments,
  readWonderSegmentParam,
  subscribeWonderSegment,
  type WonderSegment,
} from '@/kernel/surfaces/links/wonder-links';
import { keptWonderSegment } from './kept-segment';
import { WONDER_SEGMENT_TABLE } from './segments';

/**
 * The present segment, which also stands in the address. The next visit starts with the one that the user chose last,
 * or that another part of the app opened. A link alone doesn't change that.
 */
export function useWonderSegment({ onHandOff }: { onHandOff: () => void }) {
  const address = useAddressLane('segment', readWonderSegmentParam, follow);
  // Only read once: reading it also removes it.
  const [asked] = useState(() => consumePendingWonderSegment());
  const wanted = useKeptChoice<WonderSegment>({
    lane: keptWonderSegment,
    asked: asked ?? address.parked,
    usual: 'featured',
    onRestored: address.mark,
  });
  const offer = useSyncExternalStore(subscribeModules, readOffer);
  const segments = WONDER_SEGMENT_TABLE.filter(({ id }) => offer.split(' ').includes(id));
  const shown = segments.find(({ id }) => id === wanted.value) ?? WONDER_SEGMENT_TABLE[0];
  useLaneFallback(address, wanted.value, shown.id, wanted.show, useModulesReady());

  /** Follows the address. Changes that the screen itself made to the address come back here and are ignored. */
  function follow(next: WonderSegment) {
    if (next !== wanted.value) wanted.show(next);
  }

  function choose(next: WonderSegment) {
    wanted.choose(next);
    address.mark(next);
    onHandOff();
  }

  // Other parts of the app must know the offered segments before they ask for one.
  useEffect(() => {
    publishWonderSegments(offer.split(' ').flatMap((id) => readWonderSegmentParam(id) ?? []));
    return () => publishWonderSegments([]);
  }, [offer]);
  const takeOver = useEffectEvent(choose);
  const showAsked = useEffectEvent(() => {
    if (asked) onHandOff();
  });
  useEffect(() => {
    showAsked();
    return subscribeWonderSegment((next) => takeOver(next));
  }, []);

  return { segments, shown, choose };
}

/** The offered segments as one text, which compares equal as long as nothing has changed. */
function readOffer(): string {
  const remote = readModuleRemote();
  return WONDER_SEGMENT_TABLE.filter(({ gate }) => !gate || isModuleOnNow(gate, remote))
    .map(({ id }) => id)
    .join(' ');
}
