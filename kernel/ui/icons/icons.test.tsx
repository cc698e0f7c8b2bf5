/*
 * Checks names without a glyph, the guard for names from outside, and the outlines that
 * `lineGlyph` builds.
 */
import { render, screen } from '@testing-library/react-native';
import { AppIcon } from './app-icon';
import { type AppIconName, FA_NAMES, isIconName } from './icon-names';
import { lineGlyph } from './line-glyphs';

async function drawing(name: string) {
  await render(<AppIcon name={name as AppIconName} />);
  return JSON.stringify(screen.toJSON());
}

test.each(['info', '', 'constructor'])(
  'the name "%s", which has no glyph, draws the compass',
  async (name) => {
    expect(await drawing(name)).toBe(await drawing('explore'));
  },
);

test('a name from outside counts only when it is in the vocabulary', () => {
  expect(['robot', 'send', 'toString', null].filter(isIconName)).toEqual(['robot']);
});

test('every icon has an outline, whatever shapes it is made of', () => {
  // A shape that lacks a number would leave one of these words in its path.
  const broken = Object.keys(FA_NAMES).filter((name) => /undefined|NaN/.test(lineGlyph(name)));
  expect(broken).toEqual([]);
  // The circle at 11, 11 with radius 8 starts at 11 - 8 = 3 and closes with arcs of 16 and -16.
  expect(lineGlyph('search')).toMatch(/^m21 21.*M0 0M3 11a8 8 0 0 1 16 0a8 8 0 0 1 -16 0$/);
});
