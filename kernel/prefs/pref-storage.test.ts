/*
 * Runs the load and save functions against a fake device, from the raw stored text to the value a
 * caller gets. The cases cover damaged or outdated values, saves that wait before they are
 * written, and a full reset. They also check when the bundle of all preferences is dropped, since
 * a stale one would outlive a change.
 */
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { flushKvSoon } from '@/kernel/storage/kv-soon';
import { deleteKv, setKv } from '@/kernel/storage/kv-store';
import { device } from '@/testing/fake-device';
import { clearAllLocalSettings } from './clear-settings';
import {
  BOOT_PREFS_BUNDLE_KEY,
  loadAppChannel,
  loadAppearanceMode,
  loadCurrency,
  loadFabVisible,
  loadHapticEnabled,
  loadLocale,
  loadLocaleChoice,
  loadRegion,
  loadTabBarStyle,
  loadTabOrbGlyph,
  loadTabOrder,
  loadThemeColor,
  saveAppearanceMode,
  saveCurrency,
  saveLocaleChoice,
  saveRegion,
  saveTabBarStyle,
  saveTabOrder,
  saveThemeColor,
} from './pref-storage';
import { LOCAL_SETTING_KEYS } from './pref-table';
import { loadTodayCaptureFloat, TODAY_CAPTURE_KEY } from './today-capture';

/**
 * `LOCAL_SETTING_KEYS` covers only the preferences in the table, so the capture switch and the
 * bundle are added by hand.
 */
const ALL_KEYS = [...LOCAL_SETTING_KEYS, TODAY_CAPTURE_KEY, BOOT_PREFS_BUNDLE_KEY];

beforeEach(async () => {
  device.reset();
  await Promise.all(ALL_KEYS.map(deleteKv));
});

// Each row holds a key, its loader, the result with nothing stored, and stored texts with what
// they read as. Null marks loaders that report "nothing chosen" instead of a default. `' de '`
// becomes `DE`, and `FI` stays although it is not offered, because only a blank region falls back
// to `HK`. `toString` guards against a lookup that would accept names every object inherits.
test.each([
  ['orvanta.locale', loadLocaleChoice, null, { system: 'system', de: 'de', xx: null, DE: null }],
  ['orvanta.locale', loadLocale, null, { system: null, 'zh-Hant': 'zh-Hant' }],
  ['orvanta.hapticEnabled', loadHapticEnabled, true, { false: false, no: true }],
  ['orvanta.fabVisible', loadFabVisible, true, { false: false, FALSE: true }],
  ['orvanta.today.captureFloat', loadTodayCaptureFloat, true, { false: false, '': true }],
  ['orvanta.region', loadRegion, 'HK', { ' de ': 'DE', fi: 'FI', '  ': 'HK' }],
  ['orvanta.currency', loadCurrency, 'USD', { TWD: 'TWD', usd: 'USD', GBP: 'USD' }],
  ['orvanta.appearanceMode', loadAppearanceMode, 'auto', { light: 'light', Dark: 'auto' }],
  ['orvanta.themeColor', loadThemeColor, 'violet', { rose: 'rose', toString: 'violet' }],
  ['orvanta.appChannel', loadAppChannel, null, { dev: 'dev', beta: null }],
  ['orvanta.tabStyle', loadTabBarStyle, null, { dock: 'dock', round: null }],
  ['orvanta.orbGlyph', loadTabOrbGlyph, null, { wand: 'wand', compass: 'spark', home: null }],
])('whatever %s holds, a valid value is read', async (key, load, ifNone, cases) => {
  expect(await load()).toBe(ifNone);
  for (const [stored, expected] of Object.entries(cases)) {
    await setKv(key, stored);
    // The stored text is part of the comparison so that a failure names the case that broke.
    expect([stored, await load()]).toEqual([stored, expected]);
  }
});

// An unknown tab is dropped and the missing ones are filled in, so `["explore"]` gives the full
// default order. An empty list or anything that is not a list counts as no choice.
test.each([
  ['["explore"]', ['today', 'index', 'create', 'wonder']],
  ['[]', null],
  ['{"a":1}', null],
  ['no json', null],
])('the stored order %s reads as %j', async (text, order) => {
  await setKv('orvanta.tabOrder', text);
  expect(await loadTabOrder()).toEqual(order);
});

test('a save is read back at once, and the next start gathers the preferences afresh', async () => {
  await setKv(BOOT_PREFS_BUNDLE_KEY, 'old');
  const kept = [saveLocaleChoice('system'), saveRegion(' '), saveAppearanceMode('light')];
  kept.push(saveTabOrder(['wonder', 'create']));
  // Read before the flush, so the value has to come from the write that is still waiting.
  expect(await loadAppearanceMode()).toBe('light');
  await flushKvSoon();
  expect(await Promise.all(kept)).toEqual([true, true, true, true]);
  // The blank region was stored as `HK` and the two given tabs as a full order of four. The bundle
  // holding `old` is gone, which makes the next start read each key itself.
  expect([...device.values]).toEqual([
    ['orvanta.locale', 'system'],
    ['orvanta.region', 'HK'],
    ['orvanta.appearanceMode', 'light'],
    ['orvanta.tabOrder', '["create","index","today","wonder"]'],
  ]);
});

// `savePref` returns true before it queues a write or drops the bundle, so a refused value leaves
// the device exactly as it was. The casts get values past the compiler that the types would
// reject.
test('what is no valid choice is not written', async () => {
  await setKv(BOOT_PREFS_BUNDLE_KEY, 'kept');
  expect(await saveLocaleChoice('a_b')).toBe(true);
  expect(await saveThemeColor('beige' as 'rose')).toBe(true);
  expect(await saveTabBarStyle('round' as 'dock')).toBe(true);
  await flushKvSoon();
  expect([...device.values]).toEqual([[BOOT_PREFS_BUNDLE_KEY, 'kept']]);
});

test('a reset takes back what is still waiting to be written, and is announced once', async () => {
  const heard = jest.fn();
  const unsubscribe = subscribeKvChange(LOCAL_SETTING_KEYS, heard);
  await setKv('orvanta.themeColor', 'rose');
  const waiting = saveCurrency('EUR');
  expect(await clearAllLocalSettings()).toBe(true);
  expect(await waiting).toBe(true);
  // Gives a delayed write time to land. If the reset had left `EUR` in the queue, it would show up
  // here as a stored value.
  await jest.advanceTimersByTimeAsync(2000);
  // The listener was there before `rose` was stored and covers every preference key, so a count of
  // one means that the plain write was silent and the reset did not announce key by key.
  expect([device.values.size, await loadCurrency(), heard.mock.calls.length]).toEqual([
    0,
    'USD',
    1,
  ]);

  // A single key that can't be removed is enough for the whole reset to report false.
  device.refuses = (operation, key) => operation === 'remove' && key === 'orvanta.region';
  expect(await clearAllLocalSettings()).toBe(false);
  unsubscribe();
});
