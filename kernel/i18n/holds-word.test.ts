/*
 * Pins down when `holdsWord` takes a keyword for a word of its own and when for a mere part of
 * another, with short, long, unspaced and empty keywords.
 */
import { holdsWord } from './holds-word';

test.each([
  ['Weekly report', ['ep'], false],
  ['Two new EPs', ['ep'], true],
  ['EP: Nocturne', ['ep'], true],
  ['A paragraph', ['rap'], false],
  ['Painting a house', ['paint'], true],
  ['Eclipse of the sun', ['clips'], false],
  ['Mini   App for notes', ['mini app'], true],
  ['夜曲ep集', ['ep'], true],
  ['我的番茄钟应用', ['番茄钟'], true],
  ['Café', ['caf'], false],
  ['anything', ['', 'other'], false],
])('%p with %j: %p', (text, keywords, held) => {
  expect(holdsWord(text, keywords)).toBe(held);
});
