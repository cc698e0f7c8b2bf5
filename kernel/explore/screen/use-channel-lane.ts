import { useEffect, useEffectEvent } from 'react';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModulesReady } from '@/kernel/modules/module-gate';
import { useAddressLane, useLaneFallback } from '@/kernel/nav/use-address-lane';
import { useKeptChoice } from '@/kernel/nav/use-kept-choice';
import {
  readExploreChannelParam,
  subscribeExploreChannel,
} from '@/kernel/surfaces/links/explore-links';
import { pickChannelTab, useVisibleChannelTabs } from './channel-tabs';
import { keptChannel } from './kept-channel';

/** The channel on the screen, in step with its address. The next visit begins with the last one chosen. */
export function useExploreChannelLane({ onHandOff }: { onHandOff: () => void }) {
  const address = useAddressLane('channel', readExploreChannelParam, follow);
  const wanted = useKeptChoice<string>({
    lane: keptChannel,
    asked: address.parked,
    keepsAsked: true,
    usual: 'recommend',
    onRestored: address.mark,
  });
  const tabs = useVisibleChannelTabs(useTexts(HOME_TEXTS), wanted.value);
  const tab = pickChannelTab(tabs, wanted.value);
  useLaneFallback(address, wanted.value, tab.id, wanted.fallBack, useModulesReady());

  /** Follows the address. Changes that the screen itself made to the address come back here and are ignored. */
  function follow(next: string) {
    if (next !== wanted.value) wanted.choose(next);
  }

  const takeOver = useEffectEvent((next: string) => {
    wanted.choose(next);
    onHandOff();
  });
  useEffect(() => subscribeExploreChannel((next) => takeOver(next)), []);

  function moveChannel(next: string) {
    wanted.choose(next);
    address.mark(next);
  }

  return { tab, tabs, moveChannel };
}
