/*
 * Checks which tiers get a label and how a balance chip is read aloud.
 */
import { en } from '@/kernel/i18n/english/shared/index';
import { computeChipReading, heldTierLabel } from './chip-readings';

test.each([
  ['pro', 'live', 'PRO'],
  ['pro', 'ready', null],
  ['free', 'live', null],
])('the tier %s from a %s source is held as %s', (tier, source, label) => {
  expect(heldTierLabel(tier, source, en)).toBe(label);
});

// Without balance or note, the role stands alone, with no comma before it.
test.each([
  ['1,250', null, '1,250 credits, Top up'],
  [null, 'Syncing', 'Syncing, Top up'],
  [null, null, 'Top up'],
])('a balance of %s with the note %s reads "%s"', (balance, note, reading) => {
  expect(computeChipReading(balance, 'credits', 'Top up', note)).toBe(reading);
});
