import { PAGE_COPIES } from '@/kernel/workspace/stored-records';
import { device } from '@/testing/fake-device';
import { endApp } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import {
  clearMicroAppCache,
  fetchAndCacheMicroAppHtml,
  getMicroAppCachedHtml,
  getMicroAppMemoryCachedHtml,
  isDevBypassCache,
  MICROAPP_CACHE_TTL_MS,
} from './page-cache';
import { preloadMicroApps } from './preload-pages';

const ORIGIN = 'https://apps.lumekit.example';
const HTML = '<html><body>Tips</body></html>';

beforeEach(() => clearMicroAppCache('app_a'));

const keep = (path = '/tips') => {
  server.responders.set(path, () => ({ html: HTML, headers: { etag: '"1"' } }));
  return fetchAndCacheMicroAppHtml('app_a', ORIGIN + path);
};

test('a page is fetched as nobody, past every cache, and shown for half an hour', async () => {
  expect(await keep('/tips?v=1')).toBeNull();
  server.responders.set('/tips', () => ({ html: HTML }));
  expect(await fetchAndCacheMicroAppHtml('app_a', `${ORIGIN}/tips?v=1`)).toBe(HTML);
  const { path, headers } = server.received.at(-1) ?? {};
  expect(path).toBe(`/tips?v=1&_ts=${Date.now()}`);
  expect(headers).toEqual({ 'Cache-Control': 'no-cache', Pragma: 'no-cache' });

  jest.advanceTimersByTime(MICROAPP_CACHE_TTL_MS - 1);
  expect(getMicroAppMemoryCachedHtml(' app_a ')).toBe(HTML);
  expect(getMicroAppMemoryCachedHtml('app_a', true)).toBeNull();
  jest.advanceTimersByTime(1);
  expect(getMicroAppMemoryCachedHtml('app_a')).toBeNull();
  expect(await getMicroAppCachedHtml('app_a')).toBeNull();
});

test('the page outlives the app, and goes when it is dropped', async () => {
  await keep();
  endApp();
  const next: typeof import('./page-cache') = require('./page-cache');
  expect(next.getMicroAppMemoryCachedHtml('app_a')).toBeNull();
  expect(await next.getMicroAppCachedHtml('app_a')).toMatchObject({
    html: HTML,
    url: `${ORIGIN}/tips`,
  });
  expect(next.getMicroAppMemoryCachedHtml('app_a')).toBe(HTML);
  next.clearMicroAppCache('app_a');
  expect(await next.getMicroAppCachedHtml('app_a')).toBeNull();
});

test.each([
  [`${ORIGIN}/tips?v=2#x`, true],
  ['', true],
  [`${ORIGIN}/other`, false],
  ['https://spec.lumekit.example/tips', false],
  ['no address', false],
])('the page that a link once loaded is shown for %j: %s', async (address, isShown) => {
  await keep();
  expect(getMicroAppMemoryCachedHtml('app_a', false, address) !== null).toBe(isShown);
  expect((await getMicroAppCachedHtml('app_a', false, address)) !== null).toBe(isShown);
});

test('no page is kept that the app may not be loaded from', async () => {
  for (const address of [
    'https://evil.test/tips',
    'http://apps.lumekit.example.evil.test/tips',
    'data:text/html,x',
  ]) {
    server.responders.set('/tips', () => ({ html: HTML }));
    expect(await fetchAndCacheMicroAppHtml('app_a', address)).toBeNull();
  }
  expect(server.received).toEqual([]);

  const answers = [
    { html: HTML, url: 'https://evil.test/tips' },
    { html: HTML, url: '' },
    { html: HTML, status: 404 },
    { html: '<html>half a page' },
  ];
  for (const answer of answers) {
    server.responders.set('/tips', () => answer);
    expect(await fetchAndCacheMicroAppHtml('app_a', `${ORIGIN}/tips`)).toBeNull();
  }
  expect(device.tried.filter((write) => write.startsWith('microapp'))).toEqual([]);
});

test('old pages make room, by themselves and before a write of the user’s is refused', async () => {
  await keep();
  jest.advanceTimersByTime(MICROAPP_CACHE_TTL_MS);
  endApp();
  const next: typeof import('./page-cache') = require('./page-cache');
  const kv: typeof import('@/kernel/storage/kv-store') = require('@/kernel/storage/kv-store');
  next.setMicroAppCachedHtml('app_new', `${ORIGIN}/new`, HTML);
  await jest.advanceTimersByTimeAsync(2000);
  const copies = () => [...device.values.keys()].filter((key) => key.startsWith('microapp'));
  expect(copies()).toEqual(['microapp_code_cache:app_new']);

  kv.letGoFirst(PAGE_COPIES);
  device.refuses = (operation) => operation === 'write' && device.values.size > 0;
  next.setMicroAppCachedHtml('app_more', `${ORIGIN}/more`, HTML);
  await jest.advanceTimersByTimeAsync(1);
  expect([copies(), kv.hasRefusedKv()]).toEqual([['microapp_code_cache:app_new'], false]);
  expect(await kv.setKv('chat', 'hello')).toBe(true);
  expect([...device.values]).toEqual([['chat', 'hello']]);
});

test('a list has its first six pages fetched, three at a time', async () => {
  const finish: (() => void)[] = [];
  const apps = Array.from({ length: 10 }, (_, at) => ({
    appId: `app_${at}`,
    cdnUrl: at < 2 ? undefined : `${ORIGIN}/apps/0a/app_${at}/`,
  }));
  // This address names no app, so the page is not loaded ahead: its owner is only known once it runs.
  apps.splice(3, 0, { appId: 'app_smart_memo', cdnUrl: `${ORIGIN}/users/evil.html` });
  for (const { cdnUrl } of apps) {
    const answer = () =>
      new Promise<{ html: string }>((resolve) => finish.push(() => resolve({ html: HTML })));
    if (cdnUrl) server.responders.set(new URL(cdnUrl).pathname, answer);
  }
  preloadMicroApps(apps);
  await jest.advanceTimersByTimeAsync(119);
  expect(server.received).toHaveLength(0);
  await jest.advanceTimersByTimeAsync(1);
  expect(server.received).toHaveLength(3);
  for (let round = 0; round < 3; round++) {
    for (const end of finish.splice(0)) end();
    await jest.advanceTimersByTimeAsync(0);
  }
  expect(server.received.map(({ path }) => path.split('?')[0])).toEqual([
    '/apps/0a/app_2/',
    '/apps/0a/app_3/',
    '/apps/0a/app_4/',
    '/apps/0a/app_5/',
    '/apps/0a/app_6/',
    '/apps/0a/app_7/',
  ]);
});

test.each([
  ['https://x/?refine=true', true],
  ['https://x/?NoCache=0', true],
  ['https://x/?dev=0', false],
  [undefined, false],
])('%s asks for a fresh page: %s', (address, expected) => {
  expect(isDevBypassCache(address)).toBe(expected);
});
