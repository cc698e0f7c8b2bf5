/*
 * Reads the channel list of a server configuration. listedChannels brings its differing shapes to
 * one form, from which parseChannelFlags turns the built-in channels into module switches and
 * drops the other ids. The flag and label stay unchecked until a reader judges them.
 */
import { asWord, isRecord } from '@/kernel/net/values';
import type { ModuleId } from './module-ids';
import type { ModuleRemote } from './module-rule';
import { configurationRoot, entryFlag, toSwitches } from './module-switches';

/** The built-in channels and the module that switches each. */
export const CHANNEL_GATE = {
  apps: 'home.chApps',
  agents: 'home.chAgents',
  insights: 'home.chInsights',
  music: 'home.chMusic',
  theater: 'home.chTheater',
  creative: 'home.chCreative',
} as const satisfies Record<string, ModuleId>;

export type GatedChannel = keyof typeof CHANNEL_GATE;

interface ListedChannel {
  id: string;
  flag: unknown;
  label: unknown;
}

/**
 * Own keys only: with the in operator an id such as 'constructor' would be found on the prototype
 * and pass for a built-in channel.
 */
export function isGatedChannel(id: string): id is GatedChannel {
  return Object.hasOwn(CHANNEL_GATE, id);
}

export function parseChannelFlags(body: unknown): ModuleRemote | null {
  return toSwitches(
    listedChannels(body).flatMap(({ id, flag }) =>
      isGatedChannel(id) ? [[CHANNEL_GATE[id], flag] as const] : [],
    ),
  );
}

export function listedChannels(body: unknown): ListedChannel[] {
  if (!isRecord(body)) return [];
  // A list at the top of the body wins over one under the configuration root.
  const list = [body.channels, configurationRoot(body).channels].find(Array.isArray) ?? [];
  return list.map((element) =>
    isRecord(element)
      ? {
          id: channelId(element.id ?? element.key ?? element.channel),
          flag: entryFlag(element),
          label: element.label ?? element.title ?? element.name,
        }
      : { id: channelId(element), flag: true, label: null },
  );
}

export function channelId(value: unknown): string {
  return asWord(value) ?? '';
}
