/*
 * Joins the real page script to the real dispatcher and follows requests from a page's call to the
 * answer it hears. `openPage` builds a page with the script in it, for tests of both sides
 * together; `ask` does without the script and sends one request straight to the dispatcher. Runs
 * of `app_a` are cleaned up after each test, because the registry is shared by all of them.
 */
import { runInNewContext } from 'node:vm';
import { generateSystemSdkScript } from '@/kernel/run/page-scripts/system-sdk-script';
import {
  cleanupAppCapabilities,
  getCapability,
  listAppTools,
  registerAppTool,
  registerCapability,
  runOf,
} from './capability-registry';
import { isCapabilityRequest } from './capability-request';
import type { CapabilityContext } from './capability-types';
import { dispatchCapability } from './dispatch-capability';
import { ensurePermissions } from './permissions';

// Jest lifts this above the imports, so the dispatcher gets the mock. It refuses each permission,
// so a guarded handler that runs has slipped past the check.
jest.mock('./permissions', () => ({ ensurePermissions: jest.fn(async () => false) }));

const USER = { userId: 'ana', username: 'Ana', tenant_id: 'tenant_guest', signedIn: true };

afterEach(() => cleanupAppCapabilities('app_a'));

/** A page with the script that the host gives it, joined to the dispatcher as on a phone. */
function openPage(appId = 'app_a') {
  const messages: { type: string; requestId: string; payload?: unknown }[] = [];
  // Shaped like the ref to a web view. `scope` is declared further down, which works because
  // nothing is injected before `openPage` has come that far.
  const page = {
    current: { injectJavaScript: (script: string) => void runInNewContext(script, scope) },
  };
  const window = {
    vokt: undefined as unknown as { system: Record<string, never> },
    ReactNativeWebView: {
      postMessage(text: string) {
        const message = JSON.parse(text);
        messages.push(message);
        // Not awaited, since `postMessage` returns nothing to the page: the answer comes back as a
        // script through `injectJavaScript`. Other messages are only recorded.
        if (isCapabilityRequest(message)) void dispatchCapability(message, page, appId, USER);
      },
    },
    dispatchEvent: jest.fn(),
  };
  // A new Node context has no `MessageEvent`. This one keeps only `data`, so that a test can
  // compare the event by its content.
  class MessageEvent {
    data: unknown;
    constructor(_type: string, { data }: { data: unknown }) {
      this.data = data;
    }
  }
  // One object for all scripts of a page: what the first puts on `window` is there for the next,
  // as in a real page.
  const scope = { window, console, MessageEvent };
  const run = (script: string) => runInNewContext(script, scope);
  run(generateSystemSdkScript());
  return { run, messages, window, page };
}

function offer(id: string, handler: (payload: object, context: CapabilityContext) => unknown) {
  registerCapability({ id, tier: 0, label: id, handler });
}

test('a page calls by any path and is answered, whatever the answer holds', async () => {
  // Each part could break an answer that is pasted into a script: quotes and line breaks end a
  // string, U+2028 counts as a line end in older JavaScript, `</script>` closes a tag, and `$&`
  // has a meaning of its own in replacement texts.
  const answer = { ok: true, text: 'She said "\u2028"\n</script> $& 你好 %' };
  const handler = jest.fn(() => answer);
  offer('system.test.deep.call', handler);
  const { run } = openPage();
  // Not awaited yet, so that the script's second run finds this call still waiting and has to keep
  // it.
  const asked = run(`window.vokt.system.test.deep.call({ a: 1 })`);
  // The host runs its scripts once more when the page has loaded.
  run(generateSystemSdkScript());
  expect(await asked).toEqual(answer);
  expect(handler).toHaveBeenCalledWith(
    { a: 1 },
    expect.objectContaining({ appId: 'app_a', userId: 'ana', tenantId: 'tenant_guest' }),
  );
});

test('a task id that comes bare is sent by its name', () => {
  const { run, messages } = openPage();
  run(`window.vokt.system.alarm.cancel('t1')`);
  expect(messages[0]).toMatchObject({ type: 'system.alarm.cancel', payload: { taskId: 't1' } });
});

test('a page without our proxy hears the answer as a message', async () => {
  offer('system.test.own', () => true);
  const { window, page } = openPage();
  // Sent by hand: the page script has no caller waiting under `r1`, so the answer has to arrive as
  // an event on the window.
  await dispatchCapability({ type: 'system.test.own', requestId: 'r1' }, page, 'app_a', USER);
  expect(window.dispatchEvent).toHaveBeenCalledWith({
    data: { __vokt_callback: true, requestId: 'r1', result: true },
  });
});

test('a stream reaches its own listener until that has enough', async () => {
  offer('system.stream.subscribe', () => ({ ok: true }));
  offer('system.stream.unsubscribe', () => ({ ok: true }));
  const { run, messages } = openPage();
  run(
    `window.seen = []; window.watched = window.vokt.system.watch('battery', (e) => window.seen.push(e))`,
  );
  // The page script makes up the listener's id, so it is read from the first message. The empty
  // default only keeps the type a string.
  const { listenerId } = { listenerId: '', ...(messages[0]?.payload as object) };
  const tell = (value: number) =>
    run(`window.__voktStreamCallback__(${JSON.stringify(listenerId)}, ${value})`);
  tell(1);
  // The listener has to outlive this second run of the script, or `2` would be lost. `3` comes
  // after unsubscribing and must not arrive.
  run(generateSystemSdkScript());
  tell(2);
  run(`window.watched.unsubscribe()`);
  tell(3);
  expect([...run('window.seen')]).toEqual([1, 2]);
  expect(messages[1]).toMatchObject({ type: 'system.stream.unsubscribe', payload: { listenerId } });
});

// The request id must be there but may be empty. `system.` and `ai.` pass with names that nobody
// has registered, whereas `habit.` alone is not enough: `habit.checkin` passes and `habit.other`
// does not.
test.each([
  [{ type: 'system.x', requestId: '' }, true],
  [{ type: 'ai.chat', requestId: 'r' }, true],
  [{ type: 'habit.checkin', requestId: 'r' }, true],
  [{ type: 'habit.other', requestId: 'r' }, false],
  [{ type: 'system.x' }, false],
  [null, false],
])('%j is a request: %s', (message, expected) => {
  expect(isCapabilityRequest(message)).toBe(expected);
});

/** What a page is answered to one request. */
async function ask(type: string, payload?: unknown, appId = 'app_a') {
  const scripts: string[] = [];
  const page = { current: { injectJavaScript: (script: string) => void scripts.push(script) } };
  await dispatchCapability({ type, requestId: 'r', payload }, page, appId, USER, true);
  const callback = jest.fn();
  // The scripts are replayed in a window that holds nothing but the callback, which shows what a
  // page would be told.
  for (const script of scripts)
    runInNewContext(script, { window: { __voktSystemCallback__: callback } });
  // The callback's second argument is the answer. If no script was injected there was no call, and
  // the result is `undefined`.
  return callback.mock.lastCall?.[1];
}

test('each refusal tells its reason', async () => {
  offer('system.test.fails', () => {
    throw new Error('no_luck');
  });
  offer('system.test.loop', () => {
    // An object that holds itself can't be turned into JSON, so here the handler succeeds and it
    // is the sending of its answer that fails. The page must still hear of it instead of waiting
    // forever.
    const circle: { self?: object } = {};
    circle.self = circle;
    return circle;
  });
  const guarded = jest.fn();
  registerCapability({
    id: 'system.test.guarded',
    tier: 2,
    label: '',
    permissions: ['camera'],
    handler: guarded,
  });
  expect(await ask('ai.nothing')).toEqual({
    ok: false,
    reason: 'unknown_capability',
    type: 'ai.nothing',
  });
  expect(await ask('system.test.fails')).toEqual({ ok: false, reason: 'no_luck' });
  expect(await ask('system.test.loop')).toMatchObject({ ok: false });
  expect(await ask('system.test.guarded')).toEqual({ ok: false, reason: 'permission_denied' });
  expect(ensurePermissions).toHaveBeenCalledWith(['camera']);
  expect(guarded).not.toHaveBeenCalled();
});

test('"ai." is short for "system.ai.", and an empty payload is a record', async () => {
  offer('system.ai.test', (payload) => payload);
  // The handler returns what it is given, so the `{}` shows that the payload `0` was replaced by a
  // record before the call.
  expect(await ask('ai.test', 0)).toEqual({});
  // The short form is resolved on the way to the registry, not in it: a direct lookup needs the
  // full id.
  expect(getCapability('ai.test')).toBeUndefined();
});

test('an app has 120 requests a minute, and those refused do not count', async () => {
  offer('system.test.quick', () => true);
  // All 120 are sent at the same moment of the fake clock, so they also expire together: after
  // 59,999 ms the next request is still one too many, and a millisecond later there is room.
  const many = Array.from({ length: 120 }, () => ask('system.test.quick'));
  expect(await Promise.all(many)).not.toContainEqual(expect.objectContaining({ ok: false }));
  jest.advanceTimersByTime(59_999);
  const refused = { ok: false, reason: 'rate_limit_exceeded' };
  expect(await ask('system.test.quick')).toEqual(refused);
  // Each app has its own count, so `app_b` is served while `app_a` is refused.
  expect(await ask('system.test.quick', {}, 'app_b')).toBe(true);
  jest.advanceTimersByTime(1);
  expect(await ask('system.test.quick')).toBe(true);
});

test('when a page is left, all that it started ends', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const ended: string[] = [];
  let late: (() => void) | undefined;
  offer('system.test.start', (_payload, { registerCleanup }) => {
    registerCleanup(() => ended.push('first'));
    // A cleanup that fails must not stop those after it: `last` still runs, and the failure shows
    // up as a warning that names the app.
    registerCleanup(() => Promise.reject(new Error('stuck')));
    registerCleanup(() => ended.push('last'));
  });
  offer('system.test.slow', async (_payload, { registerCleanup }) => {
    await new Promise<void>((resolve) => {
      late = resolve;
    });
    registerCleanup(() => ended.push('late'));
    return true;
  });
  await ask('system.test.start');
  registerAppTool({ appId: 'app_a', name: 'add', description: '', registeredAt: 0 });
  // Begun before the page is left and held open by `late` until after it, so that its cleanup is
  // registered for a run that has already ended.
  const slow = ask('system.test.slow');

  cleanupAppCapabilities('app_a');
  expect(ended).toEqual(['first', 'last']);
  expect(listAppTools()).toEqual([]);
  expect(runOf('app_a').cleanups).toEqual([]);

  // If this request started something after the page was closed, nobody would ever end it, and its answer would reach
  // the next page.
  late?.();
  // The request runs to its end, but its answer is dropped. Its cleanup is called as soon as it is
  // registered, which puts `late` after the other two.
  expect(await slow).toBeUndefined();
  expect(ended).toEqual(['first', 'last', 'late']);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('app: app_a'), expect.any(Error));
});
