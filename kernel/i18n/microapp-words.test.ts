/*
 * Pins how titles lose the words for a micro-app: Chinese ones vanish at the edges and become 应用
 * in the middle, and null gives ''.
 */
import { cleanAppNomenclature, stripMicroappSuffix } from './microapp-words';

test.each([
  ['小程序：番茄钟', '番茄钟'],
  ['番茄钟微应用', '番茄钟'],
  ['我的小程序工具', '我的应用工具'],
  ['Timer  mini app', 'Timer'],
  ['My  MicroApp  list', 'My list'],
  [null, ''],
])('%s is called %s', (text, name) => {
  expect(cleanAppNomenclature(text)).toBe(name);
});

test('blanks inside a title stay where nobody asks for single ones', () => {
  expect(stripMicroappSuffix('小程序: a  b小程序')).toBe('a  b');
});
