/*
 * Renders the publish block in the app against a fake server and presses its buttons by their
 * labels. Two tests follow a press through a missing or expired sign-in to the publishing after
 * it. The others check what a running job offers and where a published text opens.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { expireSession } from '@/kernel/session/session-renewal';
import { currentChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import { currentOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { openPublishedWork } from './open-published-work';
import { PublishAction } from './publish-action';

const work = { jobId: 'j1', title: 'Waves', status: 'completed' } as const;
const publication = { content_id: 'c1', job_id: 'j1', title: 'Waves', status: 'pending' };

/**
 * Settles inside `act`, so the requests and renders that the press sets off are done before the
 * test goes on.
 */
async function press(name: string) {
  await fireEvent.press(screen.getByRole('button', { name }));
  await act(settle);
}

test('a work that a guest wants published is published as soon as they are signed in', async () => {
  await renderInApp(<PublishAction work={work} />);
  await press('Publish');
  expect(toasts()).toEqual(['Sign in to publish']);
  // As a guest, nothing may reach the server, not even a request that it would refuse.
  expect(server.received).toEqual([]);

  server.answer(PUBLICATIONS_PATH, { ok: true, data: publication });
  await act(async () => {
    signInAs('ana');
    await settle();
  });
  await pass(1_000);
  // The server answers "pending", which becomes the phase "queued" and so this label.
  expect(screen.getByRole('button', { name: 'Processing' })).toBeOnTheScreen();
});

test('a sign-in that has expired is asked for again, and the work is published after it', async () => {
  await renderInApp(<PublishAction work={{ ...work, jobId: 'j2' }} />, { userId: 'ben' });
  // The session ends while the request is under way, so the press itself still starts as signed
  // in.
  server.responders.set(PUBLICATIONS_PATH, () => {
    expireSession();
    return { status: 401 };
  });
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await press('Publish');
  await pass(2_000);
  // The sign-in sheet is all that the user gets: no toast tells of a failure as well.
  expect([currentChromeSheet(), toasts()]).toEqual(['auth', []]);
  const published = { ...publication, job_id: 'j2', status: 'published' };
  // Replaces the responder that refuses, so the attempt after the sign-in succeeds.
  server.answer(PUBLICATIONS_PATH, { ok: true, data: published });
  await act(async () => {
    signInAs('ben');
    await settle();
  });
  await pass(1_000);
  expect(toasts()).toEqual(['Your work is live']);
});

test('a running job can only be promised', async () => {
  await renderInApp(<PublishAction work={{ ...work, status: 'running' }} />, { userId: 'ana' });
  // Without a receipt, an unfinished job has no main button, and `PublishPromise` takes its place.
  expect(screen.queryByRole('button', { name: 'Publish' })).toBeNull();
  await press('Publish when finished');
  expect(screen.getByRole('button', { name: 'Keep private' })).toBeOnTheScreen();
});

test('an article about apps opens as an article', () => {
  // The title has "app" in it, so this fails if the type is taken from the words instead of the
  // kind.
  openPublishedWork({ jobId: 'j1', title: 'The best app of 2026', kind: 'text' }, 'c1');
  expect(currentOverlay()).toBe('content');
});
