/*
 * Sends a page a continuing flow of device events. A subscription names a channel and a listener
 * id; the channel picks a source or a sensor, whose events are injected into the page as calls to
 * its stream callback. The open listeners stand in one map by id, and leave it when the page
 * unsubscribes, subscribes again under the same id, or its run is cleaned up.
 */
import { AppState } from 'react-native';
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import type { JsonRecord } from '@/kernel/net/values';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';
import { describeNetwork } from './network-capabilities';
import { batteryPercent } from './torch-and-battery';

interface Listener {
  remove(): void;
}

type Tell = (event: object) => void;
/** Starts listening to something on the device. Returns null where the device doesn't have it. */
type Source = (tell: Tell) => Listener | null;

interface SensorStream {
  sensor: 'Accelerometer' | 'Magnetometer' | 'Gyroscope';
  everyMs: number;
}

const ACCELEROMETER: SensorStream = { sensor: 'Accelerometer', everyMs: 100 };
const COMPASS: SensorStream = { sensor: 'Magnetometer', everyMs: 150 };
const GYROSCOPE: SensorStream = { sensor: 'Gyroscope', everyMs: 150 };

/**
 * Several names lead to the same sensor, so a page may use the short or the prefixed form. Keys
 * must be lower case, because subscribe lowers the channel before the lookup.
 */
const SENSORS: ReadonlyMap<string, SensorStream> = new Map([
  ['sensors.accelerometer', ACCELEROMETER],
  ['accelerometer', ACCELEROMETER],
  ['sensors.compass', COMPASS],
  ['compass', COMPASS],
  ['magnetometer', COMPASS],
  ['sensors.gyroscope', GYROSCOPE],
  ['gyroscope', GYROSCOPE],
]);

const SOURCES: ReadonlyMap<string, Source> = new Map([
  ['appstate', watchAppState],
  ['system.appstate', watchAppState],
  ['network', watchNetwork],
  ['system.network', watchNetwork],
  ['battery', watchBattery],
  ['system.battery', watchBattery],
]);

/** By the id that the page has chosen. */
const streams = new Map<string, Listener>();

export function registerEventStreamCapabilities(): void {
  registerCapability({
    id: 'system.stream.subscribe',
    tier: 1,
    label: '订阅连续事件流',
    handler: subscribe,
  });
  registerCapability({
    id: 'system.stream.unsubscribe',
    tier: 0,
    label: '退订连续事件流',
    // Always ok, also for an id that has no stream; unsubscribed tells whether there was one.
    handler: ({ listenerId }) => ({ ok: true, unsubscribed: endStream(givenText(listenerId)) }),
  });
}

function subscribe(
  payload: JsonRecord,
  { injectScript, registerCleanup }: CapabilityContext,
): object {
  // ' Compass ' becomes 'compass', which finds the magnetometer at 150 ms. The answer carries this
  // cleaned name, not the one given.
  const channel = givenText(payload.channel).toLowerCase().trim();
  const id = givenText(payload.listenerId);
  if (!channel || !id) return { ok: false, reason: 'missing_channel_or_id' };
  // Ends the earlier stream of this id first, so that one id never receives from two sources. It
  // is gone even if the new channel then turns out to be unsupported.
  endStream(id);

  const tell: Tell = (event) => injectScript(callScript(id, event));
  let stream: Listener | null;
  try {
    // A source that returns null, such as battery without its module, falls through to watchSensor
    // with no sensor stream. That gives null where the sensors module exists and throws where it
    // doesn't, so the refusal's reason depends on that module.
    stream = SOURCES.get(channel)?.(tell) ?? watchSensor(SENSORS.get(channel), tell);
  } catch {
    return { ok: false, reason: 'sensors_module_unavailable' };
  }
  if (!stream) return { ok: false, reason: 'unsupported_stream_channel' };

  streams.set(id, stream);
  registerCleanup(() => {
    // By then the id may name a newer stream.
    if (streams.get(id) === stream) endStream(id);
  });
  return { ok: true, subscribed: true, channel };
}

function endStream(id: string): boolean {
  const stream = streams.get(id);
  // Removed from the map before the listener is stopped, so the id is free even when remove
  // throws.
  streams.delete(id);
  try {
    stream?.remove();
  } catch {
    // Throws if the platform has ended the stream by itself.
  }
  return stream !== undefined;
}

function callScript(id: string, event: object): string {
  // The optional call lets an event pass silently if the page has not defined the callback.
  return `window.__voktStreamCallback__?.(${scriptLiteral(id)}, ${scriptLiteral(event)})`;
}

function watchAppState(tell: Tell): Listener {
  return AppState.addEventListener('change', (appState) =>
    tell({ appState, timestamp: Date.now() }),
  );
}

function watchNetwork(tell: Tell): Listener | null {
  const network = safeRequire('expo-network');
  return (
    network?.addNetworkStateListener((state) =>
      tell({ ...describeNetwork(state), timestamp: Date.now() }),
    ) ?? null
  );
}

function watchBattery(tell: Tell): Listener | null {
  const battery = safeRequire('expo-battery');
  return (
    battery?.addBatteryLevelListener(({ batteryLevel }) =>
      tell({ level: batteryPercent(batteryLevel), timestamp: Date.now() }),
    ) ?? null
  );
}

/** Throws where the device has no sensors at all, whichever was asked for. */
function watchSensor(stream: SensorStream | undefined, tell: Tell): Listener | null {
  const sensors = safeRequire('expo-sensors');
  if (!sensors) throw new Error('no sensors');
  if (!stream) return null;
  const sensor = sensors[stream.sensor];
  // The interval is set on the sensor, not on one listener, so those who listen to the same sensor
  // share it.
  sensor.setUpdateInterval(stream.everyMs);
  // Readings go to the page as the sensor gives them, without the timestamp that the other sources
  // add.
  return sensor.addListener(tell);
}
