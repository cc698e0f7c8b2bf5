import { safeRequire } from '@/kernel/platform/optional-modules';
import { registerCapability } from './capability-registry';

const BATTERY_STATES = ['unknown', 'unplugged', 'charging', 'full'];
const NO_BATTERY = { ok: false, reason: 'battery_info_unavailable' };

export function registerTorchAndBatteryCapabilities(): void {
  registerCapability({
    id: 'system.flashlight.toggle',
    tier: 1,
    label: '手电筒开关',
    // None of the packages in this app can switch the torch on.
    handler: () => ({ ok: false, reason: 'flashlight_unavailable' }),
  });
  registerCapability({
    id: 'system.battery.status',
    tier: 0,
    label: '电池状态',
    handler: readBattery,
  });
}

/** A fraction in whole percent. */
export function batteryPercent(level: number): number {
  return Math.round(level * 100);
}

async function readBattery(): Promise<object> {
  try {
    const battery = safeRequire('expo-battery');
    const level = (await battery?.getBatteryLevelAsync()) ?? -1;
    // This is how the package says that the device has no battery that it could read.
    if (!battery || level < 0) return NO_BATTERY;
    const state = BATTERY_STATES[await battery.getBatteryStateAsync()] ?? 'unknown';
    const lowPowerMode = await battery.isLowPowerModeEnabledAsync();
    return { ok: true, level: batteryPercent(level), state, lowPowerMode };
  } catch {
    return NO_BATTERY;
  }
}
