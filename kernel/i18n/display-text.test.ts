/*
 * Checks the two ways server texts are made fit to read: the gate that refuses or scrubs denied
 * phrases, and the cleaning of technical words for people. Many rows come in pairs, one that must
 * change and a similar one that must not.
 */
import {
  displayCopy,
  isDisplayableIdentity,
  isShameCopy,
  rejectText,
  scrubDeniedCopy,
} from './display-copy';
import { containsTechJargon, sanitizeUserFacingText } from './user-facing-text';

test.each(['  ', 42, 'The lane is OFFLINE now', '10 previews', 'not_connected', '请先充值后再试'])(
  '%p is refused',
  (text) => {
    expect(rejectText(text)).toBeNull();
    expect(displayCopy(text, null)).toBeNull();
  },
);

test('texts are trimmed and bounded, and a maximum of 0 is none', () => {
  const long = 'a'.repeat(4097);
  // The limit counts after trimming: 4096 letters pass although the two blanks make 4098.
  expect(rejectText(` ${long.slice(1)} `)).toBe(long.slice(1));
  expect(rejectText(long)).toBeNull();
  expect(rejectText(long, 0)).toBe(long);
  expect(isShameCopy(`${long} offline`)).toBe(true);
});

test('a guest has no name, but a name may hold the word', () => {
  expect(['Guest', ' 访客', 'Guesthouse Anna'].map((name) => isDisplayableIdentity(name))).toEqual([
    false,
    false,
    true,
  ]);
});

// In the last row, cutting "offline" leaves "not connected", itself a denied phrase, so the second
// check gives the fallback.
test.each([
  ['The music lane is unavailable at night', 'The music lane is at night'],
  ['offline', ''],
  ['not offline connected', ''],
])('scrubbing %p leaves %p', (text, left) => {
  expect(scrubDeniedCopy(text)).toBe(left);
});

// Ordinary titles must survive: "My 100 tokens" stays, while a usage line with a token count is
// emptied.
test.each([
  ['Trip planner', 'Trip planner'],
  ['Photo Studio', 'Photo Studio'],
  ['Sandbox Racer', 'Space Racer'],
  ['The BFF is slow', 'The service is slow'],
  ['沙盒 Sandbox 已就绪', '沙盒 独立环境 已就绪'],
  ['Sandbox を開く', 'Space を開く'],
  ['基于VOKT快速开发引擎构建的应用组件 (AppID: app_1)番茄钟', '番茄钟'],
  ['Timer daraz_x-1', 'Timer'],
  ['DeepSeek-V3 · 1200 tokens', ''],
  ['已完成 (耗时 3.2s · 1200 tokens, ok)', '已完成 (3.2s)'],
  ['Claude Monet', 'Claude Monet'],
  ['Claude-Achille Debussy', 'Claude-Achille Debussy'],
  ['My 100 tokens', 'My 100 tokens'],
  ['BFF quiz', 'BFF quiz'],
  ['Made with GPT-4o', 'Made with'],
  ['GPT 5 models', 'models'],
  ['Tic Tac Toe (2)', 'Tic Tac Toe (2)'],
  ['(Beta) Notes (VOKT)', '(Beta) Notes'],
  ['番茄钟微应用', '番茄钟'],
  ['微应用市场', '应用市场'],
  ['My single-file app', 'My app'],
  ['MicroApp', ''],
  [null, ''],
])('a person reads %p as %p', (text, read) => {
  expect(sanitizeUserFacingText(text)).toBe(read);
});

test('jargon is found in any letter case', () => {
  // "Pocketbook" shows that only the whole word counts, and "web  speech" that two spaces between
  // words do not hide a phrase.
  expect(
    ['your appid', 'Pocket 2', 'Pocketbook', 'web  speech', ''].map(containsTechJargon),
  ).toEqual([true, true, false, true, false]);
});
