/*
 * Answers two questions of a page: which device it runs on, and which language, region and time
 * zone the device is set to. Both read their facts anew at each request and answer ok even when
 * only fallback values are known.
 */
import {
  brand,
  deviceType,
  isDevice,
  modelName,
  osName,
  osVersion,
  totalMemory,
} from 'expo-device';
import { getLocales } from 'expo-localization';
import { registerCapability } from './capability-registry';

export function registerDeviceInfoCapability(): void {
  registerCapability({
    id: 'system.device.info',
    tier: 0,
    label: '设备信息',
    handler: () =>
      // A build without the native part knows nothing of its device.
      osName
        ? { ok: true, brand, modelName, osName, osVersion, deviceType, totalMemory, isDevice }
        : { ok: true, brand: 'Mobile', osName: 'android', isDevice: true },
  });
}

export function registerLocaleCapability(): void {
  registerCapability({
    id: 'system.locale.get',
    tier: 0,
    label: '获取设备语言与区域',
    handler: () => ({ ok: true, ...localeFacts() }),
  });
}

function localeFacts(): object {
  // biome-ignore lint/style/noRestrictedGlobals: phones tell the time zone.
  const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  try {
    // With an empty list, first is undefined and reading its languageTag throws, which leads to
    // the fallback below.
    const known = getLocales();
    const [first] = known;
    return {
      locale: first.languageTag,
      locales: known.map(({ languageTag }) => languageTag),
      timezone,
      isRTL: first.textDirection === 'rtl',
      region: first.regionCode,
      currency: first.currencyCode,
    };
  } catch {
    // This shorter answer has no locales, isRTL, region or currency, so a page must be ready to
    // miss them.
    return { locale: globalThis.navigator?.language || 'zh-CN', timezone };
  }
}
