/*
 * Builds the list of hero cards from four sources: live works, catalog apps, the user's own
 * publications and the showcase. heroRail adds them by rank into a map that drops repeated ids and
 * stops at a limit, and small builders turn each kind of record into a HeroCard. All but the
 * showcase cards go through cleaned, which tidies title, body and badge. The order of the live
 * list matters, since its places decide the roles.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import {
  catalogLine,
  isCatalogApp,
  type LiveRecord,
  liveBody,
  liveCover,
  liveText,
  liveTitle,
} from '@/kernel/explore/assembly/live-record';
import { overlaySpotlight } from '@/kernel/explore/assembly/spotlight';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { cleanBilingualCopy } from '@/kernel/explore/clean-copy';
import { recordCard } from '@/kernel/explore/screen/record-card';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { type HeroIcon, inferIcon } from './badge-icon';

export interface HeroCard {
  /**
   * Must be unique within the rail, as it is the key of the map here and of the drawn card.
   */
  id: string;
  title: string;
  body: string;
  badge?: string;
  cover?: string;
  /** In the place of a picture. */
  icon: HeroIcon;
  /** What a press opens; null for a card that shows nothing in particular. */
  opens: ChannelCard | null;
}

export interface HeroWords {
  spotlightTitle: string;
  spotlightBody: string;
  spotlightBadge: string;
  promoTitle: string;
  promoBody: string;
  hotBadge: string;
  appBadge: string;
  mine: string;
  queued: string;
}

export interface HeroStock {
  /** Empty where the catalog may not stand in for the channel's feed. */
  catalog: readonly CatalogApp[];
  /**
   * The first work becomes the spotlight, the second the promo card, and the third to fifth follow
   * as further cards.
   */
  live: readonly DiscoverItem[];
  /**
   * Keyed by the id of the work. Only the spotlight looks into it.
   */
  owned: ReadonlyMap<string, ReceiptPhase>;
  showcase: readonly ChannelCard[];
}

const CARDS_MAX = 5;
/** A rail that is shorter is filled up with pieces that come with the app. */
const SHORT = 3;
/**
 * The goal is higher than SHORT: a rail of two is filled up to four, while a rail of three stays
 * as it is.
 */
const FILLED_TO = 4;

/** The cards at the top of Explore. The first two show what is new. The feed below leaves those out. */
export function heroRail(stock: HeroStock, words: HeroWords): HeroCard[] {
  const { catalog, live, showcase } = stock;
  // A Map keeps the order of insertion, so the order of the add calls below is the order on
  // screen.
  const rail = new Map<string, HeroCard>();
  // `most` bounds the whole rail, not the cards added by this call. For a repeated id the earlier
  // card stays.
  const add = (cards: readonly HeroCard[], most: number) => {
    for (const card of cards) {
      if (rail.size < most && !rail.has(card.id)) rail.set(card.id, card);
    }
  };
  add([spotlightCard(stock, words), ...promoCard(stock, words)], CARDS_MAX);
  add(
    catalog.slice(0, CARDS_MAX).map((app) => catalogCard(app, words)),
    CARDS_MAX,
  );
  // Starts at 2 because the first two works already stand as spotlight and promo card. If catalog
  // cards have filled the rail by now, none of these fits.
  add(live.slice(2, CARDS_MAX).map(furtherCard), CARDS_MAX);
  // With an empty stock only the spotlight is there, so s1, s2 and s3 join it to make four and s4
  // is left out.
  if (rail.size < SHORT) add(showcase.map(showcaseCard), FILLED_TO);
  return [...rail.values()];
}

function spotlightCard({ live, catalog, owned }: HeroStock, words: HeroWords): HeroCard {
  const [item] = live;
  // The app's texts are only used when there is no work: they would say nothing about it.
  const app = item ? undefined : catalog[0];
  // Undefined when there is neither work nor app. The card then keeps the stock words, has the id
  // 'spotlight' and opens nothing.
  const record = item ?? app;
  const opens = record ? recordCard(record) : null;
  const base = {
    title: words.spotlightTitle,
    body: opens?.body || words.spotlightBody,
    badge: words.spotlightBadge,
  };
  const shown = overlaySpotlight(base, item, app);
  const phase = item && owned.get(item.id);
  // A phase replaces the usual badge, and any phase other than published reads as queued. The icon
  // is inferred from this final badge, so it follows the change.
  const badge = phase ? (phase === 'published' ? words.mine : words.queued) : shown.badge;
  return cleaned({
    ...shown,
    id: record ? idOf(record) : 'spotlight',
    badge,
    icon: inferIcon(badge, app !== undefined),
    opens,
  });
}

/**
 * Returns a list so that the caller can spread it: empty when there is neither a second work nor
 * an app.
 */
function promoCard({ live, catalog }: HeroStock, words: HeroWords): HeroCard[] {
  const [, item] = live;
  // With a single live work, the first app steps in here. It may also stand in the rail as itself,
  // so its id gets the ending "-promo"; with equal ids the map would drop one of the two.
  const record = item ?? catalog[0];
  if (!record) return [];
  const opens = recordCard(record);
  const badge = item ? liveText(item.hot, item.meta, words.hotBadge) : words.appBadge;
  return [
    cleaned({
      id: item ? item.id : `${idOf(record)}-promo`,
      title: liveTitle(record, words.promoTitle),
      body: liveBody(record, opens?.body || words.promoBody),
      badge,
      cover: liveCover(record),
      icon: inferIcon(badge, !item),
      opens,
    }),
  ];
}

function catalogCard(app: CatalogApp, words: HeroWords): HeroCard {
  return cleaned({
    id: app.appId,
    title: app.title.trim(),
    body: catalogLine(app, words.spotlightBody),
    badge: app.kindLabel.trim() || words.appBadge,
    cover: liveCover(app),
    icon: 'grid',
    opens: recordCard(app),
  });
}

function furtherCard(item: DiscoverItem): HeroCard {
  const opens = recordCard(item);
  // Unlike in promoCard, no stock word is passed, so a further card may go without a badge.
  const badge = liveText(item.hot, item.meta);
  return cleaned({
    id: item.id,
    title: liveTitle(item, ''),
    body: liveBody(item, opens?.body ?? ''),
    badge,
    cover: liveCover(item),
    icon: inferIcon(badge),
    opens,
  });
}

/**
 * Takes the card as it is: it already is a ChannelCard, so it is opened directly and needs no
 * recordCard. Having an appId is what marks it as an app for the icon.
 */
function showcaseCard(card: ChannelCard): HeroCard {
  const { id, title, body, tag, cover, appId } = card;
  return {
    id,
    title,
    body,
    badge: tag,
    cover: drawableCover(cover),
    icon: inferIcon(tag, appId !== undefined),
    opens: card,
  };
}

function idOf(record: LiveRecord): string {
  return isCatalogApp(record) ? record.appId : record.id;
}

/**
 * A badge that is empty after tidying becomes undefined, and the view then draws no pill for it.
 * Id, cover, icon and opens pass through unchanged.
 */
function cleaned({ title, body, badge = '', ...card }: HeroCard): HeroCard {
  return {
    ...card,
    title: inPlainWords(title),
    body: inPlainWords(body),
    badge: sanitizeUserFacingText(badge) || undefined,
  };
}

/** In the reader's language where there are two, and without the platform's internal words. */
function inPlainWords(text: string): string {
  const own = cleanBilingualCopy(text, activeLocale());
  return sanitizeUserFacingText(own) || own;
}
