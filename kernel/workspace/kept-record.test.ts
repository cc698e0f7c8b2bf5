/*
 * Runs kept records, and the id set built on them, through changes, account switches, failing
 * devices and clearing. The tests compare three views that must agree: what a call returns, what
 * subscribers hear and what lies on the fake device. Most begin signed in as ana, and some switch
 * accounts without waiting, to catch work half done.
 */
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { clearSession } from '@/kernel/session/session-store';
import { subscribeKeepMiss } from '@/kernel/storage/keep-echo';
import { announceKvChange } from '@/kernel/storage/kv-change';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { createIdSetStore } from './id-set-store';
import { createKeptRecord } from './kept-record';

const NOTES = 'orvanta.today.notes';
const LIKES = 'orvanta.wonder.likes';
/**
 * A key that is not there reads as null, like a stored `null`.
 */
const stored = (key: string) => JSON.parse(device.values.get(key) ?? 'null');

const createNotes = () =>
  createKeptRecord<readonly string[]>({
    prefix: NOTES,
    empty: [],
    parse: (value) => (Array.isArray(value) ? value : null),
    // Guest notes come first, and the `Set` drops repeats, so joining the same guest copy a second
    // time changes nothing.
    merge: (account, guest) => [...new Set([...guest, ...account])],
  });

beforeAll(isSignedInSettled);
beforeEach(() => {
  signInAs('ana');
});

test('changes run one after the other on the newest value, and everybody hears', async () => {
  const notes = createNotes();
  const heard = jest.fn();
  notes.subscribe(heard);
  const add = (note: string) => notes.change((list) => [note, ...list]);
  // The second change is given the result of the first, `['a']`, although both were begun
  // together.
  expect(await Promise.all([add('a'), add('b')])).toEqual([['a'], ['b', 'a']]);
  // An updater that returns null calls the change off: nothing is written and no subscriber hears
  // of it.
  expect(await notes.change(() => null)).toBeNull();
  expect(heard.mock.calls).toEqual([[[]], [['a']], [['b', 'a']]]);
  expect(stored(`${NOTES}.u.ana`)).toEqual(['b', 'a']);
  expect(notes.get()).toEqual(['b', 'a']);
});

test('a change after a failed read writes nothing over what is stored, and the user is told', async () => {
  const told = jest.fn();
  subscribeKeepMiss(told);
  device.values.set(`${NOTES}.u.ana`, '["old"]');
  device.refuses = (operation) => operation === 'read';
  const notes = createNotes();
  // Had the failed read counted as an empty list, `["new"]` would have replaced the stored note.
  expect(await notes.change((list) => ['new', ...list])).toBeNull();
  expect(told).toHaveBeenCalledWith('entry');
  expect(stored(`${NOTES}.u.ana`)).toEqual(['old']);
  device.refuses = () => false;
  expect(await notes.change((list) => ['new', ...list])).toEqual(['new', 'old']);
});

test('work that began in one account never reaches another', async () => {
  device.values.set(`${NOTES}.u.ana`, '["hers"]').set(`${NOTES}.u.ben`, '["his"]');
  const notes = createNotes();
  const loading = notes.load();
  const changing = notes.change((list) => ['late', ...list]);
  signInAs('ben');
  // Neither call names an account, so after the switch the load gives the empty value and the
  // change gives null.
  expect(await Promise.all([loading, changing])).toEqual([[], null]);
  expect([stored(`${NOTES}.u.ana`), stored(`${NOTES}.u.ben`)]).toEqual([['hers'], ['his']]);
  expect(await notes.load()).toEqual(['his']);
});

test('a change that names its account is kept when somebody signs in or out at that very moment', async () => {
  clearSession();
  await settle();
  device.values.set(`${NOTES}.u.ana`, '["hers"]').set(`${NOTES}.guest`, '["left"]');
  const notes = createNotes();
  const add = (note: string, bucket: string) => notes.change((list) => [note, ...list], { bucket });
  // Both changes are still under way when ana signs in. They end up in her record, in front of the
  // older guest note, and the guest's notes stand before her own.
  const begun = [add('one', 'guest'), add('two', 'guest')];
  signInAs('ana');
  await Promise.all(begun);
  expect(stored(`${NOTES}.u.ana`)).toEqual(['two', 'one', 'left', 'hers']);
  const late = add('late', 'u.ana');
  signInAs('ben');
  await late;
  expect(stored(`${NOTES}.u.ana`)).toEqual(['late', 'two', 'one', 'left', 'hers']);
  // Ben gets nothing of all this, and no guest copy is left that could move to him later.
  expect([await notes.load(), device.values.has(`${NOTES}.guest`)]).toEqual([[], false]);
});

test('screens follow the account: emptied when it leaves, and a guest keeps the notes when signing in', async () => {
  device.values.set(`${NOTES}.u.ana`, '["hers"]');
  const notes = createNotes();
  await notes.load();
  const heard: (readonly string[])[] = [];
  notes.subscribe((list) => heard.push(list));
  clearSession();
  // Null means "not yet known": ana's notes are gone at once, and the guest's have not been read
  // yet.
  expect(notes.get()).toBeNull();
  await settle();
  await notes.change(() => ['guest']);
  signInAs('ana');
  // Before the device has answered, the guest's notes already stand in for the account's. Her own
  // are joined in once they are read.
  expect(notes.get()).toEqual(['guest']);
  await settle();
  expect(heard).toEqual([['hers'], [], [], ['guest'], ['guest', 'hers']]);
  expect(device.values.has(`${NOTES}.guest`)).toBe(false);
});

test('a change announced by another writer is read again', async () => {
  const notes = createNotes();
  await notes.change(() => ['old']);
  // Written past the record, so only the announcement below can tell it that its value is out of
  // date.
  device.values.set(`${NOTES}.u.ana`, '["new"]');
  const heard = jest.fn();
  notes.subscribe(heard);
  announceKvChange([`${NOTES}.u.ana`]);
  await jest.advanceTimersByTimeAsync(100);
  expect(heard).toHaveBeenLastCalledWith(['new']);
});

test('an account that looks again at what a guest left has it moved in', async () => {
  clearSession();
  const notes = createNotes();
  const leave = notes.subscribe(() => {});
  await notes.change(() => ['guest']);
  // With nobody subscribed during the sign-in, it is the next subscription that has to bring the
  // guest's notes over.
  leave();
  signInAs('ana');
  notes.subscribe(() => {});
  await settle();
  expect(stored(`${NOTES}.u.ana`)).toEqual(['guest']);
});

test('a device that fails to answer keeps no screen waiting, and is asked again', async () => {
  device.values.set(`${NOTES}.u.ana`, '["old"]');
  device.refuses = (operation) => operation === 'read';
  const notes = createNotes();
  const leave = notes.subscribe(() => {});
  await settle();
  // The empty value lets the screen go on, but it does not count as read: the next subscription
  // asks the device again.
  expect(notes.get()).toEqual([]);
  leave();
  device.refuses = () => false;
  notes.subscribe(() => {});
  await settle();
  expect(notes.get()).toEqual(['old']);
});

test('what is known is not taken for nothing when the device fails to answer', async () => {
  device.values.set(`${NOTES}.u.ana`, '["old"]');
  const notes = createNotes();
  await notes.load();
  device.refuses = (operation) => operation === 'read';
  expect(await notes.readNow()).toEqual(['old']);
});

test('clearing tells what went, and whether it may come back', async () => {
  const notes = createNotes();
  await notes.change(() => ['own']);
  device.values.set(`${NOTES}.guest`, '["left"]');
  device.refuses = (operation) => operation === 'remove';
  const cleared = await notes.clearIn();
  // The refused removal leaves both copies on the device, hence `session` and not `kept`. The
  // record still reads as empty for now.
  expect(cleared).toEqual({ landing: 'session', own: ['own'], waiting: ['left'] });
  expect(await notes.load()).toEqual([]);
});

test('a late change reaches the account in which it was begun, and no screen of another', async () => {
  const notes = createNotes();
  await notes.change(() => ['hers']);
  signInAs('ben');
  await notes.change(() => ['his']);
  // Naming the bucket lets the change reach ana's stored list while ben is signed in. What `get`
  // shows remains ben's.
  expect(await notes.change((list) => ['late', ...list], { bucket: 'u.ana' })).toEqual([
    'late',
    'hers',
  ]);
  expect([stored(`${NOTES}.u.ana`), stored(`${NOTES}.u.ben`)]).toEqual([['late', 'hers'], ['his']]);
  expect(notes.get()).toEqual(['his']);
  // What a guest began is the account's that has signed in since.
  await notes.change((list) => ['begun', ...list], { bucket: 'guest' });
  expect(stored(`${NOTES}.u.ben`)).toEqual(['begun', 'his']);
});

test("what earlier releases left becomes the guest's once, and nobody else's", async () => {
  const leave = () => device.values.set('old.notes', '["a"]').set('old.drafts', '["b","c"]');
  const create = () =>
    createKeptRecord<readonly string[]>({
      prefix: NOTES,
      empty: [],
      parse: (value) => (Array.isArray(value) ? value : null),
      former: ['old.notes', 'old.none', 'old.drafts'],
    });
  leave();
  // Ana is signed in here, and an account does not take over the former keys.
  expect(await create().load()).toEqual([]);
  clearSession();
  const notes = create();
  await notes.change((list) => list.slice(0, 2));
  // The two old lists join to a, b, c, and the change keeps the first two. The missing `old.none`
  // adds nothing, and the old keys are deleted.
  expect(Object.fromEntries(device.values)).toEqual({ [`${NOTES}.guest`]: '["a","b"]' });
  // A guest who has deleted everything has a copy too.
  await notes.change(() => []);
  leave();
  // A stored `[]` is content too, so the old keys that have turned up again are not adopted.
  expect(await create().load()).toEqual([]);
});

test('a set of ids keeps the newest 200 valid ones and tells only what happened elsewhere', async () => {
  const many = Array.from({ length: 200 }, (_, index) => `id${index}`);
  // The first three entries bring nothing new: ` id0 `, for one, is the same as `id0` once
  // trimmed.
  device.values.set(`${LIKES}.u.ana`, JSON.stringify([7, 'x'.repeat(81), ' id0 ', ...many]));
  const likes = createIdSetStore(LIKES);
  const heard = jest.fn();
  likes.subscribe(heard);

  expect(Object.keys(await likes.load())).toEqual(many);
  await likes.set('x'.repeat(81), true);
  await likes.set('  ', true);
  expect(device.tried).toEqual([]);
  await likes.set(' id1 ', true);
  await likes.set('new', true);
  // `id1` moves to the end, then `new` makes 201 and pushes out `id0`. That leaves `id2` to
  // `id199`, followed by these two.
  expect(stored(`${LIKES}.u.ana`)).toEqual([...many.slice(2), 'id1', 'new']);
  expect(await likes.set('new', false)).not.toHaveProperty('new');
  expect(heard).not.toHaveBeenCalled();

  device.values.set(`${LIKES}.guest`, '["id5","other"]');
  // 199 ids are left after `new` was taken out. The guest's `other` makes 200, and `id5` is in
  // both.
  expect(await likes.clearIn('u.ana')).toEqual({ landing: 'kept', ids: 200 });
  expect(device.values.size).toBe(0);
  // The store's own changes stayed silent, but clearing is told, once and with the empty set.
  expect(heard.mock.calls).toEqual([[{}]]);
});
