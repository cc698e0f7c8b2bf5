/*
 * Checks how stored preferences are read at the start, against a fake device whose `refuses` hook
 * can fail an operation or slip something in during it. Most cases turn on one question: whether
 * the bundle or the single keys supply the values, and when a bundle must not be kept.
 */
import { createOnce } from '@/kernel/signals/single-flight';
import { flushKvSoon } from '@/kernel/storage/kv-soon';
import { deleteKv, setKv } from '@/kernel/storage/kv-store';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { applyPrefs } from './apply-prefs';
import { type BootPrefs, loadBootPrefs, readPrefs } from './boot-prefs';
import type { PrefSlots } from './pref-state';
import { BOOT_PREFS_BUNDLE_KEY, saveThemeColor } from './pref-storage';
import { LOCAL_SETTING_KEYS, PREF_SLOTS } from './pref-table';
import { noteTouched } from './write-tick';

/**
 * Null marks a preference that may stay open; `prefIn` fills in its initial value later, such as
 * 'system' for the locale.
 */
const DEFAULTS: BootPrefs = {
  locale: null,
  region: 'HK',
  currency: 'USD',
  appearanceMode: 'auto',
  themeColor: 'violet',
  tabBarStyle: null,
  tabOrbGlyph: null,
  tabOrder: ['index', 'today', 'create', 'wonder'],
  hapticEnabled: true,
  fabVisible: true,
  appChannel: null,
};

function fakeSlots() {
  const set = Object.fromEntries(PREF_SLOTS.map((slot) => [slot, jest.fn()]));
  return set as unknown as { [Slot in keyof PrefSlots]: jest.Mock };
}

beforeEach(async () => {
  device.reset();
  // A bundle left by the test before would be read in place of the single keys, so it goes too.
  await Promise.all([...LOCAL_SETTING_KEYS, BOOT_PREFS_BUNDLE_KEY].map(deleteKv));
});

test('a first start gathers the defaults and keeps them as one value', async () => {
  expect(await loadBootPrefs()).toEqual(DEFAULTS);
  await settle();
  // Written past the bundle on purpose: the next read still gives 'HK', which proves that it came
  // from the bundle.
  await setKv('orvanta.region', 'DE');
  expect(await loadBootPrefs()).toEqual(DEFAULTS);
  expect(JSON.parse(device.values.get(BOOT_PREFS_BUNDLE_KEY) ?? '')).toEqual(DEFAULTS);
});

test('a choice outlives the restart that follows at once', async () => {
  await loadBootPrefs();
  void saveThemeColor('rose');
  await flushKvSoon();
  expect(await loadBootPrefs()).toEqual({ ...DEFAULTS, themeColor: 'rose' });
});

test('a choice made while the preferences are gathered is not buried under the old bundle', async () => {
  // Refuses nothing; it only makes the choice while the stored colour is being read.
  device.refuses = (_operation, key) => {
    if (key === 'orvanta.themeColor') choose();
    return false;
  };
  const choose = createOnce(() => {
    noteTouched('themeColor');
    void saveThemeColor('sky');
  });
  // This read still gives the old colour, but the drop count has moved, so it stores no bundle and
  // the next read finds 'sky'.
  expect((await loadBootPrefs()).themeColor).toBe('violet');
  await flushKvSoon();
  expect(device.values.has(BOOT_PREFS_BUNDLE_KEY)).toBe(false);
  expect((await loadBootPrefs()).themeColor).toBe('sky');
});

test.each([1, 9])('%i failed reads cost no choice for good', async (count) => {
  let left = count;
  device.values.set('orvanta.region', 'JP');
  device.refuses = (operation, key) =>
    operation === 'read' && key === 'orvanta.region' && left-- > 0;
  // 'HK' is the default standing in for the unread 'JP'. Kept in a bundle, it would hide 'JP' at
  // later starts.
  expect((await loadBootPrefs()).region).toBe('HK');
  await settle();
  expect(device.values.has(BOOT_PREFS_BUNDLE_KEY)).toBe(false);
  device.refuses = () => false;
  expect((await loadBootPrefs()).region).toBe('JP');
});

test('a bundle that cannot be removed wins over no later choice', async () => {
  await loadBootPrefs();
  device.refuses = (operation) => operation === 'remove';
  void saveThemeColor('rose');
  await flushKvSoon();
  await settle();
  // Without `appearanceMode` the value doesn't count as a bundle, so the single keys are read.
  expect(device.values.get(BOOT_PREFS_BUNDLE_KEY)).toBe('{}');
});

test.each([
  ['{"appearanceMode":"dark"}', { ...DEFAULTS, appearanceMode: 'dark' }],
  [
    '{"appearanceMode":"neon","locale":"a_b","region":7,"currency":"GBP","themeColor":null,"tabBarStyle":"x",' +
      '"tabOrder":["assistant","create","profile"],"hapticEnabled":false,"fabVisible":"?","appChannel":"beta"}',
    { ...DEFAULTS, tabOrder: ['create', 'index', 'today', 'wonder'], hapticEnabled: false },
  ],
  ['{}', { ...DEFAULTS, region: 'JP' }],
  ['{"appearanceMode":""}', { ...DEFAULTS, region: 'JP' }],
  ['[1', { ...DEFAULTS, region: 'JP' }],
])('the bundle %s of whatever version reads as valid preferences', async (stored, expected) => {
  // Shows which way was taken: 'HK' comes from a bundle without a valid region, 'JP' from the
  // single keys. "neon" is no valid mode, yet it isn't empty, so that bundle still counts and its
  // bad members become defaults.
  await setKv('orvanta.region', 'JP');
  await setKv(BOOT_PREFS_BUNDLE_KEY, stored);
  expect(await loadBootPrefs()).toEqual(expected);
});

test('a read never undoes what the user chose meanwhile', async () => {
  const slots = fakeSlots();
  // Not awaited yet: the count is taken as the call begins, so the touch on the next line is later
  // than the read.
  const reading = readPrefs();
  noteTouched('region');
  applyPrefs(await reading, slots);
  expect(slots.region).not.toHaveBeenCalled();
  expect(slots.locale).toHaveBeenCalledWith('system');
  expect(slots.tabBarStyle).toHaveBeenCalledWith('arc');

  // This read began after the touch, so the region is shown again.
  applyPrefs(await readPrefs(), slots);
  expect(slots.region).toHaveBeenCalledWith('HK');
});
