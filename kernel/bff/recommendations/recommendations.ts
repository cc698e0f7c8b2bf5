import type { LocaleCode } from '@/kernel/i18n/locale';
import { joinBatch } from './recommendation-batch';
import {
  freshList,
  keepLists,
  keptList,
  type ListKind,
  restoreLists,
} from './recommendation-cache';
import type { RecommendationItem } from './recommendation-item';

interface RecommendationOptions {
  /** How many are enough. The list may be longer. */
  limit?: number;
  locale?: LocaleCode;
  /** Asks the server although the list at hand is still fresh. */
  forceRefresh?: boolean;
}

const USUAL_LIMIT = 10;

/**
 * What the server recommends for a part of a screen, such as "home_hot". Never fails: without an answer it is the list
 * that was there before, or an empty one.
 */
export function getSectionRecommendations(
  section: string,
  options?: RecommendationOptions,
): Promise<RecommendationItem[]> {
  return getList('sections', section, options);
}

/** The same for a channel of Explore. */
export function getChannelRecommendations(
  channel: string,
  options?: RecommendationOptions,
): Promise<RecommendationItem[]> {
  return getList('channels', channel, options);
}

/** What is at hand, of any age, for a screen's first frame; null for none. */
export function getCachedSectionRecommendations(section: string): RecommendationItem[] | null {
  void restoreLists();
  return keptList('sections', section);
}

export function getCachedChannelRecommendations(channel: string): RecommendationItem[] | null {
  void restoreLists();
  return keptList('channels', channel);
}

/** Takes lists by id that another answer has brought along. */
export function seedRecommendationsCache(sections?: unknown, channels?: unknown): void {
  void restoreLists();
  keepLists('sections', sections);
  keepLists('channels', channels);
}

async function getList(
  kind: ListKind,
  id: string,
  { limit = USUAL_LIMIT, locale, forceRefresh = false }: RecommendationOptions = {},
): Promise<RecommendationItem[]> {
  await restoreLists();
  const fresh = forceRefresh ? null : freshList(kind, id);
  if (fresh) return fresh;
  await joinBatch(kind, id, { limit, locale });
  return keptList(kind, id) ?? [];
}
