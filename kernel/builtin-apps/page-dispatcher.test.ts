/*
 * Checks which page an id or a title leads to, and that the finished pages hold together. Pages
 * are compared with what the expected generator returns for the same arguments; the lookup by
 * words is then tested directly. The last test builds pages with awkward texts as title and user,
 * and compiles their script without running it.
 */
import { generateLuzhanqiSandboxHtml } from './military-chess/chess-page';
import { getBuiltinLumekitHtml } from './page-dispatcher';
import { pageKindOf } from './page-keywords';
import { generateCurrencyConverterHtml } from './pages/currency-page';
import { generateFocusTimerHtml } from './pages/focus-timer-page';
import { generateGameSandboxHtml } from './pages/game-page';
import { generateBoardGameSandboxHtml } from './pages/gomoku-page';
import { generateIdeaSortHtml } from './pages/idea-sort-page';
import { generateStudyHelperHtml } from './pages/study-helper-page';
import { generateTasksBoardHtml } from './pages/tasks-board-page';
import { generateWaterTrackerHtml } from './pages/water-tracker-page';

const OPTIONS = { locale: 'en' };

test.each([
  [' App_Water_Tracker ', generateWaterTrackerHtml],
  ['study_helper', generateFocusTimerHtml],
  ['app_99dcc87805', generateFocusTimerHtml],
  ['app_84a0047388', generateTasksBoardHtml],
  ['app_2b930c856e', generateIdeaSortHtml],
  ['simple_tables', generateTasksBoardHtml],
  ['idea drift', generateIdeaSortHtml],
  ['gomoku', generateBoardGameSandboxHtml],
  ['app_dw_u_3726b21dda', generateBoardGameSandboxHtml],
  ['chess', generateGameSandboxHtml],
  ['app_my2048', generateGameSandboxHtml],
  ['luzhanqi', generateLuzhanqiSandboxHtml],
  ['app_study01', generateStudyHelperHtml],
])('the id %p opens its page, which is given the id as it came', (appId, generate) => {
  // Both sides get the raw id, so ' App_Water_Tracker ' has to reach the generator with its
  // capitals and spaces although the lookup ignores them.
  expect(getBuiltinLumekitHtml(appId, null, OPTIONS)).toBe(generate(appId, null, OPTIONS));
});

test('a title in the language of the page leads to a page where the id does not', () => {
  const options = { locale: 'zh', title: '汇率换算' };
  expect(getBuiltinLumekitHtml('app_x', null, options)).toBe(
    generateCurrencyConverterHtml('app_x', null, options),
  );
});

test.each([undefined, '', 'app_qqq'])(
  'without a page of its own, %p gets the dashboard',
  (appId) => {
    expect(getBuiltinLumekitHtml(appId, null, OPTIONS)).toContain('id="run"');
  },
);

// Some rows share a word but not a kind: 周期 occurs in both 周期表 (chemistry) and 睡眠周期 (health), and
// "aa" alone says nothing while "AA 记账" is about splitting expenses.
test.each([
  ['Periodic table and water', 'chemistry'],
  ['围棋', 'boardGame'],
  ['国际象棋', 'game'],
  ['飞行棋', 'game'],
  ['Display notebook', 'game'],
  ['AA 记账', 'expenseSplit'],
  ['aa', null],
  ['周期表', 'chemistry'],
  ['睡眠周期', 'health'],
  ['', null],
])('%p speaks of %p', (text, kind) => {
  expect(pageKindOf(text)).toBe(kind);
});

/**
 * Holds what could end a script, a tag or a string literal early, and what a replacement might
 * expand: "$&", "${x}" and "{name}". The backslash before "${" keeps that part literal here.
 */
const NASTY = `</script><b>"it's" \\ $& \${x} {name}`;

// No compiler reads the scripts: one that does not parse leaves an empty page.
test.each(
  [
    ...['app_family_tree', 'app_split', 'app_checklist', 'app_tasks', 'clock', 'app_smart_memo'],
    ...[
      'app_drift',
      'app_currency',
      'app_water',
      'app_chem_calc',
      'app_gomoku',
      'app_simple_tables',
    ],
    ...['app_game', 'app_mortgage', 'app_mood', 'app_qqq'],
    ...['app_habits', 'app_voice_reminder', 'app_compass', 'app_poster_studio'],
    ...['app_luzhanqi', 'app_study01'],
  ].flatMap((appId) => ['en', 'fr', 'ar'].map((locale) => [appId, locale] as const)),
)('the page of %s is sound in %s, whatever its title and its user are called', (appId, locale) => {
  const user = { userId: NASTY, username: NASTY, signedIn: true };
  const page = getBuiltinLumekitHtml(appId, user, { locale, title: NASTY, isDev: true });
  const scripts = [...page.matchAll(/<script>([\s\S]*?)<\/script>/g)];
  expect(scripts).toHaveLength(1);
  // The Function constructor parses the text without running it, so a syntax error throws while no
  // browser objects are needed. The count before it matters: with no script found, the empty
  // fallback would parse too.
  expect(() => new Function(scripts[0]?.[1] ?? '')).not.toThrow();
  expect(page).not.toContain(NASTY);
});
