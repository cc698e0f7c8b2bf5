/*
 * Covers the way of a publication in both directions: how rows and lists are read, and what
 * publishing and withdrawing send and accept. The parsers are called directly with plain objects,
 * while the calls run against a fake server whose record of requests shows what went out, or that
 * nothing did.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { parsePublication, parsePublicationList } from './publication';
import {
  askPublications,
  PUBLICATIONS_PATH,
  publishCreation,
  withdrawPublication,
} from './publications-api';
import type { PublishableWork } from './publish-body';

/**
 * The least that parsePublication accepts. It has no job_id and no status, so a case adds just
 * what it is about.
 */
const row = (fields: object = {}) => ({ content_id: 'c1', title: 'Night song', ...fields });

// Without a known status word, only published_at in snake_case makes a work published; the same
// time under publishedAt leaves it pending.
test.each([
  ['LIVE ', {}, 'published'],
  ['removed', {}, 'withdrawn'],
  [undefined, { published_at: '2026-12-22T09:01:00Z' }, 'published'],
  [undefined, { publishedAt: '2026-12-22T09:01:00Z' }, 'pending'],
  ['held back', {}, 'pending'],
])('the status %p with %j is "%s"', (status, fields, read) => {
  expect(parsePublication(row({ status, ...fields }))?.status).toBe(read);
});

test('the words of a person are kept whatever they say, and only cut', () => {
  const publication = parsePublication(row({ title: 'Offline map', summary: 'x'.repeat(2001) }));
  expect(publication).toMatchObject({ title: 'Offline map', summary: 'x'.repeat(2000) });
});

test('a record that sells something is refused, but not for what stands inside of it', () => {
  expect(parsePublication(row({ price: 3 }))).toBeNull();
  // The sku rules out the inner record alone, so the title comes from the outer row and "Inner" is
  // never read.
  expect(parsePublication(row({ data: row({ title: 'Inner', sku: 'a' }) }))?.title).toBe(
    'Night song',
  );
});

// The rows keep apart three outcomes: an empty list, a list known to have gaps, and null for an
// answer that can't be used.
test.each<[string, unknown, { ids: string[]; complete: boolean } | null]>([
  ['no rows', { items: [] }, { ids: [], complete: true }],
  ['a repeated row', [row(), row({ title: 'Again' })], { ids: ['c1'], complete: true }],
  ['a row without an id', [row(), { title: 'B' }], { ids: ['c1'], complete: false }],
  ['nothing but such rows', { publications: [{ title: 'B' }] }, null],
  ['one publication alone', row(), { ids: ['c1'], complete: true }],
  ['a refusal', { ok: false, items: [] }, null],
])('a list with %s', (_, data, read) => {
  const list = parsePublicationList(data);
  expect(
    list && { ids: list.publications.map((p) => p.contentId), complete: list.complete },
  ).toEqual(read);
});

test('of a long list the first hundred are kept, and it is known that there are more', () => {
  // The ids run from c0 to c100, all different, so it is the limit and not a repeat that drops the
  // last one.
  const rows = Array.from({ length: 101 }, (_, at) => row({ content_id: `c${at}` }));
  const list = parsePublicationList({ ok: true, data: { items: rows } });
  expect(list).toMatchObject({ complete: false });
  expect(list?.publications).toHaveLength(100);
});

test('a work goes out trimmed, cut and rounded, under a key of its own', async () => {
  signInAs('ana');
  server.answer(PUBLICATIONS_PATH, { ok: true, data: row() });
  // The note takes two UTF-16 units, which makes the title 241 long against a limit of 240; it
  // goes as a whole, not in half. The width 1080.5 rounds to 1081. A height of 0 and a duration of
  // -1 are below their minimum and are left out.
  const work: PublishableWork = {
    jobId: ' job_a1 ',
    title: `${'x'.repeat(239)}🎵`,
    coverUrl: 'https://a.example/c.png',
    width: 1080.5,
    height: 0,
    durationSeconds: -1,
  };
  // The answer names no job, so the trimmed id that was sent is filled in.
  expect(await publishCreation(work)).toMatchObject({ contentId: 'c1', jobId: 'job_a1' });
  const [sent] = server.received;
  expect(sent?.headers['Idempotency-Key']).toBe('publish-job_a1');
  expect(sent?.body).toEqual({
    job_id: 'job_a1',
    title: 'x'.repeat(239),
    target: 'hub.orvanta.example',
    visibility: 'public',
    source: 'orvanta',
    idempotency_key: 'publish-job_a1',
    asset_id: 'ast_job_a1',
    cover_url: 'https://a.example/c.png',
    media_url: 'https://a.example/c.png',
    width: 1081,
    author_sub: 'did:maspir:ana',
  });
});

test('what belongs to another job, or has no title, is not published', async () => {
  // publishCreation warns on the console when a request fails, which would clutter the test
  // output.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  signInAs('ana');
  server.answer(PUBLICATIONS_PATH, { ok: true, data: row({ job_id: 'job_b2' }) });
  expect(await publishCreation({ jobId: 'job_a1', title: 'A' })).toBeNull();
  expect(await publishCreation({ jobId: 'job_a1', title: ' ' })).toBeNull();
  // The one request is that of the first call. A blank title gives no body, so the second call
  // ends before anything is sent.
  expect(server.received).toHaveLength(1);
});

test('a withdrawal counts unless the answer denies it; a guest asks nothing', async () => {
  // These calls must come before signInAs, since they show what a guest gets.
  expect(await withdrawPublication('c1')).toBe(false);
  expect(await askPublications()).toMatchObject({ ok: false });
  expect(server.received).toHaveLength(0);
  signInAs('ana');
  // A 204 has no body, and an answer that reports no failure counts as a withdrawal.
  server.answer(`${PUBLICATIONS_PATH}/c1`, undefined, 204);
  server.answer(`${PUBLICATIONS_PATH}/c2`, { success: false });
  // The path has c1 without the spaces, so this also shows that the id is trimmed first.
  expect(await withdrawPublication(' c1 ')).toBe(true);
  expect(await withdrawPublication('c2')).toBe(false);
});
