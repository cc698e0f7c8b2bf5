/*
 * Answers a page with the device's present position. Each call loads the optional module, asks for
 * the permission and then reads the position, and a step that fails ends the chain with a reason
 * instead of an exception.
 */
import { safeRequire } from '@/kernel/platform/optional-modules';
import { registerCapability } from './capability-registry';

const LEVELS = { lowest: 1, low: 2, balanced: 3, high: 4, highest: 5, bestForNavigation: 6 };
const NO_LOCATION = {
  ok: false,
  reason: 'The location service (expo-location) is not installed or does not answer',
};

export function registerLocationCapability(): void {
  registerCapability({
    id: 'system.location.get',
    tier: 2,
    permissions: ['location'],
    label: '获取当前位置',
    handler: ({ accuracy }) => findPosition(String(accuracy ?? 'balanced')),
  });
}

async function findPosition(precision: string): Promise<object> {
  try {
    const service = safeRequire('expo-location');
    if (!service) return NO_LOCATION;
    const { status } = await service.requestForegroundPermissionsAsync();
    if (status !== 'granted') return { ok: false, reason: 'permission_denied' };

    // Only own keys count, so "toString" or an unknown word falls back to 3, the balanced level.
    const level = Object.hasOwn(LEVELS, precision) ? LEVELS[precision as keyof typeof LEVELS] : 3;
    const { coords, timestamp } = await service.getCurrentPositionAsync({ accuracy: level });
    const { latitude, longitude, altitude, accuracy, speed, heading } = coords;
    return { ok: true, latitude, longitude, altitude, accuracy, speed, heading, timestamp };
  } catch {
    // A rejected permission request or reading ends here too, not only a failed load.
    return NO_LOCATION;
  }
}
