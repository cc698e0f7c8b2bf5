/*
 * Checks how shared lists are kept in memory and on the device, when they are asked for again, and
 * what happens to an answer that arrives after the language, the account or the rows have changed.
 * Reads stay open until the test answers them, so a change can be placed between a request and its
 * answer. Three ids stand for the cases: 'songs' is kept on the device, 'hits' is not, and 'mine'
 * belongs to the account.
 */
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import type { Result } from '@/kernel/net/result';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { clearSession } from './session-store';
import { createSharedList } from './shared-list';

type Answer = Result<readonly string[]>;

const FAILED: Answer = { ok: false, failure: { reason: 'offline', status: 0, error: 'network' } };
const told = (...value: string[]): Answer => ({ ok: true, value });

/** The lists of an app that has just started, whose reads the test answers in their order. */
function start() {
  const asked: string[] = [];
  // Open reads wait here in the order they were made, and answer() resolves the oldest.
  const answers: ((answer: Answer) => void)[] = [];
  const lists = createSharedList<string>({
    key: 'lists',
    first: ['songs'],
    freshMs: 1000,
    isOwn: (id) => id === 'mine',
    isKept: (id) => id !== 'hits',
    parse: (stored) => (Array.isArray(stored) ? stored : null),
    read(id) {
      asked.push(id);
      return new Promise((resolve) => answers.push(resolve));
    },
  });
  return {
    ...lists,
    asked,
    async answer(answer: Answer) {
      answers.shift()?.(answer);
      await settle();
    },
  };
}

afterEach(() => setActiveLocale('en'));

test('a list is there at the next start, in its language, and is asked for once by all', async () => {
  const before = start();
  before.put('songs', ['Harbour']);
  before.put('hits', ['Harbour']);
  before.put('mine', ['Diary']);
  await settle();
  // The key is made of the list's key, the id and the language. 'hits' is missing because isKept
  // turns it down, 'mine' because it belongs to an account.
  expect([...device.values.keys()]).toEqual(['lists:songs:en']);

  const lists = start();
  expect(lists.get('films')).toBeNull();
  await settle();
  expect(lists.get('songs')).toEqual(['Harbour']);
  const loads = [lists.load('songs'), lists.load('songs')];
  await settle();
  await lists.answer(told('Kite'));
  expect(await Promise.all(loads)).toEqual([told('Kite'), told('Kite')]);
  expect(await lists.load('songs')).toEqual(told('Kite'));
  expect(lists.asked).toEqual(['songs']);

  // Force gets past the answer that is still fresh. The language changes before the reply, so the
  // English rows must not turn up under 'de'.
  const late = lists.load('songs', { force: true });
  setActiveLocale('de');
  expect(lists.get('songs')).toBeNull();
  await lists.answer(told('Kite'));
  expect(await late).toMatchObject({ failure: { reason: 'cancelled' } });
  expect(await lists.restore('songs')).toBeNull();
});

test.each([
  ['nothing', told(), told('Harbour')],
  ['a failure', FAILED, FAILED],
])('%s never replaces something, and is no answer to rest on', async (_, answer, result) => {
  const lists = start();
  lists.put('songs', ['Harbour']);
  lists.put('songs', []);
  const load = lists.load('songs', { force: true });
  await lists.answer(answer);
  expect(await load).toEqual(result);
  expect(lists.get('songs')).toEqual(['Harbour']);
  // Exactly freshMs later the list counts as stale, so a load without force asks again: two reads
  // with the forced one.
  jest.advanceTimersByTime(1000);
  void lists.load('songs');
  await settle();
  expect(lists.asked).toHaveLength(2);
});

test('a clock that is set back makes no list fresh for ever', async () => {
  const lists = start();
  lists.put('songs', ['Harbour']);
  // One day back makes the age minus 86,400,000 ms. A plain test for less than 1000 ms would call
  // that fresh until the clock had caught up.
  jest.setSystemTime(Date.now() - 86_400_000);
  void lists.load('songs');
  await settle();
  expect(lists.asked).toEqual(['songs']);
});

test('what an account has of its own goes with it, and may be nothing', async () => {
  const lists = start();
  const heard = jest.fn();
  lists.of('mine').subscribe(heard);
  expect(await lists.load('mine')).toMatchObject({ failure: { reason: 'signed-out' } });
  signInAs('ana');
  const hers = lists.load('mine');
  await settle();
  await lists.answer(told('Diary'));
  expect([await hers, lists.get('mine')]).toEqual([told('Diary'), ['Diary']]);
  const late = lists.load('mine', { force: true });
  await settle();
  // Ana's forced read is still open here; its answer must be cancelled and not land in ben's list.
  signInAs('ben');
  expect(heard).toHaveBeenLastCalledWith(null);
  await lists.answer(told('Diary', 'Budget'));
  expect(await late).toMatchObject({ failure: { reason: 'cancelled' } });
  const his = lists.load('mine');
  await settle();
  await lists.answer(told());
  // For a list of the account an empty answer is a real one, so it reads as [] and not as null.
  expect([await his, lists.get('mine')]).toEqual([told(), []]);
  clearSession();
  expect(lists.get('mine')).toBeNull();
});

test('what was confirmed while a list was read is not undone by its answer', async () => {
  const lists = start();
  const load = lists.load('songs');
  await settle();
  // The change is applied to the answer of the open read as well, so 'Kite' is filtered out
  // although the server still sends it.
  lists.change((rows, id) => (id === 'songs' ? rows.filter((row) => row !== 'Kite') : rows));
  await lists.answer(told('Harbour', 'Kite'));
  expect(await load).toEqual(told('Harbour'));
  await settle();
  expect(device.values.get('lists:songs:en')).toBe('["Harbour"]');
  // Returning null leaves the rows as they are but ends their freshness, so the next load asks a
  // second time.
  lists.change(() => null);
  expect(lists.get('songs')).toEqual(['Harbour']);
  void lists.load('songs');
  await settle();
  expect(lists.asked).toHaveLength(2);
});
