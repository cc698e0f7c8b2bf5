/*
 * Checks which refusals hold words fit for people: sentences come back trimmed, while codes and
 * the 500's text give null.
 */
import { serverWords } from './server-words';

test.each([
  [' Only once a day ', 422, 'Only once a day'],
  ['余额不足', 402, '余额不足'],
  ['rate_limited', 429, null],
  ['http', 400, null],
  ['Cannot read property of undefined', 500, null],
])('of "%s" with %i people read %j', (error, status, words) => {
  expect(serverWords({ reason: 'refused', status, error })).toBe(words);
  expect(serverWords({ reason: 'unreadable', status, error })).toBeNull();
});
