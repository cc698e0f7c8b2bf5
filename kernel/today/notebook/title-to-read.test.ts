/*
 * Checks that a title cut from the text is shown up to a whole word with “…”, while a given title
 * stays as it is, for notes and to-dos alike.
 */
import { newNote } from './notes/note-record';
import { taskWords } from './tasks/task-record';
import { titleToRead } from './title-to-read';

// “Buy” begins the text too, but is not where a cut would end, so it counts as given.
test.each([
  ['Buy candles and apples for Sunday', '', 'Buy candles and…'],
  ['Buy candles and a cake', '', 'Buy candles and a…'],
  ['Buy candles', '', 'Buy candles'],
  ['我们明天要去超市买菜，然后回家做饭给大家吃', '', '我们明天要去超市买菜…'],
  ['Buy candles and apples for Sunday', 'Buy', 'Buy'],
  ['Buy candles and apples for Sunday', 'Sunday', 'Sunday'],
])('%p with the title %p is headed %p', (body, given, title) => {
  const note = newNote({ body, title: given });
  expect(note && titleToRead(note)).toBe(title);
  const task = taskWords(given, body);
  expect(task && titleToRead(task)).toBe(title);
});

test('so is a title that the workspace has cut', () => {
  const body =
    'Take the earlier tram, since it will rain from four and the umbrella is still at the office';
  // The 80 letters end exactly after “at”, so no word is dropped.
  expect(titleToRead({ title: body.slice(0, 80).trim(), body })).toBe(
    'Take the earlier tram, since it will rain from four and the umbrella is still at…',
  );
});
