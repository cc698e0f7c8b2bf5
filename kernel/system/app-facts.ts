/*
 * Answers two page requests: one reads the window and screen sizes with the pixel and font scales,
 * the other gathers the app's name and version data. Both read their values anew on each call and
 * ignore the payload.
 */
import Constants from 'expo-constants';
import { Dimensions, PixelRatio, type ScaledSize } from 'react-native';
import { appBuildNumber, appVersion } from '@/kernel/platform/app-build';
import { registerCapability } from './capability-registry';

export function registerScreenInfoCapability(): void {
  registerCapability({
    id: 'system.screen.info',
    tier: 0,
    label: '获取屏幕信息',
    handler: () => ({
      ok: true,
      window: sizeOf(Dimensions.get('window')),
      screen: sizeOf(Dimensions.get('screen')),
      pixelRatio: PixelRatio.get(),
      fontScale: PixelRatio.getFontScale(),
    }),
  });
}

export function registerAppInfoCapability(): void {
  registerCapability({
    id: 'system.app.info',
    tier: 0,
    label: '获取应用信息',
    handler: () => ({ ok: true, ...appFacts() }),
  });
}

/**
 * Leaves out the scales that a `ScaledSize` also carries, since the answer gives them once, from
 * `PixelRatio`.
 */
function sizeOf({ width, height }: ScaledSize): object {
  return { width, height };
}

function appFacts(): object {
  const app = Constants.expoConfig;
  const version = appVersion() ?? '1.0.0';
  // Without a config the answer is only name and version, so a page can't count on `buildNumber`,
  // `slug` or `sdkVersion`.
  if (!app) return { name: 'Orvanta', version };
  const { runtimeVersion, sdkVersion } = app;
  return {
    name: app.name || 'Orvanta',
    version,
    buildNumber: appBuildNumber() ?? '1',
    slug: app.slug || 'orvanta',
    // `runtimeVersion` may be a rule for making a version instead of a version. Then it is of no use here.
    sdkVersion: (typeof runtimeVersion === 'string' && runtimeVersion) || sdkVersion || '52.0.0',
  };
}
