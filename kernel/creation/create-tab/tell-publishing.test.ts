/*
 * These tests press the undo action of the toast that tellPublishing shows, for two promised jobs,
 * and check what becomes of them. The shared helper makes the promises, lets a test change the
 * publish state before the press, and then expects both promises to be gone. The tests differ in
 * that state and in the last toast.
 */
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { hasPublishIntent, promisePublishIntent } from '@/kernel/creation/publish/publish-intents';
import { writePublishState } from '@/kernel/creation/publish/publish-state';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { tellPublishing } from './tell-publishing';

async function promiseAndUndo(meanwhile: () => Promise<void> | void): Promise<void> {
  await Promise.all(['j1', 'j2'].map(promisePublishIntent));
  tellPublishing(['j1', 'j2']);
  // Taken before meanwhile runs, so a later toast cannot replace it. Without an action nothing is
  // pressed, and the expectation below fails.
  const undo = lastToast()?.action?.onPress;
  await meanwhile();
  undo?.();
  await settle();
  expect([hasPublishIntent('j1'), hasPublishIntent('j2')]).toEqual([false, false]);
}

test('the promise for all works is taken back at once', async () => {
  signInAs('ana');
  await promiseAndUndo(() => undefined);
  expect(toasts().at(-1)).toBe('Won’t be published automatically');
});

test('a work that was quicker than the user is withdrawn, also while it is being published', async () => {
  signInAs('ben');
  server.answer(`${PUBLICATIONS_PATH}/c1`, { ok: true });
  await promiseAndUndo(() => writePublishState('j1', { phase: 'publishing' }));
  // The undo is still waiting for j1 to leave the publishing phase.
  expect(server.received).toHaveLength(0);
  await writePublishState('j1', { phase: 'published', contentId: 'c1' });
  await settle();
  // One request for two jobs: j2 has no receipt, so nothing is withdrawn for it.
  expect(server.received).toMatchObject([{ method: 'DELETE' }]);
  expect(toasts().at(-1)).toBe('Taken down');
});
