import type { App } from './app.ts';

/** By these it would pass for a promise, a module or a class. */
const NOTHING = new Set<string | symbol>(['then', '__esModule', 'prototype', '$$typeof']);

/** Stands for what no life needs: views, pictures, sounds. It can be called, read and drawn. */
// biome-ignore lint/suspicious/noExplicitAny: it is whatever is asked of it.
export const anything: any = new Proxy(() => undefined, {
  get(_, name) {
    if (name === Symbol.toPrimitive) return () => '';
    if (name === Symbol.iterator) return function* none() {};
    return NOTHING.has(name) ? undefined : anything;
  },
  // Drawn as a view, it shows what stands in it.
  apply: (_, __, [props]) => (props?.children === undefined ? anything : props.children),
  construct: () => ({}),
});

/** These things, and anything else. */
const andAnything = (things: object) => Object.setPrototypeOf(things, anything);

/** What a run of the app finds around itself: the names that are there by themselves. */
export function globalsFor(app: App) {
  const { device } = app;
  const { clock, random } = device.world;
  const console = andAnything({});
  const setTimer = (work: (...words: unknown[]) => void, ms = 0, ...words: unknown[]) =>
    clock.at(Number(ms) || 0, () => work(...words), app);
  const clear = (timer?: { isGone?: boolean }) => {
    if (timer) timer.isGone = true;
  };
  return {
    setTimeout: setTimer,
    clearTimeout: clear,
    setInterval(work: () => void, ms: number) {
      const handle = { isGone: false };
      const next = () =>
        setTimer(
          () => {
            if (handle.isGone) return;
            work();
            next();
          },
          Math.max(ms, 1),
        );
      next();
      return handle;
    },
    clearInterval: clear,
    requestAnimationFrame: (work: () => void) => setTimer(work, 16),
    cancelAnimationFrame: clear,
    requestIdleCallback: (work: () => void) => setTimer(work, 20),
    cancelIdleCallback: clear,
    // React takes timers instead.
    setImmediate: undefined,
    MessageChannel: undefined,
    Date: class extends Date {
      constructor(...words: [number]) {
        super(...(words.length > 0 ? words : ([device.now()] as [number])));
      }
      static override now = device.now;
    },
    Math: Object.create(Math, { random: { value: random.number } }),
    /** However wrong the clock is, it tells how long the app has run. */
    performance: { now: () => clock.now() - app.startedAt },
    fetch: (address: string, init?: RequestInit) => device.world.line.send(app, address, init),
    console,
    // Nothing that it leaves there reaches another run.
    globalThis: { console },
    process: { env: {} },
    ...(device.isBrowser
      ? browserFor(app)
      : { window: undefined, document: undefined, navigator: undefined, localStorage: undefined }),
  };
}

function browserFor(app: App) {
  const { device } = app;
  const window = andAnything({
    addEventListener(event: string, hear: (told: unknown) => void) {
      if (event === 'storage') app.hear('storage', hear);
      if (event === 'online' || event === 'offline') app.hear('connection', hear);
    },
  });
  const store = {
    getItem: (key: string) => app.reach(() => device.read(key)) ?? null,
    setItem: (key: string, text: string) => app.reach(() => device.write(key, text, app)),
    removeItem: (key: string) => app.reach(() => device.remove(key, app)),
  };
  return {
    window,
    document: anything,
    navigator: {
      get onLine() {
        return device.isOnline;
      },
      language: 'en-US',
      languages: ['en-US'],
      locks: {
        request: (name: string, work: () => Promise<unknown>) => device.inTurn(app, name, work),
      },
    },
    // Its own keys are those of what it keeps.
    localStorage: new Proxy(store, {
      ownKeys: () => device.keys(),
      getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
    }),
  };
}

/** The packages by which the app reaches the device. All others are anything. */
export function packagesFor(app: App): Record<string, object> {
  const { device } = app;
  const { random } = device.world;
  const system = device.isBrowser ? 'web' : 'android';
  const storeAt = (place: string) => {
    const later = <T>(work: () => T) => app.reachLater(random.below(3), work);
    const drop = (key: string) => later(() => device.remove(place + key, app));
    return {
      getItemAsync: (key: string) => later(() => device.read(place + key)),
      setItemAsync: (key: string, text: string) =>
        later(() => device.write(place + key, text, app)),
      deleteItemAsync: drop,
      removeItemAsync: drop,
      getAllKeysAsync: () => later(device.keys),
    };
  };
  return {
    'react-native': andAnything({
      AppState: {
        currentState: 'active',
        addEventListener: (_: string, hear: (state: string) => void) => app.hear('state', hear),
      },
      Platform: {
        OS: system,
        select: (all: Record<string, unknown>) => all[system] ?? all.native ?? all.default,
      },
      StyleSheet: { create: (styles: object) => styles },
      Dimensions: { get: () => ({ width: 412, height: 839, scale: 2, fontScale: 1 }) },
    }),
    'expo-secure-store': storeAt('secure '),
    'expo-sqlite/kv-store': { AsyncStorage: storeAt('') },
    'expo-localization': {
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
    },
    'expo-device': { isDevice: true },
    'expo-crypto': {
      getRandomValues: (bytes: Uint8Array) => bytes.map(() => random.below(256)),
    },
    'expo-network': {
      getNetworkStateAsync: async () => ({ isConnected: device.isOnline }),
      addNetworkStateListener: (hear: (told: object) => void) =>
        app.hear('connection', () => hear({ isConnected: device.isOnline })),
    },
    expo: andAnything({
      requireOptionalNativeModule: (name: string) =>
        name === 'ExpoNetwork' || (name === 'ExpoIap' && device.store !== null),
    }),
    'expo-iap': device.store?.(app) ?? {},
    'expo-web-browser': {
      openBrowserAsync: async (address: string) => app.reach(() => device.onPage(address)),
    },
    'expo-linking': andAnything({ getInitialURL: async () => null }),
  };
}
