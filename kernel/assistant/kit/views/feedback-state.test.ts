/*
 * Checks the pure functions behind the feedback form: a late draft fills what is untouched, yields
 * to what the user typed or chose, and gives way to a newer draft.
 */
import { startFeedback, takeLateStart } from './feedback-state';

const NOTHING = { text: '', category: undefined };
const LATE = { text: 'kept', category: 'issue' };

test.each([
  ['fills a form that nobody has touched', {}, { text: 'kept', category: 'issue' }],
  ['never replaces what was typed', { text: 'typed' }, { text: 'typed', category: 'issue' }],
  ['nor the topic that was chosen', { category: 'other' }, { text: 'kept', category: 'other' }],
])('a draft that comes late %s', (_, touched, expected) => {
  // NOTHING has no topic, so the form starts on 'idea'. That still counts as untouched, and
  // 'issue' replaces it unless the spread has set 'other'.
  const form = { ...startFeedback(NOTHING, 'idea'), ...touched };
  expect(takeLateStart(form, LATE, 'idea')).toMatchObject(expected);
});

test('a second draft replaces the first, and an emptied one the text but not the topic', () => {
  const form = takeLateStart(
    startFeedback(LATE, 'idea'),
    { text: 'newer', category: 'idea' },
    'idea',
  );
  expect(form).toMatchObject({ text: 'newer', category: 'idea' });
  // The text still equals the last draft, so the empty one replaces it; an undefined category
  // never replaces a topic.
  expect(takeLateStart(form, NOTHING, 'idea')).toMatchObject({ text: '', category: 'idea' });
});
