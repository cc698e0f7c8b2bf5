/*
 * Checks that whatever names a page becomes a whole address on the right host, and that the listed
 * tricks end nowhere or on a host of the platform. The first table looks at
 * `sanitizeExternalRunUrl` alone. The second also asks `isAllowedHostUrl`, because the first
 * function passes a strange https host on unchanged and leaves the refusal to that rule.
 */
import { getAppEnv } from '@/kernel/env/app-env';
import { isAllowedHostUrl } from './navigation-rule';
import { sanitizeExternalRunUrl } from './run-page-url';

const RUN = 'https://run.orvanta.example';
const CDN = 'https://cdn.orvanta.example';

// A machine's own address or a port such as 8443 keeps its path and query on the run host but
// loses the hash, so "#z" is gone, while a moved run page keeps "#top".
test.each([
  [undefined, ''],
  ['  ', ''],
  ['/apps/0a/app_a/v1/index.html', 'https://apps.lumekit.example/apps/0a/app_a/v1/index.html'],
  [
    '/official/tools/x/v2/index.html',
    'https://spec.lumekit.example/official/tools/x/v2/index.html',
  ],
  ['/run/app_a?x=1', `${RUN}/run/app_a?x=1`],
  ['run?tenant=app_a', `${RUN}/run?tenant=app_a`],
  ['?tenant=app_a', `${RUN}/?tenant=app_a`],
  ['page.html', `${RUN}/page.html`],
  [`${CDN}/run/app_a?x=1#top`, `${RUN}/run/app_a?x=1#top`],
  ['http://cdn.orvanta.test/run?tenant=app_a', `${RUN}/run?tenant=app_a`],
  [`${CDN}/apps/x.html`, `${CDN}/apps/x.html`],
  ['https://cdn.lumekit.example/apps/x?v=1', 'https://apps.lumekit.example/apps/x?v=1'],
  ['http://192.168.1.5:3000/x?y=1#z', `${RUN}/x?y=1`],
  ['https://localhost/x', `${RUN}/x`],
  ['https://pages.example:8443/x?y=1', `${RUN}/x?y=1`],
  [' https://pages.example/x#y ', 'https://pages.example/x#y'],
])('the page at %s is loaded from %s', (address, expected) => {
  expect(sanitizeExternalRunUrl(address)).toBe(expected);
});

/** Addresses by which a link may try to run a page of its own with the bridge to the device. */
test.each([
  `data:text/html,<script>steal()</script><!--${CDN}/run-->`,
  `DATA:text/html,${CDN}/run`,
  `\u0001data:text/html,${CDN}/run`,
  `da\nta:text/html,${CDN}/run`,
  `javascript:steal('${CDN}/run')`,
  `blob:${CDN}/run/1`,
  'about:srcdoc',
  'file:///data/user/0/app/files/x.html',
  'intent://run/#Intent;end',
  `https://evil.test/?next=${CDN}/run`,
  `https://evil.test/${CDN}/run`,
  'https://cdn.orvanta.example.evil.test/run/app_a',
  'https://cdn.orvanta.example@evil.test/run/app_a',
  'https://evil.test\\@cdn.orvanta.example/run',
  'https:evil.test/run',
  'http://127.evil.test/run',
  'https://apps.lumekit.example/apps/@evil.test',
  '//evil.test/run/app_a',
  '/\\evil.test/run',
  '/apps/../../@evil.test',
  '@evil.test/run',
  '.evil.test/run',
])('nothing of a stranger is loaded for %j', (address) => {
  const url = sanitizeExternalRunUrl(address);
  const isLoaded = url !== '' && isAllowedHostUrl(url, getAppEnv().allowedRunHosts);
  // A refused address counts as "nowhere", so a case passes whether it is refused or moved. The
  // slash put before ".evil.test/run" matters here: joined without it, the text would become part
  // of the run host's name.
  const host = isLoaded ? new URL(url).host : 'nowhere';
  expect(['nowhere', 'run.orvanta.example', 'apps.lumekit.example']).toContain(host);
});
