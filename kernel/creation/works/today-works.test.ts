import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import {
  countTodayCreationWorks,
  dropTodayCreationWork,
  getCachedTodayCreationWorks,
  readTodayCreationWorks,
} from './today-works';

const SNAPSHOT = 'orvanta.today.works_snapshot.u.';

function answerJobs(...titles: string[]): void {
  const items = titles.map((title) => ({
    job_id: title.toLowerCase(),
    kind: 'music',
    status: 'completed',
    artifact: { title },
  }));
  server.answer(CREATION_JOBS_PATH, { ok: true, data: { items } });
}

const cached = () => getCachedTodayCreationWorks().works.map(({ id }) => id);

test('a guest has no works, and nothing is asked', async () => {
  expect(await readTodayCreationWorks('en')).toEqual({ works: [], unread: false });
  expect(await countTodayCreationWorks()).toBe(0);
  expect(server.received).toHaveLength(0);
});

test('a deleted work is gone at once and for good', async () => {
  signInAs('ana');
  answerJobs('Waves', 'Harbor');
  await readTodayCreationWorks('en');
  expect(cached()).toEqual(['waves', 'harbor']);
  expect(getCachedTodayCreationWorks()).toBe(getCachedTodayCreationWorks());
  dropTodayCreationWork(' waves ');
  expect(cached()).toEqual(['harbor']);
  const { works } = await readTodayCreationWorks('en', { force: true });
  expect(works.map(({ id }) => id)).toEqual(['harbor']);
  expect(await countTodayCreationWorks()).toBe(1);
  await settle();
  expect(device.values.get(`${SNAPSHOT}ana`)).not.toContain('Waves');
});

test('without the server the works of the last run are there, for their owner alone', async () => {
  signInAs('ben');
  answerJobs('Waves');
  await readTodayCreationWorks('en');
  await settle();
  signInAs('cleo');
  server.responders.clear();
  expect(await readTodayCreationWorks('en')).toEqual({ works: [], unread: true });
  signInAs('ben');
  expect((await readTodayCreationWorks('en')).works).toMatchObject([{ id: 'waves' }]);
});

test('a read that ends after the account has left keeps nothing', async () => {
  signInAs('dora');
  answerJobs('Waves');
  const answer = server.responders.get(CREATION_JOBS_PATH);
  server.responders.set(CREATION_JOBS_PATH, (request) => {
    announceAccountLeaving();
    return answer?.(request) ?? {};
  });
  await readTodayCreationWorks('en');
  await settle();
  expect(device.values.has(`${SNAPSHOT}dora`)).toBe(false);
});
