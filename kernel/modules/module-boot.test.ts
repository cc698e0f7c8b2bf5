/*
 * Runs the start of the module configuration against a fake server and a fake device store. Each
 * test gets its modules from start(), which ends the previous app first, while the server and the
 * device outlive a start, so a second start can find what the first one kept. Time away and
 * account changes are played through the fakes, and the results are read from the module store,
 * the arc order and the mocked endpoint.
 */
import type { Session } from '@/kernel/session/session-record';
import { device } from '@/testing/fake-device';
import { endApp, leaveFor } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';

const KEY = 'orvanta:modules_overlay:v1';
const MODULES = '/api/v1/mobile/modules';
const MINUTE_MS = 60_000;

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories name outer variables
 * only if these begin with "mock". Both are used inside functions, thus not before they are set.
 */
const mockEnv = { apiBaseUrl: 'https://api.example' };
const mockMoveEndpoint = jest.fn();

jest.mock('@/kernel/env/app-env', () => ({
  getAppEnv: () => mockEnv,
  isFastAuditOrbit: () => false,
}));
jest.mock('@/kernel/env/dynamic-endpoint', () => ({
  setDynamicEndpoint: (update: unknown) => mockMoveEndpoint(update),
}));

const answerModules = (body: unknown) => server.answer(MODULES, body);
const answerParams = (params: object) =>
  server.answer('/api/v1/mobile/bootstrap', {
    minimum_client_version: '1.0.0',
    recommended_client_version: '1.0.0',
    maintenance: false,
    config_revision: 'r1',
    server_time: '2026-01-01T00:00:00Z',
    params,
  });
/**
 * Counts requests for the modules path alone; the bootstrap requests do not show up here.
 */
const loads = () => server.received.filter(({ path }) => path === MODULES).length;

/** The modules of an app that has just started. */
function start() {
  // The modules are required after this call instead of imported at the top, so that they belong
  // to the app that is starting.
  endApp();
  const boot: typeof import('./module-boot') = require('./module-boot');
  const store: typeof import('./module-remote') = require('./module-remote');
  const session: typeof import('@/kernel/session/session-store') =
    require('@/kernel/session/session-store');
  const arc: typeof import('@/kernel/nav/arc-order') = require('@/kernel/nav/arc-order');
  return { ...boot, ...store, ...session, ...arc };
}

beforeEach(() => {
  mockMoveEndpoint.mockReset();
  // The last test puts a local address here, which would otherwise stay for whatever runs next.
  mockEnv.apiBaseUrl = 'https://api.example';
});

test('the server’s answer is applied, kept, and shown at the next start without the server', async () => {
  answerModules({ ok: true, data: { modules: { 'home.reels': 'off' } } });
  // The two sources disagree on 'home.reels'. The configuration is merged after the parameters, so
  // its 'off' decides.
  answerParams({ 'channel.gardens': 'Gardens', 'module.home.reels': true });
  const first = start();
  await first.bootModules();
  expect(first.readModuleRemote()).toEqual({ 'home.reels': false });
  expect(first.readExtraChannels()).toEqual([{ id: 'gardens', label: 'Gardens' }]);
  await settle();

  server.reset();
  // An answer with ok false counts as no answer: its 'vip.tier' must neither be applied nor
  // replace the kept copy.
  answerModules({ ok: false, data: { 'vip.tier': false } });
  const kept = device.values.get(KEY);
  const second = start();
  // Called before bootModules, so the switch seen next can only come from the device.
  await second.applyKeptModules();
  expect(second.readModuleRemote()).toEqual({ 'home.reels': false });
  await second.bootModules();
  expect(second.readModuleRemote()).toEqual({ 'home.reels': false });
  expect(second.readExtraChannels()).toHaveLength(1);
  expect(device.values.get(KEY)).toBe(kept);
});

test('of a damaged copy only what is valid is applied', async () => {
  const { applyKeptModules, readModuleRemote, readExtraChannels } = start();
  // 'maybe' is neither on nor off and 'home.gone' is no module id, which leaves 'home.spotlight'.
  // Of the extras, 'music' is a built-in channel, 'x' has no label and null is no entry.
  const remote = { 'home.reels': 'maybe', 'home.gone': true, 'home.spotlight': true };
  const extras = [{ id: 'music', label: 'Built in' }, { id: 'x' }, null];
  device.values.set(KEY, JSON.stringify([{ remote, extras }]));
  await applyKeptModules();
  expect(readModuleRemote()).toEqual({ 'home.spotlight': true });
  expect(readExtraChannels()).toEqual([]);
});

test('with nothing from anywhere the defaults are declared ready and nothing is kept', async () => {
  const { bootModules, isModuleRemoteReady, readModuleRemote } = start();
  await bootModules();
  // Ready with a null remote: screens that wait for an answer go on, and the gates use their
  // defaults.
  expect([isModuleRemoteReady(), readModuleRemote()]).toEqual([true, null]);
  expect(device.values.size).toBe(0);
});

test('it loads once, again after five minutes away, and for each new account', async () => {
  const { bootModules, writeSession } = start();
  await Promise.all([bootModules(), bootModules()]);
  expect(loads()).toBe(1);
  // Four minutes are below the limit of five, so the return loads nothing.
  leaveFor(4 * MINUTE_MS);
  await settle();
  expect(loads()).toBe(1);
  // Exactly five minutes are enough. This return and the new account each add a load to the first
  // one, which makes three.
  leaveFor(5 * MINUTE_MS);
  const ana: Session = { kind: 'signed-in', token: 'a-long-enough-token', userId: 'ana' };
  writeSession(ana);
  await settle();
  expect(loads()).toBe(3);
});

test('the arc order of the parameters wins over the configuration’s', async () => {
  // Both keys hold lists, and arc_order is looked at before arc_items.
  answerModules({ arc_order: ['today'], arc_items: ['vip'] });
  const { bootModules, getRemoteArcOrder } = start();
  await bootModules();
  expect(getRemoteArcOrder()).toEqual(['today']);
  // The parameter carries its list as JSON text, which is parsed before the two sources are
  // compared.
  answerParams({ arc_order: '["works","today"]' });
  leaveFor(5 * MINUTE_MS);
  await settle();
  expect(getRemoteArcOrder()).toEqual(['works', 'today']);
});

test('the server may move the app to another address, unless it runs against a local one', async () => {
  // A tenant that is not a string is replaced by the default, hence 'orvanta' in the call below.
  answerModules({ api_base_url: 'https://api2.example', pay_tenant: 7 });
  await start().bootModules();
  expect(mockMoveEndpoint).toHaveBeenCalledWith(
    expect.objectContaining({ apiBaseUrl: 'https://api2.example', payTenant: 'orvanta' }),
  );
  mockEnv.apiBaseUrl = 'http://127.0.0.1:8221';
  await start().bootModules();
  // Still the one call of the first start: the second stops at the local address.
  expect(mockMoveEndpoint).toHaveBeenCalledTimes(1);
});
