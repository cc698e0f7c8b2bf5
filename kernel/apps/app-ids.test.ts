/*
 * Compares the tables of aliases, starter apps, hosted pages and placeholders with one another,
 * then runs the lookups that rest on them. normalizeRunnableAppId is tried on names as people
 * write them, resolveWorkAppId on works and feed items of different shapes. The language test
 * changes the active locale, which is shared state, and sets it to 'en' again before it ends.
 */
import { OFFICIAL_CDN_URL_MAP } from '@/kernel/apps/page/official-pages';
import { isCatalogAppId, isPublicAppId } from '@/kernel/env/app-id';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { SAMPLE_APP_NAMES } from '@/kernel/ui/visuals/sample-apps';
import { APP_ALIAS_ROWS } from './app-alias-rows';
import {
  ALIAS_APP_ID_MAP,
  normalizeRunnableAppId,
  UNRUNNABLE_PLACEHOLDER_IDS,
} from './app-aliases';
import { DEFAULT_STARTER_APP_ID, STARTER_APP_IDS } from './starter/starter-app-ids';
import { DEFAULT_STARTER_APPS, getStarterApps } from './starter/starter-apps';
import { resolveWorkAppId } from './work-app-id';

/** Micro-apps whose pages are built into Orvanta. If one also had a hosted page, that would be shown instead. */
const BUILT_IN = [
  ...['app_family_tree', 'app_genealogy', 'app_split', 'app_tasks', 'app_habits'],
  ...['app_smart_memo', 'app_voice_reminder', 'app_drift', 'app_sensor_motion', 'app_compass'],
  ...['app_currency_converter', 'app_currency', 'app_water_tracker', 'app_water'],
  ...['app_poster_studio', 'app_chem_calc', 'app_luzhanqi', 'app_military_chess'],
  ...['app_dw_u_3726b21dda', 'app_gomoku', 'app_gobang'],
];

test('aliases, starter apps, official pages and built-in apps name one another rightly', () => {
  const starters = getStarterApps('en').map(({ appId }) => appId);
  const hosted = new Set([...starters, ...OFFICIAL_CDN_URL_MAP.keys()]);
  // Each filter keeps only the ids that break its rule, so a failure prints the ids at fault. The
  // last one also catches alias chains that normalizeRunnableAppId can't finish: after its three
  // steps the result would still be an alias.
  const faults = [
    ...starters.filter((id, at) => !isCatalogAppId(id) || starters.indexOf(id) !== at),
    ...Object.values(STARTER_APP_IDS).filter((id) => !hosted.has(id)),
    ...BUILT_IN.filter((id) => hosted.has(id)),
    ...[...UNRUNNABLE_PLACEHOLDER_IDS].filter((id) => hosted.has(id) || !isPublicAppId(id)),
    // An id that people can open must not also be an alias: it would lead to another app.
    ...[...hosted].filter((id) => ALIAS_APP_ID_MAP.has(id)),
    ...[...ALIAS_APP_ID_MAP.keys()]
      .map(normalizeRunnableAppId)
      .filter((id) => !(hosted.has(id) || BUILT_IN.includes(id)) || ALIAS_APP_ID_MAP.has(id)),
  ];
  expect(faults).toEqual([]);
  // A Map keeps one entry per key, so a name listed in two rows would make it smaller than the
  // list of names.
  expect(ALIAS_APP_ID_MAP.size).toBe(APP_ALIAS_ROWS.flatMap(([names]) => names).length);
});

test('the starter apps have short titles of their own in every language, with their fixed names', () => {
  for (const locale of ['en', 'zh', 'zh-Hant']) {
    const titles = getStarterApps(locale).map(({ title }) => title);
    // A title shared by two apps lowers this count, and a starter app with a new title raises it,
    // so the number has to follow the list.
    expect(new Set(titles).size).toBe(76);
    expect(titles.filter((title) => title.length > 30)).toEqual([]);
    for (const name of Object.values(SAMPLE_APP_NAMES)) {
      expect(titles.some((title) => title.startsWith(name))).toBe(true);
    }
  }
});

// Lookup ignores case and turns a run of spaces into one underscore, but ' app_Xy ' has no alias
// and is only trimmed. 'constructor' comes back unchanged because a Map, unlike a plain object,
// finds no inherited members.
test.each([
  ['Deep  Work', DEFAULT_STARTER_APP_ID],
  [' idea drift ', STARTER_APP_IDS.VIEWING_NOTES],
  // This name stands for a retired app, which in turn stands for the present one.
  ['Chess', 'app_a64b00b9de'],
  ['constructor', 'constructor'],
  [' app_Xy ', 'app_Xy'],
  [undefined, ''],
])('%p stands for %s', (name, appId) => {
  expect(normalizeRunnableAppId(name)).toBe(appId);
});

test('the starter apps follow the language of the app', () => {
  const find = (id: string) => DEFAULT_STARTER_APPS.find(({ appId }) => appId === id)?.title;
  expect(DEFAULT_STARTER_APPS[0]?.title).toBe('Family Lineage Book');
  setActiveLocale('zh');
  expect(find(DEFAULT_STARTER_APP_ID)).toBe('Deep Work 专注时钟');
  setActiveLocale('en');
  expect([...DEFAULT_STARTER_APPS]).toEqual(getStarterApps(''));
  // toBe compares identity: both locales have to yield the very same array, not merely equal ones.
  expect(getStarterApps('zh-TW')).toBe(getStarterApps('zh-Hant'));
});

// A text that is no public id gets the prefix 'daraz_' and underscores for what the form forbids,
// so 'note-1' becomes 'daraz_note_1'. The app in the address wins over the item's own id.
test.each([
  ['nothing', null, DEFAULT_STARTER_APP_ID],
  ['another name', 'gomoku', 'app_dw_u_3726b21dda'],
  ['a placeholder', 'demo.kernel', DEFAULT_STARTER_APP_ID],
  ['an item with one', { id: 'daraz_blank_page' }, DEFAULT_STARTER_APP_ID],
  ['a work of its own', 'note-1', 'daraz_note_1'],
  [
    'the app in the address',
    { id: 'app_b', openUrl: 'https://a.example/apps/0a/app_a/v1' },
    'app_a',
  ],
  ['the tenant', { mediaUrl: 'https://a.example/?x=1&tenant=chess' }, 'app_dw_u_374127be41'],
  ['a field after one that is none', { appId: 'no app', id: 'shelf.notes' }, 'shelf.notes'],
  ['a note', { assetId: ' ', id: 'n 1' }, 'daraz_n_1'],
])('a work runs under the id of %s', (_, item, appId) => {
  expect(resolveWorkAppId(item)).toBe(appId);
});
