/*
 * Plays several browser tabs in one process and checks that their changes to one kept record all
 * survive. Each tab loads its own copy of the modules, while `device.values` and the line of locks
 * are common to them. A change shows in its own tab at once, waits for the lock on its key, and is
 * then applied to what is stored by that time. The tests hold that lock, leave the tab, switch
 * accounts or refuse writes while a change is still waiting.
 */
import { createKeyLine } from '@/kernel/signals/key-line';
import { device } from '@/testing/fake-device';
import { tellAppState } from '@/testing/fake-foreground';
import { settle } from '@/testing/settle';

jest.mock('@/kernel/platform/one-tab', () => jest.requireActual('@/kernel/platform/one-tab.web'));
jest.mock('@/kernel/storage/kv-turn', () => jest.requireActual('@/kernel/storage/kv-turn.web'));

const PREFIX = 'orvanta.today.notes';
const KEY = `${PREFIX}.u.ana`;
const stored = (key = KEY) => JSON.parse(device.values.get(key) ?? 'null');

/**
 * Made anew for each test, because a turn taken by `sleepInTurn` never ends and would hold up the
 * tests after it.
 */
let locks = createKeyLine();

beforeEach(() => {
  locks = createKeyLine();
  const request = (name: string, work: () => Promise<unknown>) => locks(name, work);
  Object.defineProperty(navigator, 'locks', { configurable: true, value: { request } });
  window.addEventListener ??= () => undefined;
});

/** Another tab of the browser: it has a memory of its own, and shares what is stored. */
async function openTab(account: string | null = 'ana') {
  let tab = null as unknown as Awaited<ReturnType<typeof load>>;
  // The modules get a registry of their own here, and so their own state. That is why `load` calls
  // `require` inside this callback: imports at the top would give all tabs one memory.
  await jest.isolateModulesAsync(async () => {
    tab = await load();
  });
  if (account) tab.signInAs(account);
  tab.notes.subscribe(() => undefined);
  await tab.notes.load();
  return tab;
}

async function load() {
  const records: typeof import('./kept-record') = require('./kept-record');
  const turns: typeof import('@/kernel/storage/kv-turn') = require('@/kernel/storage/kv-turn');
  const {
    retryRefusedKv,
  }: typeof import('@/kernel/storage/kv-store') = require('@/kernel/storage/kv-store');
  const session: typeof import('@/kernel/session/session-settle') = require('@/kernel/session/session-settle');
  const accounts: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
  turns.followLeaving();
  await session.isSignedInSettled();
  const notes = records.createKeptRecord<readonly string[]>({
    prefix: PREFIX,
    empty: [],
    parse: (value) => (Array.isArray(value) ? value : null),
    // The guest's entries come first and the Set drops repeats: guest ["guest"] and account
    // ["hers"] give ["guest", "hers"].
    merge: (account, guest) => [...new Set([...guest, ...account])],
  });
  // Passes a function and not a finished list, so that the change can be applied again to what
  // another tab has stored meanwhile.
  const add = (note: string) => notes.change((list) => [...list, note]);
  return { notes, add, retryRefusedKv, signInAs: accounts.signInAs };
}

/** Another tab has its turn, and never ends it. */
function sleepInTurn(key = KEY): void {
  // The name has to be the one under which the store asks for its turn on this key, or nothing
  // would be held up.
  void locks(`orvanta.kv ${key}`, () => new Promise(() => undefined));
}

test('two tabs change a record at the same moment: each shows its change at once, and both stay', async () => {
  const [one, two] = [await openTab(), await openTab()];
  const changes = [one.add('a'), two.add('b'), two.add('c')];
  await settle();
  expect([one.notes.get(), two.notes.get()]).toEqual([['a'], ['b', 'c']]);
  await jest.advanceTimersByTimeAsync(200);
  expect(stored()).toEqual(['a', 'b', 'c']);
  // Each change answers with the list as its own turn left it, so "b" already finds the other
  // tab's "a", though its tab showed only ["b", "c"] before.
  expect(await Promise.all(changes)).toEqual([['a'], ['a', 'b'], ['a', 'b', 'c']]);
  expect(two.notes.get()).toEqual(['a', 'b', 'c']);
  // It was not there any more when the second tab had its turn.
  const remove = ({ notes }: typeof one) =>
    notes.change((list) => (list.includes('b') ? list.filter((note) => note !== 'b') : null));
  // The removal in `two` is asked for first. The later one finds no "b" in its turn, its function
  // gives null, and null is also the answer.
  const removals = [remove(two), remove(await openTab())];
  await jest.advanceTimersByTimeAsync(200);
  expect(await Promise.all(removals)).toEqual([['a', 'c'], null]);
  expect(stored()).toEqual(['a', 'c']);
});

test('a tab that is being left writes without its turn, also what is changed only then, and each change once', async () => {
  const tab = await openTab();
  sleepInTurn();
  const change = tab.add('a');
  await settle();
  expect(stored()).toBeNull();
  // Stands for a write by the tab that has the turn. The waiting "a" has to land on top of it, not
  // replace it.
  device.values.set(KEY, '["other"]');
  tellAppState('background');
  await settle();
  expect(stored()).toEqual(['other', 'a']);
  const last = tab.add('b');
  await settle();
  expect(stored()).toEqual(['other', 'a', 'b']);
  expect(await Promise.all([change, last])).toEqual([
    ['other', 'a'],
    ['other', 'a', 'b'],
  ]);
  tellAppState('active');
  // Long enough for a change that still waited to be written, as the next test allows 5 seconds
  // for that. A second "a" would show here.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(stored()).toEqual(['other', 'a', 'b']);
});

test('a tab that the browser has put to sleep in its turn holds up nobody for long', async () => {
  const tab = await openTab();
  sleepInTurn();
  void tab.add('a');
  await jest.advanceTimersByTimeAsync(5_000);
  expect(stored()).toEqual(['a']);
});

test('whoever signs in before a guest’s change has had its turn has it, once', async () => {
  const tab = await openTab(null);
  device.values.set(KEY, '["hers"]');
  // Only the guest's key is held up, so "guest" is not stored yet when the account signs in and
  // has to be carried over from memory.
  sleepInTurn(`${PREFIX}.guest`);
  void tab.add('guest');
  await settle();
  tab.signInAs('ana');
  expect(await tab.notes.load()).toEqual(['guest', 'hers']);
  // Once the wait for the guest's turn is over, the change must neither bring the guest's record
  // back nor add "guest" a second time.
  await jest.advanceTimersByTimeAsync(5_000);
  expect([stored(), stored(`${PREFIX}.guest`)]).toEqual([['guest', 'hers'], null]);
});

test('what is changed just before the account leaves stays with it', async () => {
  const tab = await openTab();
  sleepInTurn();
  void tab.add('hers');
  await settle();
  tab.signInAs('ben');
  // Set after the switch to ben, so the result shows that the late write goes to ana's key and
  // builds on what is there by then.
  device.values.set(KEY, '["other"]');
  await jest.advanceTimersByTimeAsync(5_000);
  expect([stored(), stored(`${PREFIX}.u.ben`)]).toEqual([['other', 'hers'], null]);
  expect(await tab.notes.load()).toEqual([]);
});

test('what the browser has no room for is in this tab, and what comes after it builds on it', async () => {
  const tab = await openTab();
  device.refuses = (operation) => operation === 'write';
  await tab.add('a');
  await jest.advanceTimersByTimeAsync(200);
  device.refuses = () => false;
  // "a" is only in memory by now and the turn is taken, so "b" has to build on the tab's own list.
  // Built on the empty device, it would answer ["b"].
  sleepInTurn();
  const second = tab.add('b');
  await settle();
  // Writes what waits for its turn as well.
  await tab.retryRefusedKv();
  const third = tab.add('c');
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await Promise.all([second, third])).toEqual([
    ['a', 'b'],
    ['a', 'b', 'c'],
  ]);
  expect(stored()).toEqual(['a', 'b', 'c']);
});

test('who asks what the device holds hears of other tabs and of this one', async () => {
  const [one, two] = [await openTab(), await openTab()];
  void one.add('a');
  void two.add('b');
  await settle();
  // Asked while both changes still wait. The answer has to include the "a" of the other tab, which
  // this tab's memory does not show yet.
  const seen = two.notes.readNow();
  await jest.advanceTimersByTimeAsync(200);
  expect(await seen).toEqual(['a', 'b']);
});
