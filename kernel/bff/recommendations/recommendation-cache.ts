import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { createOnce } from '@/kernel/signals/single-flight';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { type RecommendationItem, readRecommendations } from './recommendation-item';

/** Lists are kept for the sections of screens and for the channels of Explore. */
export type ListKind = 'sections' | 'channels';

interface KeptList {
  at: number;
  items: RecommendationItem[];
}

const FRESH_MS = 45_000;

/** They are the same for all accounts. */
const SNAPSHOT = 'orvanta:recs:snapshot:';
const SNAPSHOTS = { sections: `${SNAPSHOT}sec:`, channels: `${SNAPSHOT}ch:` };

/** What screens show in their first frame. */
const RESTORED = {
  sections: [
    'home_hero',
    'home_hot',
    'home_feed',
    'home_apps',
    'wonder_featured',
    'wonder_board',
    'wonder_lab',
    'assistant_agents',
  ],
  channels: ['recommend', 'apps', 'creative', 'music', 'theater', 'agents', 'insights'],
};

const kept = { sections: new Map<string, KeptList>(), channels: new Map<string, KeptList>() };

/** Of any age. */
export function keptList(kind: ListKind, id: string): RecommendationItem[] | null {
  return kept[kind].get(id)?.items ?? null;
}

export function freshList(kind: ListKind, id: string): RecommendationItem[] | null {
  const list = kept[kind].get(id);
  return list && Date.now() - list.at < FRESH_MS ? list.items : null;
}

/** Takes lists by id, from any answer that carries some. An empty one never replaces what is there. */
export function keepLists(kind: ListKind, lists: unknown): void {
  if (!isRecord(lists)) return;
  const at = Date.now();
  for (const [id, value] of Object.entries(lists)) {
    const items = readRecommendations(value);
    if (!items) continue;
    kept[kind].set(id, { at, items });
    void setKv(SNAPSHOTS[kind] + id, JSON.stringify(items));
  }
}

/** Brings back what the last run of the app left, so that there is something to show before the network answers. */
export const restoreLists = createOnce(async (): Promise<void> => {
  const restoreAll = (kind: ListKind) => RESTORED[kind].map((id) => restore(kind, id));
  await Promise.all([...restoreAll('sections'), ...restoreAll('channels')]);
});

async function restore(kind: ListKind, id: string): Promise<void> {
  const items = readRecommendations(parseJson(await getKv(SNAPSHOTS[kind] + id)));
  // What has come meanwhile is newer.
  if (items && !kept[kind].has(id)) kept[kind].set(id, { at: Date.now(), items });
}
