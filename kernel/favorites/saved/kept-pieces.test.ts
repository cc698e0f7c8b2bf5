/*
 * Tests the order and the search of kept pieces as plain functions, then the restoring of all
 * hidden ones together with its Undo, which is pressed through the last toast.
 */
import { hideDiscoverItem, listDiscoverHides } from '@/kernel/explore/kept/hidden-items';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { textsNow } from '@/kernel/i18n/texts';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { restoreAllHidden } from './restore-hidden';
import { findPieces, keptPieces } from './use-kept-pieces';

const { detail: copy } = textsNow(EXPLORE_TEXTS);

test('the latest comes first, and a piece both saved and hidden counts as saved', () => {
  const saved = [
    { id: 'old', title: 'Old fox', savedAt: 1 },
    { id: 'new', title: 'Tram', meta: 'Music', hot: '41', savedAt: 2 },
  ];
  // Hidden records come in with the oldest first. "old" is saved too and drops out, and the
  // remaining a, b turn into b, a. The saved ones sort by savedAt, 2 before 1.
  const hidden = [{ id: 'a' }, { id: 'old' }, { id: 'b', title: 'Music box' }];
  const pieces = keptPieces(saved, hidden);
  const names = ({ saved: s, hidden: h }: typeof pieces) => [...s, ...h].map(({ id }) => id).join();
  expect(names(pieces)).toBe('new,old,b,a');
  // "music" finds "new" by its meta and "b" by its title, whatever the case of the letters.
  expect(names(findPieces(pieces, 'music'))).toBe('new,b');
});

test('hidden pieces that were brought back together are hidden again in their order', async () => {
  signInAs('ana');
  for (const id of ['a', 'b', 'c']) await hideDiscoverItem(id);
  const items = await listDiscoverHides();
  await restoreAllHidden(items, copy);
  expect(lastToast()?.message).toBe('Back in your feed: 3');
  expect(await listDiscoverHides()).toEqual([]);
  lastToast()?.action?.onPress();
  await settle();
  expect(lastToast()?.message).toBe('Hidden again: 3');
  expect(await listDiscoverHides()).toEqual(items);

  await restoreAllHidden(items, copy);
  const undo = lastToast()?.action;
  // The Undo belongs to ana's workspace. Pressed after ben has signed in, it must hide nothing for
  // him.
  signInAs('ben');
  undo?.onPress();
  await settle();
  expect(await listDiscoverHides()).toEqual([]);
});
