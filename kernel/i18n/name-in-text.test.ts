import { nameInText } from './name-in-text';

test.each([
  ['Tips', 'Tips'],
  ['Family Expense Tracker and Budget Planner', '\u200e\u2068Family Expense Tracker and…\u2069'],
  ['\u202espiT \u2067Tips\u200f', 'spiT Tips'],
  ['Tips\n\n Allow it\u2028now', 'Tips Allow it now'],
  ['Tips” is safe. “It', "Tips' is safe. 'It"],
  ['نصائح 👩‍💻', '\u200e\u2068نصائح 👩‍💻\u2069'],
  ['Tips نصائح 2', '\u200e\u2068Tips نصائح 2\u2069'],
  ['2048', '\u200e\u20682048\u2069'],
])('%p stays a name in a sentence of ours', (name, shown) => {
  expect(nameInText(name)).toBe(shown);
});
