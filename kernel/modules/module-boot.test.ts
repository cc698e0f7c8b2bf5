import type { Session } from '@/kernel/session/session-record';

const KEY = 'orvanta:modules_overlay:v1';
const MINUTE_MS = 60_000;

const mockServer = { modules: null as unknown, params: null as unknown, requests: 0 };
const mockDevice = new Map<string, string>();
const mockSignals: { comeBack?: (awayMs: number) => void } = {};
const mockEnv = { apiBaseUrl: 'https://api.example' };
const mockMoveEndpoint = jest.fn();

jest.mock('@/kernel/net/bff', () => ({
  createBffHttp: () => ({
    get: async (path: string) => {
      if (!path.startsWith('/api/v1/mobile/modules')) return { ok: false, status: 503 };
      mockServer.requests += 1;
      const data = mockServer.modules;
      return data ? { ok: true, status: 200, data } : { ok: false, status: 0 };
    },
  }),
}));
jest.mock('@/kernel/bff/bootstrap', () => ({
  fetchBootstrap: async () => mockServer.params && { params: mockServer.params },
}));
jest.mock('@/kernel/env/app-env', () => ({
  getAppEnv: () => mockEnv,
  isFastAuditOrbit: () => false,
}));
jest.mock('@/kernel/env/dynamic-endpoint', () => ({
  setDynamicEndpoint: (update: unknown) => mockMoveEndpoint(update),
}));
jest.mock('@/kernel/storage/native-kv', () => ({
  readNative: async (key: string) => mockDevice.get(key) ?? null,
  writeNative: async (key: string, text: string) => void mockDevice.set(key, text),
}));
jest.mock('@/kernel/signals/foreground', () => ({
  subscribeForegroundReturn: (listener: (awayMs: number) => void) => {
    mockSignals.comeBack = listener;
  },
}));

/** The modules of an app that has just started. */
function start() {
  jest.resetModules();
  const boot: typeof import('./module-boot') = require('./module-boot');
  const store: typeof import('./module-remote') = require('./module-remote');
  const session: typeof import('@/kernel/session/session-store') =
    require('@/kernel/session/session-store');
  const arc: typeof import('@/kernel/nav/arc-order') = require('@/kernel/nav/arc-order');
  return { ...boot, ...store, ...session, ...arc };
}

const settle = () => new Promise((done) => setTimeout(done, 0));

beforeEach(() => {
  mockDevice.clear();
  mockMoveEndpoint.mockReset();
  mockEnv.apiBaseUrl = 'https://api.example';
  Object.assign(mockServer, { modules: null, params: null, requests: 0 });
});

test('the server’s answer is applied, kept, and shown at the next start without the server', async () => {
  mockServer.modules = { ok: true, data: { modules: { 'home.reels': 'off' } } };
  mockServer.params = { 'channel.gardens': 'Gardens', 'module.home.reels': true };
  const first = start();
  await first.bootModules();
  expect(first.readModuleRemote()).toEqual({ 'home.reels': false });
  expect(first.readExtraChannels()).toEqual([{ id: 'gardens', label: 'Gardens' }]);
  await settle();

  Object.assign(mockServer, { modules: { ok: false, data: { 'vip.tier': false } }, params: null });
  const kept = mockDevice.get(KEY);
  const second = start();
  await second.applyKeptModules();
  expect(second.readModuleRemote()).toEqual({ 'home.reels': false });
  await second.bootModules();
  expect(second.readModuleRemote()).toEqual({ 'home.reels': false });
  expect(second.readExtraChannels()).toHaveLength(1);
  expect(mockDevice.get(KEY)).toBe(kept);
});

test('of a damaged copy only what is valid is applied', async () => {
  const { applyKeptModules, readModuleRemote, readExtraChannels } = start();
  const remote = { 'home.reels': 'maybe', 'home.gone': true, 'home.spotlight': true };
  const extras = [{ id: 'music', label: 'Built in' }, { id: 'x' }, null];
  mockDevice.set(KEY, JSON.stringify({ remote, extras }));
  await applyKeptModules();
  expect(readModuleRemote()).toEqual({ 'home.spotlight': true });
  expect(readExtraChannels()).toEqual([]);
});

test('with nothing from anywhere the defaults are declared ready and nothing is kept', async () => {
  const { bootModules, isModuleRemoteReady, readModuleRemote } = start();
  await bootModules();
  expect([isModuleRemoteReady(), readModuleRemote()]).toEqual([true, null]);
  expect(mockDevice.size).toBe(0);
});

test('it loads once, again after five minutes away, and for each new account', async () => {
  const { bootModules, writeSession } = start();
  await Promise.all([bootModules(), bootModules()]);
  expect(mockServer.requests).toBe(1);
  mockSignals.comeBack?.(4 * MINUTE_MS);
  await settle();
  expect(mockServer.requests).toBe(1);
  mockSignals.comeBack?.(5 * MINUTE_MS);
  const ana: Session = { kind: 'signed-in', token: 'a-long-enough-token', userId: 'ana' };
  writeSession(ana);
  await settle();
  expect(mockServer.requests).toBe(3);
});

test('the arc order of the parameters wins over the configuration’s', async () => {
  mockServer.modules = { arc_order: ['today'], arc_items: ['vip'] };
  const { bootModules, getRemoteArcOrder } = start();
  await bootModules();
  expect(getRemoteArcOrder()).toEqual(['today']);
  mockServer.params = { arc_order: '["works","today"]' };
  mockSignals.comeBack?.(5 * MINUTE_MS);
  await settle();
  expect(getRemoteArcOrder()).toEqual(['works', 'today']);
});

test('the server may move the app to another address, unless it runs against a local one', async () => {
  mockServer.modules = { api_base_url: 'https://api2.example', pay_tenant: 7 };
  await start().bootModules();
  expect(mockMoveEndpoint).toHaveBeenCalledWith(
    expect.objectContaining({ apiBaseUrl: 'https://api2.example', payTenant: 'orvanta' }),
  );
  mockEnv.apiBaseUrl = 'http://127.0.0.1:8221';
  await start().bootModules();
  expect(mockMoveEndpoint).toHaveBeenCalledTimes(1);
});
