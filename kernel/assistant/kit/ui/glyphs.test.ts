/*
 * Compares glyphs by identity: `glyphFor` hands out the stored arrays themselves, and one shared
 * array for all unknown names, so `toBe` suffices.
 */
import { glyphFor } from './glyphs';

test('an icon is found by any writing of its name or another name of it, and nothing else is', () => {
  const plane = glyphFor('plane');
  expect(glyphFor(' SEND ')).toBe(plane);
  expect(glyphFor('chevronLeft')).toBe(glyphFor('back'));
  const unknown = glyphFor('no such icon');
  expect(unknown).not.toBe(plane);
  // What every object has is no icon.
  expect(glyphFor('constructor')).toBe(unknown);
});
