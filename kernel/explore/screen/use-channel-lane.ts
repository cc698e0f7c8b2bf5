import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  keepExploreChannelId,
  readExploreChannelParam,
  subscribeExploreChannel,
} from '@/kernel/explore/explore-links';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModulesReady } from '@/kernel/modules/module-gate';
import { createKeptLane } from '@/kernel/nav/kept-lane';
import { useAddressLane, useLaneFallback } from '@/kernel/nav/use-address-lane';
import { pickChannelTab, useVisibleChannelTabs } from './channel-tabs';

const keptChannel = createKeptLane('orvanta.explore.channel', keepExploreChannelId);

export const loadKeptExploreChannel = keptChannel.load;
export const keepExploreChannel = keptChannel.keep;

/** The channel on the screen, in step with its address. The next visit begins with the last one chosen. */
export function useExploreChannelLane({ onHandOff }: { onHandOff: () => void }) {
  const address = useAddressLane('channel', readExploreChannelParam, follow);
  const [requested, setRequested] = useState(address.parked ?? 'recommend');
  const isChosen = useRef(address.parked !== null);
  /** Before that the device may not know yet whose choice it would keep. */
  const isRead = useRef(false);
  const tabs = useVisibleChannelTabs(useTexts(), requested);
  const tab = pickChannelTab(tabs, requested);
  useLaneFallback(address, requested, tab.id, setRequested, useModulesReady());

  function choose(next: string) {
    isChosen.current = true;
    setRequested(next);
    if (isRead.current) keepExploreChannel(next);
  }

  /** The screen's own marks come back through here, and say nothing new. */
  function follow(next: string) {
    if (next !== requested) choose(next);
  }

  const restore = useEffectEvent((kept: string | null) => {
    isRead.current = true;
    if (isChosen.current) {
      keepExploreChannel(tab.id);
    } else if (kept) {
      setRequested(kept);
      address.mark(kept);
    }
  });
  useEffect(() => {
    let isHere = true;
    void loadKeptExploreChannel().then((kept) => {
      if (isHere) restore(kept);
    });
    return () => {
      isHere = false;
    };
  }, []);

  const takeOver = useEffectEvent((next: string) => {
    choose(next);
    onHandOff();
  });
  useEffect(() => subscribeExploreChannel((next) => takeOver(next)), []);

  function moveChannel(next: string) {
    choose(next);
    address.mark(next);
  }

  return { tab, tabs, moveChannel };
}
