import { recordOf } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import { createSharedList, type SharedList } from '@/kernel/session/shared-list';
import { joinBatch, type ListKind } from './recommendation-batch';
import { type RecommendationItem, readRecommendations } from './recommendation-item';

interface RecommendationOptions {
  /** How many are enough. The list may be longer. */
  limit?: number;
  /** Asks the server although the list at hand is still fresh. */
  forceRefresh?: boolean;
}

const USUAL_LIMIT = 10;

/**
 * For each list, the largest number of entries that anyone has asked for. The list is shared, so a caller that needs
 * fewer must not make it shorter for the others.
 */
const limits = new Map<string, number>();

/** What the server recommends for the parts of screens, such as "home_hot". */
export const recommendedSections = createLists('sections', 'sec', [
  'home_hero',
  'home_hot',
  'home_feed',
  'home_apps',
  'wonder_featured',
  'wonder_board',
  'wonder_lab',
  'assistant_agents',
]);

/** The same for the channels of Explore. */
export const recommendedChannels = createLists('channels', 'ch', [
  'recommend',
  'apps',
  'creative',
  'music',
  'theater',
  'agents',
  'insights',
]);

/** Never fails: without an answer it is the list that was there before, or an empty one. */
export function getSectionRecommendations(
  section: string,
  options?: RecommendationOptions,
): Promise<readonly RecommendationItem[]> {
  return getList('sections', section, options);
}

export function getChannelRecommendations(
  channel: string,
  options?: RecommendationOptions,
): Promise<readonly RecommendationItem[]> {
  return getList('channels', channel, options);
}

/** What is at hand, of any age, for a screen's first frame; null for none. */
export const getCachedSectionRecommendations = recommendedSections.get;
export const getCachedChannelRecommendations = recommendedChannels.get;

/** Takes lists by id that another answer has brought along. */
export function seedRecommendationsCache(sections?: unknown, channels?: unknown): void {
  putAll(recommendedSections, sections);
  putAll(recommendedChannels, channels);
}

function createLists(kind: ListKind, name: string, first: readonly string[]) {
  return createSharedList<RecommendationItem>({
    key: `orvanta:recs:snapshot:${name}`,
    first,
    freshMs: 45_000,
    parse: readRecommendations,
    async read(id) {
      const answer = await joinBatch(kind, id, limits.get(kind + id) ?? USUAL_LIMIT);
      if (!answer.ok) return answer;
      return { ok: true, value: readRecommendations(recordOf(answer.value, kind)?.[id]) ?? [] };
    },
  });
}

async function getList(
  kind: ListKind,
  id: string,
  { limit = USUAL_LIMIT, forceRefresh = false }: RecommendationOptions = {},
): Promise<readonly RecommendationItem[]> {
  limits.set(kind + id, Math.max(limit, limits.get(kind + id) ?? 0));
  const lists = kind === 'sections' ? recommendedSections : recommendedChannels;
  await lists.load(id, { force: forceRefresh });
  return lists.get(id) ?? [];
}

function putAll(lists: SharedList<RecommendationItem>, found: unknown): void {
  if (!isRecord(found)) return;
  for (const [id, rows] of Object.entries(found)) lists.put(id, readRecommendations(rows) ?? []);
}
