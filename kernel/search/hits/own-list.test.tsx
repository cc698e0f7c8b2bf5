/*
 * Presses a published app in the list of own hits and checks that its row is busy while the app is
 * looked up.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { server } from '@/testing/fake-server';
import { renderInApp } from '@/testing/render-in-app';
import { SearchMineHits } from './own-list';

test('an app of one’s own shows that it is being opened', async () => {
  // This promise never settles, so the lookup can't end and the row is still busy when it is
  // checked.
  server.responders.set('/v1/creation/jobs/job_1', () => new Promise(() => {}));
  const hit = { contentId: 'c_1', jobId: 'job_1', kind: 'code', title: 'Fox timer', summary: '' };
  const port = { hits: [{ ...hit, status: 'published' }], answered: 'fox' };
  await renderInApp(<SearchMineHits port={port as never} onOpen={() => {}} onShelf={() => {}} />, {
    userId: 'ana',
  });
  const row = () => screen.getByRole('button', { name: /^Fox timer/ });
  expect(row()).not.toBeBusy();
  await fireEvent.press(row());
  expect(row()).toBeBusy();
});
