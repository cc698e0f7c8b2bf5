/*
 * Checks how lines of the workspace are read, paged, fetched singly and written, and the size
 * limits behind them. The fake server answers by exact path with its query, so the addresses in
 * `asked` prove which pages were read and in which order. Tests that expect a request sign in
 * first, because a guest's call ends before anything is sent.
 */
import { utf8Size } from '@/kernel/net/utf8-size';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { readThreadBlocks, threadRowMisfit, type WorkspaceThreadWrite } from './line-size';
import { readThreadRow } from './thread-row';
import {
  fetchWorkspaceThread,
  fetchWorkspaceThreads,
  ASSISTANT_SESSIONS_PATH as PATH,
  postWorkspaceThread,
  WORKSPACE_THREADS_PATH,
  walkWorkspaceThreads,
} from './threads-api';

const row = (fields: object = {}) => ({
  id: 'ln-1',
  threadId: 'chat',
  role: 'assistant',
  kind: 'text',
  text: 'Hello',
  stamp: 'Now',
  ...fields,
});
/**
 * The spaces and the empty stamp are there on purpose: the first must be trimmed and the second
 * left out of what is sent.
 */
const write: WorkspaceThreadWrite = {
  threadId: 'chat',
  role: 'user',
  text: ' Hi ',
  kind: 'text',
  stamp: '',
};
const asked = () => server.received.map(({ path }) => path);

// The last column holds the fields that differ from the plain row after reading, or null when the
// row must be refused.
test.each<[string, object, object | null]>([
  ['a plain row', {}, {}],
  [
    'old names',
    { threadId: 'x', thread_id: 'SWARM', role: 'User' },
    { threadId: 'swarm', role: 'user' },
  ],
  ['a long id', { id: 'x'.repeat(130) }, { id: 'x'.repeat(128) }],
  ['a long text', { text: ' ', body: 'x'.repeat(9000) }, { text: 'x'.repeat(8000) }],
  [
    'metadata',
    { kind: '', metadata: { kind: 'notice', tone: 'mint' } },
    { kind: 'notice', tone: 'mint' },
  ],
  ['a wrong tone', { tone: 'red', metadata: { tone: 'mint' } }, {}],
  ['blocks in its text', { text: '["a"]' }, { text: '["a"]', blocks: ['a'] }],
  ['a time in ISO form', { createdAt: '2026-01-02T03:04:05Z' }, { at: 1_767_323_045_000 }],
  ['a time in seconds', { createdAt: 0, updated_at: '1767323045' }, { at: 1_767_323_045_000 }],
  ['an odd id', { id: 'a b' }, null],
  ['an odd kind', { kind: 'Notice' }, null],
  ['no text', { text: ' ' }, null],
])('a line with %s', (_, fields, read) => {
  const { text, stamp, ...rest } = row();
  expect(readThreadRow({ data: { item: row(fields) } })).toEqual(
    read && { ...rest, text, stamp, ...read },
  );
});

/** Answers with so many rows of so many in all, by what was asked for. */
function keep(count: number, total?: number): void {
  // Pages are laid out for both sizes, because the reader may fall back from 50 to 10. With 120
  // lines, the page of 50 at offset 100 holds 20. Ids follow the offset, so no line comes twice
  // and the counts stay exact.
  for (let offset = 0; offset <= 10_000; offset += 10) {
    for (const limit of [10, 50]) {
      const left = Math.max(0, Math.min(limit, count - offset));
      const items = Array.from({ length: left }, (_, at) => row({ id: `ln-${offset + at}` }));
      const query = `?limit=${limit}${offset > 0 ? `&offset=${offset}` : ''}`;
      server.answer(PATH + query, { ok: true, data: { items, total } });
    }
  }
}

// At most five pages are read. With a total of 1000, the second begins at 1000 - 4 * 50 = 800, so
// that the last lines are included. With 20,000 that would be 19,800, which is capped at 10,000;
// the next offset, 10,050, is past the cap and ends the walk after two pages. Without a total the
// pages follow one another until one is short.
test.each([
  [20, 20, [0]],
  [120, undefined, [0, 50, 100]],
  [1000, undefined, [0, 50, 100, 150, 200]],
  [1000, 1000, [0, 800, 850, 900, 950]],
  [20_000, 20_000, [0, 10_000]],
])('of %i lines, said to be %s, the pages at %j are read', async (count, total, offsets) => {
  signInAs('ana');
  keep(count, total);
  const threads = await fetchWorkspaceThreads();
  expect(asked()).toEqual(
    offsets.map((offset) => `${PATH}?limit=50${offset > 0 ? `&offset=${offset}` : ''}`),
  );
  expect(threads?.chat).toHaveLength(Math.min(count, offsets.length * 50));
});

test('rows that cannot be read count for the page, and a line stands once in its thread', async () => {
  signInAs('ana');
  // These are exactly 50 items, 47 + 3, so the page counts as full and a second is asked for. Were
  // the unreadable 5 not counted, the walk would stop at 49. "Later" has the id of a line already
  // in its thread and is dropped.
  const items = [...Array(47).fill(row()), 5, row({ threadId: 'swarm' }), row({ text: 'Later' })];
  server.answer(`${PATH}?limit=50`, { items });
  // A later page that fails doesn't cost the rows read before it.
  server.answer(`${PATH}?limit=50&offset=50`, {}, 500);
  const { threadId, ...line } = row();
  const threads = { [threadId]: [line], improve: [], notifs: [], swarm: [line] };
  expect(await fetchWorkspaceThreads()).toEqual(threads);
  expect(asked()).toHaveLength(2);
});

test('with a line that has not said its id, nobody knows what is gone', async () => {
  signInAs('ana');
  // The blank text makes the second row unreadable, but its id is known, so the walk is still
  // whole.
  server.answer(`${PATH}?limit=50`, { items: [row(), row({ text: ' ' })] });
  expect(await walkWorkspaceThreads()).toMatchObject({ isWhole: true });
  server.answer(`${PATH}?limit=50`, { items: [row(), row({ id: undefined })] });
  expect(await walkWorkspaceThreads()).toMatchObject({ isWhole: false });
});

test('a first page that is too much is asked for again in small; any other fault ends it', async () => {
  expect(await fetchWorkspaceThreads()).toBeNull();
  expect(asked()).toEqual([]);
  signInAs('ana');
  keep(15);
  server.answer(`${PATH}?limit=50`, {}, 502);
  // After the 502 the pages at 0 and 10 are read in tens: 10 + 5 lines.
  expect((await fetchWorkspaceThreads())?.chat).toHaveLength(15);
  server.answer(`${PATH}?limit=50`, {}, 500);
  expect(await fetchWorkspaceThreads()).toBeNull();
  // One refused page, two small ones, and the 500, which isn't tried again in small.
  expect(asked()).toHaveLength(4);
});

test('one line by its id, from the older address where the newer is unknown', async () => {
  signInAs('ana');
  server.answer(`${PATH}/ln-1`, {}, 404);
  server.answer(`${WORKSPACE_THREADS_PATH}/ln-1`, { ok: true, data: { item: row() } });
  expect(await fetchWorkspaceThread(' ln-1 ')).toEqual({ status: 200, line: row() });
  server.answer(`${WORKSPACE_THREADS_PATH}/ln-1`, {}, 403);
  // The 404 of the newer address still stands, so this 403 comes from the older one.
  expect(await fetchWorkspaceThread('ln-1')).toEqual({ status: 403, line: null });
  // No answer is set up for this id. Status 0 is no 404, so the older address isn't tried.
  expect(await fetchWorkspaceThread('ln-2')).toEqual({ status: 0, line: null });
  // Null here means that it is no id at all, and nothing is asked.
  expect(await fetchWorkspaceThread('a/b')).toBeNull();
});

test('a line is written without its id, and one that was stored never counts as lost', async () => {
  signInAs('ana');
  server.answer(PATH, { ok: true, data: { item: row() } });
  // Empty `blocks` are left out of the body, just like the empty stamp.
  expect(await postWorkspaceThread({ ...write, tone: 'mint', blocks: [] })).toEqual({
    line: row(),
  });
  expect(server.received[0]?.body).toEqual({
    threadId: 'chat',
    role: 'user',
    text: 'Hi',
    kind: 'text',
    tone: 'mint',
  });
  // The answer can't be read as a line, yet it is no failure. The result is an object with a null
  // line, which tells the caller not to post again.
  server.answer(PATH, 'stored', 201);
  expect(await postWorkspaceThread(write)).toEqual({ line: null });
  server.answer(PATH, { ok: false });
  expect(await postWorkspaceThread(write)).toBeNull();
  server.answer(PATH, {}, 500);
  expect(await postWorkspaceThread(write)).toBeNull();
  expect(await postWorkspaceThread({ ...write, text: ' ' })).toBeNull();
  // The blank text was turned down before any request, so four of the five writes went out.
  expect(asked()).toHaveLength(4);
});

// The text is limited by characters and the body by bytes. 8000 wide letters take 24,000 bytes and
// fit into 32,768; 9000 more in blocks don't. Those blocks are within their own limit of 16,384,
// or they would be dropped and the body would fit.
test.each([
  ['a text that is too long', { text: 'x'.repeat(8001) }, 'text'],
  ['a text of the longest, in wide letters', { text: '好'.repeat(8000) }, null],
  [
    'blocks that are too many for it',
    { text: '好'.repeat(8000), blocks: ['x'.repeat(9000)] },
    'body',
  ],
])('%s fits into the workspace, or not', (_, fields, misfit) => {
  expect(threadRowMisfit({ ...write, ...fields })).toBe(misfit);
});

// 17 blocks are one too many, and 6000 wide letters take 18,000 bytes, more than the 16,384
// allowed. The plain word doesn't begin like JSON and isn't parsed.
test.each([
  ['{"blocks":[1,2,3]}', 3],
  [' [1] ', 1],
  [JSON.stringify(Array(17).fill(1)), undefined],
  [['好'.repeat(6000)], undefined],
  ['blocks', undefined],
  [{ blocks: {} }, undefined],
])('the blocks of %j', (value, count) => {
  expect(readThreadBlocks(value)?.length).toBe(count);
});

test('bytes are counted as they are sent', () => {
  // An emoji takes 4 bytes. Half of a surrogate pair counts as 3, the size of the replacement
  // character that UTF-8 encoders put in its place.
  expect([utf8Size('🙂'.repeat(100)), utf8Size('\ud83d')]).toEqual([400, 3]);
});
