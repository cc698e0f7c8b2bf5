/*
 * Feeds parsePublicAppId one value per row and compares a single string with the outcome: the
 * accepted id after trimming, or else the reason for refusal.
 */
import { parsePublicAppId } from './app-id';

test.each([
  [' app_x9 ', 'app_x9'],
  ['demo.kernel', 'demo.kernel'],
  ['shelf.a-b.c', 'shelf.a-b.c'],
  ['shelf.a..b', 'invalid'],
  ['app_mock-up', 'invalid'],
  ['app_mock', 'invalid'],
  ['app_mocking', 'app_mocking'],
  ['app_a/b', 'invalid'],
  [`app_${'x'.repeat(125)}`, 'invalid'],
  ['  ', 'missing'],
  [['app_x9'], 'multiple'],
])('%j is read as %s', (value, read) => {
  const parsed = parsePublicAppId(value);
  expect(parsed.ok ? parsed.appId : parsed.reason).toBe(read);
});
