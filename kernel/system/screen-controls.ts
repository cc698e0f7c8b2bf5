import { Appearance, Keyboard } from 'react-native';
import type { JsonRecord } from '@/kernel/net/values';
import type { OptionalModules } from '@/kernel/platform/optional-module-types';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { createRunKeeper } from './run-keeper';

type BrightnessService = OptionalModules['expo-brightness'];

const AWAKE_TAG = 'microapp';
const CAPTURE_TAG = 'vokt_protect';
const NO_BRIGHTNESS = { ok: false, reason: 'brightness_control_unavailable' };

/** How bright the screen was before the page first changed it; null where it followed the system. */
const brightness = createRunKeeper(async (before: Promise<number | null>) => {
  const service = safeRequire('expo-brightness');
  const level = await before;
  await (level === null
    ? service?.restoreSystemBrightnessAsync()
    : service?.setBrightnessAsync(level));
});

export function registerScreenControlCapabilities(): void {
  registerCapability({
    id: 'system.screen.keepAwake',
    tier: 0,
    label: '屏幕常亮',
    handler: keepAwake,
  });
  registerCapability({
    id: 'system.screen.getBrightness',
    tier: 0,
    label: '获取屏幕亮度',
    handler: async () => {
      const level = await safeRequire('expo-brightness')
        ?.getBrightnessAsync()
        .catch(() => undefined);
      return level === undefined
        ? { ok: true, brightness: 1, fallback: true }
        : { ok: true, brightness: Math.round(level * 100) / 100 };
    },
  });
  registerCapability({
    id: 'system.screen.setBrightness',
    tier: 1,
    label: '调节屏幕亮度',
    handler: setBrightness,
  });
  registerCapability({
    id: 'system.screen.preventScreenCapture',
    tier: 1,
    label: '开启防截屏保护',
    handler: preventCapture,
  });
  registerCapability({
    id: 'system.screen.allowScreenCapture',
    tier: 1,
    label: '解除防截屏保护',
    handler: async () => {
      await allowCapture();
      return { ok: true, protected: false };
    },
  });
  registerCapability({
    id: 'system.appearance.get',
    tier: 0,
    label: '获取系统外观模式',
    handler: () => ({
      ok: true,
      colorScheme: Appearance.getColorScheme() === 'dark' ? 'dark' : 'light',
    }),
  });
  registerCapability({
    id: 'system.keyboard.dismiss',
    tier: 0,
    needsFront: true,
    label: '收起键盘',
    handler: () => {
      Keyboard.dismiss();
      return { ok: true };
    },
  });
}

// Register the end of an effect only after it has begun. If the page is gone by then, the registry ends the effect at
// once.

async function keepAwake(
  payload: JsonRecord,
  { registerCleanup }: CapabilityContext,
): Promise<object> {
  const enabled = payload.enabled ?? true;
  try {
    const service = safeRequire('expo-keep-awake');
    if (!service) throw new Error();
    // Switch it off first, even to switch it on again: a browser would lose track of the first lock, and the screen
    // would stay on forever.
    await letSleep();
    if (enabled) {
      await service.activateKeepAwakeAsync(AWAKE_TAG);
      registerCleanup(letSleep);
    }
    return { ok: true, enabled };
  } catch {
    return { ok: false, reason: 'keep_awake_unavailable' };
  }
}

async function letSleep(): Promise<void> {
  // Throws if the screen is not being kept awake.
  await safeRequire('expo-keep-awake')
    ?.deactivateKeepAwake(AWAKE_TAG)
    .catch(() => undefined);
}

async function setBrightness(payload: JsonRecord, context: CapabilityContext): Promise<object> {
  const level = Math.min(1, Math.max(0, Number(payload.brightness ?? 1)));
  const service = safeRequire('expo-brightness');
  if (!service) return NO_BRIGHTNESS;
  // Remember the user's brightness before waiting for anything. Otherwise a second change at the same time would take
  // the first one's value for the user's.
  const before = brightness.get(context) ?? readBrightness(service);
  brightness.set(context, before);
  try {
    await before;
    await service.setBrightnessAsync(level);
    return { ok: true, brightness: level };
  } catch {
    return NO_BRIGHTNESS;
  }
}

async function readBrightness(service: BrightnessService): Promise<number | null> {
  try {
    // Only Android tells whether the brightness follows the system.
    if (await service.isUsingSystemBrightnessAsync()) return null;
  } catch {}
  return service.getBrightnessAsync().catch(() => 0.5);
}

async function preventCapture(
  _payload: JsonRecord,
  { registerCleanup }: CapabilityContext,
): Promise<object> {
  try {
    const service = safeRequire('expo-screen-capture');
    if (!service) throw new Error();
    await service.preventScreenCaptureAsync(CAPTURE_TAG);
    registerCleanup(allowCapture);
    return { ok: true, protected: true };
  } catch {
    return { ok: true, protected: false, supported: false };
  }
}

async function allowCapture(): Promise<void> {
  await safeRequire('expo-screen-capture')
    ?.allowScreenCaptureAsync(CAPTURE_TAG)
    .catch(() => undefined);
}
