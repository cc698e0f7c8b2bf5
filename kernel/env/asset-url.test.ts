/*
 * Checks where old, local and relative file addresses lead today, which hosts count as this
 * machine, and how storage paths are built. The MD5 shard is compared with Node's own digest, and
 * the path tests then use hashPrefix2 for their expected values.
 */
import { createHash } from 'node:crypto';
import { normalizeR2CdnUrl, sanitizeLoopbackToProd } from './asset-url';
import { anonymizeUserKey, buildAppSafePath, buildUserAppPath, isLumekitCdnUrl } from './cdn-paths';
import { isLoopbackHost, isLoopbackUrl, isNumericOrLoopbackHost } from './loopback';
import { hashPrefix2 } from './md5-prefix';

const CDN = 'https://cdn.orvanta.example';

// Port 9000 on localhost is a retired local server, so it moves to the CDN. Port 4100 is not, so
// it keeps its address and plain http, unless the path holds "/generated/".
test.each([
  [' /a.png ', `${CDN}/a.png`],
  ['http://cdn.orvanta.test/a.png', `${CDN}/a.png`],
  ['https://pub-cdn.objects.example/a.png', `${CDN}/a.png`],
  ['https://pub-9f.objects.example/a.png', `${CDN}/a.png`],
  ['https://cdn.lumekit.example/apps/x/icon.svg', 'https://apps.lumekit.example/apps/x/icon.svg'],
  ['http://pictures.example/a.png', 'https://pictures.example/a.png'],
  ['http://localhost:9000/a.png', `${CDN}/a.png`],
  ['http://127.0.0.1:4100/a.png', 'http://127.0.0.1:4100/a.png'],
  ['http://127.0.0.1:4100/static/generated/a.png', `${CDN}/static/generated/a.png`],
  ['  ', undefined],
  [null, undefined],
])('the picture at %s is served at %s', (url, expected) => {
  expect(normalizeR2CdnUrl(url)).toBe(expected);
});

// The base loses its trailing slash, so no double slash arises. A host that only begins with
// "localhost" is left alone.
test.each([
  ['/a?b=1', 'https://api.example/a?b=1'],
  ['http://localhost:8221/a?b=1#c', 'https://api.example/a?b=1#c'],
  ['http://10.0.2.2:8221/a', 'https://api.example/a'],
  ['https://localhost.example/a', 'https://localhost.example/a'],
  [undefined, ''],
])('the file at %s is at %s', (url, expected) => {
  expect(sanitizeLoopbackToProd(url, 'https://api.example/')).toBe(expected);
});

test('which hosts and addresses are this machine', () => {
  expect(['[::1]', ' LOCALHOST ', '127.8.8.8'].every(isLoopbackHost)).toBe(true);
  expect(isLoopbackUrl('http://localhost.example/')).toBe(false);
  expect(isNumericOrLoopbackHost('192.168.1.5')).toBe(true);
  expect(isNumericOrLoopbackHost('192.168.1.5:80')).toBe(false);
});

test('the shard of a path is the start of the MD5 digest', () => {
  // Lengths around the block limits: 55 bytes plus 9 of padding fill one block of 64, while 56
  // need a second; 119 and 120 do the same one block later.
  for (const length of [0, 1, 55, 56, 63, 64, 65, 119, 120, 300]) {
    const text = 'app_'.repeat(75).slice(0, length);
    // Capitals and outer blanks must not change the shard.
    expect(hashPrefix2(` ${text.toUpperCase()} `)).toBe(
      createHash('md5').update(text).digest('hex').slice(0, 2),
    );
  }
});

test('paths of files name no user', () => {
  const owner = anonymizeUserKey('Ana@Example.com ');
  expect(owner).toMatch(/^u_[0-9a-f]{8}$/);
  expect(anonymizeUserKey('guest')).toBe('guest');
  const shard = hashPrefix2('App_1');
  // The other spelling of the address above has to give the same owner.
  expect(buildUserAppPath('ana@example.com', 'App_1', 2)).toBe(
    `users/${shard}/${owner}/App_1/v2/index.html`,
  );
  // Without a user or an app id, "guest" serves as owner and shard source, and the app's segment
  // stays empty.
  expect(buildUserAppPath(null, ' ')).toBe(`users/${hashPrefix2('guest')}/guest//v1/index.html`);
  expect(buildAppSafePath('App_1', 3)).toBe(`apps/${shard}/App_1/v3/index.html`);
  // A version given as text leads to "latest", even when it looks like a number.
  expect(buildAppSafePath('App_1', '3')).toBe(`apps/${shard}/App_1/latest/index.html`);
});

// Only hosts below the domain count, not the bare domain or a name that merely ends the same way.
test.each([
  ['https://APPS.lumekit.example/x', true],
  ['https://lumekit.example/x', false],
  ['https://notlumekit.example/x', false],
  ['/x', false],
])('%s is in a bucket: %s', (url, expected) => {
  expect(isLumekitCdnUrl(url)).toBe(expected);
});
