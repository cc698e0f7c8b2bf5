/*
 * Runs the host layer from the handle that callers hold down to the `fetch` call. The first test
 * works on the registry with mocked bridges, the later ones on the app's own host, its feedback,
 * and the request bridge alone. Registered handles stay in module state from one test to the next,
 * so `other` is still known when the app mounts itself.
 */
import { FEEDBACK_PATH } from '@/kernel/bff/feedback/feedback-rules';
import { clearSession } from '@/kernel/session/session-store';
import { leaveStage, takeStage } from '@/kernel/stage/stage';
import { currentOverlay, takeAssistantSeed } from '@/kernel/surfaces/overlay/overlay-store';
import { server } from '@/testing/fake-server';
import { pass } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { IM_HOST_PLUGIN_INVOKE_PATH, invokePluginViaRequest } from './host-requests';
import { getImHost } from './im-host';
import { getHost, type ImHostConfig, mount } from './im-registry';
import { mountOrvantaImHost } from './orvanta-host';
import { requestAsHost } from './request-bridge';

/**
 * The blanks around the id are there to be trimmed: `getHost('other')` has to find it.
 */
const config = (bridges: Partial<ImHostConfig['bridges']> = {}): ImHostConfig => ({
  hostAppId: ' other ',
  locale: 'en',
  theme: '',
  bridges: { openAssistant: jest.fn(), ...bridges },
});
/**
 * Has only `ok`, `status` and `json`, so code under test that reads more of a response needs more
 * here.
 */
const answer = (body: unknown, status = 200) =>
  jest.fn(async () => ({ ok: status < 300, status, json: async () => body }) as Response);

test('an app keeps its handle, which follows the newest configuration', async () => {
  const first = config();
  const host = mount(first);
  const second = config({ isAssistantOpen: () => true, sendOpen: jest.fn() });
  // Handles are kept by trimmed id, and only the configuration behind them is replaced.
  expect(mount(second)).toBe(host);
  expect([getHost('other'), getHost(), getHost('nobody')]).toEqual([host, host, undefined]);
  await host.send(' ');
  await host.send(' Hi ');
  expect(second.bridges.sendOpen).toHaveBeenCalledWith('Hi');
  // The first configuration has no `sendOpen`, so the same handle now opens the assistant to send.
  mount(first);
  await host.send('Hi');
  expect(first.bridges.openAssistant).toHaveBeenCalledWith('Hi', { send: true });
});

test('a text that comes late waits for what the user has opened meanwhile', async () => {
  const host = mountOrvantaImHost();
  takeStage('sheet', () => undefined);
  // Resolves although the text still waits, because the bridge doesn't hand back the promise of
  // its waiting.
  await host.send('Hi');
  await pass(2000);
  expect(currentOverlay()).toBeNull();
  leaveStage('sheet');
  await pass(2000);
  expect([currentOverlay(), takeAssistantSeed()]).toEqual(['assistant', 'Hi']);
  host.close();
});

test.each([
  ['taken', { ok: true, plugin_id: 'creation.music' }, 200, 'creation.music', { ok: true }],
  [
    'taken under another name',
    { ok: true, plugin_id: 5, pluginId: ' a.b ' },
    200,
    'a.b',
    { ok: true },
  ],
  ['answered for another one', { ok: true, plugin_id: 'a.c' }, 200, 'a.b', { status: 200 }],
  ['refused', {}, 403, 'a.b', { status: 403 }],
  ['none', { ok: true, plugin_id: 'Music' }, 200, 'Music', { status: 0 }],
])('a plugin that is %s', async (_, body, status, id, result) => {
  // `toMatchObject` compares only the listed fields: the answer for another plugin is checked by
  // its status alone.
  expect(await invokePluginViaRequest(answer(body, status), id, 'host')).toMatchObject(result);
});

test('feedback goes out under the name of the app', async () => {
  server.answer(FEEDBACK_PATH, { ok: true, data: { reference: ' FB-1A ' } });
  const host = getImHost();
  expect(await host.submitFeedback({ category: 'bug', message: ' abc ' })).toBeNull();
  expect(await host.submitFeedback({ category: 'x', message: 'abcd' })).toBeNull();
  // Both refusals came before any request; ' abc ' has just three characters once trimmed.
  expect(server.received).toEqual([]);
  expect(await host.submitFeedback({ category: 'bug', message: ' abcd ' })).toEqual({
    reference: 'FB-1A',
  });
  expect(server.received[0]?.body).toEqual({
    category: 'bug',
    message: 'abcd',
    app_id: 'orvanta-app',
  });
  server.answer(FEEDBACK_PATH, { reference: 'FB-a' });
  expect(await host.submitFeedback({ category: 'bug', message: 'abcd' })).toBeNull();
  // Without `send` the overlay opens in the same turn, so no time has to pass.
  host.openAssistant('Hi');
  expect(currentOverlay()).toBe('assistant');
  host.close();
  expect(currentOverlay()).toBeNull();
});

test("the account's token goes to the platform alone", async () => {
  signInAs('ana');
  const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const sent = async (address: string, headers = {}) => {
    await requestAsHost(address, { headers });
    const [url, init] = fetched.mock.lastCall ?? [];
    const given = new Headers(init?.headers);
    return [new URL(String(url)), given.get('authorization'), given.get('x-user-id')] as const;
  };
  const [url, token, userId] = await sent(IM_HOST_PLUGIN_INVOKE_PATH, { 'X-User-Id': 'bob' });
  expect([url.pathname, token, userId]).toEqual([
    IM_HOST_PLUGIN_INVOKE_PATH,
    expect.stringMatching(/^Bearer token-of-ana/),
    null,
  ]);
  expect((await sent(`${url.origin}/v1`))[1]).toEqual(token);
  // Two leading slashes are no whole address, so this becomes a path on the platform.
  expect((await sent('//example.com/v1'))[0].origin).toBe(url.origin);
  // Starts with the platform's origin as text, yet is another origin: comparing prefixes would
  // hand over the token.
  expect((await sent(`${url.origin}.example.com/v1`))[1]).toBeNull();
  expect((await sent('/v1', { Authorization: 'Basic x' }))[1]).toBe('Basic x');
  clearSession();
  expect((await sent('/v1'))[1]).toBeNull();
  expect((await requestAsHost(' ')).status).toBe(400);
});
