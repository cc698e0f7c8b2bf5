// Builds the app and runs it on an emulator or on a phone that hangs on a cable, beside the stand-in backend. Words
// after `--` go to Expo, such as `--device`.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { ENV, installMissing } from './install.mjs';
import { isFree } from './ports.mjs';
import { settingsFor } from './settings.mjs';
import { endAll, startBackend, startBeside } from './side-by-side.mjs';

/** Where the app on an emulator looks for a local backend, on the machine that runs it. */
const BACKEND_PORT = 8221;
/**
 * The port under which the device finds the backend on itself. The app would lead pictures and pages away from the
 * other one.
 */
const DEVICE_PORT = 4100;

installMissing();
const adb = findAdb();
if (!adb) {
  console.error('No Android SDK: install Android Studio, and name the SDK in ANDROID_HOME.');
  process.exit(1);
}
if (!(await isFree(BACKEND_PORT))) {
  console.error(`Something holds port ${BACKEND_PORT}, where an emulator looks for the backend.`);
  process.exit(1);
}

const url = `http://127.0.0.1:${DEVICE_PORT}`;
startBackend(BACKEND_PORT, url);
startBeside('expo', ['run:android', ...process.argv.slice(2)], {
  env: settingsFor(url),
  inFront: true,
});
// Repeated, because a device comes only once Expo has started it, and forgets the port when its cable is pulled.
setInterval(leadDevicesHere, 3000).unref();

function leadDevicesHere() {
  const list = spawn(adb, ['devices'], { env: ENV });
  list.on('error', () => endAll(1));
  list.stdout.on('data', (text) => {
    for (const [, device] of String(text).matchAll(/^(\S+)\tdevice$/gm)) {
      const ports = [`tcp:${DEVICE_PORT}`, `tcp:${BACKEND_PORT}`];
      spawn(adb, ['-s', device, 'reverse', ...ports], { env: ENV, stdio: 'ignore' });
    }
  });
}

function findAdb() {
  const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
  const own = sdk && join(sdk, 'platform-tools', process.platform === 'win32' ? 'adb.exe' : 'adb');
  if (own && existsSync(own)) return own;
  return spawnSync('adb', ['version'], { env: ENV }).status === 0 ? 'adb' : null;
}
