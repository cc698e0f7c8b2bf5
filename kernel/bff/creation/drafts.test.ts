/*
 * Runs the drafts calls and the capabilities reader against a fake server, as a signed-in user. A
 * test sets the answer for a path where one is needed, then compares the result or the requests
 * that arrived. Together they separate a single bad record, which is dropped, from a list or
 * receipt that can't be believed, which fails as a whole.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { CREATION_CAPABILITIES_PATH, fetchCreationCapabilities } from './capabilities';
import {
  CREATION_DRAFTS_PATH,
  deleteCreationDraft,
  fetchCreationDraft,
  readCreationDrafts,
  saveCreationDraft,
  updateCreationDraft,
} from './drafts-api';

/**
 * A record that the parser accepts: `saved` and `mode` mark it as kept. The spaces around the body
 * are there to be trimmed.
 */
const draft = (id: string, more: object = {}) => ({
  draft_id: `draft:${id}`,
  body: ' A poster ',
  saved: true,
  mode: 'draft',
  ...more,
});
const answerList = (data: object, around: object = { ok: true }) =>
  server.answer(CREATION_DRAFTS_PATH, { ...around, data });

beforeEach(() => signInAs('ana'));

test('of the list, what can be trusted', async () => {
  // Only the first row survives. Its title is one character over 240, which costs it the title but
  // not its place. A `price` rejects a draft even when it is null.
  const items = [
    draft('a', { title: 'x'.repeat(241), category: ' music ', modalities: ['text', 'text', 3] }),
    draft('a', { body: 'The same again' }),
    draft('b', { price: null }),
    draft('c', { saved: 'yes' }),
    draft('d', { mode: 'final' }),
    draft('e', { body: ' ' }),
    draft('f f'),
  ];
  // The count is compared with the 7 rows sent, not with the 1 that can be read.
  answerList({ items, count: items.length });
  const kept = { draftId: 'draft:a', body: 'A poster', category: 'music', modalities: ['text'] };
  expect(await readCreationDrafts()).toEqual({ ok: true, value: [kept] });
});

// A missing count is accepted, but one that is present must equal the number of rows, so null
// fails too.
test.each([
  ['a count that is wrong', { items: [draft('a')], count: 2 }, { ok: true }],
  ['a count that is none', { items: [draft('a')], count: null }, { ok: true }],
  ['a price', { items: [], sku: 'x' }, { ok: true }],
  ['a refusal around it', { items: [] }, { code: 'CREATION.DENIED' }],
  ['a refusal within it', { items: [], success: false }, { ok: true }],
])(
  'a list with %s was not read, which is not the same as an empty one',
  async (_, data, around) => {
    answerList(data, around);
    expect((await readCreationDrafts()).ok).toBe(false);
    answerList({ items: [], count: 0 });
    expect(await readCreationDrafts()).toEqual({ ok: true, value: [] });
  },
);

test('one draft is read, changed and deleted under its own id alone', async () => {
  const path = `${CREATION_DRAFTS_PATH}/draft%3Aa`;
  server.answer(path, { ok: true, data: draft('a') });
  expect(await fetchCreationDraft(' draft:a ')).toMatchObject({ body: 'A poster' });
  expect(await updateCreationDraft('draft:a', { body: ' B ' })).toEqual({ draftId: 'draft:a' });
  expect(server.received.at(-1)).toMatchObject({ method: 'PATCH', body: { body: 'B' } });
  // The answer now speaks of draft b under the path of draft a, so even `deleted: true` proves
  // nothing about a.
  server.answer(path, { ok: true, data: { ...draft('b'), deleted: true } });
  expect(await fetchCreationDraft('draft:a')).toBeNull();
  expect(await updateCreationDraft('draft:a', { body: 'B' })).toBeNull();
  expect(await deleteCreationDraft('draft:a')).toBe(false);
});

test('what can’t be sent whole is not sent', async () => {
  expect(await saveCreationDraft({ body: ' \n' })).toBeNull();
  expect(await saveCreationDraft({ body: 'x'.repeat(8001) })).toBeNull();
  // A blank title stops the whole draft from being sent, whereas in a draft that is read it would
  // merely be dropped.
  expect(await saveCreationDraft({ body: 'A', title: ' ' })).toBeNull();
  expect(await fetchCreationDraft(`draft:${'x'.repeat(129)}`)).toBeNull();
  expect(server.received).toHaveLength(0);
});

test('what a work may be asked for in, as far as a job could take it', async () => {
  const visual = {
    id: 'visual',
    name: 'x'.repeat(40),
    models: [{ id: 'y'.repeat(65) }, { id: 'img-1', name: ' Studio ', cost_credits: -1 }, null],
    aspectRatios: [{ id: '1:1', label: 'Square' }],
    styles: 'none',
  };
  // The second lane repeats an id and the third has none, so one lane is left. Its name of 40
  // characters is too long and gives way to the id.
  const categories = [visual, { ...visual, name: 'Second' }, { name: 'Without an id' }];
  server.answer(CREATION_CAPABILITIES_PATH, { ok: true, data: { categories } });
  expect(await fetchCreationCapabilities()).toEqual([
    {
      id: 'visual',
      name: 'visual',
      models: [{ id: 'img-1', name: 'Studio', costCredits: 0 }],
      aspectRatios: [{ id: '1:1', label: 'Square' }],
      styles: [],
    },
  ]);
  server.answer(CREATION_CAPABILITIES_PATH, {}, 503);
  expect(await fetchCreationCapabilities()).toBeNull();
});
