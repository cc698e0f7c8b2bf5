/*
 * Checks under which filter and tag a note appears, and which label a creation offers for its kind
 * and status.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import {
  creationPreviewLabel,
  filterTodayNotes,
  todayFilters,
  todayNoteAccent,
  todayNoteTag,
} from './note-look';

const note = (kind: 'ideas' | 'tasks', body: string) => ({ kind, title: '', body });
const NOTES = [note('ideas', 'Write a song'), note('ideas', 'Mow the lawn'), note('tasks', 'rap')];

test('only an idea is known by its words', () => {
  const chips = todayFilters(textsNow(TODAY_TEXTS), NOTES).map(({ id, count }) => `${id} ${count}`);
  expect(chips).toEqual(['all 3', 'music 1', 'ideas 1', 'tasks 1']);
  expect(filterTodayNotes(NOTES, 'ideas')).toEqual([NOTES[1]]);
  expect(todayNoteTag(textsNow(TODAY_TEXTS), 'tasks', 'rap')).toBe('To-dos');
  expect(todayNoteTag(textsNow(TODAY_TEXTS), null, 'rap')).toBe('Music');
  // `toString` is found on every plain object but is no kind, so it must get the colour of ideas
  // and not an inherited function.
  expect([todayNoteAccent('toString'), todayNoteAccent('')]).toEqual(['#A78BFA', '#A78BFA']);
});

// The status goes before the kind: the kind's own label appears once the work is completed.
test.each([
  ['music', 'running', 'In progress'],
  ['music', 'cancelled', 'Try again'],
  ['coding', 'completed', 'Run App'],
  ['reads', 'completed', 'View'],
] as const)('a work of the kind %s that is %s offers %j', (kind, status, label) => {
  expect(creationPreviewLabel(textsNow(TODAY_TEXTS), kind, status)).toBe(label);
});
