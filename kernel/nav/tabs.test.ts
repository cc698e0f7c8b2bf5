import type { CopyTree } from '@/kernel/i18n/copy-types';
import { flushKvSoon } from '@/kernel/storage/kv-soon';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { getRemoteArcOrder, setRemoteArcOrder } from './arc-order';
import { cycleTabBarStyle } from './tab-bar-style';
import { colorForOrbGlyph, cycleTabOrbGlyph, labelForOrbGlyph } from './tab-orb-glyph';
import { normaliseTabOrder } from './tab-order';
import * as prefs from './tab-prefs';
import { tabRouteForPath } from './tab-table';

test.each([
  [[], 'index today create wonder'],
  [['wonder', 'create'], 'create index today wonder'],
  [['explore', 'assistant', 'index'], 'today index create wonder'],
  [['today', 'today', 'index'], 'today index create wonder'],
  [['profile', 'venture', 'market', 7], 'index today create wonder'],
])('the order %j becomes %s', (list, order) => {
  expect(normaliseTabOrder(list).join(' ')).toBe(order);
});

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
  const copy = { shell: { orbGlyphCompass: 'Compass' } } as CopyTree;
  expect(labelForOrbGlyph('odd', copy)).toBe('Compass');
});

test.each([
  ['["explore"]', ['today', 'index', 'create', 'wonder']],
  ['[]', null],
  ['{"a":1}', null],
  ['no json', null],
])('the stored order %s reads as %j', async (text, order) => {
  await setKv(prefs.TAB_ORDER_KEY, text);
  expect(await prefs.loadTabOrder()).toEqual(order);
});

test('older glyphs read as the spark, invalid choices are never written', async () => {
  await setKv(prefs.TAB_ORB_KEY, 'compass');
  expect(await prefs.loadTabOrbGlyph()).toBe('spark');
  await setKv(prefs.TAB_ORB_KEY, 'home');
  expect(await prefs.loadTabOrbGlyph()).toBeNull();

  await setKv(prefs.TAB_STYLE_KEY, 'dock');
  expect(await prefs.saveTabBarStyle('round' as 'dock')).toBe(true);
  expect(await prefs.loadTabBarStyle()).toBe('dock');
  const saving = prefs.saveTabOrder(['wonder', 'create']);
  await flushKvSoon();
  expect(await saving).toBe(true);
  expect(await getKv(prefs.TAB_ORDER_KEY)).toBe('["create","index","today","wonder"]');
});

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
