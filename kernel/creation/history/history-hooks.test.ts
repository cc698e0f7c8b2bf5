/*
 * Runs the hooks of the history, and the Undo after publishing, against a fake server and a fake
 * device. Answers are set by path and stored values by a key that ends in the user's id. The
 * outcome is read from the hook's result, the requests received, the storage and the toasts. Reads
 * and presses finish later than they are called, so the tests let them settle or let time pass
 * before they look.
 */
import { act } from '@testing-library/react-native';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { publishWithUndo } from '@/kernel/creation/publish/publish-with-undo';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { createHistoryCell } from './cells';
import { type HistoryJob, historyRow, seedFromRow } from './rows';
import { deliverCreateHistoryTerm } from './search-word';
import { useCreateHistoryLane } from './use-history-lane';
import { useCreateHistoryRead } from './use-history-read';
import { useCreateHistoryVerbs } from './use-history-verbs';

/**
 * Each status becomes one job, numbered from j0 in the order given. Without statuses the answer is
 * an empty list, which is still an answer and not a failure.
 */
const answerJobs = (...statuses: string[]) =>
  server.answer(CREATION_JOBS_PATH, {
    items: statuses.map((status, at) => ({
      job_id: `j${at}`,
      kind: 'music',
      status,
      prompt: `song ${at}`,
    })),
  });
const BUCKET = 'orvanta.create.history-bucket';

test('a guest has nothing, and asks for nothing', async () => {
  const { result } = await renderHookInApp(useCreateHistoryRead);
  // Time goes by before the check, so a request sent later by a timer would be noticed too.
  await pass(60_000);
  expect(result.current).toEqual({ works: [], unread: false });
  expect(server.received).toEqual([]);
});

test('works that can’t be had are asked for again, and are gone with their account', async () => {
  const { result } = await renderHookInApp(useCreateHistoryRead, { userId: 'ana' });
  // `null` stands for not read yet. No answer has been set for the jobs, so the read then fails
  // and `unread` turns true.
  expect(result.current.works).toBeNull();
  await act(settle);
  expect(result.current.unread).toBe(true);
  answerJobs('completed');
  await act(() => readCreateJobs({ force: true }));
  expect(result.current).toMatchObject({ works: [{ id: 'j0' }], unread: false });

  // With no answers left, ben's read fails. Works of `null` show that ana's j0 was not carried
  // over to him.
  server.responders.clear();
  await act(async () => {
    signInAs('ben');
    await settle();
  });
  expect(result.current).toEqual({ works: null, unread: true });
});

test('where the server has no jobs any more, the works that notes tell of are listed', async () => {
  const conversation = { threadId: 'create', userLineId: 'u', replyLineId: 'j9' };
  const note = { id: 'n1', title: 'Rain', body: 'A song about rain', kind: 'music', conversation };
  const createdAt = '2026-12-01T09:00:00Z';
  device.values.set('orvanta.today.notes.u.cleo', JSON.stringify([{ ...note, createdAt }]));
  // The server does answer here, with no jobs, and that is when the works from notes step in.
  answerJobs();
  const { result } = await renderHookInApp(useCreateHistoryRead, { userId: 'cleo' });
  await act(settle);
  const [work] = result.current.works ?? [];
  expect(work).toMatchObject({ id: 'n1', kind: 'music', status: 'completed', progress: 1 });
  // This work is only a note: no server knows a job for it, so it can't be published.
  const row = historyRow(work as HistoryJob, 'en');
  expect(seedFromRow(row)).toMatchObject({ live: false, prompt: 'A song about rain' });
  const options = { phases: new Map(), locale: 'en', canPublish: true };
  expect(createHistoryCell(row, options).action).toBe('none');

  // Once the server has a job, its list stands alone: j0 is there and the note's n1 is gone.
  answerJobs('completed');
  await act(() => readCreateJobs({ force: true }));
  expect(result.current.works).toMatchObject([{ id: 'j0' }]);
});

test('the part that was chosen last is there again, unless a word is to be searched for', async () => {
  // The spaces check that the stored text is trimmed before it is matched with a bucket.
  device.values.set(`${BUCKET}.u.ana`, ' done ');
  const words: string[] = [];
  const options = { account: 'ana', onHandedWord: (word: string) => words.push(word) };
  const open = () => renderHookInApp(() => useCreateHistoryLane(options), { userId: 'ana' });
  const first = await open();
  await act(settle);
  expect(first.result.current.bucket).toBe('done');
  await act(async () => first.result.current.moveBucket('failed'));
  expect(device.values.get(`${BUCKET}.u.ana`)).toBe('failed');
  await first.unmount();

  // Of these two words only the second arrives, with its spaces cut off. It also overrides the
  // stored `failed`: the tab is `all`, so the word is looked for among all works.
  deliverCreateHistoryTerm('x'.repeat(65));
  deliverCreateHistoryTerm(' rain ');
  const second = await open();
  await act(settle);
  expect(second.result.current).toMatchObject({ bucket: 'all', query: 'rain' });
  expect(words).toEqual(['rain']);
});

test('a job that does not run again is not said to', async () => {
  const { result } = await renderHookInApp(useCreateHistoryVerbs, { userId: 'ana' });
  const job = { id: 'j0', kind: 'code', status: 'failed', progress: 0, preview: false } as const;
  await act(async () => result.current.retryRow(historyRow(job, 'en')));
  // Looked at before any time has passed, while the retry is still under way. After the failure
  // the id has to be null again, or the buttons would stay disabled.
  expect(result.current.actingId).toBe('j0');
  await pass(2000);
  expect(lastToast()).toMatchObject({ type: 'error' });
  // The job may run all the same, with only the answer lost. So the list is read again.
  expect(server.received.at(-1)?.path).toBe(CREATION_JOBS_PATH);
  expect(result.current.actingId).toBeNull();
});

test('what was just published can be taken back, by who has published it', async () => {
  signInAs('ana');
  server.responders.set(PUBLICATIONS_PATH, () => ({
    body: { content_id: 'c1', job_id: 'j1', title: 'Waves', status: 'published' },
  }));
  await publishWithUndo({ jobId: 'j1', title: 'Waves' });
  const undo = lastToast()?.action;
  expect(undo?.label).toBe('Undo');
  // The account changes between publishing and Undo. The press must then send no DELETE and say
  // nothing, so the toast from publishing stays the only one.
  signInAs('ben');
  undo?.onPress();
  await settle();
  expect(toasts()).toEqual(['Your work is live']);
  expect(server.received.some(({ method }) => method === 'DELETE')).toBe(false);
});
