import { useSyncExternalStore } from 'react';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import { CHANNEL_GATE, type GatedChannel } from '@/kernel/modules/channel-gate';
import type { ExtraChannel } from '@/kernel/modules/extra-channels';
import { useModuleOn } from '@/kernel/modules/module-gate';
import {
  readExtraChannels,
  readModuleRemote,
  subscribeModules,
} from '@/kernel/modules/module-remote';
import { isModuleOnNow } from '@/kernel/modules/module-rule';

/** A channel that the rail offers. */
export interface ChannelTab {
  id: string;
  label: string;
}

interface Offer {
  /** The gated channels that are switched on. */
  open: readonly string[];
  extras: readonly ExtraChannel[];
  /** Only the few that everybody understands. */
  isSimple: boolean;
  /** Somebody has asked for this one: it is there even where it is switched off. */
  requested: string | null;
}

const SIMPLE = ['recommend', 'apps', 'insights', 'creative'];
const GATED = Object.keys(CHANNEL_GATE) as GatedChannel[];

export function channelTabs(home: HomeTexts, offer: Offer): ChannelTab[] {
  const { open, extras, isSimple, requested } = offer;
  const builtIn: ChannelTab[] = [
    { id: 'recommend', label: home.channelRecommend },
    { id: 'creative', label: home.channelCreate },
    { id: 'apps', label: home.filterApps },
    { id: 'insights', label: home.channelInsights },
    { id: 'music', label: home.filterMusic },
    { id: 'theater', label: home.channelTheater },
    { id: 'agents', label: home.railAgent },
  ];
  const added = extras.filter((extra) => builtIn.every(({ id }) => id !== extra.id));
  const all = [
    ...builtIn.filter(({ id }) => id === 'recommend' || open.includes(id) || id === requested),
    ...added,
  ];
  if (!isSimple) return all;
  const simple = SIMPLE.flatMap((id) => builtIn.find((tab) => tab.id === id) ?? []);
  const asked = all.filter(({ id }) => id === requested && !SIMPLE.includes(id));
  return [...simple, ...asked];
}

export function useVisibleChannelTabs(home: HomeTexts, requested: string | null): ChannelTab[] {
  const open = useSyncExternalStore(subscribeModules, readOpenChannels).split(' ');
  const extras = useSyncExternalStore(subscribeModules, readExtraChannels);
  const isSimple = useModuleOn('home.channelSimple');
  return channelTabs(home, { open, extras, isSimple, requested });
}

/** One that is not offered gives way to the first. */
export function pickChannelTab(tabs: readonly ChannelTab[], id: string): ChannelTab {
  return tabs.find((tab) => tab.id === id) ?? tabs[0] ?? { id: 'recommend', label: '' };
}

/** The open channels as one text, which compares equal as long as nothing has changed. */
function readOpenChannels(): string {
  const remote = readModuleRemote();
  return GATED.filter((id) => isModuleOnNow(CHANNEL_GATE[id], remote)).join(' ');
}
