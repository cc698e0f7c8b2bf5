/*
 * Checks the pure steps of the prompt lane: each takes a lane and returns the next, so a case can
 * start from any state without a screen. Removing a finished work from a text is checked here too.
 */
import { withoutWork } from './kept-prompt';
import { EMPTY_LANE, isOwnText, planted, sparkTapped, typed } from './prompt-lane';

/**
 * Shared by the tests below. That is possible because no step changes the lane it is given.
 */
const spark = sparkTapped(EMPTY_LANE, 'mood', 'Lo-fi rain');

test('an idea is taken back by a second tap, and a text that the user has made of it stays', () => {
  expect(spark).toMatchObject({ prompt: 'Lo-fi rain', sparkId: 'mood' });
  expect(sparkTapped(spark, 'mood', 'Lo-fi rain')).toMatchObject({ prompt: '', sparkId: null });
  const changed = typed(spark, 'Lo-fi rain at night');
  expect(changed.sparkId).toBeNull();
  // Blanks at the ends don't count as a change, so the idea keeps its id and the second tap
  // empties the field.
  expect(sparkTapped(typed(spark, 'Lo-fi rain '), 'mood', 'Lo-fi rain').prompt).toBe('');
  // `typed` has already dropped the id; it is put back by hand to reach the case where the id
  // matches but the text doesn't.
  expect(sparkTapped({ ...changed, sparkId: 'mood' }, 'mood', 'Lo-fi rain')).toMatchObject({
    prompt: 'Lo-fi rain at night',
    sparkId: null,
  });
});

test.each([
  ['nothing', EMPTY_LANE, false],
  ['blanks', typed(EMPTY_LANE, ' \n'), false],
  ['a planted text', planted(EMPTY_LANE, 'A fox'), false],
  ['the very text that is offered', typed(EMPTY_LANE, ' A cat'), false],
  ['a text of the user', typed(planted(EMPTY_LANE, 'A fox'), 'A fox in snow'), true],
])('another text replaces %s, unasked or not', (_, lane, asks) => {
  expect(isOwnText(lane, 'A cat')).toBe(asks);
});

test('what was typed after a run began stays', () => {
  // The trailing blank rules out a match by whole line, so the empty result comes from the split
  // parts.
  expect(withoutWork('A fox ', 'A fox')).toBe('');
  expect(withoutWork('A cat', 'A fox')).toBe('A cat');
});

test.each([
  ['is typed on', typed(spark, 'Lo-fi rain at night'), false],
  ['is emptied by hand', typed(spark, ''), true],
  ['is sent', planted(spark, ''), true],
  ['makes room for an idea', sparkTapped(spark, 'dawn', 'Harbor'), true],
])('a text that %s is another one, or not', (_, { writing }, isAnother) => {
  // The idea has number 1. Typing on keeps it, while emptying, sending or another idea moves it to
  // 2.
  expect(writing !== spark.writing).toBe(isAnother);
});
