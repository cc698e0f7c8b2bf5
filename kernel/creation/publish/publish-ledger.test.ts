/*
 * Takes works through publishing, withdrawal and "Undo" against a fake server, and checks what the
 * ledger shows after each step. The server's list deliberately stays as it was, so the tests see
 * how local changes hold against an outdated answer. Each test signs in as another user, which
 * keeps the publications of one out of the next.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { clearSession } from '@/kernel/session/session-store';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { loadPublications, myPublications } from './publish-ledger';
import { publishWork, withdrawPublicationById } from './publish-work';
import { withdrawWithUndo } from './withdraw-with-undo';
import { withdrawnContents } from './withdrawn-contents';

const texts = PUBLISH_TEXTS.english;
/**
 * The title is set since the ledger leaves out rows with an empty one. `more` comes last and can
 * replace the fields before it.
 */
const live = (id: string, more = {}) => ({
  ...{ content_id: `c-${id}`, job_id: id, title: id, status: 'published' },
  ...more,
});
/**
 * Gives content id and status in the ledger's order, so the expectations also check that the
 * latest comes first.
 */
const shown = () =>
  myPublications.get().value?.map(({ contentId, status }) => `${contentId} ${status}`);

/** The platform lists these, whatever is published or withdrawn meanwhile. */
function answerList(...items: object[]) {
  // Answers a POST with the job id that was sent, but with no summary, so the ledger has to keep
  // that from the work.
  server.responders.set(PUBLICATIONS_PATH, ({ method, body }) => {
    if (method === 'GET') return { body: { data: { items } } };
    return { body: { data: live((body as { job_id: string }).job_id) } };
  });
  // Taking down goes to the path of the single publication, which needs its own answer.
  for (const id of ['a', 'b']) server.answer(`${PUBLICATIONS_PATH}/c-${id}`, { ok: true });
}

test('what is published and taken down shows at once, also before the list knows of it', async () => {
  signInAs('ana');
  answerList(live('a'));
  await loadPublications();
  await publishWork({ jobId: 'b', title: 'B', status: 'completed', summary: 'Mine' });
  expect(shown()).toEqual(['c-b published', 'c-a published']);
  // The answer tells less than was sent.
  expect(myPublications.get().value?.[0]?.summary).toBe('Mine');
  // This list holds only "c-a". "c-b" was published a moment ago, so it is kept and stays in front
  // of what is listed.
  await loadPublications();
  expect(shown()).toEqual(['c-b published', 'c-a published']);
  await withdrawPublicationById('c-a');
  expect(shown()).toEqual(['c-b published', 'c-a withdrawn']);
  clearSession();
  expect(shown()).toEqual([]);
  // The lists that everybody sees may still hold it.
  expect([...withdrawnContents.get()]).toEqual(['c-a']);
});

test('a failed read leaves what is known, and says that it failed', async () => {
  signInAs('bea');
  answerList(live('a'));
  await loadPublications();
  // Takes the prepared answers away, so the next read fails.
  server.reset();
  // The caller gets null, but nothing is adopted from a failed answer, so the ledger keeps its
  // rows beside the failure.
  expect(await loadPublications()).toBeNull();
  expect([shown(), myPublications.get().failure !== null]).toEqual([['c-a published'], true]);
});

test('a work whose job has been deleted is published again with all that its publication holds', async () => {
  signInAs('cleo');
  const made = { prompt: 'A cat', panels: [{ caption: 'Hi' }], duration_seconds: 9 };
  answerList(live('a', { kind: 'manga', summary: 'Mine', ai_generation: made }));
  await loadPublications();
  expect(await withdrawWithUndo({ jobId: 'a', title: 'A' }, texts)).toBe(true);
  // Presses "Undo" on the toast that the withdrawal has shown.
  lastToast()?.action?.onPress();
  await settle();
  await settle();
  expect(toasts().at(-1)).toBe(texts.published);
  // What was nested in `ai_generation` is expected at the top level of the body, next to the kind
  // and summary. No job is prepared on the server, so this can only come from the publication.
  const sent = server.received.findLast(({ method }) => method === 'POST');
  expect(sent?.body).toMatchObject({ kind: 'manga', summary: 'Mine', ...made });
});

test('an "Undo" that still reads the work does not publish it under the next account', async () => {
  signInAs('dana');
  answerList(live('a', { summary: 'Mine' }));
  await loadPublications();
  await withdrawWithUndo({ jobId: 'a', title: 'A' }, texts);
  // Switches the account in the middle of the read, after "Undo" has begun as dana and before it
  // can publish.
  server.responders.set(`${CREATION_JOBS_PATH}/a`, () => {
    signInAs('emil');
    return { status: 404 };
  });
  lastToast()?.action?.onPress();
  await settle();
  await settle();
  // No POST at all may go out, as the session would now put dana's work under emil.
  expect(server.received.filter(({ method }) => method === 'POST')).toEqual([]);
});
