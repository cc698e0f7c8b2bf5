import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import {
  pageOfItem,
  type RecommendationItem,
} from '@/kernel/bff/recommendations/recommendation-item';
import {
  cleanBilingualCopy,
  cleanTagLabel,
  resolveCardSubtitle,
} from '@/kernel/explore/clean-copy';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { addressOf, textOf, withoutNone } from '@/kernel/net/fields';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import type { ChannelCard } from './channel-card';

/** Where the card will stand. */
export interface CardPlace {
  channel: string;
  /** The channel's name, for what has no tag of its own. */
  label: string;
  locale: LocaleCode;
}

/** A source's own texts, before they are made fit for the reader. */
interface RawTexts {
  title: string;
  detail?: string | null;
  meta?: string | null;
  tag?: string | null;
}

interface SeedFacts extends Pick<ContentSeed, 'id' | 'title'> {
  meta?: string | null;
  hot?: string | null;
  cover?: string;
}

type Words = Pick<ChannelCard, 'title' | 'body' | 'tag'>;
type Facts = Omit<ChannelCard, keyof Words>;

const PLAYING_CHANNELS = ['music', 'theater'];

export function appCard(app: CatalogApp, tag: string, place: CardPlace): ChannelCard {
  const { title, subtitle, domainLabel } = app;
  return {
    ...appFacts(app),
    ...cleanWords({ title, detail: subtitle || domainLabel, tag }, place),
  };
}

export function discoverCard(item: DiscoverItem, place: CardPlace): ChannelCard {
  const { id, detail, meta, hot, appId, cdnUrl, kind, cover, createdAt, author } = item;
  const words = cleanWords({ title: item.title, detail, meta, tag: meta }, place);
  return {
    ...withoutNone({ id, appId, cdnUrl, kind, cover, createdAt, author }),
    ...withoutNone({ play: playsIn(place.channel) }),
    ...words,
    seed: seedOf({
      ...{ id, title: words.title, hot, cover },
      meta: cleanBilingualCopy(meta, place.locale),
    }),
  };
}

/**
 * The card of a recommendation. `tagKeys` names the fields to look for a tag in: their order depends on where it comes
 * from. Null without an id or a title.
 */
export function recommendationCard(
  item: RecommendationItem,
  tagKeys: readonly string[],
  place: CardPlace,
): ChannelCard | null {
  const id = textOf(item, 'id');
  const title = textOf(item, 'title');
  if (!id || !title) return null;
  const meta = textOf(item, 'meta');
  const detail = textOf(item, ['detail', 'subtitle']);
  const words = cleanWords({ title, detail, meta, tag: textOf(item, tagKeys) }, place);
  const facts = recommendationFacts(item, id, place.channel);
  return {
    ...facts,
    ...words,
    seed: seedOf({
      ...{ id, title: words.title, hot: textOf(item, 'hot'), cover: facts.cover },
      meta: cleanBilingualCopy(meta, place.locale),
    }),
  };
}

export function appFacts(app: CatalogApp): Facts {
  const { appId, kindLabel, domainLabel, cdnUrl, iconUrl, updatedAt } = app;
  return withoutNone({
    id: appId,
    appId,
    kind: kindLabel || null,
    domain: domainLabel || null,
    cdnUrl,
    cover: iconUrl || null,
    createdAt: updatedAt,
  });
}

export function recommendationFacts(item: RecommendationItem, id: string, channel: string): Facts {
  return withoutNone({
    id,
    appId: textOf(item, 'appId'),
    cdnUrl: pageOfItem(item),
    cover: addressOf(item, 'cover'),
    createdAt: textOf(item, 'createdAt'),
    play: playsIn(channel),
  });
}

/** What the detail sheet opens with. The cover may be the very sound or film; then there is no picture. */
export function seedOf({ id, title, meta, hot, cover }: SeedFacts): ContentSeed {
  return withoutNone({
    ...{ id, title, meta: meta || null, hot: hot || null },
    cover: drawableCover(cover),
  });
}

function cleanWords(raw: RawTexts, { label, locale }: CardPlace): Words {
  const tag = cleanTagLabel(raw.tag, label, locale);
  return {
    title: cleanBilingualCopy(raw.title, locale),
    body: resolveCardSubtitle(raw.detail, raw.meta, tag, locale),
    tag,
  };
}

function playsIn(channel: string): true | null {
  return PLAYING_CHANNELS.includes(channel) || null;
}
