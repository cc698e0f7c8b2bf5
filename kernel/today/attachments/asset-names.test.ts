/*
 * Checks how a file's name and type are read from response headers, with a hint to fall back on,
 * and how a name is made fit for a folder.
 */
import { readAssetMime, readAssetName, safeFileName } from './asset-names';

const hint = { name: ' plan.pdf ', mime: 'Application/PDF' };

// In the second row the encoded bytes break off, so decoding fails and the quoted name is used. A
// name without quotes isn't read.
test.each([
  [`attachment; filename="a.txt"; filename*=UTF-8''%C3%9Cbung%201.txt`, 'Übung 1.txt'],
  [`attachment; filename*=UTF-8''%E0%A4; filename="b.txt"`, 'b.txt'],
  ['attachment; filename=c.txt', 'plan.pdf'],
  [null, 'plan.pdf'],
])('the name by %s', (disposition, name) => {
  expect(readAssetName(disposition, hint)).toBe(name);
});

test('the type comes without its parameters, and from the hint where there is none', () => {
  expect(readAssetMime('Text/HTML; charset=utf-8', hint)).toBe('text/html');
  expect(readAssetMime(' ;x', hint)).toBe('application/pdf');
});

test.each([
  ['a b.txt', 'a b.txt'],
  ['../../session.db', '.._.._session.db'],
  ['%2e%2e%2fsession.db#x', '_2e_2e_2fsession.db_x'],
  ['..', null],
  [' . ', null],
  ['???', '___'],
  // The phone counts bytes, and a Chinese sign has three.
  ['字'.repeat(200), '字'.repeat(80)],
])('%s as a file', (name, safe) => {
  expect(safeFileName(name)).toBe(safe);
});
