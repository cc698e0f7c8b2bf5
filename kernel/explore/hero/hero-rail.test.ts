/*
 * Checks which cards heroRail picks and in what order, the badge on the user's own work, and the
 * icon that inferIcon finds. The helpers build the smallest records that pass the types, and rail
 * fills in an empty stock, so each case names only what it is about.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { inferIcon } from './badge-icon';
import { type HeroStock, type HeroWords, heroRail } from './hero-rail';

const words: HeroWords = {
  spotlightTitle: 'Curated',
  spotlightBody: 'Cards',
  spotlightBadge: 'NEW',
  promoTitle: 'Topics',
  promoBody: 'All of them',
  hotBadge: 'HOT',
  appBadge: 'Apps',
  mine: 'Yours',
  queued: 'Waiting',
};
const item = (id: string): DiscoverItem => ({ id, title: `Piece ${id}` });
const app = (appId: string): CatalogApp => ({
  ...{ appId, title: appId, subtitle: '', iconUrl: '', kindLabel: '', domainLabel: '' },
  ...{ favorite: false, pinned: false, availability: 'available' },
});
const showcase = ['s1', 's2', 's3', 's4'].map((id) => ({ id, title: id, body: '', tag: '' }));
const rail = (stock: Partial<HeroStock>) =>
  heroRail({ catalog: [], live: [], owned: new Map(), showcase: [], ...stock }, words);

// The ids tell the order. With two apps, app_1 appears as spotlight and as promo, and its plain
// catalog card is dropped as a duplicate before app_2 follows.
test.each([
  ['nothing', {}, ['spotlight']],
  ['the showcase', { showcase }, ['spotlight', 's1', 's2', 's3']],
  ['two pieces', { live: ['a', 'b'].map(item), showcase }, ['a', 'b', 's1', 's2']],
  ['many pieces', { live: [...'abcdefg'].map(item), showcase }, ['a', 'b', 'c', 'd', 'e']],
  ['apps', { catalog: [app('app_1'), app('app_2')] }, ['app_1', 'app_1-promo', 'app_2']],
])('with %s the rail shows %j', (_, stock, ids) => {
  expect(rail(stock).map(({ id }) => id)).toEqual(ids);
});

test('the first card tells the user that it is their own', () => {
  // Only 'a' is in the owned map; 'b' has neither hot nor meta and so shows the stock word HOT.
  const live = [item('a'), item('b')];
  const badges = (phase: 'published' | 'queued') =>
    rail({ live, owned: new Map([['a', phase]]) }).map(({ badge }) => badge);
  expect(badges('published')).toEqual(['Yours', 'HOT']);
  expect(badges('queued')[0]).toBe('Waiting');
});

// "Happy hour" holds the letters "app" but must not become a grid: words count whole, not as parts
// of others.
test.each([
  ['AI Daily', 'robot'],
  ['Sound lab', 'play'],
  ['Happy hour', 'spark'],
  [null, 'spark'],
])('a badge that reads %s has the icon %s', (badge, icon) => {
  expect(inferIcon(badge)).toBe(icon);
});
