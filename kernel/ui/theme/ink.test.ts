/*
 * Checks that coloured words stay readable for each theme colour in both modes. A case resolves
 * the colours, takes the accent and danger inks, and measures them against the grounds they stand
 * on. The measure turns two colours into channels, then into luminance, then into a ratio.
 */
import { resolveColors } from './color-sets';
import { accentInk, DANGER_FILL, dangerInk } from './ink';
import { THEME_COLOR_IDS } from './theme-accents';

/** WCAG's measure, from 1 to 21; small words need 4.5. */
function contrast(one: string, other: string, tint = one, strength = 0): number {
  // The tint is mixed into the ground first: at strength 0.22 a channel is 78 percent ground and
  // 22 percent tint. At 0 the ground stays as it is.
  const ground = channels(other).map((value, at) => {
    return value * (1 - strength) + (channels(tint)[at] ?? 0) * strength;
  });
  // Sorting puts the lighter one on top of the fraction, so white on black gives 1.05 / 0.05 = 21
  // either way round.
  const [dark = 0, light = 0] = [luminance(channels(one)), luminance(ground)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

function channels(color: string): number[] {
  if (!color.startsWith('#')) return (color.match(/\d+/g) ?? []).map(Number);
  return [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
}

function luminance(color: number[]): number {
  const [red = 0, green = 0, blue = 0] = color.map((value) => {
    const part = value / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

const MODES = [
  { mode: 'dark', isDark: true },
  { mode: 'light', isDark: false },
];

test.each(THEME_COLOR_IDS.flatMap((id) => MODES.map((mode) => ({ id, ...mode }))))(
  '$id can be read in $mode mode',
  ({ id, isDark }) => {
    const colors = resolveColors(isDark, id);
    const { bg, surface, surfaceMuted, accent, accentSoft } = colors;
    const ink = accentInk(colors, isDark);
    const red = dangerInk(colors, isDark);
    const pairs = {
      label: contrast('#FFFFFF', accentSoft),
      deleting: contrast('#FFFFFF', DANGER_FILL),
      link: Math.min(...[bg, surface, surfaceMuted].map((ground) => contrast(ink, ground))),
      error: Math.min(...[bg, surface, surfaceMuted].map((ground) => contrast(red, ground))),
      // A chosen filter stands on a tint of its own colour.
      chosen: Math.min(...[bg, surface].map((ground) => contrast(ink, ground, accent, 0.22))),
    };
    // Pairs that fall short keep their names and ratios, so a failure shows which one and by how
    // much.
    expect(Object.entries(pairs).filter(([, value]) => value < 4.5)).toEqual([]);
  },
);

test('a violet that is too dark for words is lightened where it is chosen', () => {
  const accent = '#8B7CFF';
  const { surface } = resolveColors(true, 'violet');
  const ink = accentInk({ accent, accentSoft: accent }, true);
  expect(contrast(ink, surface, accent, 0.16)).toBeGreaterThanOrEqual(4.5);
});
