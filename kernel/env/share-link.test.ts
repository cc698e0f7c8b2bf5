/*
 * Checks when a share link points to the web site and when it opens the app instead. The tests
 * change webBaseUrl in place, which works because siteRoot reads it on each call.
 */
import { buildSettings } from './build-settings';
import { appShareLink, contentShareLink, shareLinkFor } from './share-link';

const built = buildSettings.webBaseUrl;
// The settings object is shared, so a changed site would otherwise leak into later tests.
afterEach(() => {
  buildSettings.webBaseUrl = built;
});

test.each([
  ['https://site.example/', 'https://site.example/explore?content=a%20b'],
  ['https://site.example/app', 'revididavu://explore?content=a%20b'],
  ['http://site.example', 'revididavu://explore?content=a%20b'],
])('with the site at %s a work is shared as %s', (site, link) => {
  buildSettings.webBaseUrl = site;
  expect(contentShareLink(' a b ')).toBe(link);
});

test('an id can name no other path', () => {
  buildSettings.webBaseUrl = 'https://site.example';
  expect(appShareLink('a/b')).toBe('https://site.example/market?app=a%2Fb');
  // Leading slashes are stripped, leaving a single one after the host.
  expect(shareLinkFor('//today')).toBe('https://site.example/today');
});

test('without an id there is no link', () => {
  expect([contentShareLink(' '), appShareLink(''), shareLinkFor(' / ')]).toEqual(['', '', '']);
});
