/*
 * Keeps the pieces that come with the app as short tuples and turns them into cards for a
 * language, and those cards into feed items. The tuples hold keys instead of wording: tags and
 * titles are looked up in the texts, while the body and the cover follow from the id. The feed is
 * made from the lanes, so both show the same works. A channel without a lane is undefined among
 * the lanes, but gets the pieces of 'recommend' in the feed.
 */
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { buildCdnAssetUrl } from '@/kernel/env/asset-url';
import { showcaseDetailBody } from '@/kernel/explore/explore-copy';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { textsIn } from '@/kernel/i18n/texts';
import { withoutNone } from '@/kernel/net/fields';
import type { ChannelCard } from './channel-card';

/**
 * Taken from the texts themselves, so a tuple with a tag or title key that they lack does not
 * compile.
 */
type Texts = TextsOf<typeof EXPLORE_TEXTS>['cards'];
type TagKey = keyof Texts['tags'];
type TitleKey = keyof Texts['titles'];
/**
 * The id also selects the body and the picture, so renaming it means renaming both. A title is a
 * key into the texts, or a function that reads Home's.
 */
type Piece = readonly [id: string, tag: TagKey, title: TitleKey | ((home: HomeTexts) => string)];

/** Works that Home shows as well keep the names that they have there. */
const NOCTURNE: Piece = ['nocturne', 'music', (home) => home.workNocturne];
const DRAMA: Piece = ['drama', 'theater', (home) => home.workDrama];
const COMIC: Piece = ['comic', 'theater', (home) => home.workComic];
const MOON_CAT: Piece = ['catgame', 'art', (home) => home.workCat];

/** The pieces that come with the app, by channel. Their bodies are those that the detail sheet shows. */
const LANES: Readonly<Record<string, readonly Piece[]>> = {
  recommend: [
    NOCTURNE,
    ['glass-garden', 'art', 'glass-garden'],
    DRAMA,
    ['trip-planner', 'agent', 'trip-planner'],
    ['morning-light', 'insight', 'morning-light'],
    MOON_CAT,
  ],
  music: [
    NOCTURNE,
    ['morning-piano', 'music', 'morning-piano'],
    ['market-drums', 'music', 'market-drums'],
  ],
  theater: [DRAMA, COMIC, ['paper-boat', 'theater', 'paper-boat']],
  agents: [
    ['trip-planner', 'agent', 'trip-planner'],
    ['patient-tutor', 'agent', 'patient-tutor'],
    ['kitchen-coach', 'agent', 'kitchen-coach'],
  ],
  insights: [
    ['morning-light', 'insight', 'morning-light'],
    ['better-notes', 'insight', 'better-notes'],
    ['short-breaks', 'insight', 'short-breaks'],
  ],
  creative: [
    MOON_CAT,
    ['glass-garden', 'art', 'glass-garden'],
    ['night-market', 'art', 'night-market'],
  ],
};

/** What such a piece is, so that its words never make something else of it. */
const KINDS: Partial<Record<TagKey, string>> = {
  music: 'music',
  theater: 'article',
  art: 'image',
  agent: 'article',
  insight: 'article',
};

export function getChannelTagLabel(key: string, locale: string): string {
  const { tags } = textsIn(locale, EXPLORE_TEXTS).cards;
  // The key may be any string. A plain lookup would also find inherited names such as
  // 'constructor', whereas an unknown key has to give '' so that callers can put their own label
  // in with ||.
  return Object.hasOwn(tags, key) ? tags[key as TagKey] : '';
}

export function getStaticChannelLanes(
  home: HomeTexts,
  locale: string,
): Readonly<Record<string, readonly ChannelCard[] | undefined>> {
  const { tags, titles } = textsIn(locale, EXPLORE_TEXTS).cards;
  // For example, 'trip-planner' with the tag 'agent' gets the title titles['trip-planner'], the
  // tag tags.agent, the kind 'article' and a cover built from /design/explore/trip-planner.jpg.
  const toCard = ([id, tag, title]: Piece): ChannelCard =>
    withoutNone({
      id,
      title: typeof title === 'string' ? titles[title] : title(home),
      body: showcaseDetailBody(id, locale) ?? '',
      tag: tags[tag],
      kind: KINDS[tag],
      cover: buildCdnAssetUrl(`/design/explore/${id}.jpg`),
    });
  // Here id is the channel, not a piece. Every call builds all lanes anew, so the cards are new
  // objects each time.
  return Object.fromEntries(Object.entries(LANES).map(([id, pieces]) => [id, pieces.map(toCard)]));
}

/** The same works in the form of a feed, for screens that have no other. @public */
export function getStaticFallbackDiscoverFeed(
  channel: string,
  home: HomeTexts = HOME_TEXTS.english,
  locale = 'en',
): DiscoverItem[] {
  const lanes = getStaticChannelLanes(home, locale);
  // The body goes into detail and the tag into meta, which is where discoverCard looks for them
  // when it makes a card of a feed item.
  return (lanes[channel] ?? lanes.recommend ?? []).map(({ id, title, body, tag, ...card }) => {
    const { cover, createdAt, appId, cdnUrl, kind } = card;
    return withoutNone({
      id,
      title,
      detail: body,
      meta: tag,
      cover,
      createdAt,
      appId,
      cdnUrl,
      kind,
    });
  });
}
