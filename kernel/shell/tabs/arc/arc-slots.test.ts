/*
 * Checks which shortcuts the arc menu offers, and in which order, when the server's order, a text
 * or a switch differs from the usual. The table sends its orders through the remote store; the
 * other tests pass theirs in.
 */
import { en } from '@/kernel/i18n/english/shared/index';
import { setRemoteArcOrder } from '@/kernel/nav/arc-order';
import { resolveArcSlots } from './arc-slots';

// In the third row the unknown name is dropped before Discover is added, which leaves two slots,
// and so none in the middle.
test.each([
  ['none', null, ['profile', 'vip', 'explore', 'works', 'settings'], 'explore'],
  ['one without Discover', ['apps', 'today'], ['apps', 'today', 'explore'], 'explore'],
  ['one with an unknown name', ['vip', 'casino'], ['vip', 'explore'], undefined],
  [
    'one that has Discover in the sixth place',
    ['vip', 'today', 'apps', 'works', 'search', 'explore', 'create'],
    ['vip', 'today', 'apps', 'works', 'search'],
    'apps',
  ],
  ['nothing known', ['casino'], ['profile', 'vip', 'explore', 'works', 'settings'], 'explore'],
])('an order from the server: %s', (_, order, actions, peak) => {
  setRemoteArcOrder(order);
  const slots = resolveArcSlots(en, true);
  expect(slots.map(({ action }) => action)).toEqual(actions);
  expect(slots.find((slot) => slot.peak)?.action).toBe(peak);
});

test('a shortcut without a text in the language is still named', () => {
  const copy = { ...en, shell: { ...en.shell, arcWorks: '' } };
  expect(resolveArcSlots(copy, true, ['works'])).toMatchObject([{ label: 'Works' }, {}]);
});

// Six wishes less two make four, so the last position stays empty.
test('a shortcut that the server switches off leaves its place to the next', () => {
  const wanted = ['vip', 'today', 'explore', 'works', 'search', 'apps'] as const;
  const slots = resolveArcSlots(en, true, wanted, { 'arc.today': false, 'arc.explore': false });
  expect(slots.map(({ action }) => action)).toEqual(['vip', 'works', 'search', 'apps']);
});
