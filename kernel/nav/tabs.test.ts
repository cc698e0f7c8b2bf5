/*
 * Checks the pure parts behind the tab bar: putting orders right, matching addresses to tabs,
 * cycling through looks, and keeping an order from the server.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { getRemoteArcOrder, setRemoteArcOrder } from './arc-order';
import { cycleTabBarStyle } from './tab-bar-style';
import { colorForOrbGlyph, cycleTabOrbGlyph, labelForOrbGlyph } from './tab-orb-glyph';
import { normaliseTabOrder } from './tab-order';
import { tabRouteForPath } from './tab-table';

// In the third row "explore" turns into "today" and "assistant" into "wonder". Then the missing
// "create" is added and "wonder" moves to the end. In the last row "profile" is a known tab but
// not one of the bar's, and the others are no tab ids.
test.each([
  [[], 'index today create wonder'],
  [['wonder', 'create'], 'create index today wonder'],
  [['explore', 'assistant', 'index'], 'today index create wonder'],
  [['today', 'today', 'index'], 'today index create wonder'],
  [['profile', 'venture', 'market', 7], 'index today create wonder'],
])('the order %j becomes %s', (list, order) => {
  expect(normaliseTabOrder(list).join(' ')).toBe(order);
});

// One trailing slash is cut, so "/today//" becomes "/today/" and matches nothing. A fragment is
// not cut at all.
test.each([
  ['/', 'index'],
  ['/?a=1', 'index'],
  ['/today/?room=notes', 'today'],
  ['/market?scope=featured', 'market'],
  ['', null],
  ['/today//', null],
  ['/today#top', null],
  ['/run/app_x', null],
])('the path "%s" belongs to the tab %s', (path, tab) => {
  expect(tabRouteForPath(path)).toBe(tab);
});

test('styles and glyphs cycle, and unknown ones have a look', () => {
  expect([cycleTabBarStyle('arc'), cycleTabBarStyle('float')]).toEqual(['float', 'line']);
  expect([cycleTabOrbGlyph('spark'), cycleTabOrbGlyph('explore')]).toEqual(['wand', 'spark']);
  expect(colorForOrbGlyph('explore')).toBe('#38BDF8');
  // One label is enough, since an unknown glyph reads no other.
  const copy = { shell: { orbGlyphCompass: 'Compass' } } as CopyTree;
  expect(labelForOrbGlyph('odd', copy)).toBe('Compass');
});

// Unknown names go and repeated ones stay. Null stands for a list with nothing left and for a
// value that is no list.
test.each([
  [
    ['apps', 'nothing', 'apps', 'today'],
    ['apps', 'apps', 'today'],
  ],
  [['nothing'], null],
  ['vip', null],
])('the server order %j is kept as %j', (list, kept) => {
  setRemoteArcOrder(list);
  expect(getRemoteArcOrder()).toEqual(kept);
});
