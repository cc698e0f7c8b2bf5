/*
 * Pins when two pieces are joined with a space, without one, or not at all.
 */
import { mergeTranscripts } from './merge-transcripts';

// One ideograph at the seam is enough to drop the space; kana and hangul keep it.
test.each([
  ['I think', 'I think so', 'I think so'],
  ['hello', ' world ', 'hello world'],
  ['你好', '世界', '你好世界'],
  ['今日は', '晴れ', '今日は晴れ'],
  ['ありがとう', 'ございます', 'ありがとう ございます'],
  ['안녕', '하세요', '안녕 하세요'],
  ['  ', 'first', 'first'],
  ['kept', '  ', 'kept'],
])('%j and %j', (before, next, whole) => {
  expect(mergeTranscripts(before, next)).toBe(whole);
});
