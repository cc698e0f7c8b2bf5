/*
 * Checks how permissions are read and asked for when modules are absent, fail or refuse. The fake
 * modules note in one list what was called, which shows where a series of requests stopped.
 */
import { safeRequire } from '@/kernel/platform/optional-modules';
import { checkPermission, ensurePermissions, requestPermission } from './permissions';

jest.mock('@/kernel/platform/optional-modules', () => ({ safeRequire: jest.fn() }));

const asked: string[] = [];
const picker = {
  getCameraPermissionsAsync: async () => ({ granted: false, status: 'undetermined' }),
  requestCameraPermissionsAsync: async () => {
    asked.push('camera');
    return { granted: false, status: 'denied', canAskAgain: false };
  },
  getMediaLibraryPermissionsAsync: async () => ({ granted: true, status: 'granted' }),
};
const location = {
  // Notes even the reading and then throws, so it serves as a failing service and also shows
  // whether location was reached at all.
  getForegroundPermissionsAsync: async () => {
    asked.push('location');
    throw new Error('no service');
  },
};

beforeEach(() => {
  // Empties the list in place, because the fakes keep pushing to this same array.
  asked.length = 0;
  const modules: Record<string, unknown> = {
    'expo-image-picker': picker,
    'expo-location': location,
  };
  jest.mocked(safeRequire).mockImplementation((name) => (modules[name] ?? null) as never);
});

// "toString" exists on every object, so it is unavailable only if kinds are looked up as own keys.
test.each(['microphone', 'location', 'notifications', 'toString'])(
  '%s cannot be had here',
  async (kind) => {
    const unavailable = { granted: false, status: 'unavailable' };
    expect(await checkPermission(kind)).toEqual({ ok: true, ...unavailable });
    expect(await requestPermission(kind)).toEqual({ ok: false, ...unavailable });
  },
);

test('what is granted is not asked for, and after a refusal nothing more is', async () => {
  expect(await ensurePermissions(['mediaLibrary'])).toBe(true);
  expect(asked).toEqual([]);
  // The camera is read, asked for and denied, so the loop ends before location is even read.
  expect(await ensurePermissions(['camera', 'location'])).toBe(false);
  expect(asked).toEqual(['camera']);
});
