/*
 * Checks that a cut stays within its limit in UTF-16 units and leaves characters whole, and words
 * too where enough is left.
 */
import { cutAtWord, cutText } from './cut-text';

test.each([
  ['plain', 3, 'pla'],
  ['short', 9, 'short'],
  ['ab😀c', 3, 'ab'],
  ['ab😀c', 4, 'ab😀'],
  ['cafe\u0301s', 4, 'caf'],
  ['a👩‍💻b', 4, 'a'],
  ['a👍🏽b', 3, 'a'],
  ['नमस्ते', 5, 'नमस्'],
  ['x', 0, ''],
])('%p cut to %i is %p', (text, most, cut) => {
  expect(cutText(text, most)).toBe(cut);
});

// In the Donaudampf row the only space is at 1, and 1 * 3 < 12, so the long word is cut.
test.each([
  ['Passport and visa checks', 20, 'Passport and visa'],
  ['Passport, and visa', 9, 'Passport'],
  ['A Donaudampfschifffahrt', 12, 'A Donaudampf'],
  ['护照和签证检查', 4, '护照和签'],
  ['查护照，办签证，订酒店', 10, '查护照，办签证'],
  ['short', 9, 'short'],
])('%p ends after a word before %i: %p', (text, most, cut) => {
  expect(cutAtWord(text, most)).toBe(cut);
});
