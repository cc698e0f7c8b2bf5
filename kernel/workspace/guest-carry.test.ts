/*
 * Runs the move of a guest's stored text into an account against a fake device. A test puts texts
 * under `rec.guest` and `rec.u.ana`, may make the device refuse reads, writes or removals, and
 * then looks at what is stored and in which order it was tried. `device.tried` notes a write as
 * `key=text` and a removal as `-key`. The block on moving is module state, so it is lifted before
 * each test, and ana is signed in.
 */
import { clearSession } from '@/kernel/session/session-store';
import { setKv } from '@/kernel/storage/kv-store';
import { device } from '@/testing/fake-device';
import { signInAs } from '@/testing/sign-in-as';
import { inThisWorkspace, stillSameHand, workspaceCacheBucket } from './bucket';
import { readCarried, readCarriedKv, resetGuestCarry, takeCarriedKv } from './guest-carry';
import { purgeAllGuestWorkspaceData } from './guest-purge';

const keyOf = (bucket: string) => `rec.${bucket}`;

beforeEach(() => {
  resetGuestCarry();
  signInAs('ana');
});

// Outer spaces go, and the space, slash and at sign inside each become an underscore. An id of 100
// letters is cut to 80 after the `u.`.
test.each([
  ['ana', 'u.ana'],
  [' a b/c@d ', 'u.a_b_c_d'],
  ['x'.repeat(100), `u.${'x'.repeat(80)}`],
])('the data of user "%s" lies under "%s"', (userId, bucket) => {
  signInAs(userId);
  expect(workspaceCacheBucket()).toBe(bucket);
});

test('an action of one workspace does nothing in another', () => {
  const undo = jest.fn();
  const bound = inThisWorkspace(undo);
  bound('mine');
  clearSession();
  // The session has ended since the action was bound to ana's workspace, so this call is dropped.
  bound('late');
  expect(undo.mock.calls).toEqual([['mine']]);
  expect([stillSameHand('guest'), stillSameHand('u.ana')]).toEqual([true, false]);
});

test('what a guest left moves into the account once, however many read', async () => {
  device.values.set('rec.guest', 'left');
  // Both reads go through one line per account key. The first moves the text. The second then
  // finds it as the account's own, so there is a single write, followed by a single removal.
  expect(await Promise.all([readCarriedKv(keyOf), readCarriedKv(keyOf)])).toEqual(['left', 'left']);
  expect(device.tried).toEqual(['rec.u.ana=left', '-rec.guest']);
});

test('the account wins over the guest, unless the two can be merged', async () => {
  device.values.set('rec.guest', 'left').set('rec.u.ana', 'own');
  // Without a merge the account's own text ends the read before the guest's copy is looked at.
  expect(await readCarriedKv(keyOf)).toBe('own');
  expect(device.values.get('rec.guest')).toBe('left');
  const merge = (account: string, guest: string) => `${account}+${guest}`;
  expect(await readCarriedKv(keyOf, merge)).toBe('own+left');
  // The guest's copy went with the first merge, so reading again joins nothing twice.
  expect(await readCarriedKv(keyOf, merge)).toBe('own+left');
  expect(Object.fromEntries(device.values)).toEqual({ 'rec.u.ana': 'own+left' });
});

test.each(['rec.u.ana', 'rec.guest'])('a failed read of %s moves nothing', async (unreadable) => {
  device.values.set('rec.guest', 'left');
  if (unreadable === 'rec.u.ana') device.values.set('rec.u.ana', 'own');
  device.refuses = (operation, key) => operation === 'read' && key === unreadable;
  // A failed read of either copy must not pass for "none": moving then could overwrite the
  // account's text or report an empty record.
  expect(await readCarried(keyOf)).toEqual({ failed: true, text: null });
  expect(device.tried).toEqual([]);
});

test("the guest's copy stays until the account's has landed", async () => {
  device.values.set('rec.guest', 'left');
  device.refuses = (operation) => operation === 'write';
  expect(await readCarriedKv(keyOf)).toBe('left');
  expect(device.values.get('rec.guest')).toBe('left');
});

test('a carry does not move into an account that has left', async () => {
  device.values.set('rec.guest', 'left');
  const reading = readCarriedKv(keyOf);
  // The account changes while the read is under way. The move checks the workspace again just
  // before it writes, so neither ana nor ben receives the text.
  signInAs('ben');
  expect(await reading).toBeNull();
  expect(device.values.get('rec.guest')).toBe('left');
});

test("clearing an account's record takes the waiting guest copy, and only for the present account", async () => {
  device.values.set('rec.guest', 'left');
  // A guest's own record has no second copy waiting, and ben is not the account signed in. Both
  // return early without touching the device.
  for (const bucket of ['guest', 'u.ben']) {
    expect(await takeCarriedKv(keyOf, bucket)).toEqual({ waiting: null, gone: true });
  }
  device.refuses = (operation) => operation === 'remove';
  expect(await takeCarriedKv(keyOf, 'u.ana')).toEqual({ waiting: 'left', gone: false });
});

test('a sign-out leaves nothing of a guest for the next account', async () => {
  const gone = [
    'orvanta.wonder.satchel.guest',
    'orvanta.home.recents.guest',
    'orvanta.wonder.likes.guest',
    'orvanta.refine.pref.guest',
    'orvanta.market.recent-search.guest',
    'orvanta.today.notes',
    'orvanta.satchel.guest',
    'orvanta.compute.ledger.guest',
    'orvanta.wonder.trail.guest.en.20260101',
  ];
  // The word `guest` in a key does not by itself condemn it.
  const stays = [
    'orvanta.pay.order.receipt.guest',
    'orvanta.guest.entitlement',
    'orvanta.today.notes.u.ana',
    'orvanta.wonder.trail.u.ana.en.20260101',
    'app_demo.guest:score',
  ];
  for (const key of [...gone, ...stays]) device.values.set(key, 'x');
  await purgeAllGuestWorkspaceData();
  expect(gone.filter((key) => device.values.has(key))).toEqual([]);
  expect(stays.filter((key) => !device.values.has(key))).toEqual([]);

  // The purge leaves moving blocked, so even a guest text stored afterwards stays out of the
  // account until the reset.
  await setKv('rec.guest', 'left');
  expect(await readCarriedKv(keyOf)).toBeNull();
  resetGuestCarry();
  expect(await readCarriedKv(keyOf)).toBe('left');
});
