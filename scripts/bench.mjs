// How long the first screen takes on a mid-range phone, and how heavy the app is. Medians; nothing is asserted.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { findChromium, requireChromium } from './chromium.mjs';
import { ENV, installMissing, ROOT } from './install.mjs';
import { runStep } from './steps.mjs';

const RUNS = 7;
const CPU_SLOWDOWN = 4;
const TYPES = { '.js': 'text/javascript', '.html': 'text/html', '.css': 'text/css' };

installMissing();
requireChromium(ENV);
for (const [platform, folder] of [
  ['web', 'dist/web'],
  ['android', 'dist/phone'],
]) {
  const words = ['export', '-p', platform, '--output-dir', folder];
  const { ok } = await runStep(`build, ${platform}`, 'expo', words);
  if (!ok) process.exit(1);
}

const { chromium } = await import('@playwright/test');
const server = await serveZipped(join(ROOT, 'dist/web'));
const browser = await chromium.launch({
  executablePath: findChromium() ?? undefined,
  args: ['--disable-background-networking', '--disable-sync', '--disable-component-update'],
});
const runs = [];
for (let run = 0; run < RUNS; run++) runs.push(await measure());
await browser.close();
server.close();

const hermes = bytecodeFiles(join(ROOT, 'dist/phone'));
console.log(`
First tab shows    ${(median(runs.map(({ ms }) => ms)) / 1000).toFixed(2)} s
Script until then  ${Math.round(median(runs.map(({ bytes }) => bytes)) / 1000)} kB (gzip)
Hermes bytecode    ${(hermes.reduce((sum, file) => sum + statSync(file).size, 0) / 1e6).toFixed(2)} MB
`);

async function measure() {
  const page = await browser.newPage({ viewport: { width: 412, height: 839 } });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(`http://127.0.0.1:${server.address().port}/`);
  await page.getByText('Home').first().waitFor();
  const result = await page.evaluate(() => ({
    ms: performance.now(),
    bytes: performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  }));
  await page.close();
  return result;
}

function serveZipped(folder) {
  const zipped = new Map();
  const read = (path) => {
    const file = TYPES[extname(path)] ? path : '/index.html';
    if (!zipped.has(file)) zipped.set(file, gzipSync(readFileSync(join(folder, file))));
    return [file, zipped.get(file)];
  };
  const answer = (request, response) => {
    const [file, body] = read(new URL(request.url, 'http://localhost').pathname);
    response.writeHead(200, { 'content-type': TYPES[extname(file)], 'content-encoding': 'gzip' });
    response.end(body);
  };
  return new Promise((resolve) => {
    const server = createServer(answer).listen(0, '127.0.0.1', () => resolve(server));
  });
}

function bytecodeFiles(folder) {
  return readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.hbc'))
    .map((file) => join(folder, file));
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
