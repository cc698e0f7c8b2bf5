/*
 * Drives the usage ledger through a fake device whose stored values the tests read, replace or
 * refuse to give. Records are kept under a key for each account, so signing in as somebody else
 * changes which list is read. The tests cover totals, the limit on length, damaged rows, and what
 * subscribers hear when the account or the stored list changes.
 */
import { clearSession } from '@/kernel/session/session-store';
import { announceKvChange } from '@/kernel/storage/kv-change';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import {
  clearComputeRecords,
  getComputeLedgerRecords,
  getComputeStats,
  recordComputeUsage,
  subscribeComputeLedger,
} from './usage-ledger';

const spend = (amount: number, appId?: string, type = 'chat') =>
  recordComputeUsage({ type, amount, appId });

beforeEach(() => {
  clearSession();
  signInAs('ana');
});

test('records made at once are all kept, the newest first, and counted', async () => {
  await Promise.all([spend(-3, 'a'), spend(-10, 'a', 'app_refine'), spend(5, 'b')]);
  expect((await getComputeLedgerRecords()).map(({ amount }) => amount)).toEqual([5, -10, -3]);
  // Only negative amounts count as deducted: 3 + 10 = 13, without the 5 that came in. The one
  // `app_refine` record makes the refine count, and the apps are `a` and `b`.
  expect(await getComputeStats()).toEqual({ totalDeducted: 13, refineCount: 1, appCount: 2 });
  expect(await getComputeLedgerRecords({ appId: 'a', type: 'chat' })).toHaveLength(1);
  await clearComputeRecords('a');
  // What is left is the record of `b`, whose 5 is no deduction.
  expect(await getComputeStats()).toEqual({ totalDeducted: 0, refineCount: 0, appCount: 1 });
  await clearComputeRecords();
});

test('five hundred stay', async () => {
  device.values.set(
    'orvanta.compute.ledger.ben',
    JSON.stringify(Array.from({ length: 500 }, (_, index) => ({ id: `r${index}`, amount: -1 }))),
  );
  signInAs('ben');
  await spend(-1);
  const records = await getComputeLedgerRecords();
  // The new record goes in front of the 500, so the last, `r499`, falls off and `r498` ends the
  // list.
  expect([records.length, records.at(-1)?.id]).toEqual([500, 'r498']);
});

test('a list that cannot be read is not written over', async () => {
  const key = 'orvanta.compute.ledger.cleo';
  const stored = JSON.stringify([null, { id: 'old', amount: -1 }]);
  device.values.set(key, stored);
  device.refuses = (operation) => operation === 'read';
  signInAs('cleo');
  await spend(-1);
  // Writing after a failed read would replace the whole list with the one new record.
  expect(device.values.get(key)).toBe(stored);
  device.refuses = () => false;
  await spend(-1);
  // The old record and the second spend make 2. The spend made while reading failed isn't among
  // them, and the null row adds nothing.
  expect(await getComputeStats()).toMatchObject({ totalDeducted: 2 });
});

test('what is broken in a record goes, and the record stays', async () => {
  const broken = { timestamp: {}, appTitle: {}, prompt: [], tokens: 'x', expiresAt: 1e300 };
  const rows = [{ ...broken, id: 'a', amount: -3, type: 'chat' }, 5, { id: 'b', amount: '7' }];
  device.values.set('orvanta.compute.ledger.dora', JSON.stringify(rows));
  signInAs('dora');
  const sound = { timestamp: 0, status: 'settled' };
  // The bare 5 is no record and goes. An amount that isn't a number becomes 0, even the string
  // '7', and a missing type becomes an empty string.
  expect(await getComputeLedgerRecords()).toEqual([
    { ...sound, id: 'a', amount: -3, type: 'chat' },
    { ...sound, id: 'b', amount: 0, type: '' },
  ]);
});

test('each account has its own list, and a screen is emptied when the account changes', async () => {
  const heard: number[] = [];
  const leave = subscribeComputeLedger((records) => heard.push(records.length));
  await spend(-1);
  clearSession();
  expect(await getComputeLedgerRecords()).toEqual([]);
  signInAs('ana');
  expect(await getComputeLedgerRecords()).toHaveLength(1);
  // One record after the spend, then an empty list at sign-out and another at sign-in. Reading the
  // list again afterwards tells subscribers nothing.
  expect(heard).toEqual([1, 0, 0]);
  leave();
});

test('what another tab has written is shown, and never written over', async () => {
  const key = 'orvanta.compute.ledger.dan';
  signInAs('dan');
  const heard: number[] = [];
  const leave = subscribeComputeLedger((records) => heard.push(records.length));
  await spend(-1);
  const other = [{ id: 'other', amount: -5 }, ...JSON.parse(device.values.get(key) ?? '[]')];
  device.values.set(key, JSON.stringify(other));
  await spend(-1);
  // 5 from the other tab and 1 for each spend here: the second spend adds to what is stored by
  // then, not to the list this tab knew.
  expect(await getComputeStats()).toMatchObject({ totalDeducted: 7 });

  device.values.set(key, JSON.stringify(other.slice(0, 1)));
  announceKvChange([key]);
  await jest.advanceTimersByTimeAsync(40);
  await settle();
  expect(await getComputeStats()).toMatchObject({ totalDeducted: 5 });
  // The 3 shows that the other tab's record came in with the second spend; the last 1 is the
  // shortened list that was announced.
  expect(heard).toEqual([1, 3, 1]);
  leave();
});
