import { cutText } from './cut-text';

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
