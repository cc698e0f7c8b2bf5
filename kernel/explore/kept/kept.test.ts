/*
 * Runs the kept lists of saved, hidden and blocked entries through their public functions, and
 * checks how withoutHidden filters by them. The steps within a test build on each other: each
 * expectation relies on what earlier calls left in the list, so their order matters.
 */
import { signInAs } from '@/testing/sign-in-as';
import {
  blockCreator,
  clearBlockedCreators,
  listBlockedCreators,
  unblockCreator,
} from './blocked-creators';
import {
  clearDiscoverHides,
  hideDiscoverItem,
  hideDiscoverItems,
  listDiscoverHides,
  restoreDiscoverItem,
} from './hidden-items';
import {
  dropSavedContent,
  isContentSaved,
  listSavedContent,
  restoreSavedContent,
  toggleSavedContent,
} from './saved-content';
import { withoutHidden } from './without-hidden';

const piece = (id: string) => ({ id, title: id });
const ids = (rows: readonly { id: string }[]) => rows.map(({ id }) => id);

test('a saved piece that was taken out goes back to its place', async () => {
  signInAs('saver');
  // A blank title is refused, so 'a' is not yet saved and the first toggle in the loop adds it
  // instead of taking it out.
  expect(await toggleSavedContent({ id: 'a', title: ' ' })).toBe(false);
  for (const id of ['a', 'b', 'c']) expect(await toggleSavedContent(piece(id))).toBe(true);
  // The id is trimmed before the search. Of three pieces 'b' is the middle one, hence the place 1.
  const { saved, gone } = await dropSavedContent(' b ');
  expect({ saved, at: gone?.at }).toEqual({ saved: false, at: 1 });
  expect(await isContentSaved('b')).toBe(false);
  expect(await dropSavedContent('b')).toEqual({ saved: false, gone: null });
  // The list changes between taking out and putting back, so restoring has to cope with a list
  // that is no longer the same.
  await toggleSavedContent(piece('d'));
  if (gone) expect(await restoreSavedContent(gone)).toBe(true);
  expect((await listSavedContent()).find(({ id }) => id === 'b')).toEqual(gone?.row);
  // The id alone decides: with another title it is still the saved 'b', and the toggle takes it
  // out.
  expect(await toggleSavedContent({ ...piece('b'), title: 'Other' })).toBe(false);
});

test('the list of saved pieces is bounded: what falls off its end is not saved', async () => {
  signInAs('collector');
  await toggleSavedContent(piece('first'));
  const { gone } = await dropSavedContent('first');
  // 121 pieces, p0 to p120, are one more than the 120 that fit, so the oldest, p0, drops out.
  for (let n = 0; n < 121; n += 1) await toggleSavedContent(piece(`p${n}`));
  expect(await listSavedContent()).toHaveLength(120);
  expect(await isContentSaved('p0')).toBe(false);
  // Place 120 lies just behind the last of a full list, so the piece would fall off at once, and
  // the answer is false.
  if (gone) expect(await restoreSavedContent({ ...gone, at: 120 })).toBe(false);
});

test('hidden again, a piece is the newest; an id that is too long is refused', async () => {
  signInAs('hider');
  // The entry with the empty id is skipped and not counted, which leaves three of four.
  expect(await hideDiscoverItems([piece('a'), piece('b'), { id: '' }, piece('c')])).toBe(3);
  expect(await hideDiscoverItem('a')).toEqual({ a: true, b: true, c: true });
  // 'a' was hidden again without a title, so the new entry replaced the old one, title included,
  // and moved to the front of this newest-first list.
  expect(await listDiscoverHides()).toEqual([{ id: 'a' }, piece('c'), piece('b')]);
  // 81 characters are one over the limit; the answer is the unchanged map, without the refused id.
  expect(await hideDiscoverItem('x'.repeat(81))).toEqual({ a: true, b: true, c: true });
  expect([await restoreDiscoverItem('b'), await restoreDiscoverItem('b')]).toEqual([true, false]);
  expect((await clearDiscoverHides()).cleared).toBe(2);
  expect(await listDiscoverHides()).toEqual([]);
});

test('a blocked creator has a name, and can be let back in', async () => {
  signInAs('blocker');
  expect(await blockCreator(' ', 'Mira')).toBe(false);
  // A blank name is no reason to refuse: the id takes its place, which is why 'mira' is listed
  // below as a name.
  expect(await blockCreator('mira', ' ')).toBe(true);
  expect(await blockCreator('leo', 'Leo')).toBe(true);
  expect((await listBlockedCreators()).map(({ name }) => name)).toEqual(['Leo', 'mira']);
  expect([await unblockCreator('leo'), await unblockCreator('leo')]).toEqual([true, false]);
  expect(await clearBlockedCreators()).toBe(true);
  expect(await listBlockedCreators()).toEqual([]);
});

test('a list loses what is hidden and all of blocked creators, and shows nothing before they are known', () => {
  const items = [{ ...piece('a'), author: 'mira' }, piece('b'), { ...piece('c'), author: 'leo' }];
  // One set holds ids of pieces and of creators: 'b' goes by its own id, 'a' by its author, and
  // 'c' stays.
  expect(ids(withoutHidden(items, new Set(['b', 'mira'])))).toEqual(['c']);
  // toBe asks for the very same array, so a list with nothing to hide keeps its identity.
  expect(withoutHidden(items, new Set())).toBe(items);
  expect(withoutHidden(items, null)).toEqual([]);
});
