/*
 * Pins down how two-language texts, tags and subtitles are cut for a reader, mostly at the edges
 * where a text must stay whole.
 */
import { cleanBilingualCopy, cleanTagLabel, resolveCardSubtitle } from './clean-copy';

// '好。' is under four characters, so a Chinese reader gets the whole text. In '你好 Is it Rain? No'
// the search from the end stops at the question mark, and 'No' is under six; only a final question
// mark is skipped.
test.each([
  ['夜曲 · Nocturne', 'en', 'Nocturne'],
  ['夜曲 · Nocturne', 'zh-Hant', '夜曲'],
  ['夜曲 · 钢琴', 'en', '夜曲 · 钢琴'],
  ['Music · Rain', 'zh', 'Music · Rain'],
  ['一首安静的夜曲。A quiet nocturne.', 'zh', '一首安静的夜曲。'],
  ['一首安静的夜曲。A quiet nocturne.', 'de', 'A quiet nocturne.'],
  ['好。Good idea!', 'zh', '好。Good idea!'],
  ['好。Good idea!', 'en', 'Good idea!'],
  ['你好 Is it Rain? No', 'en', '你好 Is it Rain? No'],
  ['你好。Is it Rain?', 'en', 'Is it Rain?'],
  [' ', 'en', ''],
])('%p reads in %p as %p', (text, locale, read) => {
  expect(cleanBilingualCopy(text, locale)).toBe(read);
});

test('a tag has one name for apps', () => {
  expect(cleanTagLabel('小程式', 'x', 'zh')).toBe('应用');
  expect(cleanTagLabel('', 'Mini-apps', 'en')).toBe('Apps');
  expect(cleanTagLabel('Miniapples', 'x', 'en')).toBe('Miniapples');
});

test('the line below a title never repeats the tag', () => {
  expect(resolveCardSubtitle('Piano', 'Music', 'Music', 'en')).toBe('Piano');
  expect(resolveCardSubtitle('Music', 'Jazz', 'Music', 'en')).toBe('Jazz');
  // Neither text is usable here, so the channel's own line is taken. Three distinct values prove
  // that both lines are filled and differ.
  const ofMusic = resolveCardSubtitle('Music', null, 'Music', 'en');
  const ofAny = resolveCardSubtitle('Featured', '', 'Featured', 'en');
  expect(new Set([ofMusic, ofAny, '']).size).toBe(3);
});
