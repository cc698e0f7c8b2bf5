/*
 * Checks the two hooks that follow a publication while the platform still looks at it, one found
 * by job and one by content. Both read a list from the fake server, and time is moved on by hand
 * to count the reads or to let the next one happen.
 */
import { act } from '@testing-library/react-native';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { forgetPublication } from './publish-state';
import { useOwnPublication } from './use-publish-phases';
import { usePublishState } from './use-publish-state';

/**
 * Counts only reads.
 */
const reads = () => server.received.filter(({ method }) => method === 'GET').length;

function answerList(status: string): void {
  const items = [{ content_id: 'c1', job_id: 'j1', title: 'Waves', status }];
  server.answer(PUBLICATIONS_PATH, { ok: true, data: { items } });
}

test('a work that waits is looked at ten times, and shows when it is live', async () => {
  // The spaces around the job id in the next call are meant: it has to find "j1" all the same.
  answerList('pending');
  const { result, unmount } = await renderHookInApp(() => usePublishState(' j1 '), {
    userId: 'ana',
  });
  await act(settle);
  expect(result.current.state).toMatchObject({ phase: 'queued', contentId: 'c1' });
  await pass(90_000);
  // The first read and ten further looks make 11.
  expect(reads()).toBe(11);

  answerList('published');
  // Asks by hand, so the new status arrives without waiting for another timed look.
  await act(() => result.current.recheck());
  expect(result.current.state.phase).toBe('published');
  await unmount();
});

test('a publication is known as the user’s own, and followed while it waits', async () => {
  answerList('pending');
  const { result, unmount } = await renderHookInApp(() => useOwnPublication('c1'), {
    userId: 'ben',
  });
  await act(settle);
  expect(result.current).toEqual({ jobId: 'j1', phase: 'queued' });
  answerList('published');
  await pass(9_000);
  expect(result.current?.phase).toBe('published');
  // Once forgotten, the content no longer counts as the user's own, so the hook gives null and not
  // an older phase.
  await act(() => forgetPublication('c1'));
  expect(result.current).toBeNull();
  await unmount();
});
