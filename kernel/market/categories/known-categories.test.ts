/*
 * Runs the fetching of categories and their wording together against a fake server, so the
 * expected lines show what both steps do to an answer. The first test covers a mixed list, the
 * second the answers that give no list.
 */
import {
  fetchMarketCategories,
  MARKET_CATEGORIES_PATH,
} from '@/kernel/bff/catalog/market-categories';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { appMatcher } from '@/kernel/market/read/match-query';
import { server } from '@/testing/fake-server';
import { shownCategories } from './known-categories';

const labels = MARKET_TEXTS.english.categories;
const shown = async (locale: 'en' | 'de' | 'zh-Hant', isDev = false) =>
  shownCategories(await fetchMarketCategories(), labels, locale, isDev).map(
    ({ id, label, q }) => `${id}: ${label}, ${q}`,
  );

test('the server’s categories, those that the app knows in its own words', async () => {
  // Three of the seven survive. The labels and searches told for all and office give way to the
  // app's own, trips is kept but trimmed, and the second trips, the one without a label, the id of
  // 33 characters and null are dropped.
  const categories = [
    { id: 'all', label: 'Everything', q: 'x' },
    { id: 'office', label: 'Work', q: 'Work' },
    { id: 'trips', label: ' Trips ', q: ' travel ' },
    { id: 'trips', label: 'Again' },
    { id: 'nameless' },
    { id: 'x'.repeat(33), label: 'Long' },
    null,
  ];
  server.answer(MARKET_CATEGORIES_PATH, { ok: true, data: { categories } });
  const told = ['all: All, ', 'office: Productivity, Productivity', 'trips: Trips, travel'];
  expect(await shown('en')).toEqual(told);
  // The labels handed in are English for each locale here, so only the search word changes.
  expect((await shown('zh-Hant'))[1]).toBe('office: Productivity, 效率');
  // The three from the server, plus microapp and interactive put in after the first.
  expect(await shown('en', true)).toHaveLength(5);
});

test.each([{ ok: false, data: { categories: [{ id: 'all' }] } }, { categories: [] }, 'none'])(
  'after the answer %j those that come with the app, each of which finds something',
  async (body) => {
    server.answer(MARKET_CATEGORIES_PATH, body);
    expect(await shown('de', true)).toHaveLength(8);
    for (const [locale, title] of [
      ['de', 'calculator code music story habit game money app_1'],
      ['zh-Hant', '應用 計算 聲音 故事 習慣 遊戲 匯率'],
    ] as const) {
      // German has no words of its own and searches with the English ones. Whatever fails to match
      // stays in the filtered list, so a failure names the category.
      const categories = shownCategories(null, labels, locale, false);
      expect(categories.filter(({ q }) => !appMatcher(q)({ title }))).toEqual([]);
    }
  },
);
