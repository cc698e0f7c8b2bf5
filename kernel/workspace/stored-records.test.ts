import { device } from '@/testing/fake-device';
import { deleteRecords } from './stored-records';

test('what an account owned and spent goes with it, and with it alone', async () => {
  const gone = [
    'orvanta.apps.owned_set.u.a_b.c',
    'orvanta.compute.ledger.a@b.c',
    'app_x.u.a_b.c:k',
    'page_storage:app_x:u.a_b.c',
    'orvanta:create_jobs:snapshot:v2:u.a_b.c',
  ];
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
