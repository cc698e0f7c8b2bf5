/*
 * Checks the functions that lay live rows from the server over what Home has built in: the feed,
 * the apps, the suggested titles, the spotlight and the quick rail, along with the width of a rail
 * item. Each test calls them directly with small made-up rows, so nothing is drawn or requested.
 * The rail tests share one list of English entries.
 */
import { BUILT_IN_SURFACE } from '@/kernel/bff/home-surface/home-surface';
import { compactFeed, overlayHomeApps, overlayHomeFeed } from '@/kernel/explore/feed-rows';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { textsIn } from '@/kernel/i18n/texts';
import { HOME_RAIL_ACTIONS } from './home-rail-actions';
import { railItemWidth } from './quick-rail';
import { overlayHomeRail, railInLanguage } from './rail-overlay';
import { homeQuickRail } from './showcase/rail-entries';
import { overlayHomeSpotlight } from './spotlight-pick';
import { overlayHomeSuggest } from './suggest-titles';

/**
 * The extra fields are spread last, so that a test can replace the title.
 */
const row = (id: string, fields = {}) => ({ id, title: `T ${id}`, ...fields });
const entries = homeQuickRail(HOME_TEXTS.english, textsIn('en'), HOME_RAIL_ACTIONS);

test('rows without an id of their own or a title are passed over, and sixteen are enough', () => {
  // The ids run from 0 to 34 and then from 0 to 4 again. Index 0 repeats the row('0') placed
  // before these, so the sixteen that are kept end at id 15.
  const rows = Array.from({ length: 40 }, (_, index) => row(String(index % 35)));
  const kept = compactFeed<{ id?: string; title: string }>([
    row('0'),
    row(' 0 '),
    row('x', { title: ' ' }),
    { id: undefined, title: 'y' },
    ...rows,
  ]);
  expect(kept?.map(({ id }) => id)).toEqual(Array.from({ length: 16 }, (_, index) => `${index}`));
  expect(compactFeed([row('a', { title: '' })])).toBeNull();
});

test('new rows stand before those that add something', () => {
  // Both rows with id b give way to the live one. The two without an id both stay: a missing id
  // doesn't make them duplicates of each other.
  const base = [row('a'), row('b'), { title: 'no id' }, { title: 'nor this' }, row('b')];
  const live = [row('b', { title: 'new' }), row('c')];
  expect(overlayHomeFeed<object>(base, live)).toEqual([...live, base[0], base[2], base[3]]);
  // toBe asks for the very same array, not an equal copy.
  expect(overlayHomeApps(base, live)).toBe(base);
});

test.each([
  ['Latest news', 'Latest news'],
  ['Testing ground', 'Testing ground'],
  ["Test Demo's Jazz", 'Jazz'],
  ['帮我开发一个 记账小程序', '记账'],
  ['记账小程序助手', '记账应用助手'],
  ['My Mini-apps', 'My App'],
  ['Two\nlines', null],
  ['要求：深色', null],
  ['x'.repeat(25), null],
])('the title %j is suggested as %j', (title, shown) => {
  // A usable title goes before the built-in chip. A refused one, such as 25 characters in a row,
  // leaves that chip alone.
  const chips = overlayHomeSuggest(['Compose music'], [{ title }], []);
  expect(chips).toEqual(shown === null ? ['Compose music'] : [shown, 'Compose music']);
});

test('two new titles at most, none twice', () => {
  const feed = ['Jazz', 'Jazz', 'Rain', 'Sun'].map((title) => ({ title }));
  // Jazz and Rain use up the two places, so Sun and Moon are left out. Rain isn't repeated from
  // the built-in chips, and Deck follows.
  expect(overlayHomeSuggest(['Rain', 'Deck'], feed, [{ title: 'Moon' }])).toEqual([
    ...['Jazz', 'Rain', 'Deck'],
  ]);
  // Built-in chips aren't tidied as titles are: the leading number stays.
  expect(overlayHomeSuggest(['1. x'], [], [])).toEqual(['1. x']);
});

test('the spotlight is never on the app’s own words alone', () => {
  const own = { title: 'Own', body: 'Body', badge: 'NEW' };
  const app = { appId: 'app_1', title: ' Tips ', subtitle: '', kindLabel: 'App' };
  expect(overlayHomeSpotlight(own, [], [])).toBeNull();
  // The empty subtitle falls back to the built-in body, while the title is trimmed.
  expect(overlayHomeSpotlight(own, null, [app])).toEqual({
    title: 'Tips',
    body: 'Body',
    badge: 'App',
  });
  expect(overlayHomeSpotlight(own, [row('a', { meta: 'Music', hot: 5 })], [app])).toEqual({
    ...{ title: 'T a', body: 'Music', badge: 'Music' },
  });
});

test.each([
  ['what the server names, in its order', [{ id: 'opc' }, { id: 'x' }, { id: 'news' }], 'opc news'],
  ['all where it names none', [{ id: 'x' }], entries.map(({ id }) => id).join(' ')],
])('the rail shows %s', (_, named, ids) => {
  const rail = named.map(({ id }) => ({ id, label: 'L', icon: 'bulb' as const }));
  expect(
    overlayHomeRail(entries, rail)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(ids);
});

test('an item colours its entry with nothing but a colour', () => {
  const fillOf = (accentColor: string) =>
    overlayHomeRail(entries, [{ id: 'news', label: '', icon: 'news', accentColor }])[0]?.fill;
  // The two strings that aren't plain colours leave the entry with #E11D48.
  expect(['#D97706', 'url(x)', 'red;x'].map(fillOf)).toEqual(['#D97706', '#E11D48', '#E11D48']);
});

test('the built-in rail speaks the reader’s language, one of the server’s stays as it was sent', () => {
  const { quickRail } = BUILT_IN_SURFACE;
  const labels = (rail: typeof quickRail) =>
    overlayHomeRail(entries, railInLanguage(rail, 'de')).map(({ label }) => label);
  expect(labels(quickRail)[2]).toBe('AI Code');
  // The copy has equal items but is another array, and that alone makes it count as the server's.
  expect(labels([...quickRail])[2]).toBe('Code');
});

test.each([
  [328, 45.1],
  [100, 36],
])('in a rail of %s points an item is %s wide', (width, item) => {
  // The numbers fit six gaps of 8: 328 - 48 = 280, and 280 / 6.2 = 45.16, cut to 45.1. A rail of
  // 100 would leave about 8.4, so the least width of 36 holds.
  expect(railItemWidth(width, 6.2, 8)).toBe(item);
});
