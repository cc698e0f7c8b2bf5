import { isEffectiveAppLogoUri } from '@/kernel/apps/badge/app-logo';
import { openApp } from '@/kernel/apps/open-app';
import { openWork } from '@/kernel/apps/open-work';
import { resolveWorkAppId } from '@/kernel/apps/work-app-id';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import type { RecommendationItem } from '@/kernel/bff/recommendations/recommendation-item';
import {
  appCard,
  type CardPlace,
  discoverCard,
  recommendationCard,
} from '@/kernel/explore/cards/build-card';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { withoutNone } from '@/kernel/net/fields';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { resolveWorkType } from '@/kernel/ui/visuals/work-visual';

/** A work among the featured ones. */
export interface PosterRow {
  id: string;
  title: string;
  meta: string;
  tag: string;
  /** What kind of work it is, where that is known. */
  type?: string;
  appId?: string;
  /** The page of an app. */
  cdnUrl?: string;
  author?: string;
  hot?: string;
  cover?: string;
  /** What the detail sheet opens with. */
  seed?: ContentSeed;
  onPress: () => void;
}

/** Its heat goes into the detail sheet, not onto the poster. */
export function posterFromRecommendation(
  item: RecommendationItem,
  place: CardPlace,
): PosterRow | null {
  const card = recommendationCard(item, ['tag'], place);
  return card && posterOf(card);
}

export function posterFromDiscover(item: DiscoverItem, place: CardPlace): PosterRow {
  const { hot, author, kind } = item;
  return { ...posterOf(discoverCard(item, place), kind), ...withoutNone({ hot, author }) };
}

export function posterFromApp(app: CatalogApp, place: CardPlace): PosterRow {
  const { cover, ...poster } = posterOf(appCard(app, app.kindLabel, place), 'app');
  return isEffectiveAppLogoUri(cover) ? { ...poster, cover } : poster;
}

function posterOf(card: ChannelCard, type?: string): PosterRow {
  const { id, title, body, tag, appId, cdnUrl, cover, seed } = card;
  const work = { id, title, tag, type, appId, cdnUrl, meta: seed?.meta ?? body, hot: seed?.hot };
  return {
    ...withoutNone({ id, type, appId, cdnUrl, cover: drawableCover(cover), seed }),
    title,
    meta: body,
    tag,
    onPress: () => openWork(work),
  };
}

/**
 * Opens a work. The tag on the poster decides how, since the user's own works have another tag than in their source.
 */
export function openPoster(poster: PosterRow, queue: readonly ContentSeed[]): void {
  const { id, title, tag, type, appId, cdnUrl, seed, onPress } = poster;
  const isApp = resolveWorkType({ id, title, tag, type, appId }) === 'app';
  if (isApp) void openApp(appId ?? resolveWorkAppId({ id, cdnUrl }), title, cdnUrl);
  else if (seed) openContent(seed, queue);
  else onPress();
}
