/*
 * Checks the way from an app's own words to the title on the screen: the subject of a request, the
 * guess in another language, and the finished copy for a locale. Nothing is mocked, so a change to
 * the theme rules or their order may change what is expected here.
 */
import { extractAppIntentTitle } from './intent-title';
import { getLocalizedAppCopy } from './localized-copy';
import { toChineseTitle, toEnglishTitle } from './title-guess';

// "帮我写诗" is empty because only "诗" is left, one character where two are needed; the sentence about
// Mondays has 40, and 30 is the limit.
test.each([
  ['帮我做一个记账小程序', '记账'],
  ['请帮我设计一款番茄钟demo版', '番茄钟'],
  ['做一个背单词的小程序\n要有复习提醒', '背单词'],
  ['做一个 app', ''],
  ['帮我写诗', ''],
  // Names that only begin like a request.
  ['写作助手', '写作助手'],
  ['个人账本', '个人账本'],
  ['请客账本', '请客账本'],
  ['Habit tracker', 'Habit tracker'],
  ['A habit tracker that counts only Mondays', ''],
])('%j is about %j', (request, title) => {
  expect(extractAppIntentTitle(request)).toBe(title);
});

// "Bingo" must not count as "go", nor "Passport blog" as "pass" or "log".
test.each([
  [toEnglishTitle, '五子棋', 'Gomoku Strategy Board'],
  [toEnglishTitle, 'Bingo之夜', 'Custom Native App'],
  [toEnglishTitle, '围棋', 'Go Board Strategy Game'],
  [toChineseTitle, 'Chess Club', '博弈策略智斗棋局'],
  [toChineseTitle, 'Habit tracker', '日常习惯连续打卡'],
  [toChineseTitle, 'Passport blog', '专属定制应用'],
])('%p guesses from %s', (guess, text, title) => {
  expect(guess(text)).toBe(title);
});

// An empty summary is a real expectation: a name kept from the other language brings only the
// app's own summary, not a made-up one. Undefined leaves the summary open.
test.each([
  ['nothing known', null, 'de', 'Individuelle Native App', 'Natives interaktives Tool'],
  ['an empty record', {}, 'de', 'Individuelle Native App', 'Natives interaktives Tool'],
  ['an unknown language', null, 'pl', 'Custom Native App', 'Native interactive tool'],
  [
    'a Chinese request in English',
    { title: '帮我做一个记账小程序' },
    'en',
    'Minimal Daily Expense Ledger',
    'Minimal Daily Expense Ledger · Minimal native interactive experience',
  ],
  [
    'English for other languages',
    { i18n: { en: { title: 'Focus Timer' } } },
    'ja',
    'Focus Timer',
    '',
  ],
  [
    'its own language first',
    { i18n: { en: { title: 'Timer' }, de: { title: 'Uhr' } }, body: 'Tick' },
    'de-AT',
    'Uhr',
    'Tick',
  ],
  [
    'an English title that is Chinese',
    { title: '番茄钟', title_en: '番茄钟' },
    'en',
    'Minimal Pomodoro Focus Timer',
    'Minimal Pomodoro Focus Timer · Minimal native interactive experience',
  ],
  [
    'simplified for traditional',
    { title_zh: '番茄钟小程序', summary: '专注' },
    'zh-HK',
    '番茄钟',
    '专注',
  ],
  [
    'titles of nothing but such words',
    { i18n: { zh: { title: '小程序' }, en: { title: 'Mini app' } } },
    'en',
    'Custom Native App',
    'Custom Native App · Minimal interactive experience',
  ],
  [
    'a wish in its own words, which only hold such a word',
    { title: 'Passport and visa checks for my trips' },
    'en',
    'Passport and visa checks for my trips',
    undefined,
  ],
  [
    'a reminder, whatever it is of',
    { title: 'Remind me to do my math homework every day' },
    'en',
    'Remind me to do my math homework every day',
    undefined,
  ],
  ['a wish that speaks of water', { title: 'Water the plants' }, 'zh', 'Water the plants', ''],
  ['a name that no guess fits, in Chinese', { title: 'Tip Splitter' }, 'zh', 'Tip Splitter', ''],
  ['a Chinese name that no guess fits', { title: '早安' }, 'de', '早安', ''],
  ['a Japanese title', { title: '集中タイマー' }, 'ja', '集中タイマー', undefined],
])('%s', (_, source, locale, title, summary) => {
  const copy = getLocalizedAppCopy(source, locale);
  // With undefined the summary is compared with itself, so only the title is checked; `??` lets an
  // empty string through as a value to check.
  expect(copy).toEqual({ title, summary: summary ?? copy.summary });
});
