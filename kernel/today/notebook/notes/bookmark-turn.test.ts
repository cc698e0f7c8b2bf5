/*
 * Sends turns of a chat through the bookmarking code into the real note store and reads the list
 * that results. It covers repeated questions, notes that exist already, and turns that must leave
 * nothing.
 */
import { bookmarkSuccessfulTurn, leaveOutQuestion } from './bookmark-turn';
import { noteRows, todayNotes } from './note-list';
import { appendTodayNote } from './note-store';

/**
 * The ids are the same in each call, so only the words can tell two questions apart.
 */
const ask = (text: string, reply = 'Take the train.') =>
  bookmarkSuccessfulTurn('chat', { id: 'c-1', text }, { id: 'c-2', text: reply });

const JOB = {
  threadId: 'create',
  userLineId: 'create_1',
  replyLineId: 'job_1',
  replyPreview: 'A drawing.',
};

beforeEach(async () => {
  todayNotes.subscribe(() => {});
  // The tests share one store, so notes of an earlier one would be merged with those of the next.
  await noteRows.change(() => []);
});

test('a question is noted once, with its answer, also where somebody has noted it already', async () => {
  const own = await appendTodayNote({ body: 'How to Oslo?', source: 'home-engine' });
  expect(await ask(' How to Oslo? ')).toBe('device');
  await ask('How to Oslo?');
  const conversation = { threadId: 'chat', userLineId: 'c-1', replyLineId: 'c-2' };
  expect(todayNotes.get()).toEqual([
    { ...own, conversation: { ...conversation, replyPreview: 'Take the train.' } },
  ]);
  await ask('x'.repeat(2500));
  expect(todayNotes.get()?.[0]?.body).toHaveLength(2000);
});

test.each([
  ['a question has its latest answer, also one noted by hand', { tag: 'Daily' }, 'A T-shirt.'],
  ['the note of a creation job goes on leading to it', { conversation: JOB }, 'A drawing.'],
])('%s', async (_, more, answer) => {
  await appendTodayNote({ body: 'What shall I wear?', ...more });
  await ask('What shall I wear?', 'A coat.');
  await ask('What shall I wear?', 'A T-shirt.');
  const answers = todayNotes.get()?.map(({ conversation }) => conversation?.replyPreview);
  expect(answers).toEqual([answer]);
});

test('a question that is left out leaves no note, the next one does', async () => {
  leaveOutQuestion('Secret? ');
  // The first is skipped by its mark, although that was set with a blank at the end; the second
  // because its answer is blank.
  expect([await ask('Secret?'), await ask('Hi?', ' ')]).toEqual(['skipped', 'skipped']);
  expect(todayNotes.get()).toEqual([]);
  // The first skipped turn has used up the mark.
  expect(await ask('Secret?')).toBe('device');
});
