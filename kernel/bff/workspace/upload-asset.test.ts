/*
 * Runs `uploadWorkspaceAsset` against the fake server, with `findFormFile` mocked so that no real
 * file is needed. It checks how answers are read, how refusals are named, and that unfit files
 * never reach the server.
 */
import { findFormFile } from '@/kernel/platform/form-file';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { uploadWorkspaceAsset, WORKSPACE_ASSETS_PATH } from './upload-asset';

const addTo = jest.fn((form: FormData, field: string) => form.append(field, 'content'));
jest.mock('@/kernel/platform/form-file', () => ({ findFormFile: jest.fn() }));

const FILE = { uri: 'file:///cache/a.png', name: 'a.png', mime: '' };
const ASSET = { assetId: 'ast_pic1', name: 'a.png', mime: 'image/png', size: 1234 };
/**
 * The mocked file appends the text 'content' to the form, which the tests can read back from the
 * request.
 */
const found = (size = 1234) => jest.mocked(findFormFile).mockResolvedValue({ size, addTo });

beforeEach(() => {
  signInAs('ana');
  // Set anew each time, because a test may replace it with an oversized file or none.
  found();
});

// The second case has no envelope, other key names, spaces around the id, and a size of 12.7 that
// is rounded down to 12. A size of -5 is out of range and becomes 0.
test.each([
  [{ ok: true, data: { asset: ASSET } }, ASSET],
  [
    { asset_id: ' ast_pic1 ', mime_type: 'image/png', size: 12.7 },
    { assetId: 'ast_pic1', name: '', mime: 'image/png', size: 12 },
  ],
  [{ data: { ...ASSET, size: -5 } }, { ...ASSET, size: 0 }],
  [{ ok: false, data: { asset: ASSET } }, null],
  [{ ok: true, data: { asset: { ...ASSET, assetId: 'ast_one' } } }, null],
])('the answer %j', async (answer, asset) => {
  server.answer(WORKSPACE_ASSETS_PATH, answer);
  expect(await uploadWorkspaceAsset(FILE)).toEqual({ landing: asset ? 'kept' : 'missed', asset });
  expect(findFormFile).toHaveBeenLastCalledWith({ ...FILE, mime: 'application/octet-stream' });
  const [sent] = server.received;
  expect(sent?.body instanceof FormData && sent.body.get('file')).toBe('content');
});

test.each([
  [413, 'too-large'],
  [415, 'rejected'],
  [403, 'denied'],
  [401, 'signed-out'],
  [500, 'missed'],
])('refused with %d', async (status, landing) => {
  server.answer(WORKSPACE_ASSETS_PATH, {}, status);
  expect(await uploadWorkspaceAsset(FILE)).toEqual({ landing, asset: null });
});

test('what can’t be kept is not sent', async () => {
  expect(await uploadWorkspaceAsset({ ...FILE, name: ' ' })).toMatchObject({ landing: 'missed' });
  // One byte over the limit of 8,388,608.
  found(8 * 1024 * 1024 + 1);
  expect(await uploadWorkspaceAsset(FILE)).toMatchObject({ landing: 'too-large' });
  jest.mocked(findFormFile).mockResolvedValue(null);
  expect(await uploadWorkspaceAsset(FILE)).toMatchObject({ landing: 'missed' });
  expect(server.received).toEqual([]);
});
