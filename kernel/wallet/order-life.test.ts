import { nextStep } from './order-life';

const order = { key: 'k', wish: 'a song', sent: { at: 0 } };
const [stopped, made] = [{ isStopped: true }, { came: 'j1' }];
const found = { found: 'j1', after: 0 };
const late = { found: null, after: 120_000 };

test.each([
  ['sent, and without an answer', {}, undefined, 'look'],
  ['not in the list yet', {}, { found: null, after: 119_999 }, 'look'],
  ['not in the list after the time that it takes', {}, late, 'over'],
  ['in the list', {}, found, 'made'],
  ['stopped, and in the list', stopped, found, 'cancel'],
  ['stopped, and something in the list may be it', stopped, { ...found, isDoubtful: true }, 'made'],
  ['stopped, and never made', stopped, late, 'over'],
  ['made', made, undefined, 'rest'],
  ['stopped after it was made', { ...made, ...stopped }, undefined, 'cancel'],
  ['over', { ...stopped, isOver: true }, found, 'rest'],
] as const)('what comes next for an order that is %s', (_, more, look, step) => {
  expect(nextStep({ ...order, ...more }, 120_000, look)).toBe(step);
});
