/*
 * Checks the capabilities that use the device itself, asked through a fake page. Each test puts
 * the packages it needs into `mockModules`, and whatever is not there counts as missing from the
 * device. Links that would leave the app are gathered in `mockOpened`. Timers are moved by hand,
 * and `settle` lets a request get as far as it can before the test goes on.
 */
import { Share } from 'react-native';
import { tellAppState } from '@/testing/fake-foreground';
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';

/** What the device has, by the name of its package. */
const mockModules: Record<string, unknown> = {};
const mockOpened: string[] = [];

// Looked up at each call, so a test can add a package after the imports. Jest moves these mocks
// above the imports and lets their factories use outer variables only if the names begin with
// `mock`.
jest.mock('@/kernel/platform/optional-modules', () => ({
  safeRequire: (name: string) => mockModules[name] ?? null,
}));
jest.mock('@/kernel/platform/open-outside', () => ({
  // `push` returns the new length, which is at least 1, so each opening succeeds.
  openOutside: async (url: string) => mockOpened.push(url) > 0,
}));

beforeEach(() => {
  // Emptied in place, since the mocks above hold on to these same two objects.
  for (const name of Object.keys(mockModules)) delete mockModules[name];
  mockOpened.length = 0;
});

const granted = async () => ({ granted: true, status: 'granted' });

/**
 * A sensor that speaks only when the test calls `tell`. Its `listeners` are open to the test,
 * which can so see whether a subscription was ended.
 */
function fakeSensor() {
  const listeners = new Set<(reading: object) => void>();
  return {
    listeners,
    tell: (reading: object) => {
      // Goes over a copy, so a listener that comes or goes while being told does not change this
      // round.
      for (const listener of [...listeners]) listener(reading);
    },
    isAvailableAsync: async () => true,
    setUpdateInterval: jest.fn(),
    addListener: (listener: (reading: object) => void) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
}

// With no package present, each request must still be answered with a reason instead of hanging or
// throwing. Playing a sound and calling fail earlier, because their payload lacks the address or
// number.
test('a device without any of its services answers each request', async () => {
  const page = openPage('app_a');
  const reasons = {
    'system.camera.pick': 'permission_denied',
    'system.document.pick': 'document_picker_unavailable',
    'system.pedometer.read': expect.stringContaining('expo-sensors'),
    'system.location.get': 'permission_denied',
    'system.flashlight.toggle': 'flashlight_unavailable',
    'system.battery.status': 'battery_info_unavailable',
    'system.screen.keepAwake': 'keep_awake_unavailable',
    'system.screen.setBrightness': 'brightness_control_unavailable',
    'system.audio.play': 'uri_required',
    'system.fs.dirs': 'filesystem_unavailable',
    'system.phone.call': 'number_required',
  };
  for (const [id, reason] of Object.entries(reasons)) {
    // The id is compared along with the answer, so that a failure shows which capability it was.
    expect([id, await page.ask(id)]).toEqual([id, { ok: false, reason }]);
  }
  expect(await page.ask('system.screen.preventScreenCapture')).toMatchObject({ protected: false });
  expect(await page.ask('system.network.info')).toEqual({
    ok: true,
    isConnected: false,
    type: 'none',
  });
  // Even a server error proves that there is a connection; only no answer at all means offline.
  server.answer('/healthz', {}, 500);
  expect(await page.ask('system.network.info')).toMatchObject({ isConnected: true });
});

test('a photo is asked for as the page wishes, and closing the camera is no refusal', async () => {
  const launchCameraAsync = jest.fn().mockResolvedValue({ canceled: true, assets: null });
  mockModules['expo-image-picker'] = {
    getCameraPermissionsAsync: granted,
    requestCameraPermissionsAsync: granted,
    launchCameraAsync,
  };
  const page = openPage('app_a');
  // A quality of 0 is a real wish and must not give way to the default of 0.8, which the last
  // request of this test expects.
  const payload = { quality: 0, mediaTypes: ['images', 'videos'] };
  expect(await page.ask('system.camera.pick', payload)).toEqual({ ok: false, reason: 'cancelled' });
  expect(launchCameraAsync).toHaveBeenCalledWith(
    expect.objectContaining({ quality: 0, mediaTypes: ['images', 'videos'], base64: false }),
  );
  // This asset has no name, so the answer takes `a.jpg` from the end of its address.
  launchCameraAsync.mockResolvedValue({ assets: [{ uri: 'file:///cache/a.jpg', width: 8 }] });
  expect(await page.ask('system.camera.pick')).toMatchObject({
    ok: true,
    assets: [{ uri: 'file:///cache/a.jpg', name: 'a.jpg', width: 8 }],
  });
  expect(launchCameraAsync).toHaveBeenLastCalledWith(expect.objectContaining({ quality: 0.8 }));
});

// The columns are the user's decision, the accuracy asked for, the level passed to the package and
// the answer. "toString" is a name that every plain object inherits: it must count as unknown and
// give level 3, not be found in a lookup. Where the user refuses, no position is read.
test.each([
  ['granted', 'high', 4, { ok: true, latitude: 22.3, longitude: 114.2, accuracy: 8, timestamp: 5 }],
  ['granted', 'toString', 3, { ok: true, latitude: 22.3 }],
  ['denied', 'high', undefined, { ok: false, reason: 'permission_denied' }],
])('a position that is %s, as exactly as “%s”', async (status, accuracy, level, answer) => {
  const coords = { latitude: 22.3, longitude: 114.2, accuracy: 8 };
  const getCurrentPositionAsync = jest.fn(async (_: object) => ({ coords, timestamp: 5 }));
  mockModules['expo-location'] = {
    getForegroundPermissionsAsync: granted,
    requestForegroundPermissionsAsync: async () => ({ status }),
    getCurrentPositionAsync,
  };
  expect(await openPage('app_a').ask('system.location.get', { accuracy })).toMatchObject(answer);
  // For the refusal both sides are undefined: there was no call, and `level &&` stops at the
  // missing level.
  expect(getCurrentPositionAsync.mock.lastCall?.[0]).toEqual(level && { accuracy: level });
});

test('a sensor gives its first reading, or a timeout, and is let go', async () => {
  const compass = fakeSensor();
  mockModules['expo-sensors'] = { Magnetometer: compass };
  const page = openPage('app_a');
  const read = page.ask('system.compass.read');
  // The request must have added its listener by now, or the reading below would reach nobody.
  await settle();
  compass.tell({ x: 1, y: 2 });
  expect(await read).toEqual({ ok: true, x: 1, y: 2 });

  const silent = page.ask('system.compass.read');
  await settle();
  // Five seconds without a reading end the request. The empty set below shows that both it and the
  // answered one took their listeners away.
  jest.advanceTimersByTime(5_000);
  expect(await silent).toEqual({ ok: false, reason: 'timeout' });
  expect(compass.listeners.size).toBe(0);
  // The package is there but has no `Barometer`, which is answered differently from a missing
  // package.
  expect(await page.ask('system.barometer.read')).toEqual({
    ok: false,
    reason: 'sensor_not_available: Barometer',
  });
});

test('the end of the run gives back the brightness from before its first change', async () => {
  let level = 0.4;
  mockModules['expo-brightness'] = {
    isUsingSystemBrightnessAsync: async () => false,
    getBrightnessAsync: async () => level,
    setBrightnessAsync: async (value: number) => {
      level = value;
    },
  };
  const page = openPage('app_a');
  // Both changes are asked for at once, the harder case: the second must not take the first one's
  // 1 for the brightness to give back. The 1.7 is cut to the highest value, 1.
  const both = [1.7, 0.3].map((brightness) =>
    page.ask('system.screen.setBrightness', { brightness }),
  );
  expect(await Promise.all(both)).toEqual([
    { ok: true, brightness: 1 },
    { ok: true, brightness: 0.3 },
  ]);
  page.leave();
  await settle();
  // The level from before both changes, neither 1 nor 0.3.
  expect(level).toBe(0.4);
});

test('leaving the page frees the microphone at once, and stops its sounds', async () => {
  const stop = jest.fn().mockResolvedValue(undefined);
  const remove = jest.fn();
  mockModules['expo-audio'] = {
    getRecordingPermissionsAsync: granted,
    RecordingPresets: { HIGH_QUALITY: { android: {} } },
    AudioModule: {
      AudioRecorder: class {
        uri = 'file:///cache/a.m4a';
        prepareToRecordAsync = async () => undefined;
        record = () => undefined;
        stop = stop;
        release = () => undefined;
      },
    },
    createAudioPlayer: () => ({
      addListener: () => ({ remove: () => undefined }),
      play: () => undefined,
      pause: () => undefined,
      remove,
    }),
  };
  const page = openPage('app_a');
  const short = page.ask('system.audio.record', { durationMs: 90_000 });
  await settle();
  // A recording asked to last 90 seconds is already ended after 60.
  jest.advanceTimersByTime(60_000);
  expect(await short).toEqual({ ok: true, uri: 'file:///cache/a.m4a', durationMs: 90_000 });

  // Not awaited, because both are still running when the page is left.
  void page.ask('system.audio.record');
  void page.ask('system.audio.play', { uri: 'https://a.example/a.mp3' });
  await settle();
  page.leave();
  await settle();
  // One stop belongs to the recording that ran out of time, the other to the one that leaving the
  // page cut short. The single `remove` is that of the player.
  expect(stop).toHaveBeenCalledTimes(2);
  expect(remove).toHaveBeenCalledTimes(1);
});

test('a stream tells its page until another takes its id, it is ended, or the page is left', async () => {
  const compass = fakeSensor();
  mockModules['expo-sensors'] = { Magnetometer: compass };
  const page = openPage('app_a');
  // The quote and the closing tag would break a script that held the id unescaped. It has to reach
  // the page unchanged.
  const listenerId = 'a"</script>';
  // Spaces and capitals in the channel's name don't matter; the answer gives it as `compass`.
  expect(await page.ask('system.stream.subscribe', { channel: ' COMPASS ', listenerId })).toEqual({
    ok: true,
    subscribed: true,
    channel: 'compass',
  });
  compass.tell({ x: 1, y: 2 });
  // `splice(0)` returns the events and empties the list, so the next check sees only what came
  // after.
  expect(page.events.splice(0)).toEqual([[listenerId, { x: 1, y: 2 }]]);

  // The same id on another channel replaces the first stream, so the compass must lose its
  // listener.
  await page.ask('system.stream.subscribe', { channel: 'appstate', listenerId });
  expect(compass.listeners.size).toBe(0);
  tellAppState('background');
  expect(page.events.splice(0)).toEqual([
    [listenerId, { appState: 'background', timestamp: Date.now() }],
  ]);
  expect(
    await page.ask('system.stream.subscribe', { channel: 'network', listenerId: 'b' }),
  ).toEqual({ ok: false, reason: 'unsupported_stream_channel' });

  page.leave();
  // Told after the page was left: the stream ended with it, so no event may arrive.
  tellAppState('active');
  expect(page.events).toEqual([]);
  // Ending a stream that no longer exists is no failure; `unsubscribed` just says that there was
  // nothing to end.
  expect(await page.ask('system.stream.unsubscribe', { listenerId })).toEqual({
    ok: true,
    unsubscribed: false,
  });
});

// The last column is the exact link that is opened, or undefined where the request must be refused
// and nothing opened. The refused addresses hide their scheme behind a tab, a leading space or
// capitals, name a local source, or are empty.
test.each([
  ['system.phone.sms', { number: '110' }, 'sms:110'],
  ['system.phone.sms', { number: '110', body: 'a & b' }, 'sms:110?body=a%20%26%20b'],
  ['system.email.compose', {}, 'mailto:?subject=&body='],
  ['system.map.navigate', { latitude: 1.5, label: 'A b' }, 'geo:1.5,0?q=1.5,0(A%20b)'],
  ['system.linking.open', { url: 'weixin://dl' }, 'weixin://dl'],
  ['system.linking.open', { url: 'java\tscript:alert(1)' }, undefined],
  ['system.linking.open', { url: ' FILE:///data/databases/app.db' }, undefined],
  ['system.browser.open', { url: 'content://app/db' }, undefined],
  ['system.browser.open', { url: '' }, undefined],
])('%s of %j opens %s', async (id, payload, link) => {
  expect(await openPage('app_a').ask(id, payload)).toMatchObject({ ok: link !== undefined });
  expect(mockOpened).toEqual(link === undefined ? [] : [link]);
});

test('a page shares a web address and its own files, never those of others', async () => {
  const share = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({ action: Share.sharedAction, activityType: undefined });
  const shareAsync = jest.fn();
  mockModules['expo-sharing'] = { isAvailableAsync: async () => true, shareAsync };
  mockModules['expo-file-system/legacy'] = { documentDirectory: 'file:///data/files/' };
  const page = openPage('app_a');

  await page.ask('system.share.open', { url: 'https://a.example', title: 'A' });
  expect(share).toHaveBeenCalledWith(
    { title: 'A', message: 'https://a.example' },
    expect.anything(),
  );
  // Made up of the document folder, the folder of all apps, this app's id and the bucket, which
  // for a guest is `guest`.
  const own = 'file:///data/files/vokt_apps/app_a/guest/a.txt';
  expect(await page.ask('system.share.open', { url: own })).toEqual({ ok: true });
  // The first lies in the same document folder but outside the app's own; the second is a bare
  // path without a scheme. Both must be refused.
  for (const url of ['file:///data/files/SQLite/app.db', '/data/app.db']) {
    expect(await page.ask('system.share.open', { url })).toMatchObject({ ok: false });
  }
  // Only the app's own file got as far as the sharing package.
  expect(shareAsync.mock.calls).toEqual([[own, {}]]);
});
