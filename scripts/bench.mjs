// How long the first screen takes on a mid-range phone, beside an empty app, and how heavy the app is. Medians; nothing
// is asserted. On a busy machine the clock says little, and the main thread's own work still something.
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium, requireChromium } from './chromium.mjs';
import { writeEmptyApp } from './empty-app.mjs';
import { measureFirstPaint, serveZipped } from './first-paint.mjs';
import { ENV, installMissing, ROOT } from './install.mjs';
import { runStep } from './steps.mjs';

const RUNS = 7;
const CPU_SLOWDOWN = 4;

installMissing();
requireChromium(ENV);
const empty = writeEmptyApp();
const builds = [
  ['build, browser', 'web', 'dist/web'],
  ['build, phone', 'android', 'dist/phone'],
  ['build, an empty app', 'web', 'build', empty],
];
for (const [name, platform, folder, cwd] of builds) {
  const words = ['export', '-p', platform, '--output-dir', folder];
  // As for a release: what only debugging needs lies beside the bytecode, and no phone gets it.
  if (platform === 'android') words.push('--source-maps');
  const { ok } = await runStep(name, 'expo', words, { cwd });
  if (!ok) process.exit(1);
}

const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({
  executablePath: findChromium() ?? undefined,
  args: ['--disable-background-networking', '--disable-sync', '--disable-component-update'],
});
const apps = [];
for (const folder of [join(ROOT, 'dist/web'), join(empty, 'build')]) {
  apps.push({ server: await serveZipped(folder), runs: [] });
}
// In turn, so that what else the machine does hits both.
for (let run = 0; run < RUNS; run++) {
  for (const { server, runs } of apps) {
    runs.push(await measureFirstPaint(browser, server.url, CPU_SLOWDOWN));
  }
}
await browser.close();
for (const { server } of apps) server.close();

const hermes = bytecodeFiles(join(ROOT, 'dist/phone'));
console.log(`
                   this app   an empty one
First tab shows    ${row('clockMs', (ms) => `${(ms / 1000).toFixed(2)} s`)}
Main thread works  ${row('workMs', (ms) => `${(ms / 1000).toFixed(2)} s`)}
Script until then  ${row('bytes', (bytes) => `${Math.round(bytes / 1000)} kB`)}
Hermes bytecode    ${(hermes.reduce((sum, file) => sum + statSync(file).size, 0) / 1e6).toFixed(2)} MB
`);

function row(value, format) {
  const [ours, theirs] = apps.map(({ runs }) => median(runs.map((run) => run[value])));
  return `${format(ours).padEnd(11)}${format(theirs).padEnd(9)}× ${(ours / theirs).toFixed(2)}`;
}

function bytecodeFiles(folder) {
  return readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.hbc'))
    .map((file) => join(folder, file));
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
