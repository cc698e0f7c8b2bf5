/*
 * Runs job starts, forced list reads and removals against a fake server, and checks what the
 * notebook and the list of works hold afterwards. Each test begins signed in, with an empty job
 * list on the server and the works being followed. A job that was started and finished therefore
 * drops out of the list at the next forced read, and what remains depends on its note.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { cachedWorks } from '@/kernel/creation/works/today-works';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { removeCreateJobDetail } from './job-actions';
import { readCreateJobs } from './job-list';
import { startCreateJob } from './start-job';

const START = '/v1/creation/music/jobs';
const job = (id: string, status = 'completed') => ({ job_id: id, kind: 'music', status });
const notes = () => todayNotes.get()?.map(({ body, kind, source }) => [body, kind, source]);
const works = () => cachedWorks.get().works?.map(({ id, source }) => `${id} ${source}`);

let leave = () => {};
beforeEach(async () => {
  signInAs('ana');
  server.answer(CREATION_JOBS_PATH, { items: [] });
  leave = cachedWorks.subscribe(() => {});
  await settle();
});
afterEach(() => leave());

async function start(id: string, demand: string, more = {}) {
  server.answer(START, job(id));
  await startCreateJob('music', demand, more);
  await settle();
}

test('a job leaves one note of what was asked for, unless the user wants none', async () => {
  await start('a', ' A song about rain ', { noteSource: 'home-engine' });
  server.answer(`${CREATION_JOBS_PATH}/a`, job('a'));
  // The trimmed words equal those of the first note, so that one is updated and keeps its source,
  // "home-engine".
  await start('b', 'A song about rain');
  await start('c', 'Another one', { rememberNote: false });
  expect(notes()).toEqual([['A song about rain', 'music', 'home-engine']]);
});

test('a work of which only the note is left is still there, until it is deleted', async () => {
  await start('a', 'A song about rain');
  const noteId = todayNotes.get()?.[0]?.id ?? '';
  expect(cachedWorks.get().works).toMatchObject([{ id: 'a', source: 'job', noteId }]);
  // The server's list is empty and the job is completed, not running, so nothing keeps its row.
  await readCreateJobs({ force: true });
  expect(works()).toEqual([`${noteId} note`]);
  await removeCreateJobDetail(noteId);
  await settle();
  expect([works(), notes()]).toEqual([[], []]);
});

test('a deleted job does not come back as its note', async () => {
  await start('a', 'A song about rain');
  await removeCreateJobDetail('a');
  await readCreateJobs({ force: true });
  // Removed by the job's id, the work is gone while its note stays.
  expect([works(), notes()?.length]).toEqual([[], 1]);
});
