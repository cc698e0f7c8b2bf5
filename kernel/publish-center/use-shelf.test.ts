/*
 * Runs the shelf hook against a fake server and checks that its rows and the publish state follow
 * what the server holds. The cases are a lost answer, a withdrawal made elsewhere, and two
 * publications that share a job. The responders close over variables of each test, so changing
 * those changes what the next read returns.
 */
import { act } from '@testing-library/react-native';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { readPublishState } from '@/kernel/creation/publish/publish-state';
import { publishWork } from '@/kernel/creation/publish/publish-work';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { lastToast } from '@/testing/toasts';
import { usePublishShelf } from './use-shelf';

test('a work is seen as taken down, or out again, though the answer got lost', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  let status = 'published';
  const item = () => ({ content_id: 'c-a', job_id: 'a', title: 'Night song', status });
  // The status changes before the throw, as on a server that did the work while its answer got
  // lost. Only a later GET can tell the outcome.
  const lose = (next: string) => {
    status = next;
    throw new TypeError('Network request failed');
  };
  server.responders.set(PUBLICATIONS_PATH, ({ method }) =>
    method === 'GET' ? { body: { data: { items: [item()] } } } : lose('published'),
  );
  server.responders.set(`${PUBLICATIONS_PATH}/c-a`, () => lose('withdrawn'));

  const { result } = await renderHookInApp(usePublishShelf, { userId: 'ana' });
  await pass(0);
  const shown = () => result.current.rows?.[0];
  for (const [verb, after] of [
    ['takeDown', 'withdrawn'],
    ['putBack', 'published'],
  ] as const) {
    // Read again in each round, because the second verb needs the row as the first one left it.
    const row = shown();
    if (!row) throw new Error('Nothing is listed');
    await act(() => result.current[verb](row));
    await pass(0);
    expect(shown()?.status).toBe(after);
  }
});

test('what was published here and at once taken down elsewhere can be published again', async () => {
  const item = { content_id: 'c-a', job_id: 'a', title: 'Night song', status: 'published' };
  // Empty at first, so the hook starts without publications; the first POST puts the item in.
  const items: object[] = [];
  server.responders.set(PUBLICATIONS_PATH, ({ method }) => {
    if (method === 'GET') return { body: { data: { items } } };
    items[0] = item;
    return { body: { data: { ...item, status: 'published' } } };
  });
  const { result } = await renderHookInApp(usePublishShelf, { userId: 'cleo' });
  await act(() => publishWork({ jobId: 'a', title: 'Night song' }));
  await pass(1000);
  // The list holds this very object, so the next GET reports it as withdrawn, while the earlier
  // POST answered with a copy that said published.
  item.status = 'withdrawn';
  await act(() => result.current.reload());
  const row = result.current.rows?.[0];
  if (row?.status !== 'withdrawn') throw new Error('It is not shown as taken down');
  await act(() => result.current.putBack(row));
  // One POST comes from publishWork and the second from putBack. A count of 1 would mean that the
  // local state, still published, had kept the work from being sent again.
  expect(server.received.filter(({ method }) => method === 'POST')).toHaveLength(2);
  expect(readPublishState('a').phase).toBe('published');
});

test('of two publications of one job the one that was picked is taken down', async () => {
  const items = ['new', 'old'].map((id) => ({
    ...{ content_id: `c-${id}`, job_id: 'a', title: id, status: 'published' },
  }));
  server.answer(PUBLICATIONS_PATH, { data: { items } });
  for (const id of ['new', 'old']) server.answer(`${PUBLICATIONS_PATH}/c-${id}`, { ok: true });
  const { result } = await renderHookInApp(usePublishShelf, { userId: 'bea' });
  await pass(0);
  // The publish state of a job names one publication only. The test reads which one instead of
  // assuming it is the newer.
  const named = readPublishState('a').contentId;
  // The unnamed one goes first and must leave the named id in place; taking down the named one
  // then clears it.
  for (const isNamed of [false, true]) {
    const row = result.current.rows?.find(({ contentId }) => (contentId === named) === isNamed);
    if (!row) throw new Error('Nothing is listed');
    await act(() => result.current.takeDown(row));
    // Both rows have the job id a, so only the path of the request shows that the picked one was
    // meant.
    expect(server.received.at(-1)?.path).toBe(`${PUBLICATIONS_PATH}/${row.contentId}`);
    expect(readPublishState('a').contentId).toBe(isNamed ? undefined : named);
    // The platform accepts only one publication of a work. While another one is public, there is no Undo.
    expect(lastToast()?.action !== undefined).toBe(isNamed);
  }
});
