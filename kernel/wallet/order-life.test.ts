/*
 * Lays one change after another over a bare order and checks the step that `nextStep` gives, with
 * and without a look at the list.
 */
import { nextStep } from './order-life';

const order = { key: 'k', wish: 'a song', sent: { at: 0 } };
const [stopped, made] = [{ isStopped: true }, { came: 'j1' }];
const found = { isFound: true, isLast: false };
/**
 * Not found by a look late enough to count: only this ends an order that has no answer.
 */
const late = { isFound: false, isLast: true };

test.each([
  ['sent, and without an answer', {}, undefined, 'look'],
  ['not in the list yet', {}, { ...late, isLast: false }, 'look'],
  ['not in the list after the time that it takes', {}, late, 'over'],
  ['in the list', {}, found, 'made'],
  ['stopped, and never made', stopped, late, 'over'],
  ['made', made, undefined, 'rest'],
  ['stopped after it was made', { ...made, ...stopped }, undefined, 'cancel'],
  ['over', { ...stopped, isOver: true }, found, 'rest'],
] as const)('what comes next for an order that is %s', (_, more, look, step) => {
  expect(nextStep({ ...order, ...more }, look)).toBe(step);
});
