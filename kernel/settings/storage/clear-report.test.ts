/*
 * Checks the wording and the type of the toasts that follow a clearing, and which preferences
 * count as changed. The functions are called directly with the English texts, so no component is
 * rendered.
 */
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { PREF_SLOTS, PREFS, type PrefValues } from '@/kernel/prefs/pref-table';
import { changedPrefs } from './changed-prefs';
import { clearReport, termsReport } from './clear-report';

const texts = SETTINGS_TEXTS.english.clearData;

test.each([
  [null, null, 'info', 'Nothing to clear'],
  ['2 order numbers', null, 'success', 'Cleared: 2 order numbers'],
  [null, '1 read marker', 'warning', 'Comes back at the next start: 1 read marker'],
  ['a', 'b', 'warning', 'Cleared: a · Comes back at the next start: b'],
])('gone %s, returning %s: a toast of type %s', (gone, returning, type, text) => {
  expect(clearReport(gone, returning, texts)).toEqual({ type, text });
});

// The rows go through the precedence: anything missed makes an error, otherwise anything returning
// makes a warning. With 1 cleared, 1 returning and 3 missed, the text says 4 more, as 3 + 1 are
// still there.
test.each([
  [0, 0, 0, 'info', 'Nothing to clear'],
  [3, 0, 0, 'success', 'Cleared: 3 searches'],
  [2, 1, 0, 'warning', /^Cleared 2 search terms — 1 more cannot be kept/],
  [0, 1, 0, 'warning', /^1 search term cleared for now .* so it comes back/],
  [1, 1, 3, 'error', /^Cleared 1 search term — 4 more are still on this device/],
  [0, 0, 1, 'error', /^1 search term is still on this device/],
])('%i terms gone, %i returning, %i missed: %s', (cleared, returning, missed, type, text) => {
  const counts = { cleared, returning, missed };
  const report = termsReport(counts, (count) => `${count} searches`, texts);
  expect(report).toMatchObject({ type, text: expect.stringMatching(text) });
  // What is left can go the next time; what the device holds on to can't.
  expect(report.again === true).toBe(missed > 0);
});

test('a reset takes back what differs, in the order of the settings', () => {
  const initial = Object.fromEntries(
    PREF_SLOTS.map((slot) => [slot, PREFS[slot].initial]),
  ) as unknown as PrefValues;
  // The copied `tabOrder` is a new array with the same entries. Comparing by reference would
  // report it as changed.
  expect(changedPrefs({ ...initial, tabOrder: [...initial.tabOrder] })).toEqual([]);
  const changed = changedPrefs({
    ...initial,
    // The build's own, but chosen.
    channel: 'prod',
    haptic: false,
    tabOrder: ['today', 'index', 'create', 'wonder'],
    locale: 'de',
  });
  // The slots were given in another order above; the result follows `PREF_SLOTS`.
  expect(changed).toEqual(['locale', 'tabOrder', 'haptic', 'channel']);
});
