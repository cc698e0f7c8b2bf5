/*
 * Tests openTodayAttachment together with the real fetching code beneath it. Only the two device
 * calls, takeFile and shareFile, are mocked, so id checks, file names, session checks and token
 * renewal run as they do in the app. Most tests queue downloads with serve, open an asset, and
 * then check the landing, the request that was sent and how often the file was released.
 */
import { shareFile } from '@/kernel/platform/share-file';
import { takeFile } from '@/kernel/platform/take-file';
import type { TakenFile } from '@/kernel/platform/taken-file';
import { clearSession, readSession, writeSession } from '@/kernel/session/session-store';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { openTodayAttachment } from './open-attachment';

jest.mock('@/kernel/platform/take-file', () => ({ takeFile: jest.fn() }));
jest.mock('@/kernel/platform/share-file', () => ({ shareFile: jest.fn() }));

const MIB = 1024 * 1024;
/**
 * Shared by all files that serve makes, so its call count covers every download of a test.
 */
const release = jest.fn();
/**
 * Puts the new name into the path, so that a test can tell from the uri whether the file was
 * renamed.
 */
const rename = jest.fn(async (name: string) => `file:///cache/${name}`);

/** What the server answers to the next download. */
function serve(status: number, headers: Record<string, string> = {}, size = 1234): void {
  // The lookup is exact, so header names in these tests must be lower case, as the code asks for
  // them. A header that was not given reads as null.
  const header = (name: string) => headers[name] ?? null;
  const file: TakenFile = {
    ...{ ok: true, uri: 'file:///cache/x', status, mime: '', size },
    ...{ header, rename, release },
  };
  // Answers queue up: two calls of serve answer the first request and its retry, in that order.
  jest.mocked(takeFile).mockResolvedValueOnce(file);
}

const asked = () => jest.mocked(takeFile).mock.calls.map(([request]) => request);

beforeEach(() => {
  jest.clearAllMocks();
  // Set again for each test, since clearAllMocks forgets calls but keeps a resolved value that an
  // earlier test has put in.
  jest.mocked(shareFile).mockResolvedValue('shared');
  signInAs('ana');
});

// The spaces around the id must be gone from the url. With no hint the name comes from the
// content-disposition header, hence the renamed uri. The file stays unreleased because it is still
// to be shown.
test('a picture comes back to be shown, under the name that the server gives', async () => {
  serve(200, { 'content-type': 'image/png', 'content-disposition': 'inline; filename="cat.png"' });
  expect(await openTodayAttachment(' ast_pic1 ')).toMatchObject({
    landing: 'previewed',
    shot: { uri: 'file:///cache/cat.png', name: 'cat.png', mime: 'image/png' },
  });
  expect(asked()[0]?.url).toMatch(/\/v1\/workspace\/assets\/ast_pic1$/);
  expect(asked()[0]?.headers?.Authorization).toMatch(/^Bearer token-of-ana/);
  expect(release).not.toHaveBeenCalled();
});

// The limit is inclusive: 4194304 bytes are previewed, 4194305 are shared. Size 0 means unknown,
// so that picture is shared too. `instead` is true for pictures only, and a file is released here
// just when it was handed over.
test.each([
  ['image/png', 4 * MIB, null],
  ['image/png', 4 * MIB + 1, { landing: 'handed', where: 'share', instead: true, name: 'a.x' }],
  ['image/png', 0, { landing: 'handed', where: 'share', instead: true, name: 'a.x' }],
  ['text/plain', 12, { landing: 'handed', where: 'share', instead: false, name: 'a.x' }],
])('%s of %d bytes', async (type, size, handed) => {
  serve(200, { 'content-type': type }, size);
  const opened = await openTodayAttachment('ast_pic1', { name: 'a.x' });
  expect(opened).toEqual(handed ?? expect.objectContaining({ landing: 'previewed' }));
  expect(asked()[0]?.to).toBe('orvanta-attachments/ast_pic1/a.x');
  expect(release).toHaveBeenCalledTimes(handed ? 1 : 0);
});

// The hint ".." is no usable file name, so the path falls back to the id, while the landing still
// carries the name as it was given.
test('where no other app can be asked, the file is at least on the device', async () => {
  jest.mocked(shareFile).mockResolvedValue(null);
  serve(200, { 'content-type': 'text/plain' });
  const opened = await openTodayAttachment('ast_pic1', { name: '..' });
  expect(opened).toEqual({ landing: 'kept', name: '..' });
  expect(asked()[0]?.to).toBe('orvanta-attachments/ast_pic1/ast_pic1');
});

// The image type must not matter here: the status alone decides, and the downloaded error body is
// released.
test.each([
  [404, 'gone'],
  [403, 'denied'],
  [500, 'missed'],
])('the server says %d: its words are no file', async (status, landing) => {
  serve(status, { 'content-type': 'image/png' });
  expect(await openTodayAttachment('ast_pic1')).toEqual({ landing });
  expect(release).toHaveBeenCalledTimes(1);
});

// The first 401 leads to a renewal, and the second request must carry the new token. Later a 401
// is all that comes back, which lands as signed-out.
test('a session that has run out is renewed once', async () => {
  writeSession({ ...readSession(), refreshToken: 'r1' } as never);
  const access_token = 'renewed-token-0123456789';
  server.answer('/api/v1/auth/refresh', { ok: true, data: { access_token } });
  serve(401);
  serve(200, { 'content-type': 'image/png' });
  expect(await openTodayAttachment('ast_pic1')).toMatchObject({ landing: 'previewed' });
  expect(asked()[1]?.headers?.Authorization).toBe(`Bearer ${access_token}`);

  serve(401);
  serve(401);
  expect(await openTodayAttachment('ast_pic1')).toEqual({ landing: 'signed-out' });
});

// The account changes while the download runs, so even a 200 is dropped as missed. Once signed
// out, a valid id lands as signed-out, but "ast_one" is still missed, because the id is checked
// before the session. Neither of these two reaches takeFile, hence one call in all.
test('nobody gets the file of another account', async () => {
  jest.mocked(takeFile).mockImplementationOnce(async () => {
    signInAs('ben');
    return { ok: true, status: 200, header: () => 'image/png', release } as unknown as TakenFile;
  });
  expect(await openTodayAttachment('ast_pic1')).toEqual({ landing: 'missed' });
  clearSession();
  expect(await openTodayAttachment('ast_pic1')).toEqual({ landing: 'signed-out' });
  expect(await openTodayAttachment('ast_one')).toEqual({ landing: 'missed' });
  expect(takeFile).toHaveBeenCalledTimes(1);
});
