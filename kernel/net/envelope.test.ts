import { parseMobileEnvelope } from './envelope';

test.each([
  [{ ok: true, data: { a: 1 } }, { a: 1 }],
  [{ success: true, data: 0 }, 0],
  [{ data: [1] }, [1]],
  [{ a: 1 }, { a: 1 }],
  [[1], [1]],
  ['text', 'text'],
  [{ ok: true }, null],
  [{ ok: true, data: null }, null],
  [{ ok: 'true', data: 1 }, null],
  [{ ok: null, data: 1 }, null],
  [{ success: false, data: 1 }, null],
  [{ ok: true, data: { ok: false } }, null],
  [{ ok: true, data: { success: false, a: 1 } }, null],
  [undefined, null],
])('%j carries %j', (answer, expected) => {
  expect(parseMobileEnvelope(answer)).toEqual(expected);
});
