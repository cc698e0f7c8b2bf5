/*
 * Takes a single reading from a device sensor, or counts the steps of the past hours, through
 * expo-sensors. The sensor requests share one path, which subscribes, waits for the first value
 * and unsubscribes; the step count asks for a past period instead and holds no listener. Whether
 * the package is missing, the sensor stays silent or a call throws, the page gets `ok: false` with
 * a reason.
 */
import { safeRequire } from '@/kernel/platform/optional-modules';
import { registerCapability } from './capability-registry';

const FIRST_READING_MS = 5_000;
const INTERVAL_MS = 100;
const HOUR_MS = 3_600_000;
const NO_SENSORS = {
  ok: false,
  reason: 'The sensor service (expo-sensors) is not installed or does not answer',
};

type SensorName = 'Accelerometer' | 'Gyroscope' | 'Magnetometer' | 'Barometer' | 'DeviceMotion';

export function registerSensorCapabilities(): void {
  registerSensor('system.accelerometer.read', '加速度计', 'Accelerometer');
  registerSensor('system.gyroscope.read', '陀螺仪', 'Gyroscope');
  registerSensor('system.compass.read', '指南针（磁力计）', 'Magnetometer');
  registerSensor('system.barometer.read', '气压计', 'Barometer');
  registerCapability({
    id: 'system.pedometer.read',
    tier: 1,
    label: '计步器',
    handler: ({ hoursBack }) => countSteps(Number(hoursBack ?? 24)),
  });
  registerSensor('system.motion.read', '设备运动（综合姿态）', 'DeviceMotion');
}

function registerSensor(id: string, label: string, name: SensorName): void {
  registerCapability({ id, tier: 1, label, handler: () => readOnce(name) });
}

async function readOnce(name: SensorName): Promise<object> {
  let listener: { remove(): void } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    const sensors = safeRequire('expo-sensors');
    if (!sensors) return NO_SENSORS;
    const sensor = sensors[name];
    if (!sensor) return { ok: false, reason: `sensor_not_available: ${name}` };
    if (!(await sensor.isAvailableAsync())) return { ok: false, reason: 'sensor_unavailable' };

    const reading = await new Promise<object | null>((resolve) => {
      // Kept outside the promise so that `finally` can reach it. The sensor goes on reporting
      // until then, but a promise settles only once, so later readings change nothing.
      listener = sensor.addListener(resolve);
      sensor.setUpdateInterval(INTERVAL_MS);
      // A sensor can be available and still stay silent. The null ends the wait after five seconds
      // and becomes the reason "timeout".
      timer = setTimeout(() => resolve(null), FIRST_READING_MS);
    });
    return reading ? { ok: true, ...reading } : { ok: false, reason: 'timeout' };
  } catch {
    return NO_SENSORS;
  } finally {
    // Also runs after the early returns, where neither listener nor timer was set.
    listener?.remove();
    clearTimeout(timer);
  }
}

async function countSteps(hoursBack: number): Promise<object> {
  try {
    const counter = safeRequire('expo-sensors')?.Pedometer;
    if (!counter) return NO_SENSORS;
    const end = new Date();
    const start = new Date(end.getTime() - hoursBack * HOUR_MS);
    // Android has a step counter, but can't tell the steps of a past period.
    const count = (await counter.isAvailableAsync())
      ? await counter.getStepCountAsync(start, end).catch(() => null)
      : null;
    // Tests the result object, not the number in it: a period with zero steps is still a success.
    return count
      ? { ok: true, steps: count.steps }
      : { ok: false, reason: 'pedometer_unavailable' };
  } catch {
    return NO_SENSORS;
  }
}
