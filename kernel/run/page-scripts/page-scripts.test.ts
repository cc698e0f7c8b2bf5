import { createContext, runInContext } from 'node:vm';
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { runtimeSessionUser } from '@/kernel/apps/page/session-user';
import { createGuestSession, createSignedInSession } from '@/kernel/session/session-record';
import { buildErrorDetectionScript } from './error-detection-script';
import { INJECTED_POST_MESSAGE_BRIDGE } from './post-message-bridge';
import { buildSessionBridgeScript } from './session-bridge-script';

const ANA = createSignedInSession('secret-token-0001', 'ana', {
  refreshToken: 'secret-refresh',
  displayName: 'Ana </script> "$&"',
});
const TARGET = 'https://apps.example/run/app_a';

/** As much of a page as the scripts touch. */
function openPage({ text = '', address = 'about:srcdoc' } = {}) {
  const posted: Record<string, unknown>[] = [];
  const stored = new Map<string, string>();
  const listeners: Record<string, () => void> = {};
  const element = () => ({ setAttribute() {}, appendChild() {}, remove() {} });
  const page: Record<string, unknown> = {
    console,
    setTimeout: () => 0,
    setInterval: () => 0,
    localStorage: {
      getItem: (name: string) => stored.get(name) ?? null,
      setItem: (name: string, value: string) => void stored.set(name, value),
    },
    location: { href: address, replace: jest.fn() },
    document: {
      readyState: 'complete',
      addEventListener() {},
      baseURI: address,
      documentElement: element(),
      createElement: element,
      getElementById: () => null,
      querySelector: () => null,
      body: { innerText: text },
    },
    ReactNativeWebView: { postMessage: (message: string) => posted.push(JSON.parse(message)) },
    listeners,
    addEventListener: (moment: string, listener: () => void) => {
      listeners[moment] = listener;
    },
    dispatchEvent: () => true,
    CustomEvent: class {},
  };
  page.window = page;
  page.parent = page;
  createContext(page);
  const run = (script: string) => runInContext(script, page);
  const bridge = (session = ANA) =>
    run(
      buildSessionBridgeScript({
        session,
        sessionUser: runtimeSessionUser(session),
        appId: 'app_a',
        locale: 'it',
        errorDetection: buildErrorDetectionScript(TARGET),
        postMessageBridge: INJECTED_POST_MESSAGE_BRIDGE,
      }),
    );
  return { run, bridge, posted, stored, page };
}

test('a value stands in a script as itself, whatever signs it holds', () => {
  const value = { text: '</script><!-- "\'\\ $& \u2028', none: null };
  const literal = scriptLiteral(value);
  expect(literal).not.toMatch(/[<\u2028]/);
  expect(openPage().run(`(${literal})`)).toEqual(value);
});

test('a page knows its user, and never what would let it act in his name', () => {
  const { bridge, run } = openPage();
  bridge();
  expect(run('__ORVANTA_SESSION__')).toEqual({
    kind: 'signed-in',
    userId: 'ana',
    displayName: 'Ana </script> "$&"',
  });
  expect(run('JSON.stringify([__ORVANTA_USER__, vokt])')).not.toMatch(/secret/);
  const guest = openPage();
  guest.bridge(createGuestSession());
  expect(guest.run('__ORVANTA_SESSION__')).toEqual({ kind: 'guest' });
  expect(guest.run('__ORVANTA_USER__')).toMatchObject({ userId: 'guest_anonymous' });
});

test('the second run keeps what waits, and what the page has set', async () => {
  const { bridge, run, posted } = openPage();
  bridge();
  run('answer = vokt.call("host.app.open", { appId: "app_b" }); vokt.onBackPressed = 1;');
  run(
    'before = vokt.db._rehydrate; vokt.db._rehydrate = function () {}; mine = vokt.db._rehydrate',
  );
  bridge();
  const request = posted.find(({ type }) => type === 'host.app.open');
  run(`__voktSystemCallback__(${scriptLiteral(request?.requestId)}, { ok: true })`);
  expect(await run('answer')).toEqual({ ok: true });
  expect(run('vokt.onBackPressed === 1 && vokt.db._rehydrate === mine')).toBe(true);
});

test('what the page tells the frame around it reaches the app once', () => {
  const { bridge, run, posted } = openPage();
  bridge();
  bridge();
  run('parent.postMessage({ type: "toast", message: "Hi" }, "*")');
  expect(posted.filter(({ type }) => type === 'toast')).toHaveLength(1);
});

test('a page that only defines main is started once, with a place for its records', async () => {
  const { bridge, run, posted } = openPage();
  run('starts = []; function main(context) { starts.push(context); }');
  bridge();
  bridge();
  await null;
  expect(run('starts.map(({ lang, i18n }) => [lang, i18n.locale])')).toEqual([['it', 'it']]);
  await run(`(async () => {
    const { data } = starts[0];
    await data.create('notes', { id: 'n1', text: 'one' });
    await data.create('notes', { id: 'n2', text: 'two' });
    await data.update('notes', 'n1', { text: 'ONE' });
    await data.delete('notes', 'n2');
  })()`);
  expect(await run('starts[0].data.list("notes")')).toEqual([{ id: 'n1', text: 'ONE' }]);
  expect(posted.at(-1)).toMatchObject({
    type: 'data.sync',
    payload: { entity: 'notes', items: [{ id: 'n1', text: 'ONE' }] },
  });
});

test('what the server kept joins what was done before it came, and no list gets lost', () => {
  const { bridge, run, posted, stored } = openPage();
  bridge();
  run(`vokt.syncState({ entity: 'tasks', items: [{ id: 1, text: 'old' }, { id: 2 }, { id: 3 }] })`);

  const next = openPage();
  for (const [name, value] of stored) next.stored.set(name, value);
  next.bridge();
  next.run(`vokt.syncState({ entity: 'tasks', items: [{ id: 1, text: 'new' }, { id: 3 }, { id: 4 }] });
    vokt.db._rehydrate({
      entities: {
        tasks: [{ id: 1, text: 'old' }, { id: 2 }, { id: 3, done: true }, { id: 5 }],
        tags: ['a'],
      },
    })`);
  expect(posted).toHaveLength(1);
  expect(next.posted.at(-1)).toMatchObject({
    type: 'data.sync',
    payload: {
      entities: {
        tasks: [{ id: 1, text: 'new' }, { id: 3, done: true }, { id: 5 }, { id: 4 }],
        tags: ['a'],
      },
    },
  });
});

test('a page in use is no error page, whatever it shows', () => {
  const { run, posted } = openPage({ text: 'My note: Error 404' });
  run('document.readyState = "loading"');
  run(buildErrorDetectionScript(TARGET));
  run('listeners.pointerdown(); listeners.load()');
  expect(posted).toEqual([]);
});

test.each([
  ['an answer that refuses', '{"ok":false}', 'about:srcdoc', true],
  ['an answer with a status', '{"http_status":404}', `${TARGET}?x=1`, true],
  ['a marker', 'Error 404: no such page', TARGET, true],
  ['a page', 'Things to bring', TARGET, false],
  ['an empty page', '', TARGET, false],
])('%s is told from a page', (_, text, address, isError) => {
  const { run, posted, page } = openPage({ text, address });
  run(buildErrorDetectionScript(TARGET));
  const isOnTarget = address.startsWith(TARGET);
  const told = { type: 'runtime.consume_failed', isTargetError: isOnTarget, raw: text };
  expect(posted).toEqual(isError ? [expect.objectContaining(told)] : []);
  const { replace } = page.location as { replace: jest.Mock };
  expect(replace.mock.calls).toEqual(isError && !isOnTarget ? [[TARGET]] : []);
});
