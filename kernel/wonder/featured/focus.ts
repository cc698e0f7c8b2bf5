import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import {
  pageOfItem,
  type RecommendationItem,
} from '@/kernel/bff/recommendations/recommendation-item';
import { addressOf, firstOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText } from '@/kernel/net/values';

/** A work that stands in front. */
export interface WonderFocus {
  id: string;
  title: string;
  body: string;
  /** How popular it is. */
  meta?: string;
  cover?: string;
  /** Of a micro-app. */
  appId?: string;
  /** The page of a micro-app. */
  cdnUrl?: string;
  /** Somebody has made it; else it is one of the app's own examples. */
  live: boolean;
  /** Of an example: what the assistant can make of it. */
  wish?: string;
}

/** Null for what can't be shown, or not be found again when it is pressed. */
export function focusFromRecommendation(
  item: RecommendationItem,
  usualBody: string,
): WonderFocus | null {
  return focusOf(item, ['detail', 'subtitle', 'meta'], usualBody);
}

export function focusFromDiscover(item: DiscoverItem, usualBody: string): WonderFocus | null {
  return focusOf(item, ['detail', 'meta'], usualBody);
}

function focusOf(item: object, bodyKeys: readonly string[], usualBody: string): WonderFocus | null {
  const id = textOf(item, 'id');
  const title = textOf(item, 'title');
  if (!id || !title) return null;
  return withoutNone({
    id,
    title,
    // An empty text means that there is nothing to tell. Then the usual text is shown.
    body: asText(firstOf(item, bodyKeys)) ?? usualBody,
    meta: textOf(item, 'hot'),
    cover: drawableCover(addressOf(item, 'cover') ?? undefined),
    appId: textOf(item, 'appId'),
    cdnUrl: pageOfItem(item),
    live: true,
  });
}
