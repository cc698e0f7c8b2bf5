import { act } from '@testing-library/react-native';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { usePublishShelf } from './use-shelf';

test('a work is seen as taken down, or out again, though the answer got lost', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  let status = 'published';
  const item = () => ({ content_id: 'c-a', job_id: 'a', title: 'Night song', status });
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
    const row = shown();
    if (!row) throw new Error('Nothing is listed');
    await act(() => result.current[verb](row));
    await pass(0);
    expect(shown()?.status).toBe(after);
  }
});
