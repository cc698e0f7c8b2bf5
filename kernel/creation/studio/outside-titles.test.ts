/*
 * Pins down what becomes of titles for the locale 'en'; one row has 21 characters, just over the
 * limit of 20.
 */
import { sanitizeSparkTitle } from './outside-titles';

test.each([
  ['帮我开发一个记账本小程序', '记账本'],
  ['做一个游戏', '游戏'],
  ['做一个画', null],
  [' Moonlit harbor ', 'Moonlit harbor'],
  ['米拉的原创数字画卷', 'Original Digital Art Canvas'],
  ['A title of 21 letters', null],
  ['Two\nlines', null],
  ['My TEST song', null],
  ['1. A list', null],
  ['要求：红色', null],
])('%s on a small card: %s', (title, shown) => {
  expect(sanitizeSparkTitle(title, 'en')).toBe(shown);
});
