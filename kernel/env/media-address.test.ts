/*
 * Pins down where addresses of media and of micro-app pages lead after hosts have changed. Both
 * tables pair an input with its expected place, covering relative paths, retired hosts, local
 * machines and addresses that must stay untouched.
 */
import { normalizeCreationMediaUrl, sanitizeRunUrl } from './media-address';

const MEDIA = 'https://cdn.orvanta.example';
const RUN = 'https://run.orvanta.example';
const APPS = 'https://apps.lumekit.example';

// A null in the second column means that the address stays as it is.
test.each([
  ['data:image/png;base64,AA', null],
  ['/run?tenant=a', null],
  ['https://pics.example/a.png?tenant=b', null],
  ['/apps/a/index.html', `${APPS}/apps/a/index.html`],
  ['/official/a.html', 'https://spec.lumekit.example/official/a.html'],
  ['/generated/a.png', `${MEDIA}/generated/a.png`],
  ['https://pics.example/generated/a.png?b=1#c', `${MEDIA}/generated/a.png?b=1#c`],
  ['http://127.0.0.1:9000/a.png', `${MEDIA}/a.png`],
  ['http://127.0.0.1:3000/a.png', null],
  ['https://CDN.orvanta.test/a.png', `${MEDIA}/a.png`],
  ['https://pub-x.objects.example/a.png', `${MEDIA}/a.png`],
  ['https://pics.example/a.png', null],
])('the medium %s is at %s, for good', (url, moved) => {
  const place = moved ?? url;
  expect(normalizeCreationMediaUrl(url)).toBe(place);
  // The result goes in a second time, since an address may be normalized again after it was
  // stored.
  expect(normalizeCreationMediaUrl(place)).toBe(place);
});

// Pages lose their fragment when moved off a port or local host, whereas the media above keep
// theirs. An address with a usual port and a public host is left whole.
test.each([
  [null, undefined],
  ['  ', undefined],
  ['/run/a', `${RUN}/run/a`],
  ['index?tenant=a', `${RUN}/index?tenant=a`],
  ['index.html', 'index.html'],
  ['https://cdn.orvanta.test/run/a', `${RUN}/run/a`],
  ['https://cdn.lumekit.example/apps/a', `${APPS}/apps/a`],
  ['https://pages.example:8443/a?b=1#c', `${RUN}/a?b=1`],
  ['http://192.168.1.5/a#c', `${RUN}/a`],
  ['https://pages.example/a?tenant=b#c', 'https://pages.example/a?tenant=b#c'],
])('the page %s is at %s', (url, place) => {
  expect(sanitizeRunUrl(url)).toBe(place);
});
