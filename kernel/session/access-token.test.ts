/*
 * Runs two tables of cases: tokens against the expiry read from their payload, and response bodies
 * against the token picked out of them.
 */
import { accessTokenExpiresAt, parseAccessToken } from './access-token';

const TOKEN = 'aaaaaaaa.bbbbbbbb';
const withPayload = (payload: string) =>
  `head.${Buffer.from(payload, 'latin1').toString('base64url')}.signature`;

// The bytes ff fe 3f encode as __4_, so that row needs the url alphabet mapped back. 1577836799 is
// one second before 2020 and 4102444801 one second past the start of 2100, each just outside the
// accepted range.
test.each([
  [withPayload('{"sub":"ana","exp" : 1900000000}'), 1_900_000_000_000],
  [withPayload('{"name":"\xff\xfe?>","exp":1900000000}'), 1_900_000_000_000],
  [withPayload('{"exp":"1900000000"}'), null],
  [withPayload('{"exp":1577836799}'), null],
  [withPayload('{"exp":4102444801}'), null],
  ['head.not*base64.signature', null],
  ['a-token-without-parts', null],
  [null, null],
])('%s expires at %s', (token, expected) => {
  expect(accessTokenExpiresAt(token)).toBe(expected);
});

test.each([
  ['an envelope', { ok: true, data: { access_token: ` ${TOKEN} ` } }, TOKEN],
  ['a bare grant', { access_token: TOKEN }, TOKEN],
  ['a failure', { success: false, data: { access_token: TOKEN } }, null],
  ['a short token', { access_token: 'a'.repeat(15) }, null],
  ['a token that breaks a header', { access_token: `${TOKEN}\nX-User-Id: ben` }, null],
  ['a text', TOKEN, null],
])('the token in %s', (_name, body, expected) => {
  expect(parseAccessToken(body)).toBe(expected);
});
