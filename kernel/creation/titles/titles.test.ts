/*
 * Pins the titles, the lines below them and the labels with tables of input and expected text. The
 * locale is passed in each time, so the results don't depend on the active language.
 */
import { friendlyKindLabel, friendlyStatusLabel } from './job-labels';
import { resolveFriendlyJobMeta } from './job-meta';
import { resolveFriendlyJobTitle, type TitledJob } from './job-title';

// The two long prompts show both ways of shortening. Forty x exceed the limit of 28 and are cut at
// 26, with no word boundary to fall back to, so no ellipsis follows. In the song prompt, position
// 26 falls inside "rain", so the cut goes back to "about" and gets one.
test.each<[TitledJob, string, string]>([
  [{ kind: 'visual', title: 'lab_visual', summary: 'A quiet harbor' }, 'en', 'A quiet harbor'],
  [{ kind: 'music' }, 'en', 'New song'],
  [{ kind: 'music' }, 'de', 'Neuer Song'],
  [{ title: 'Music' }, 'en', 'New picture'],
  [{ kind: 'music', title: 'Lied', i18n: { de: { title: 'Abendlied' } } }, 'de-AT', 'Abendlied'],
  [{ kind: 'music', title: 'Song', title_zh: '夜曲' }, 'zh-HK', '夜曲'],
  [{ kind: 'visual', prompt: '1. 帮我设计一个灯塔' }, 'zh', '灯塔'],
  [{ kind: 'visual', prompt: '帮我画一张海边的日出' }, 'zh', '一张海边的日出'],
  [{ kind: 'visual', prompt: '一个灯塔' }, 'zh', '一个灯塔'],
  [{ kind: 'visual', prompt: '3D castle\nwith towers' }, 'en', '3D castle'],
  [{ kind: 'visual', prompt: '16:9 poster' }, 'en', '16:9 poster'],
  [{ kind: 'visual', prompt: 'x'.repeat(40) }, 'en', 'x'.repeat(26)],
  [
    { kind: 'music', prompt: 'A long slow song about rain at night' },
    'en',
    'A long slow song about…',
  ],
  [{ kind: 'code' }, 'de', 'Neue App'],
  [
    { kind: 'code', title: 'Custom Native App', prompt: 'Ein Wasserzähler' },
    'de',
    'Ein Wasserzähler',
  ],
  [
    { kind: 'code', prompt: '做一个番茄钟微应用', i18n: { en: { title: 'draft' } } },
    'en',
    '番茄钟',
  ],
])('%j in %s is "%s"', (job, locale, title) => {
  expect(resolveFriendlyJobTitle(job, locale)).toBe(title);
});

// The first row leaves out its summary because it equals the title "Dawn". A missing status reads
// as running, and "paused" has no label, so it appears unchanged.
test.each<[TitledJob, string]>([
  [{ kind: 'music', status: 'queued', summary: 'Dawn' }, 'Music Studio · In the queue'],
  [{ kind: 'music', status: 'paused' }, 'Music Studio · paused'],
  [{ status: 'completed', prompt: 'Slow and warm' }, 'Creation · Completed · Slow and warm'],
  [{ kind: 'music', summary: 'draft' }, 'Music Studio · Generating'],
  [{ kind: 'text', summary: 'VOKT 沙箱 ok' }, 'Writing · Generating'],
  [
    { kind: 'code', prompt: 'Counts glasses of water' },
    'App · Generating · Counts glasses of water',
  ],
])('below "Dawn", %j has the line "%s"', (job, line) => {
  expect(resolveFriendlyJobMeta(job, 'Dawn', 'en')).toBe(line);
});

// "apples" doesn't match the app hint, which needs a whole word. A known kind such as "lumekit"
// wins without any hint.
test.each([
  ['lumekit', '', 'App'],
  ['ideas', '一首歌', 'Music Studio'],
  ['ideas', 'an app for me', 'App'],
  ['ideas', 'apples', 'Creation'],
  [undefined, '', 'Creation'],
])('the kind %s with the hint "%s" is "%s"', (kind, hint, label) => {
  expect(friendlyKindLabel(kind, 'en', hint)).toBe(label);
});

// "constructor" exists on every plain object, so a careless lookup would return a function instead
// of falling back to the status.
test('a status that names no label is shown as it came', () => {
  expect(friendlyStatusLabel('constructor', 'en')).toBe('constructor');
});
