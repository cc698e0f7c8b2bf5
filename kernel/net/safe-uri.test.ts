/*
 * Checks which addresses come back trimmed and which are refused, as null or as "" depending on
 * the function. The rows on artifacts show that only the whole path segment counts, and that
 * "/x/../artifacts" is resolved before the check.
 */
import { safeUri, safeUriOrNull } from './safe-uri';

const COVER = 'https://cdn.example/Cover.png';

test.each([
  [` ${COVER} `, COVER],
  ['https://cdn.example/artifactsmith/a.png', 'https://cdn.example/artifactsmith/a.png'],
  [`${COVER}?next=JavaScript:alert(1)`, null],
  ['data:image/png;base64,AAAA', null],
  ['ftp://cdn.example/a.png', null],
  ['/a.png', null],
  ['artifacts/a.png', null],
  ['https://cdn.example/artifacts', null],
  ['https://cdn.example/x/../artifacts/a.png', null],
  ['https://cdn.example/offline.png', null],
  [42, null],
])('%s', (address, expected) => {
  expect(safeUriOrNull(address)).toBe(expected);
  expect(safeUri(address)).toBe(expected ?? '');
});

test('an address has a longest length, unless the caller lifts it', () => {
  // One character more than the default limit of 2,048.
  const long = COVER.padEnd(2_049, 'x');
  expect(safeUri(long)).toBe('');
  expect(safeUri(long, 0)).toBe(long);
});
