/*
 * Checks the addresses that the market openers navigate to, the limits of a search term, and the
 * keeping of the chosen scope. The first table holds functions, so an opener runs inside its own
 * test, just before the mock is asked for its last call.
 */
import { navigateScreen } from '@/kernel/nav/go-screen';
import { keepSearchTerm } from '@/kernel/nav/search-term';
import { getKv } from '@/kernel/storage/kv-store';
import * as market from './market-links';

jest.mock('@/kernel/nav/go-screen', () => ({ navigateScreen: jest.fn() }));

// "xyz" is no scope: beside a term it is left out, without one it gives way to "featured".
test.each([
  [() => market.openAppMarketApp(' app_abc '), '/market?app=app_abc'],
  [() => market.openAppMarketApp('../x'), '/market?scope=featured'],
  [() => market.openAppMarketScope('pinned'), '/market?scope=mine'],
  [() => market.openAppMarketSearch(' lo-fi ', 'recent'), '/market?scope=recent&q=lo-fi'],
  [() => market.openAppMarketSearch('a&b', 'xyz'), '/market?q=a%26b'],
  [() => market.openAppMarketSearch('', 'recent'), '/market?scope=recent'],
  [() => market.openAppMarketSearch('', 'xyz'), '/market?scope=featured'],
])('%s leads to %s', (open, href) => {
  open();
  expect(navigateScreen).toHaveBeenLastCalledWith(href);
});

test.each([
  ['  cats ', 'cats'],
  ['   ', null],
  ['a\tb', null],
  ['x'.repeat(64), 'x'.repeat(64)],
  ['x'.repeat(65), null],
])('"%s" as a search term is %s', (text, term) => {
  expect(keepSearchTerm(text)).toBe(term);
});

// "pinned" is kept as "mine". "Mine" fails the exact match, so the value before it stays.
test('the scope last chosen is kept for the workspace; an unknown one changes nothing', async () => {
  market.keepMarketScope('pinned');
  market.keepMarketScope('Mine');
  expect(await market.loadKeptMarketScope()).toBe('mine');
  expect(await getKv('orvanta.market.scope.guest')).toBe('mine');
});
