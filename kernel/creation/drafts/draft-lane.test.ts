/*
 * Runs the draft lane in a rendered app against a fake server, with mocks in place of the
 * composer. The tests cover a save whose answer is lost, a save while reads fail, and loading a
 * draft with Undo, during further typing and across a change of account. They judge the lane by
 * its requests, its toasts and its calls to the composer.
 */
import { act } from '@testing-library/react-native';
import { CREATION_DRAFTS_PATH } from '@/kernel/bff/creation/drafts-api';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { useCreateDraftLane } from './use-draft-lane';

const draft = { draft_id: 'draft:a', body: 'A poster', saved: true, mode: 'draft' };
/**
 * All tests share these three mocks. The exact call lists expected below hold only if the calls
 * are cleared between tests.
 */
const edited = jest.fn();
const chosen = jest.fn();
const asked = jest.fn();

function render(body: string) {
  // With no drafts in the list, the lane never takes a loaded one as held, so a save here makes a
  // new draft instead of updating one.
  const composer = { writing: 1, category: 'visual' as const, drafts: [] };
  const calls = { onEdit: edited, onAsk: asked, onCategory: chosen };
  return renderHookInApp(
    (written: { body: string }) => useCreateDraftLane({ ...composer, ...calls, ...written }),
    { userId: 'ana', initialProps: { body } },
  );
}
const open = async (body: string) => (await render(body)).result;

test('a draft whose answer got lost is not kept twice', async () => {
  const items: object[] = [];
  let posts = 0;
  let isReadable = true;
  // Each POST stores the draft and still answers 504. After the first one reads fail as well; from
  // the second on they work.
  server.responders.set(CREATION_DRAFTS_PATH, ({ method }) => {
    if (method === 'GET') {
      return isReadable ? { body: { ok: true, data: { items } } } : { status: 504 };
    }
    posts += 1;
    items.push(draft);
    isReadable = posts > 1;
    return { status: 504, body: {} };
  });
  // Each press renders a new composer, so nothing remembered in the hook can help. The lane trims
  // the text, which then equals the body of the stored draft.
  const press = async () => {
    const lane = await open(' A poster ');
    await act(async () => {
      lane.current.save();
      await settle();
    });
    return toasts().at(-1);
  };
  // The first press posts and cannot check the result. The second fails with the same toast and
  // must not post again, as the draft may already be there.
  const failed = await press();
  expect([await press(), posts]).toEqual([failed, 1]);
  isReadable = true;
  // Also for a composer that knows nothing of the first press.
  expect([await press(), posts]).toEqual(['Draft saved', 1]);
  // The lost answer is looked after at once.
  items.length = 0;
  expect([await press(), posts]).toEqual(['Draft saved', 2]);
});

test('a draft is saved without the others being read first', async () => {
  const methods: string[] = [];
  server.responders.set(CREATION_DRAFTS_PATH, ({ method }) => {
    methods.push(method);
    // The reread after the save fails too. It must add no toast, and only the first method is
    // compared because that read follows the POST.
    return method === 'GET' ? { status: 504 } : { body: { ok: true, data: draft } };
  });
  const lane = await open('A poster');
  await act(async () => {
    lane.current.save();
    await settle();
  });
  expect([methods[0], toasts()]).toEqual(['POST', ['Draft saved']]);
});

test('a draft comes back with its category, and Undo with the one before', async () => {
  const data = { ...draft, category: 'music' };
  server.answer(`${CREATION_DRAFTS_PATH}/draft%3Aa`, { ok: true, data });
  const lane = await open('My own text');
  await act(async () => {
    lane.current.open('draft:a');
    await settle();
  });
  // The toast carries Undo because the replaced text was neither blank nor equal to the draft.
  await act(async () => lastToast()?.action?.onPress());
  expect(chosen.mock.calls).toEqual([['music'], ['visual']]);
  expect(edited.mock.calls).toEqual([['A poster'], ['My own text']]);
});

test('a draft that comes while somebody writes on asks before it takes the place, and Undo knows all of that', async () => {
  let answer = () => {};
  // The promise runs its callback at once, so `answer` is the real resolver before any request
  // comes in.
  const arrived = new Promise<void>((done) => {
    answer = done;
  });
  server.responders.set(`${CREATION_DRAFTS_PATH}/draft%3Aa`, async () => {
    await arrived;
    return { body: { ok: true, data: draft } };
  });
  const { result, rerender } = await render('My own');
  // The request is still waiting when this returns. The lane has noted 'My own' as the text seen
  // at the press.
  await act(async () => result.current.open('draft:a'));
  await rerender({ body: 'My own text' });
  await act(async () => {
    answer();
    await settle();
  });
  expect(edited).not.toHaveBeenCalled();
  expect(asked).toHaveBeenCalledWith(expect.objectContaining({ text: 'A poster' }));
  // Stands in for the user's consent: `put` loads the draft that has already been fetched.
  await act(async () => asked.mock.lastCall[0].put());
  await act(async () => lastToast()?.action?.onPress());
  // Undo brings back 'My own text', not 'My own', because the lane reads the composer when the
  // draft goes in, not when it was chosen.
  expect(edited.mock.calls).toEqual([['A poster'], ['My own text']]);
});

test('a draft that comes after the account has changed does not get into the composer', async () => {
  // The account changes while the request is under way. The composer is empty, so without the
  // workspace check the draft would go in unasked.
  server.responders.set(`${CREATION_DRAFTS_PATH}/draft%3Aa`, () => {
    signInAs('ben');
    return { body: { ok: true, data: draft } };
  });
  const lane = await open('');
  await act(async () => {
    lane.current.open('draft:a');
    await settle();
  });
  expect(edited).not.toHaveBeenCalled();
});
