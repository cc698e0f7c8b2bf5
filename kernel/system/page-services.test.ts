/*
 * Checks the dialogs, the back key and the saving of images as a page meets them, by calling the
 * registered handlers with a made-up context. The user's answer, the optional modules and the
 * transfer of files are mocked, while touches, claims on the back key and the registry are real.
 * Mocks and cleanups are shared by the tests, so each test that changes them for longer than one
 * call has to put them back if a later one depends on it.
 */
import { isRunInFront, takeRunTouch, useRunInFront } from '@/kernel/apps/run-in-front';
import { claimHardwareBack, triggerHardwareBackClaims } from '@/kernel/nav/back-claims';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { shareFile } from '@/kernel/platform/share-file';
import { takeFile } from '@/kernel/platform/take-file';
import type { TakenFile } from '@/kernel/platform/taken-file';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { renderHookInApp } from '@/testing/render-in-app';
import { registerBackKeyCapability } from './back-key-capability';
import { getCapability } from './capability-registry';
import { qualityOf } from './device-checks';
import { registerDialogCapabilities } from './dialog-capabilities';
import { registerSaveImageCapability } from './save-image-capability';

// Null stands for a question closed without an answer, which is the default until a test queues
// another.
jest.mock('@/kernel/ui/modals/ask-user', () => ({ askUser: jest.fn(async () => null) }));
// Only the check for being in front is replaced. The hook and the touches keep working on the
// module's real state.
jest.mock('@/kernel/apps/run-in-front', () => ({
  ...jest.requireActual('@/kernel/apps/run-in-front'),
  isRunInFront: jest.fn(() => true),
}));
// No optional module is there until the image test supplies a file system.
jest.mock('@/kernel/platform/optional-modules', () => ({ safeRequire: jest.fn(() => null) }));
jest.mock('@/kernel/platform/share-file', () => ({ shareFile: jest.fn(async () => true) }));
jest.mock('@/kernel/platform/take-file', () => ({
  takeFile: jest.fn(async ({ to }) => ({ ok: true, uri: to, status: 200, mime: 'image/png' })),
}));

registerDialogCapabilities();
registerBackKeyCapability();
registerSaveImageCapability();

/**
 * Nothing runs these by itself. A test that needs the end of a run calls them, and splice(0)
 * empties the list at the same time.
 */
const cleanups: (() => unknown)[] = [];
const context = {
  appId: 'app_a',
  userId: 'ana',
  tenantId: 'tenant_guest',
  injectScript: jest.fn(),
  allowCapture: () => undefined,
  registerCleanup: (cleanup: () => unknown) => void cleanups.push(cleanup),
};
/**
 * An id that isn't registered gives undefined, which then fails the comparison in the test.
 */
const call = (id: string, payload = {}) => getCapability(id)?.handler(payload, context);

// An alert without a cancel button counts as confirmed when closed. An action sheet falls back to
// its cancel option, which is the last one, index 2 of three, unless the page names another.
test.each([
  ['alert', { showCancel: true }, { action: 'cancel' }],
  ['alert', {}, { action: 'confirm' }],
  ['actionSheet', { options: ['a', 'b', 'c'] }, { selectedIndex: 2, isCancel: true }],
  [
    'actionSheet',
    { options: ['a', 'b'], cancelButtonIndex: 0 },
    { selectedIndex: 0, isCancel: true },
  ],
])('%s with %j, closed without an answer', async (id, payload, answer) => {
  expect(await call(`system.ui.${id}`, payload)).toEqual({ ok: true, ...answer });
});

test('of many options each is an answer', async () => {
  // Index 3 of five isn't the last, so it must not be taken for the cancel option.
  jest.mocked(askUser).mockResolvedValueOnce(3);
  const options = ['a', 'b', 'c', 'd', 'e'];
  const answer = { ok: true, selectedIndex: 3, isCancel: false };
  expect(await call('system.ui.actionSheet', { options })).toEqual(answer);
});

// An answer counts as a touch only where the user could have declined and didn't. An alert with a
// single button proves nothing, and index 1 of two options is the cancel.
test.each([
  ['alert', { showCancel: true }, 'confirm', true],
  ['alert', { showCancel: true }, 'cancel', false],
  ['alert', {}, 'confirm', false],
  ['actionSheet', { options: ['a', 'b'] }, 0, true],
  ['actionSheet', { options: ['a', 'b'] }, 1, false],
])(
  'after %s with %j and the answer %j a page may lead on: %s',
  async (id, payload, answer, may) => {
    await renderHookInApp(() => useRunInFront('app_a'));
    jest.mocked(askUser).mockResolvedValueOnce(answer);
    await call(`system.ui.${id}`, payload);
    expect(takeRunTouch('app_a')).toBe(may);
  },
);

test('what a page asks is taken back as soon as another screen is in front', async () => {
  const run = await renderHookInApp(() => useRunInFront('app_a'));
  // A promise that never settles keeps the question open, so that only leaving the screen can end
  // it.
  jest.mocked(askUser).mockReturnValueOnce(new Promise(() => undefined));
  void call('system.ui.alert', { message: 'Delete your memos?' });
  // The signal that the dialog gives to the question, by which it can be withdrawn.
  const { until } = jest.mocked(askUser).mock.lastCall?.[0] ?? {};
  expect(until?.aborted).toBe(false);
  await run.unmount();
  expect(until?.aborted).toBe(true);
});

test('a page has the back key while it is in front, and until it is left', async () => {
  const leave = jest.fn(() => true);
  // Claimed before the page's own, so the page must get the key first although the shell still
  // wants it.
  const release = claimHardwareBack('shell', leave);
  await call('system.backHandler.intercept');
  // Asking twice must not claim twice: one press below injects one script.
  await call('system.backHandler.intercept', { enabled: true });
  triggerHardwareBackClaims();
  expect(context.injectScript).toHaveBeenCalledTimes(1);
  expect(leave).not.toHaveBeenCalled();

  // For a single press the page counts as behind, and the key has to fall through to the shell.
  jest.mocked(isRunInFront).mockReturnValueOnce(false);
  triggerHardwareBackClaims();
  expect(leave).toHaveBeenCalledTimes(1);

  for (const cleanup of cleanups.splice(0)) cleanup();
  triggerHardwareBackClaims();
  expect(leave).toHaveBeenCalledTimes(2);
  // The claims are shared by the whole file, so the shell's must not reach into the next test.
  release();
});

test('a page has the back key again when the one above it has left, whatever that did with it', async () => {
  // Has its own script mock, to tell which page got the key, but adds its cleanups to the same
  // list.
  const above = { ...context, appId: 'app_b', injectScript: jest.fn() };
  const intercept = getCapability('system.backHandler.intercept');
  // Drops the calls counted in the test before.
  context.injectScript.mockClear();
  await call('system.backHandler.intercept');
  await intercept?.handler({}, above);
  jest.mocked(isRunInFront).mockImplementation((appId) => appId === 'app_b');
  // app_a asks again while it is behind, which must not put it above app_b.
  await call('system.backHandler.intercept', { enabled: true });
  triggerHardwareBackClaims();
  expect(above.injectScript).toHaveBeenCalledTimes(1);

  // app_b gives the key up before it leaves. That must not cost app_a its own claim, which has
  // stood since before.
  await intercept?.handler({ enabled: false }, above);
  jest.mocked(isRunInFront).mockImplementation((appId) => appId === 'app_a');
  triggerHardwareBackClaims();
  expect(context.injectScript).toHaveBeenCalledTimes(1);
  // mockImplementation lasts beyond the test, so the default is set again by hand.
  jest.mocked(isRunInFront).mockImplementation(() => true);
  for (const cleanup of cleanups.splice(0)) cleanup();
});

test('an image comes from the web, from its data or from the app’s own files, and from nowhere else', async () => {
  const save = (payload: object) => call('system.media.saveImageToPhotos', payload);
  expect(await save({})).toEqual({ ok: false, reason: 'missing_image_source' });
  // There is no file system yet, so even a good web address can't be saved.
  expect(await save({ url: 'https://a.test/a.png' })).toMatchObject({ ok: false });

  const files = {
    cacheDirectory: 'file:///cache/',
    documentDirectory: 'file:///docs/',
    writeAsStringAsync: jest.fn(),
  };
  jest
    .mocked(safeRequire)
    .mockImplementation((name) => (name === 'expo-file-system/legacy' ? files : null) as never);
  const shared = { ok: true, savedVia: 'sharing_dialog' };
  // A web address goes before the data, so nothing is written from base64.
  expect(await save({ url: 'https://a.test/a.png', base64: 'AA' })).toEqual(shared);
  expect(files.writeAsStringAsync).not.toHaveBeenCalled();
  // "a.png" isn't a web address, so the data is used, and only the part after the comma is
  // written.
  expect(await save({ url: 'a.png', base64: 'data:image/png;base64,AA' })).toEqual(shared);
  expect(files.writeAsStringAsync.mock.lastCall?.[1]).toBe('AA');

  // Forgets the two shares above, so the last check covers the refused images alone.
  jest.mocked(shareFile).mockClear();
  for (const url of ['file:///docs/session.db', '../../session.db', '%2e%2e/session.db']) {
    expect(await save({ url })).toMatchObject({ ok: false });
  }
  // The transfer itself succeeds, but a 404 must not be shared as if it were the image.
  jest.mocked(takeFile).mockResolvedValueOnce({ ok: true, status: 404 } as TakenFile);
  expect(await save({ url: 'https://a.test/none.png' })).toMatchObject({ ok: false });
  expect(shareFile).not.toHaveBeenCalled();
});

test('the quality of a connection', () => {
  // Each value sits on an edge: 150 is the first that is only good, and 400 the first that is
  // poor.
  expect([149, 150, 399, 400].map(qualityOf)).toEqual(['excellent', 'good', 'good', 'poor']);
});
