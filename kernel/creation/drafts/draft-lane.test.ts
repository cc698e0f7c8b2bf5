import { act } from '@testing-library/react-native';
import { CREATION_DRAFTS_PATH } from '@/kernel/bff/creation/drafts-api';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { useCreateDraftLane } from './use-draft-lane';

const draft = { draft_id: 'draft:a', body: 'A poster', saved: true, mode: 'draft' };
const edited = jest.fn();
const chosen = jest.fn();

async function open(body: string) {
  const composer = { body, writing: 1, category: 'visual' as const };
  const lane = { ...composer, drafts: [], onEdit: edited, onCategory: chosen };
  const { result } = await renderHookInApp(() => useCreateDraftLane(lane), { userId: 'ana' });
  return result;
}

test('a draft whose answer got lost is not kept twice', async () => {
  let posts = 0;
  let isReadable = false;
  server.responders.set(CREATION_DRAFTS_PATH, ({ method }) => {
    if (method === 'GET' && !isReadable) return { status: 504 };
    if (method === 'GET') return { body: { ok: true, data: { items: [draft] } } };
    posts += 1;
    return { status: 504, body: {} };
  });
  const lane = await open(' A poster ');
  const press = () =>
    act(async () => {
      lane.current.save();
      await settle();
    });
  await press();
  await press();
  isReadable = true;
  await press();
  expect([posts, toasts().at(-1)]).toEqual([1, 'Draft saved']);
});

test('a draft comes back with its category, and Undo with the one before', async () => {
  const data = { ...draft, category: 'music' };
  server.answer(`${CREATION_DRAFTS_PATH}/draft%3Aa`, { ok: true, data });
  const lane = await open('My own text');
  await act(async () => {
    lane.current.open('draft:a');
    await settle();
  });
  await act(async () => lastToast()?.action?.onPress());
  expect(chosen.mock.calls).toEqual([['music'], ['visual']]);
  expect(edited.mock.calls).toEqual([['A poster'], ['My own text']]);
});

test('a draft that comes after the account has changed does not get into the composer', async () => {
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
