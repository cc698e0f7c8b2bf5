// Runs before each file of unit tests. What lies outside the app is a stand-in, and every test finds it, the session
// and the clock as the first one did.
import * as mockDevice from './fake-device';
import * as mockForeground from './fake-foreground';
import { askFakeServer, server } from './fake-server';
import { settle } from './settle';

jest.mock('@/kernel/storage/native-kv', () => mockDevice);
jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: mockForeground.AppState,
}));
jest.mock('@/kernel/platform/connection', () => require('./fake-connection'));
jest.mock('expo-router', () => require('./fake-router'));
jest.mock('expo-image', () => require('./fake-images'));
jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
}));
// The real list draws nothing before it has measured its place, which no test does.
jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));
jest.mock('react-native-svg', () => require('./fake-svg'));
jest.mock('react-native-webview', () => require('./fake-web-view'));
// Without this the app would think that it runs in an emulator, and use its development address.
jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array) => require('node:crypto').randomFillSync(bytes),
}));
// So that animations follow the clock that a test holds.
jest.mock('@/kernel/ui/motion/native-driver', () => ({ NATIVE_DRIVER: false }));

// Before each test and not after it, since the views of the last test would still hear of the changes.
beforeEach(async () => {
  globalThis.fetch = askFakeServer as unknown as typeof fetch;
  loaded(require.resolve('@/kernel/session/session-store'))?.clearSession();
  const store = loaded(require.resolve('@/kernel/storage/kv-store'));
  for (const key of (await store?.listKv()) ?? []) {
    store?.unstageKv(key);
    void store?.removeKv(key);
  }
  await settle();
  mockDevice.device.reset();
  mockDevice.secureStore.reset();
  server.reset();
  // Time passes when a test says so. What needs none goes on by itself.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
});

/** A module of the app, if the test has loaded it. */
function loaded(path: string) {
  return require.cache[path]?.exports;
}
