import { setChannelOverride } from '@/kernel/env/app-channel';
import {
  allowedOriginPatterns,
  evaluateNavigation,
  isAllowedHostUrl,
  normalizeAllowedHosts,
} from './navigation-rule';

const HOSTS = ['apps.example'];

afterEach(() => setChannelOverride(null));

test.each([
  ['https://apps.example/x', true],
  [' https://Deep.APPS.example:8443/x ', true],
  ['http://localhost:4100/x', true],
  ['http://127.9.9.9/x', true],
  ['http://[::1]:80/', true],
  ['http://10.1.2.3/', true],
  ['http://172.31.0.1/', true],
  ['http://192.168.1.5:3000/', true],
  ['about:srcdoc', true],
  ['data:text/html,<p>', true],
  ['blob:null/1', true],
  ['blob:', true],
  ['apps.example/x', 'malformed-url'],
  ['https://me:secret@apps.example/', 'credentials-in-url'],
  ['https://apps.example@evil.test/', 'credentials-in-url'],
  ['https://apps.example.evil.test/', 'host-not-allowed'],
  ['https://evilapps.example/', 'host-not-allowed'],
  ['https://evil.test\\@apps.example/', 'host-not-allowed'],
  ['https://evil.test/?https://apps.example/', 'host-not-allowed'],
  ['https://evil.test#apps.example', 'host-not-allowed'],
  // Names that anybody can register.
  ['http://127.evil.test/', 'host-not-allowed'],
  ['http://10.0.0.1.evil.test/', 'host-not-allowed'],
  ['http://172.32.0.1/', 'host-not-allowed'],
  ['javascript:alert(1)', 'host-not-allowed'],
  ['file:///data/secret', 'host-not-allowed'],
  ['http://apps.example/x', 'insecure-scheme'],
  ['ftp://apps.example/x', 'insecure-scheme'],
])('going to %s: %s', (address, expected) => {
  const verdict = evaluateNavigation(address, HOSTS);
  expect(verdict.allowed || verdict.reason).toBe(expected);
});

test('developers may go anywhere on the web', () => {
  setChannelOverride('dev');
  expect(isAllowedHostUrl('http://evil.test/', [])).toBe(true);
  expect(isAllowedHostUrl('javascript:alert(1)', [])).toBe(false);
});

test('an entry of the list names one host, however it is written', () => {
  const entries = [
    ' Apps.Example ',
    'apps.example:8443',
    '*.example',
    'a@b.example',
    'x/y',
    '',
    '::1',
  ];
  expect(normalizeAllowedHosts(entries)).toEqual(['apps.example']);
  expect(allowedOriginPatterns(entries)).toEqual(['http://apps.example', 'https://apps.example']);
});
