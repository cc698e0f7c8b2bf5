/*
 * Checks that a typed draft becomes the value to send, with null standing for a refused one, and
 * that stored values turn into editable text.
 */
import { readDraft, valueText } from './setting-value';

// A percent stored as the number 0.5 sends 0.6 as a number, while one stored as '50%' sends '60%'
// as text.
test.each([
  ['number', 50, ' 12 ', 12],
  ['number', 50, '1e3', 1000],
  ['number', 50, ' ', null],
  ['number', 50, 'Infinity', null],
  ['number', 50, '12 a day', null],
  ['percent', 0.5, '0.6', 0.6],
  ['percent', '50%', '60%', '60%'],
  ['json', {}, '{"a":[1]}', { a: [1] }],
  ['json', {}, '', null],
])('a %s that was %p: %p is sent as %p', (valueType, configValue, draft, sent) => {
  const read = readDraft({ valueType, configValue }, draft);
  expect(read.ok ? read.value : null).toEqual(sent);
});

test.each([
  [{ a: 1 }, '{"a":1}'],
  [null, 'null'],
  [undefined, ''],
  [false, 'false'],
])('%p reads %p', (value, text) => {
  expect(valueText(value)).toBe(text);
});
