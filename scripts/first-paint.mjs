// How a build comes up in a browser: the time to its first paint, and what it cost until then.
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';

const TYPES = { '.js': 'text/javascript', '.html': 'text/html', '.css': 'text/css' };
/** In these the browser tells of each task of its threads, with the time that the processor gave it. */
const TRACED = ['toplevel', 'loading', 'blink.user_timing'];

/** Milliseconds by the clock and of the main thread's own work, and the bytes of script as they were sent. */
export async function measureFirstPaint(browser, url, cpuSlowdown) {
  const page = await browser.newPage({ viewport: { width: 412, height: 839 } });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: cpuSlowdown });
  await browser.startTracing(page, { categories: TRACED });
  await page.goto(url, { waitUntil: 'commit' });
  // Not by Playwright's own `evaluate`: it brings scripts along, which would be measured too.
  const { result, exceptionDetails } = await session.send('Runtime.evaluate', {
    expression: `(${readPaint})()`,
    awaitPromise: true,
    returnByValue: true,
  });
  if (exceptionDetails) throw new Error(result.description);
  const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
  await page.close();
  return { ...result.value, workMs: workBeforePaint(traceEvents) };
}

/** Runs in the page. Scripts that came later belong to what the app fetches ahead. */
async function readPaint() {
  const [paint] = await new Promise((resolve, reject) => {
    setTimeout(reject, 60_000, new Error('This page stays empty.'));
    const watch = new PerformanceObserver((list) => {
      const found = list.getEntriesByName('first-contentful-paint');
      if (found.length > 0) resolve(found);
    });
    watch.observe({ type: 'paint', buffered: true });
  });
  const scripts = performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < paint.startTime);
  const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
  return { clockMs: paint.startTime, bytes };
}

function workBeforePaint(events) {
  const paint = events.find(({ name }) => name === 'firstContentfulPaint');
  const started = events.find(({ name, pid }) => name === 'navigationStart' && pid === paint.pid);
  const tasks = events.filter(
    ({ name, pid, tid, ts }) =>
      name === 'ThreadControllerImpl::RunTask' &&
      pid === paint.pid &&
      tid === paint.tid &&
      ts >= started.ts &&
      ts < paint.ts,
  );
  return tasks.reduce((sum, { tdur = 0 }) => sum + tdur, 0) / 1000;
}

/** As a web host sends a build: zipped, and every address the one page. */
export function serveZipped(folder) {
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
    const server = createServer(answer).listen(0, '127.0.0.1', () => {
      resolve({
        url: `http://127.0.0.1:${server.address().port}/`,
        close: () => server.close(),
      });
    });
  });
}
