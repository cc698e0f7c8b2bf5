import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Engine } from './engine.ts';
import { Emitter, nativeModule } from './native-module.ts';
import { SCREEN } from './views.ts';

/** Native parts by the names under which the app asks for them. */
export type Modules = Record<string, object>;

/** Of these the app wants no more than that they are there. */
const SILENT = ['ExpoClipboard', 'ExpoCryptoAES', 'ExpoImage', 'ExpoLinearGradient'];
const APP_JSON = join(import.meta.dirname, '../../app.json');

/** Puts in place what the app finds on a phone before its first line runs. */
export function installSystem(engine: Engine, link: string | null, modules: Modules) {
  const screen = { ...SCREEN, scale: 2.625, fontScale: 1, densityDpi: 420 };
  const Dimensions = { window: screen, screen };
  const language = { languageTag: 'en-US', languageCode: 'en', regionCode: 'US' };
  const parts: Modules = {
    ...Object.fromEntries(SILENT.map((name) => [name, {}])),
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    DeviceInfo: { getConstants: () => ({ Dimensions, isEdgeToEdge: true }) },
    ExpoCrypto: {
      getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
    },
    // Else the app looks for its backend where an emulator has it.
    ExpoDevice: { isDevice: true, brand: 'Google', manufacturer: 'Google' },
    ExpoLinking: { getLinkingURL: () => link },
    ExpoLocalization: { getLocales: () => [language] },
    ExponentConstants: { manifest: JSON.parse(readFileSync(APP_JSON, 'utf8')).expo },
    IntentAndroid: { getInitialURL: async () => link },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        engine.soon(() => work({ didTimeout: false, timeRemaining: () => 50 })),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    ...modules,
  };
  const installed = Object.fromEntries(
    Object.entries(parts).map(([name, known]) => [name, nativeModule(known)]),
  );
  Object.assign(engine.globals, {
    RN$Bridgeless: true,
    nativeLoggingHook: (text: string, level: number) => level > 2 && engine.onError(text),
    nativeModuleProxy: {},
    // React Native has all of its own parts on every phone.
    __turboModuleProxy: (name: string) =>
      installed[name] ?? (name.startsWith('Expo') ? null : nativeModule()),
    expo: {
      SharedObject: Emitter,
      SharedRef: Emitter,
      modules: installed,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
}
