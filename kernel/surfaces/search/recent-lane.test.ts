/*
 * Plays through the life of the inbox search lane, from remembering to clearing and taking back,
 * and compares the lists that come out. What varies is the signed-in account and the fake device:
 * terms lie under a key for each account, and `signInAs` or `clearSession` changes which one the
 * lane works on. Every test starts as ana, so what is remembered before a switch belongs to her.
 */
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import {
  clearAllSearchLanes,
  clearSearchLanesIn,
  inboxSearchLane,
  subscribeSearchLanes,
} from './lanes';

const KEY = 'orvanta.inbox.recent-search';

async function remember(...terms: string[]) {
  for (const term of terms) await inboxSearchLane.remember(term);
}

beforeEach(() => signInAs('ana'));

test('the latest term is first, once in whatever case, and eight stay', async () => {
  // The 41 letters and the blank are dropped, and "Cats" replaces "cats" at the front.
  await remember('cats', 'a', 'b', 'Cats', 'x'.repeat(41), ' ');
  expect(await inboxSearchLane.load()).toEqual(['Cats', 'b', 'a']);
  // Six more terms on top of three make nine, so the oldest, "a", falls off the end.
  await remember('c', 'd', 'e', 'f', 'g', 'x'.repeat(40));
  expect(await inboxSearchLane.load()).toEqual([
    'x'.repeat(40),
    'g',
    'f',
    'e',
    'd',
    'c',
    'Cats',
    'b',
  ]);
  expect(await inboxSearchLane.forget('CATS')).not.toContain('Cats');
});

test('what the device holds is read by the same rules', async () => {
  // 7 is no string, the blank trims to nothing and "dog" repeats "Dog", so one term is left.
  device.values.set(`${KEY}.u.ben`, '[7," ","Dog","dog"]');
  signInAs('ben');
  expect(await inboxSearchLane.load()).toEqual(['Dog']);
});

test('a clearing can be taken back, behind what was searched for since', async () => {
  await remember('old', 'shared');
  expect(await inboxSearchLane.clear()).toEqual({ landing: 'kept', terms: [] });
  await remember('new', 'Shared');
  expect(await inboxSearchLane.restore(['shared', 'old'])).toEqual({
    landing: 'kept',
    terms: ['Shared', 'new', 'old'],
  });
});

test("an account's clearing takes what a guest left, and neither comes back", async () => {
  await remember('of ana');
  clearSession();
  await remember('of a guest');
  signInAs('ana');
  await inboxSearchLane.clear();
  expect(await inboxSearchLane.load()).toEqual([]);
  expect([...device.values.keys()].filter((key) => key.startsWith(KEY))).toEqual([]);
});

test('all lanes at once: what a refusing device may bring back is counted apart', async () => {
  await remember('one', 'two');
  device.refuses = (operation) => operation === 'remove';
  expect(await clearAllSearchLanes()).toEqual({ cleared: 0, missed: 0, returning: 2 });
  expect(await inboxSearchLane.load()).toEqual([]);
});

test('a clearing takes nothing of the account that comes meanwhile', async () => {
  device.values.set(`${KEY}.u.ben`, '["his"]');
  await remember('hers');
  // Deliberately not awaited yet: ben has to sign in while the clearing is still under way.
  const clearing = clearAllSearchLanes();
  signInAs('ben');
  expect(await clearing).toMatchObject({ cleared: 0 });
  expect(await inboxSearchLane.load()).toEqual(['his']);
});

test("another account's lanes are cleared without a word to the screens", async () => {
  device.values.set(`${KEY}.u.ben`, '["his"]');
  await remember('hers');
  const heard = jest.fn();
  const leave = subscribeSearchLanes(heard);
  await settle();
  expect(heard).not.toHaveBeenCalled();
  expect(await clearSearchLanesIn('u.ben')).toEqual({ cleared: 1, returning: 0 });
  expect(heard).not.toHaveBeenCalled();
  // Shows that the listener was attached all along, so the silence before counts for something.
  await remember('more');
  expect(heard).toHaveBeenCalledTimes(1);
  leave();
});
