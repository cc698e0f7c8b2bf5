/*
 * Tests the picking of files for the next note: the limit, duplicates, one pick at a time, and
 * what happens when the account changes. The picker and the upload are mocked, while the draft
 * cell, the asset book and the toasts are real. The tests drive the hook through pick, take and
 * putBack and read its state after each step.
 */
import { act } from '@testing-library/react-native';
import { pickDockMedia } from '@/kernel/assistant/dock/pick-media';
import { type AssetUpload, uploadWorkspaceAsset } from '@/kernel/bff/workspace/upload-asset';
import { clearSession } from '@/kernel/session/session-store';
import { renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { assetBook } from './asset-book';
import { useTodayAttachments } from './use-today-attachments';

jest.mock('@/kernel/assistant/dock/pick-media', () => ({ pickDockMedia: jest.fn() }));
jest.mock('@/kernel/bff/workspace/upload-asset', () => ({ uploadWorkspaceAsset: jest.fn() }));

const PICKED = { ok: true, name: 'cat.png', mime: 'image/png', uri: 'file:///cat.png' } as const;
/**
 * Name and type are empty on purpose, so that the hook has to fall back on those of the picked
 * file.
 */
const kept = (assetId: string): AssetUpload => ({
  landing: 'kept',
  asset: { assetId, name: '', mime: '', size: 5 },
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(pickDockMedia).mockResolvedValue(PICKED);
});

async function open() {
  const { result } = await renderHookInApp(useTodayAttachments, { userId: 'ana' });
  // Queues the upload result first, since pick asks for it as soon as the picker has answered.
  const pick = (upload: AssetUpload) => {
    jest.mocked(uploadWorkspaceAsset).mockResolvedValueOnce(upload);
    return act(() => result.current.pick('photo'));
  };
  return { result, pick };
}

test('three files go with a note, and come back when it is not kept', async () => {
  const { result, pick } = await open();
  // Four picks give three files, because ast_pic1 comes twice and is kept once. Each pick is
  // awaited, as a call during a running pick would be ignored.
  for (const id of ['ast_pic1', 'ast_pic1', 'ast_pic2', 'ast_pic3']) await pick(kept(id));
  expect(result.current).toMatchObject({ count: 3, full: true, busy: false });
  expect(lastToast()).toMatchObject({ type: 'success', message: expect.stringMatching('cat.png') });
  expect((await assetBook.load())[0]).toEqual({
    ...{ id: 'ast_pic3', name: 'cat.png', mime: 'image/png', size: 5 },
  });

  // The list is full, so this pick ends with a notice before the picker opens, and the count of
  // picker calls stays at four.
  await act(() => result.current.pick('photo'));
  expect(lastToast()).toMatchObject({ type: 'info', message: expect.stringMatching('3') });
  expect(pickDockMedia).toHaveBeenCalledTimes(4);

  let taken: readonly string[] = [];
  await act(async () => {
    taken = result.current.take();
  });
  expect(result.current.count).toBe(0);
  await act(async () => result.current.putBack(taken));
  expect(result.current.refs).toEqual(['ast_pic1', 'ast_pic2', 'ast_pic3']);
  // The list is no longer empty, so what is put back now must not replace it.
  await act(async () => result.current.putBack(['ast_pic9']));
  expect(result.current.refs).toEqual(taken);
});

test('one pick at a time', async () => {
  const { result } = await open();
  jest.mocked(pickDockMedia).mockResolvedValue({ ok: false, reason: 'cancel' });
  await act(async () => {
    // Both calls start in the same render. The second must be stopped by the ref, since the busy
    // state has not been rendered yet. A cancelled pick shows no toast.
    await Promise.all([result.current.pick('clip'), result.current.pick('clip')]);
  });
  expect(pickDockMedia).toHaveBeenCalledTimes(1);
  expect(result.current.busy).toBe(false);
  expect(toasts()).toEqual([]);
});

test('a file that was picked under one account never goes with a note of the next', async () => {
  const { result, pick } = await open();
  await pick(kept('ast_pic1'));
  let taken: readonly string[] = [];
  // The switch of account comes after take, so putBack finds another workspace and leaves the list
  // empty.
  await act(async () => {
    taken = result.current.take();
    signInAs('ben');
  });
  await act(async () => result.current.putBack(taken));
  expect(result.current.count).toBe(0);

  // The session ends while the picker is open. The picked file must then not be uploaded: the one
  // upload counted below belongs to the first pick.
  jest.mocked(pickDockMedia).mockImplementationOnce(async () => {
    clearSession();
    return PICKED;
  });
  // The first pick has already shown a toast, so only the difference from here on counts.
  const told = toasts().length;
  await act(() => result.current.pick('photo'));
  expect(uploadWorkspaceAsset).toHaveBeenCalledTimes(1);
  expect(toasts()).toHaveLength(told);
});
