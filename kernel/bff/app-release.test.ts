/*
 * Checks the comparison of versions and the limits on the texts of a release answer.
 */
import { readAppRelease } from './app-release';
import { isNewerVersion } from './newer-version';

// Parts compare as numbers, so 10 is above 9, and a missing part counts as zero.
test.each([
  ['1.10.0', '1.9.9', true],
  ['2.0', '2.0.0', false],
  ['1.2.0-beta', '1.2.0', false],
  ['3.0.9', '3.1', false],
  ['1.0.0.1', '1.0.0', true],
])('%s is newer than %s: %s', (version, than, newer) => {
  expect(isNewerVersion(version, than)).toBe(newer);
});

// The three unusable notes do not use up the six places: of the seven letters a to f remain. The
// minimum of 33 characters is dropped and falls back to latest.
test('what the platform says too long is left out, and without a version nothing counts', () => {
  const notes = ['a'.repeat(121), '', 7, ...'abcdefg'];
  const data = { latest: ' 1.1.0 ', minimum: 'x'.repeat(33), notes, announcement: 'a'.repeat(161) };
  expect(readAppRelease({ ok: true, data }, '1.0.0')).toEqual({
    latest: '1.1.0',
    minimum: '1.1.0',
    notes: [...'abcdef'],
    announcement: null,
    update: 'recommended',
  });
  expect(readAppRelease({ ok: true, data }, null)?.update).toBe('none');
  expect(readAppRelease({ ok: true, data: { ...data, latest: 'x'.repeat(33) } }, '1')).toBeNull();
});
