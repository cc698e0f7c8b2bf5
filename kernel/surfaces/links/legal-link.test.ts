/*
 * Checks that the language is joined with "?" or "&" as the link needs, and that "zh" or an empty
 * link changes nothing.
 */
import { legalLinkIn } from './legal-link';

test.each([
  ['de', 'https://a.example/terms.html', 'https://a.example/terms.html?lang=de'],
  ['zh-Hant', 'https://a.example/?page=terms', 'https://a.example/?page=terms&lang=zh-Hant'],
  ['zh', 'https://a.example/terms.html', 'https://a.example/terms.html'],
  ['de', '', ''],
] as const)('in %s the page %s is %s', (locale, link, expected) => {
  expect(legalLinkIn(locale, link)).toBe(expected);
});
