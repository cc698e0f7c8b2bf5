/*
 * Checks that an app's files and secrets stay its own. The path rules are tested directly with a
 * table, and the rest goes through fake pages that ask for capabilities as a real page would. Two
 * maps stand in for the secure storage and the file system, so a test can look at what was really
 * stored and under which name.
 */
import { device } from '@/testing/fake-device';
import { openPage } from '@/testing/fake-page';
import { signInAs } from '@/testing/sign-in-as';
import { resolveSandboxPath } from './sandbox-path';

/**
 * Jest lifts the mock factories above the other code and lets them use outer variables only if the
 * names begin with "mock".
 */
const mockSecrets = new Map<string, string>();
const mockFiles = new Map<string, string>();

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  // Throws on a bad key, so a capability that passed a page's key on unchanged would fail here.
  setItemAsync: async (key: string, value: string) => {
    // The phone's secure storage accepts only these characters in a key.
    if (!/^[\w.-]+$/.test(key)) throw new Error('Invalid key');
    mockSecrets.set(key, value);
  },
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));

jest.mock('@/kernel/platform/optional-modules', () => ({
  safeRequire: (name: string) =>
    name === 'expo-file-system/legacy'
      ? {
          documentDirectory: 'file:///data/files/',
          cacheDirectory: 'file:///data/cache/',
          getInfoAsync: async (uri: string) => ({ exists: mockFiles.has(uri), uri }),
          // A folder is an entry with empty text, so a test can look for it by its path with the
          // slash at the end.
          makeDirectoryAsync: async (uri: string) => void mockFiles.set(uri, ''),
          writeAsStringAsync: async (uri: string, text: string) => void mockFiles.set(uri, text),
          readAsStringAsync: async (uri: string) => {
            const text = mockFiles.get(uri);
            if (text === undefined) throw new Error('No such file');
            return text;
          },
        }
      : null,
}));

const FOLDERS = { documentDirectory: 'file:///data/files/', cacheDirectory: 'file:///data/cache/' };
/**
 * The workspace part is "guest" as long as no test has signed anyone in.
 */
const OWN = 'file:///data/files/vokt_apps/app_a/guest/';

// The maps outlive a single test, so leftovers could make a later one pass or fail wrongly.
beforeEach(() => {
  mockSecrets.clear();
  mockFiles.clear();
});

// Some rows need a second look. "%2e%2e" and "%5c" are harmless as text but decode to ".." and a
// backslash. "100%" can't be decoded at all, which is refused as climbing. "guest2" begins like
// "guest", and only the slash at the end of the app's root keeps it out.
test.each([
  ['notes/day.txt', `${OWN}notes/day.txt`],
  ['list#1?.txt', `${OWN}list%231%3F.txt`],
  [`${OWN}day.txt`, `${OWN}day.txt`],
  ['file:///data/cache/ImagePicker/a.jpg', 'file:///data/cache/ImagePicker/a.jpg'],
  ['file:///data/cache/http-cache/journal', 'sandbox_access_denied'],
  ['', 'path_required'],
  [7, 'path_required'],
  ['../app_b/guest/day.txt', 'path_traversal_forbidden'],
  ['%2e%2e/app_b/guest/day.txt', 'path_traversal_forbidden'],
  [`${OWN}%2E./day.txt`, 'path_traversal_forbidden'],
  ['notes%5c..', 'path_traversal_forbidden'],
  ['100%', 'path_traversal_forbidden'],
  ['file:///data/files/vokt_apps/app_b/guest/day.txt', 'sandbox_access_denied'],
  ['file:///data/files/vokt_apps/app_a/guest2/day.txt', 'sandbox_access_denied'],
  ['/data/databases/app.db', 'sandbox_access_denied'],
])('a page that reads %j gets %s', (location, expected) => {
  // A result has either a path or a reason, so one column of the table can hold both.
  const place = resolveSandboxPath(location, 'app_a', FOLDERS, 'read');
  expect(place.ok ? place.path : place.reason).toBe(expected);
});

// The same location is allowed for reading in the table above, so only the kind of access makes
// the difference here.
test('what the pickers bring can be read, but not written', () => {
  const place = resolveSandboxPath(
    'file:///data/cache/ImagePicker/a.jpg',
    'app_a',
    FOLDERS,
    'write',
  );
  expect(place).toEqual({ ok: false, reason: 'sandbox_access_denied' });
});

test('a file is written into a new folder, and only its own app and account read it', async () => {
  const page = openPage('app_a');
  const written = { ok: true, path: `${OWN}notes/day.txt` };
  expect(
    await page.ask('system.fs.writeString', { path: 'notes/day.txt', content: 'Milk' }),
  ).toEqual(written);
  expect(mockFiles.has(`${OWN}notes/`)).toBe(true);
  expect(await page.ask('system.fs.readString', { path: 'notes/day.txt' })).toEqual({
    ...written,
    content: 'Milk',
  });
  // The reason is the text of the error that the mock throws. The other app isn't told of a
  // refusal: the relative path leads into its own folder, where there is no such file.
  const missing = { ok: false, reason: 'No such file' };
  expect(await openPage('app_b').ask('system.fs.readString', { path: 'notes/day.txt' })).toEqual(
    missing,
  );
  // Signing in changes the workspace, so the page that is already open now looks in another
  // folder.
  signInAs('ana');
  expect(await page.ask('system.fs.readString', { path: 'notes/day.txt' })).toEqual(missing);
});

test('apps with like names share neither files nor secrets', async () => {
  // A dot is spelled "~2e~" in a folder name while an underscore stays, so these become
  // "shelf~2e~a~2e~b" and "shelf~2e~a_b". If both signs became an underscore, the two apps would
  // meet in one folder.
  const [page, other] = [openPage('shelf.a.b'), openPage('shelf.a_b')];
  await page.ask('system.fs.writeString', { path: 'day.txt', content: 'Milk' });
  await page.ask('system.secureStore.set', { key: 'PIN', value: '42' });
  expect(await page.ask('system.fs.readString', { path: 'day.txt' })).toMatchObject({ ok: true });
  expect(await other.ask('system.fs.readString', { path: 'day.txt' })).toMatchObject({ ok: false });
  expect(await other.ask('system.secureStore.get', { key: 'PIN' })).toMatchObject({ value: null });
});

test('a download takes addresses of the web alone', async () => {
  const page = openPage('app_a');
  const own = { url: 'file:///data/databases/app.db', filename: 'x' };
  expect(await page.ask('system.fs.downloadFile', own)).toMatchObject({ ok: false });
  expect(await page.ask('system.fs.downloadFile')).toEqual({ ok: false, reason: 'url_required' });
});

test('a page keeps secrets under any key, and no other app can spell it', async () => {
  const [page, other] = [openPage('app_a'), openPage('app')];
  // The spaces and the dash aren't allowed in a key of the secure storage, so this succeeds only
  // if the key is encoded first.
  expect(await page.ask('system.secureStore.set', { key: 'PIN – 1', value: '42' })).toEqual({
    ok: true,
  });
  expect(await page.ask('system.secureStore.get', { key: 'PIN – 1' })).toEqual({
    ok: true,
    value: '42',
  });
  // Each key tries to make up the difference between "app" and "app_a", in case the app's name and
  // the key are simply joined.
  for (const key of ['PIN – 1', 'a_PIN – 1', 'a.PIN – 1', '_a.PIN – 1']) {
    expect(await other.ask('system.secureStore.get', { key })).toEqual({ ok: true, value: null });
  }
  // No value may be stored unencrypted.
  expect([...device.values.values()]).not.toContain('42');

  await page.ask('system.secureStore.delete', { key: 'PIN – 1' });
  // An empty map shows that deleting spells the key just as storing did, and that storing left no
  // second entry.
  expect(mockSecrets.size).toBe(0);
});
