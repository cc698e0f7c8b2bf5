/*
 * Pins down how appearance mode, theme colour and opacity are resolved, with input that must be
 * tolerated: no system scheme, an unknown theme colour, a colour that can't be read.
 */
import { colorAlpha } from './color-alpha';
import { resolveColors, resolveIsDark } from './color-sets';

test.each([
  ['auto', 'light', false],
  ['auto', 'dark', true],
  ['auto', null, true],
  ['dark', 'light', true],
  ['light', 'dark', false],
] as const)('mode %s under a %s system is dark: %s', (mode, scheme, dark) => {
  expect(resolveIsDark(mode, scheme)).toBe(dark);
});

test('an unknown theme colour takes the default accent and leaves the base as it is', () => {
  expect(resolveColors(false, 'mauve')).toEqual(resolveColors(false, 'violet'));
});

// An alpha of 7 is cut to 1. Eight hex digits and a colour name come back unchanged.
test.each([
  ['#fff', 0.08, 'rgba(255,255,255,0.08)'],
  [' #7C8CFF ', 0.35, 'rgba(124,140,255,0.35)'],
  ['rgba(255, 255,255,0.08)', 0.5, 'rgba(255,255,255,0.5)'],
  ['#000000', 7, 'rgba(0,0,0,1)'],
  ['#000000', undefined, 'rgba(0,0,0,0)'],
  ['#12345678', 0.5, '#12345678'],
  ['transparent', 0.5, 'transparent'],
])('%s at %s is %s', (color, alpha, result) => {
  expect(colorAlpha(color, alpha)).toBe(result);
});
