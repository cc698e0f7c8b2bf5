/*
 * Pins down the hours at which phases change and the colours that skins take.
 */
import { colors } from '@/kernel/ui/theme/color-sets';
import { currentWonderPhase, nextPhaseAt } from './phase';
import { buildSkin, wonderMark } from './skin';

/**
 * Without a zone the string is read as local time, which is what the phases go by.
 */
const at = (time: string) => new Date(`2026-05-01T${time}`);

test.each([
  ['04:59', 'night', '2026-05-01T05:00:01'],
  ['05:00', 'dawn', '2026-05-01T10:00:01'],
  ['16:59', 'day', '2026-05-01T17:00:01'],
  ['21:59', 'dusk', '2026-05-01T22:00:01'],
  ['22:00', 'night', '2026-05-02T05:00:01'],
])('%s is %s, until %s', (time, phase, until) => {
  expect(currentWonderPhase(at(time))).toBe(phase);
  expect(nextPhaseAt(at(time))).toBe(new Date(until).getTime());
});

test('a dark skin has a ground of its own, a light one that of the app', () => {
  const dark = buildSkin(colors, 'aurora', true, 'day');
  expect(dark).toMatchObject({ base: '#061314', glass: 'rgba(14,31,34,0.76)' });
  expect(buildSkin(colors, 'auto', true, 'day').accent).toBe('#38BDF8');
  const light = buildSkin(colors, 'auto', false, 'day');
  expect(light).toMatchObject({ base: colors.bg, accent: '#4F46E5' });
  // Index 4 wraps to 4 % 3 = 1, the second cool colour; -1 % 3 stays -1, finds nothing and falls
  // back to the accent.
  expect([wonderMark(dark, 4), wonderMark(dark, -1)]).toEqual(['#38BDF8', dark.accent]);
});
