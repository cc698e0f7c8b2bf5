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
 * The segment on the screen, in step with its address. The next visit begins with the one that was chosen here, or asked
 * for by another part of the app while the screen was there; a link alone doesn't count.
 */
export function useWonderSegment({ onHandOff }: { onHandOff: () => void }) {
  const address = useAddressLane('segment', readWonderSegmentParam, follow);
  // Once: looking for it takes it away.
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

  /** The screen's own marks come back through here, and say nothing new. */
  function follow(next: WonderSegment) {
    if (next !== wanted.value) wanted.show(next);
  }

  function choose(next: WonderSegment) {
    wanted.choose(next);
    address.mark(next);
    onHandOff();
  }

  // What is offered must be known before the requests come.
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

/** As one text, which stays the same value while nothing changes. */
function readOffer(): string {
  const remote = readModuleRemote();
  return WONDER_SEGMENT_TABLE.filter(({ gate }) => !gate || isModuleOnNow(gate, remote))
    .map(({ id }) => id)
    .join(' ');
}
