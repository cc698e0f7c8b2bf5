/*
 * Checks that touches keep the order of choice, that choosing one again removes it, and that a
 * prompt near the composer's limit takes no more.
 */
import { synthesizeAlchemyPrompt, toggleModifier } from './modifier-chips';

test('touches follow in the order in which they were chosen, as far as the composer can hold them', () => {
  const one = toggleModifier('A cat', [], 'zen-space');
  const two = toggleModifier('A cat', one, 'tyndall');
  expect(synthesizeAlchemyPrompt('A cat', two)).toMatch(/^A cat, ample .*, cinematic tyndall/);
  expect(toggleModifier('A cat', two, 'zen-space')).toEqual(['tyndall']);
  expect(toggleModifier('x'.repeat(1950), [], 'tyndall')).toEqual([]);
});
