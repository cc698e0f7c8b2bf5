import { generateHabitsHtml } from './habits-page';

test.each([
  ['on the same day', 1, { done: true, streak: 29 }],
  ['on the day after', 2, { done: false, streak: 30 }],
  ['two days later', 3, { done: false, streak: 0 }],
  ['after a flight to the west over midnight', 0, { done: true, streak: 29 }],
])('a streak of 30 days %s', (_, date, state) => {
  const page = generateHabitsHtml('app_habits', null, { locale: 'en' });
  const [script] = /function today[\s\S]*?(?=function draw)/.exec(page) ?? [];
  jest.setSystemTime(new Date(2026, 4, date, 12));
  const day = Date.UTC(2026, 4, 1) / 86_400_000;
  const stateOf = new Function('checkIns', `${script} return stateOf;`)({
    h1: { day, streak: 30 },
  });
  expect(stateOf({ id: 'h1' })).toEqual(state);
});
