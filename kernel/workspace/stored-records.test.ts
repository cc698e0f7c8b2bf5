/*
 * Checks that deleting one account's records takes several shapes of key that it owns and spares
 * those of near namesakes. The keys are put on a fake device or written as secrets,
 * `deleteRecords` runs once for what is "purged", and the exact rest is compared.
 */
import { listSecrets, writeSecret } from '@/kernel/storage/secure-text';
import { device } from '@/testing/fake-device';
import { deleteRecords } from './stored-records';

jest.mock('expo-secure-store', () => ({
  setItemAsync: async () => undefined,
  deleteItemAsync: async () => undefined,
}));

test('what an account owned and spent goes with it, and with it alone', async () => {
  const gone = [
    'orvanta.apps.owned_set.u.a_b.c',
    'orvanta.compute.ledger.a@b.c',
    'checkin:record:a@b.c',
    'orvanta.wonder.trail.u.a_b.c.de.2026-12-24',
    'app_x.u.a_b.c:k',
    'page_storage:app_x:u.a_b.c',
    'orvanta:create_jobs:snapshot:v2:u.a_b.c',
  ];
  // Near misses: `u.a_b` is a beginning of `u.a_b.c`, and `app_x.u.a_b:k.u.a_b.c` has the deleted
  // bucket only behind the colon, in the app's own key.
  const stays = [
    'orvanta.apps.owned_set.u.a_b',
    'orvanta.compute.ledger.a@b',
    'orvanta.compute.ledger.guest',
    'app_x.u.a_b:k.u.a_b.c',
    'page_storage:app_x:u.a_b',
  ];
  for (const key of [...gone, ...stays]) device.values.set(key, '[]');
  await deleteRecords('u.a_b.c', ({ deletion }) => deletion === 'purged');
  expect([...device.values.keys()]).toEqual(stays);
});

test('and so do the secrets that its micro-apps keep', async () => {
  const stays = ['sec_u.a_b:app_x.pin', 'sec_guest:app_x.pin'];
  for (const key of ['sec_u.a_b.c:app_x.pin', ...stays]) await writeSecret(key, '1');
  await deleteRecords('u.a_b.c', ({ deletion }) => deletion === 'purged');
  expect(await listSecrets()).toEqual(stays);
});
