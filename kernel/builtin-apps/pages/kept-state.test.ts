/*
 * Runs the kept-state script in a fake page whose storage calls end at a fake account. One
 * openList plays one visit and records what was drawn. The object from openAccount is both the
 * responder's memory and the tests' handle on it: writing to it plays another device or a
 * returning network. The account must stand before the page opens, since the script asks for the
 * stored value as soon as it runs.
 */
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { KEPT_STATE_SCRIPT } from './kept-state-script';

const PATH = '/api/v1/mobile/app-storage';

interface Kept {
  readonly value: string[];
  readonly opening: Promise<boolean>;
  change(step: (list: string[]) => string[]): Promise<boolean>;
}

/** A page with a list, in the app. */
function openList(appId: string) {
  const page = openPage(appId);
  const drawn: string[][] = [];
  const storage = {
    get: (payload: object) => page.ask('system.storage.get', payload),
    set: (payload: object) => page.ask('system.storage.set', payload),
  };
  // Has to come before the script runs: it looks for the app's storage once, at its start, and
  // would otherwise stay with localStorage.
  Object.assign(page.window, { vokt: { system: { storage } } });
  // The parameter shadows the global window, so each page hears only its own events and several
  // can be open in one test.
  const kept: Kept = new Function('window', `${KEPT_STATE_SCRIPT} return keepState;`)(page.window)({
    key: 'list',
    start: ['sample'],
    read: (stored: unknown) => (Array.isArray(stored) ? stored : null),
    draw: (list: string[]) => drawn.push(list),
  });
  return { kept, drawn, leave: page.leave };
}

/** What the account holds; null while it can't be reached. */
function openAccount(list: string[] | null) {
  const account = { list, isReached: list !== null };
  server.responders.set(PATH, ({ method, body }) => {
    if (!account.isReached) throw new TypeError('Network request failed');
    if (method === 'POST') account.list = JSON.parse((body as { value: string }).value);
    return { body: { ok: true, data: { exists: true, value: JSON.stringify(account.list) } } };
  });
  return account;
}

const add = (item: string) => (list: string[]) => [...list, item];

test('samples are for who has nothing, and are not stored before a change', async () => {
  const { kept, drawn } = openList('app_guest');
  await kept.opening;
  expect(drawn).toEqual([['sample']]);
  await expect(kept.change(add('new'))).resolves.toBe(true);
  const next = openList('app_guest');
  await next.kept.opening;
  expect(next.kept.value).toEqual(['sample', 'new']);
});

// The page sends ["sample","early"] together with ["sample"], the state it was made of. So only
// "early" counts as added, and the sample never reaches the account.
test('a change made before the stored list has come is made on that list', async () => {
  signInAs('ana');
  const account = openAccount(['own']);
  const { kept, drawn } = openList('app_early');
  await expect(kept.change(add('early'))).resolves.toBe(true);
  await kept.opening;
  await settle();
  expect(drawn.at(-1)).toEqual(['own', 'early']);
  expect(account.list).toEqual(['own', 'early']);
});

test('without a network the list is there again, and meets the account’s once that is reached', async () => {
  signInAs('ana');
  const account = openAccount(null);
  const first = openList('app_offline');
  await expect(first.kept.change(add('offline'))).resolves.toBe(true);
  first.leave();
  const { kept, drawn, leave } = openList('app_offline');
  await kept.opening;
  expect(kept.value).toEqual(['sample', 'offline']);
  leave();

  Object.assign(account, { isReached: true, list: ['own'] });
  const next = openList('app_offline');
  await next.kept.opening;
  await settle();
  expect(next.drawn).toEqual([
    ['sample', 'offline'],
    ['own', 'offline'],
  ]);
  // Here drawn is that of the page that left before the account was reached: it stays at the one
  // drawing from its opening.
  expect([account.list, drawn.length]).toEqual([['own', 'offline'], 1]);
});

test('many changes at once are all kept, and a page hears what another device has done', async () => {
  signInAs('ana');
  const account = openAccount(['a']);
  const { kept } = openList('app_hasty');
  await kept.opening;
  // All three steps run before the first sending starts, so that one already carries
  // ["a","b","c","d"]; the other two find nothing new and resolve to true.
  await Promise.all(['b', 'c', 'd'].map((item) => kept.change(add(item))));
  await settle();
  expect(account.list).toEqual(['a', 'b', 'c', 'd']);
  account.list = ['a', 'b', 'c', 'd', 'there'];
  await kept.change((list) => list.filter((item) => item !== 'b'));
  await settle();
  expect([kept.value, account.list]).toEqual(Array(2).fill(['a', 'c', 'd', 'there']));
});
