import * as secureStore from 'expo-secure-store';
import { AsyncStorage as plainStore } from 'expo-sqlite/kv-store';
import { readNative, writeNative } from './native-kv';
import * as browser from './native-kv.web';
import { SESSION_KEY } from './secure-keys';

jest.unmock('./native-kv');
jest.mock('expo-secure-store', () => mockStore('Async'));
jest.mock('expo-sqlite/kv-store', () => ({ AsyncStorage: mockStore('Async') }));

/**
 * Jest's Babel plugin lifts the `jest.mock` calls above the imports and lets their factories use
 * outside names that begin with `mock`.
 */
function mockStore(suffix: string) {
  const values = new Map<string, string>();
  return {
    values,
    [`getItem${suffix}`]: async (key: string) => values.get(key) ?? null,
    [`setItem${suffix}`]: jest.fn(async (key: string, value: string) => {
      values.set(key, value);
    }),
    [`removeItem${suffix}`]: async (key: string) => values.delete(key),
  };
}

const secure = (secureStore as unknown as ReturnType<typeof mockStore>).values as Map<
  string,
  string
>;
const plain = (plainStore as unknown as ReturnType<typeof mockStore>).values as Map<string, string>;

test('the session never lies in the plain store, and moves out of it once the secure one took it', async () => {
  plain.set(SESSION_KEY, 'tokens');
  // One refusal is enough: the read still returns the value, and the plain copy stays because its
  // removal comes after the secure write.
  jest.mocked(secureStore.setItemAsync).mockRejectedValueOnce(new Error('keystore'));
  expect(await readNative(SESSION_KEY)).toBe('tokens');
  expect(plain.get(SESSION_KEY)).toBe('tokens');

  // This read finds the secure store empty again and repeats the move, now with success.
  expect(await readNative(SESSION_KEY)).toBe('tokens');
  expect([plain.get(SESSION_KEY), secure.get(SESSION_KEY)]).toEqual([undefined, 'tokens']);

  await writeNative(SESSION_KEY, 'newer');
  await writeNative('orvanta_avatar_u_ana', 'file:///me.jpg');
  await writeNative('orvanta.locale', 'fr');
  expect(await readNative('orvanta_avatar_u_ana')).toBe('file:///me.jpg');
  expect(Object.fromEntries(secure)).toEqual({
    [SESSION_KEY]: 'newer',
    orvanta_avatar_u_ana: 'file:///me.jpg',
  });
  // The session's plain copy is gone, and the locale key isn't a secure one.
  expect(Object.fromEntries(plain)).toEqual({ 'orvanta.locale': 'fr' });
});

test('a browser that keeps nothing for the page holds nothing, and what it kept before stays as it was', async () => {
  const stored = new Map([['notes', 'of an earlier visit']]);
  const refuse = () => {
    throw new DOMException('denied', 'SecurityError');
  };
  // The getter throws on mere access, as browsers do when storage is blocked. `configurable` lets
  // the test redefine and delete it later.
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, get: refuse });
  expect(await browser.readNative('notes')).toBeNull();
  // Allowed again, while the page is open.
  const value = {
    setItem: (key: string, text: string) => stored.set(key, text),
    removeItem: (key: string) => stored.delete(key),
  };
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, value });
  // The page has read `notes` as empty, so writing now would replace a value it never saw.
  await expect(browser.writeNative('notes', 'of this one')).rejects.toThrow();
  await expect(browser.removeNative('notes')).rejects.toThrow();
  expect(stored.get('notes')).toBe('of an earlier visit');
  // Removes the global so that later tests don't meet it.
  Reflect.deleteProperty(globalThis, 'localStorage');
});
