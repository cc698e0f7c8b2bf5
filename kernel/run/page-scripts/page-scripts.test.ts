/*
 * Runs the page scripts as text in a node:vm context with a small browser around them, and checks
 * what they post, keep and answer. openPage makes a fresh page for each call; its bridge runs the
 * whole session script, and posted collects the messages, parsed back from JSON. The tests play
 * the phone by reading a requestId from posted and calling __voktSystemCallback__ with it. Several
 * run a script twice on one page, since the scripts have to bear that.
 */
import { createContext, runInContext } from 'node:vm';
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { runtimeSessionUser } from '@/kernel/apps/page/session-user';
import { createGuestSession, createSignedInSession } from '@/kernel/session/session-record';
import { settle } from '@/testing/settle';
import { CAPTURE_GUARD_SCRIPT } from './capture-guard-script';
import { buildErrorDetectionScript } from './error-detection-script';
import { INJECTED_POST_MESSAGE_BRIDGE } from './post-message-bridge';
import { buildSessionBridgeScript } from './session-bridge-script';

/**
 * The name holds a closing script tag, quotes and a replacement pattern, so bad quoting would show
 * as soon as it is put in a script. Both tokens contain the word secret, which the session test
 * searches for.
 */
const ANA = createSignedInSession('secret-token-0001', 'ana', {
  refreshToken: 'secret-refresh',
  displayName: 'Ana </script> "$&"',
});
const TARGET = 'https://apps.example/run/app_a';

/** As much of a page as the scripts touch. */
function openPage({ text = '', address = 'about:srcdoc' } = {}) {
  // Messages in the order they were sent, so at(-1) is the latest.
  const posted: Record<string, unknown>[] = [];
  const stored = new Map<string, string>();
  // One listener is kept for a moment, the last one added. Tests call it by hand in place of a
  // real event.
  const listeners: Record<string, () => void> = {};
  const element = () => ({ setAttribute() {}, appendChild() {}, remove() {} });
  const page: Record<string, unknown> = {
    console,
    // Timers never fire, so the delayed attempts do not happen: a script acts at once or through a
    // listener that a test calls.
    setTimeout: () => 0,
    setInterval: () => 0,
    localStorage: {
      // A missing name has to give null, since the scripts compare with null before they parse.
      getItem: (name: string) => stored.get(name) ?? null,
      setItem: (name: string, value: string) => void stored.set(name, value),
    },
    location: { href: address, replace: jest.fn() },
    document: {
      readyState: 'complete',
      // DOMContentLoaded is dropped here, so a loading page can only be moved on through the
      // window's load listener.
      addEventListener() {},
      baseURI: address,
      documentElement: element(),
      createElement: element,
      getElementById: () => null,
      // No selector finds anything, so a started main gets document.body as its root.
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
  // The page is its own window, so a global that a script declares can also be read from window.
  page.window = page;
  // A parent equal to the window means that there is no frame around the page, so the bridge hands
  // messages to the app alone.
  page.parent = page;
  createContext(page);
  // Runs share one context, so what one script sets is there for the next.
  const run = (script: string) => runInContext(script, page);
  const bridge = (session = ANA, isOfficial = true) =>
    run(
      buildSessionBridgeScript({
        session,
        sessionUser: runtimeSessionUser(session, isOfficial),
        isOfficial,
        appId: 'app_a',
        locale: 'it',
        errorDetection: buildErrorDetectionScript(TARGET),
        postMessageBridge: INJECTED_POST_MESSAGE_BRIDGE,
      }),
    );
  return { run, bridge, posted, stored, page };
}

test('a value stands in a script as itself, whatever signs it holds', () => {
  // Holds signs that could end a script, a comment or a string, and one that String.replace would
  // expand.
  const value = { text: '</script><!-- "\'\\ $& \u2028', none: null };
  const literal = scriptLiteral(value);
  // The less-than sign and U+2028 may not stand raw in the literal; the run after it shows that
  // escaping them has not changed the value.
  expect(literal).not.toMatch(/[<\u2028]/);
  expect(openPage().run(`(${literal})`)).toEqual(value);
});

test('a page knows its user, and never what would let it act in his name', () => {
  const { bridge, run } = openPage();
  bridge();
  // toEqual also fails on additional fields, so a token that slipped into the session would show
  // here.
  expect(run('__ORVANTA_SESSION__')).toEqual({
    kind: 'signed-in',
    userId: 'ana',
    displayName: 'Ana </script> "$&"',
  });
  expect(run('JSON.stringify([__ORVANTA_USER__, vokt])')).not.toMatch(/secret/);
  // Two pages are needed, because vokt keeps the context of its first run.
  const [told, stranger] = [openPage(), openPage()];
  const known = {
    ...ANA,
    email: 'ana@mail.example',
    username: 'ana@mail.example',
    sessionId: 's1',
  };
  told.bridge(known);
  expect(told.run('__ORVANTA_SESSION__')).toMatchObject({ email: known.email, sessionId: 's1' });
  // The same session on a page that is not official must give away neither the address nor the
  // session id.
  stranger.bridge(known, false);
  expect(stranger.run('JSON.stringify([__ORVANTA_SESSION__, __ORVANTA_USER__, vokt])')).not.toMatch(
    /mail.example|s1/,
  );
  const guest = openPage();
  guest.bridge(createGuestSession());
  expect(guest.run('__ORVANTA_SESSION__')).toEqual({ kind: 'guest' });
  expect(guest.run('__ORVANTA_USER__')).toMatchObject({ userId: 'guest_anonymous' });
});

test('the second run keeps what waits, and what the page has set', async () => {
  const { bridge, run, posted } = openPage();
  bridge();
  // The answer is left open on purpose, so that the second bridge run finds a request still
  // waiting.
  run('answer = vokt.call("host.app.open", { appId: "app_b" }); vokt.onBackPressed = 1;');
  // The page puts its own function over _rehydrate, and mine remembers it for the comparison after
  // the second run.
  run(
    'before = vokt.db._rehydrate; vokt.db._rehydrate = function () {}; mine = vokt.db._rehydrate',
  );
  bridge();
  const request = posted.find(({ type }) => type === 'host.app.open');
  // The callback was set by the second run and the request was made in the first. They meet only
  // because the waiting list lives on the window.
  run(`__voktSystemCallback__(${scriptLiteral(request?.requestId)}, { ok: true })`);
  expect(await run('answer')).toEqual({ ok: true });
  expect(run('vokt.onBackPressed === 1 && vokt.db._rehydrate === mine')).toBe(true);
});

test('what the page tells the frame around it reaches the app once', () => {
  const { bridge, run, posted } = openPage();
  bridge();
  bridge();
  run('parent.postMessage({ type: "toast", message: "Hi" }, "*")');
  // Were the parent wrapped again by the second run, the new wrapper would post the message and
  // then call the old one, which posts it once more.
  expect(posted.filter(({ type }) => type === 'toast')).toHaveLength(1);
});

test('a page that only defines main is started once, with a place for its records', async () => {
  const { bridge, run, posted } = openPage();
  run('starts = []; function main(context) { starts.push(context); }');
  bridge();
  bridge();
  // main is called in a promise step, so starts is still empty until one such step has passed.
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
  // The last message comes from the delete, and its items show the earlier update as well.
  expect(posted.at(-1)).toMatchObject({
    type: 'data.sync',
    payload: { entity: 'notes', items: [{ id: 'n1', text: 'ONE' }] },
  });
});

test('a change goes out with what it was made of, and with every other list', () => {
  const { bridge, run, posted } = openPage();
  bridge();
  // The page changes its own array between the two calls. The second before must still hold one
  // item, which needs a deep copy of what was sent.
  run(`bag = [{ id: 1 }];
    vokt.syncState({ entity: 'bag', items: bag });
    bag.push({ id: 2 });
    vokt.syncState({ entity: 'bag', items: bag });`);
  const entities = { bag: [{ id: 1 }, { id: 2 }] };
  expect(posted.at(-1)).toMatchObject({
    type: 'data.sync',
    payload: { entity: 'bag', items: entities.bag, entities },
    before: { entities: { bag: [{ id: 1 }] } },
  });

  // From another device.
  const handed = { entities: { bag: [{ id: 2 }, { id: 3 }], tags: ['a'] } };
  // The state handed over has bag 2 and 3, and slice(1) leaves 3. The tags were not touched, yet
  // they have to go along, since what is sent replaces the whole state.
  run(`vokt.db._rehydrate(${scriptLiteral(handed)});
    vokt.syncState({ entity: 'bag', items: vokt.storage.get('bag', []).slice(1) });`);
  // Two messages from before and one from this change: taking in a state posts nothing by itself.
  expect(posted).toHaveLength(3);
  expect(posted.at(-1)).toMatchObject({
    payload: { entities: { bag: [{ id: 3 }], tags: ['a'] } },
    before: handed,
  });
});

test('a page in use is no error page, whatever it shows', () => {
  const { run, posted } = openPage({ text: 'My note: Error 404' });
  // While the page is loading, the script only registers its attempt and does not look at the text
  // yet.
  run('document.readyState = "loading"');
  run(buildErrorDetectionScript(TARGET));
  // The order matters: the touch comes first, so the attempt on load finds the page in use and
  // leaves the marker in its text alone.
  run('listeners.pointerdown(); listeners.load()');
  expect(posted).toEqual([]);
});

// The second row's address has a query after the target and still counts as on target, because the
// start of the address is compared.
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
  // The page is sent to the target only when it shows an error and is not there already.
  expect(replace.mock.calls).toEqual(isError && !isOnTarget ? [[TARGET]] : []);
});

// In the second row the microphone is refused, so the camera is never asked for.
test.each([
  ['{ audio: true, video: {} }', [true, true], ['microphone', 'camera'], 'captured'],
  ['{ audio: true, video: true }', [false], ['microphone'], 'NotAllowedError'],
  ['{ video: true }', [true], ['camera'], 'captured'],
])('a page that captures %s by itself asks the app first', async (wish, grants, kinds, outcome) => {
  const { bridge, run, posted } = openPage();
  // These have to exist before the guard runs, for it leaves at once where getUserMedia is
  // missing.
  run(`MediaDevices = class { getUserMedia() { return Promise.resolve('captured'); } };
    navigator = { mediaDevices: new MediaDevices() };
    DOMException = class { constructor(_, name) { this.name = name; } };`);
  bridge();
  run(CAPTURE_GUARD_SCRIPT);
  // A second wrapper would ask for each kind twice, and the list of kinds at the end would show
  // it.
  run(CAPTURE_GUARD_SCRIPT);
  run(`outcome = navigator.mediaDevices.getUserMedia(${wish}).catch(({ name }) => name)`);
  const asked = () => posted.filter(({ type }) => type === 'system.permission.request');
  for (const [at, granted] of grants.entries()) {
    // The next question is posted only after the former answer has passed through the promise
    // chain, so its requestId cannot be read sooner.
    await settle();
    const id = scriptLiteral(asked()[at]?.requestId);
    run(`__voktSystemCallback__(${id}, { granted: ${granted} })`);
  }
  expect(await run('outcome')).toBe(outcome);
  expect(asked().map(({ payload }) => (payload as { type: string }).type)).toEqual(kinds);
});
