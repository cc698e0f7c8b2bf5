/*
 * Drives the runtime host through a fake web view: the tests call the props that the host gave it,
 * such as `onLoad`, `onError` and `onMessage`, and look at which page it shows next and what its
 * callbacks hear. Much turns on order: which source comes first, what follows a failure, and
 * whether scripts wait for a loaded page. Cached and improved pages live in stores outside the
 * component, so they outlast an unmount, and tests that fill them depend on clearing.
 */
import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import {
  clearMicroAppCache,
  getMicroAppMemoryCachedHtml,
  setMicroAppCachedHtml,
} from '@/kernel/apps/page/page-cache';
import {
  clearEvolvedApp,
  saveEvolvedAppHtml,
} from '@/kernel/builtin-apps/evolution/evolved-app-store';
import type { GhostWireTransport } from '@/kernel/ghost/wire/wire-messages';
import type { RunLaunch } from '@/kernel/run/launch/launch-run';
import { currentAddress } from '@/testing/fake-router';
import { server } from '@/testing/fake-server';
import { pageScripts } from '@/testing/fake-web-view';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { RunRuntimeHost } from './run-runtime-host';

/**
 * The name hides the global `URL` class within this module.
 */
const URL = 'https://apps.example/run/app_tips';
const COPY = '<html>copy</html>';
/**
 * The mocks are shared, so exact counts need their calls cleared between tests.
 */
const heard = { onReady: jest.fn(), onUnreachable: jest.fn(), onEvent: jest.fn() };

// A copy left by one test would otherwise be shown first in the next.
beforeEach(() => clearMicroAppCache('app_tips'));

/**
 * Fields of `launch` replace the defaults one by one, so `SESSION` changes kind and source but
 * keeps `url`, which the host then uses as its fallback.
 */
const host = (launch: object, props: object = {}) => (
  <RunRuntimeHost
    launch={{ kind: 'host', appId: 'app_tips', url: URL, ...launch } as RunLaunch}
    attempt={0}
    allowedRunHosts={['apps.example']}
    title="Tips"
    {...heard}
    {...props}
  />
);

async function open(launch: object = {}, props: object = {}) {
  // This comes before the render, so that scripts pushed while mounting are kept for the test.
  pageScripts.length = 0;
  const view = await renderInApp(host(launch, props));
  await act(settle);
  return view;
}

const page = () => screen.queryByTestId('page')?.props;
const source = () => {
  const { html, uri, method } = page()?.source ?? {};
  if (!html) return method ? `${method} ${uri}` : uri;
  // Only the end of the HTML is compared, so whatever stands before it doesn't matter. HTML that
  // matches neither name counts as built in.
  return ['copy', 'improved'].find((page) => html.endsWith(`${page}</html>`)) ?? 'built in';
};
/** Android names the host alone from which a message comes. */
const tell = (message: object, url = 'https://apps.example') =>
  act(async () => {
    page()?.onMessage({ nativeEvent: { url, data: JSON.stringify(message) } });
    await settle();
  });
const fail = () => act(async () => page()?.onError());

/**
 * The host loads a hosted page with this parameter added to its address.
 */
const HOSTED = `${URL}?nofeedback=1`;
const SESSION = {
  kind: 'consume',
  source: { uri: 'https://apps.example/consume', method: 'POST', headers: {}, body: 'proof=1' },
};

// There are three steps for app_water: the session's POST, the hosted address, the built-in page.
// For app_tips the second failure finds nothing more, so the hosted address stays and the app is
// reported as unreachable.
test.each([
  ['the one built into the app', 'app_water', 'built in'],
  ['the way back, where the app has none', 'app_tips', HOSTED],
])('a page that fails gives way to the next best, in the end to %s', async (_, appId, last) => {
  await open({ ...SESSION, appId });
  const shown = [source()];
  for (let step = 0; step < 2; step++) {
    await fail();
    shown.push(source());
  }
  expect(shown).toEqual(['POST https://apps.example/consume', HOSTED, last]);
  // A web view says that it has loaded after a failure too.
  await act(async () => page()?.onLoad());
  // With no page left, the load event that follows must not count as ready. With the built-in page
  // it is a true load, and ready is heard once.
  expect(heard.onUnreachable).toHaveBeenCalledTimes(last === HOSTED ? 1 : 0);
  expect(heard.onReady).toHaveBeenCalledTimes(last === HOSTED ? 0 : 1);
});

test('what was handed to a page that failed is handed to the next one too', async () => {
  let inject = (_script: string) => {};
  // Each time a page is ready this hands over the state, as the run screen might. The second page
  // gets it only if `onReady` is called again for it.
  heard.onReady.mockImplementation(() => inject('state()'));
  const onRegisterScriptInjector = (given: typeof inject) => {
    inject = given;
  };
  await open(SESSION, { onRegisterScriptInjector });
  // Android says that it has loaded before it says that it has failed.
  await act(async () => page()?.onLoad());
  await fail();
  // What the first page received is dropped, so that only scripts for the second are compared.
  pageScripts.length = 0;
  // A script for the first page may arrive only now.
  inject('late()');
  expect(pageScripts).toEqual([]);
  await act(async () => page()?.onLoad());
  // `inject` belongs to this test, so the implementation is removed before others use the shared
  // mock.
  heard.onReady.mockReset();
  // The script that was held back comes out before the one that `onReady` adds, and each is closed
  // with '; true;'.
  expect(pageScripts).toEqual(['late(); true;', 'state(); true;']);
});

test('a page that the phone has ended comes back, one that has crashed gives way', async () => {
  await open(SESSION);
  // Android reports the end of a page's process with `didCrash`, which is false where the system
  // itself ended it, for instance to get memory back.
  const end = (didCrash: boolean) =>
    act(async () => page()?.onRenderProcessGone({ nativeEvent: { didCrash } }));
  const before = screen.getByTestId('page');
  await end(false);
  // A different element shows that the web view was mounted anew, though its source is the same.
  expect(screen.getByTestId('page')).not.toBe(before);
  expect(source()).toBe('POST https://apps.example/consume');
  await end(true);
  expect(source()).toBe(HOSTED);
});

test('what was entered in an app’s offline version is there until the app is asked for anew', async () => {
  const launch = { appId: 'app_water' };
  const note = () => screen.queryByText(/^Offline version/) !== null;
  const first = await open(launch);
  expect(note()).toBe(false);
  await fail();
  expect([source(), note()]).toEqual(['built in', true]);
  // The entry makes the built-in page stick: the next mount starts with it and doesn't try the
  // hosted address.
  await tell({ type: 'runtime.entry' }, 'https://app-5fwater.invalid/');
  await first.unmount();

  const second = await open(launch);
  expect([source(), note()]).toEqual(['built in', true]);
  await second.unmount();

  // An attempt above 0 is a reload and goes back to the hosted page. Once that has loaded, the
  // offline version is forgotten, as the last mount shows.
  const anew = await open(launch, { attempt: 1 });
  expect([source(), note()]).toEqual([HOSTED, false]);
  await act(async () => page()?.onLoad());
  await pass(100);
  await anew.unmount();
  await open(launch);
  expect(source()).toBe(HOSTED);
});

test('a page leads on to another app once for each touch, and hands that nothing of this one', async () => {
  await open({ url: 'https://apps.example/apps/0a/app_tips/v1/index.html' });
  // The handler answers true where the web view may go on by itself, and false where the host has
  // stopped it.
  const go = (url: string) => page()?.onShouldStartLoadWithRequest({ url }) as boolean;
  expect(go('https://apps.example/apps/0a/app_tips/v1/help.html')).toBe(true);
  const other = 'https://apps.example/apps/0a/app_bank/v1/index.html';
  const before = currentAddress();
  await act(async () => expect(go(other)).toBe(false));
  const wish = { type: 'host.app.open', requestId: 'r1', payload: { appId: 'app_water' } };
  // Without a touch neither way of leaving works: not the link, and not the message that asks for
  // an app.
  await tell(wish);
  expect(currentAddress()).toBe(before);
  await act(async () => page()?.onTouchEnd());
  await act(async () => go(other));
  // The address of the other page is passed on, encoded, so that the run screen can open just that
  // one.
  expect(currentAddress()).toContain(`/run/app_bank?url=${encodeURIComponent(other)}`);
  // The user is back at the page.
  await pass(1200);
  // The one touch was used up by the link, so this wish is ignored until the next touch.
  await tell(wish);
  expect(currentAddress()).toContain('/run/app_bank');
  await act(async () => page()?.onTouchEnd());
  await tell(wish);
  expect(currentAddress()).toContain('/run/app_water');
});

test('a page that the assistant works for its user leads on as if they had touched it', async () => {
  const onRegisterTransport = jest.fn<void, [GhostWireTransport]>();
  await open({}, { onRegisterTransport });
  // The transport is the one that the host registered last. Checking a text touches nothing and so
  // opens no way, while a tap counts like the user's own.
  const work = (op: string) =>
    onRegisterTransport.mock.lastCall?.[0].send({ t: 'ghost.act', runId: 'r', step: { op } });
  const wish = { type: 'host.app.open', requestId: 'r1', payload: { appId: 'app_water' } };
  const before = currentAddress();
  work('assert_text');
  await tell(wish);
  expect(currentAddress()).toBe(before);
  work('tap');
  await tell(wish);
  expect(currentAddress()).toContain('/run/app_water');
});

test('with a screen reader, whose presses are no touches, a page leads on after a while', async () => {
  // The answer holds for one call, so it has to be set before the host mounts.
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  await open();
  const go = () =>
    act(async () => {
      page()?.onShouldStartLoadWithRequest({ url: 'https://apps.example/run/app_bank' });
    });
  const before = currentAddress();
  await go();
  expect(currentAddress()).toBe(before);
  // A page that has just opened can't lead away by itself. Since no touch will ever be reported
  // here, time stands in for it.
  await pass(10_000);
  await go();
  expect(currentAddress()).toContain('/run/app_bank');
});

test('a kept page that turns out to be an error page is dropped for the present one', async () => {
  // The copy is stored under the same address that the launch names, and it is shown before the
  // hosted page.
  setMicroAppCachedHtml('app_tips', URL, COPY);
  await open();
  expect(source()).toBe('copy');
  await tell({ type: 'runtime.consume_failed' });
  // The copy is removed from the cache as well, or the next opening would show the error page
  // again.
  expect([source(), getMicroAppMemoryCachedHtml('app_tips')]).toEqual([HOSTED, null]);
  await tell({ type: 'runtime.consume_failed' });
  // The hosted page was the last choice, so its failure is the one that is reported.
  expect(heard.onUnreachable).toHaveBeenCalledTimes(1);
});

test.each([
  ['comes anew', '<html>improved</html>', 'improved', false],
  ['can not be had, in which case its copy stands in and stays', null, 'copy', true],
])('a page that is reloaded %s', async (_, html, shown, isStandIn) => {
  const url = 'https://apps.lumekit.example/tips';
  setMicroAppCachedHtml('app_tips', url, COPY);
  // With null no responder is set, so the reload gets no page and the stored copy is used.
  if (html) server.responders.set('/tips', () => ({ html }));
  const onShown = jest.fn();
  await open({ url }, { attempt: 1, allowedRunHosts: ['apps.lumekit.example'], onShown });
  expect(source()).toBe(shown);
  // Having a source is not enough: `onShown` waits for the load event and a short time after it.
  expect(onShown).not.toHaveBeenCalled();
  await act(async () => page()?.onLoad());
  await pass(100);
  expect(onShown).toHaveBeenCalledWith(isStandIn);
  // A fetched page replaces the copy in the cache. A failed fetch leaves the old one there.
  expect(getMicroAppMemoryCachedHtml('app_tips')).toBe(html ?? COPY);
});

test('a page that failed is not called shown, though the web view says that it has loaded', async () => {
  const onShown = jest.fn();
  await open({}, { attempt: 1, onShown });
  // This load starts the short wait before `onShown`. The failure that follows must call it off,
  // and the second load must not start it again.
  await act(async () => page()?.onLoad());
  await fail();
  await act(async () => page()?.onLoad());
  await pass(100);
  expect(onShown).not.toHaveBeenCalled();
});

test('the page that its owner has improved comes before all others', async () => {
  // Both the copy and the improved page are there, so the result shows which of them goes first.
  setMicroAppCachedHtml('app_tips', URL, COPY);
  await saveEvolvedAppHtml('app_tips', '<html>improved</html>', 'a timer');
  await open({ url: `${URL}?nocache=1` });
  expect(source()).toBe('improved');
  // A stranger's page may use the same names for its own colours. Without a network its address isn't known.
  clearMicroAppCache('app_tips');
  await open({ url: '' });
  expect(source()).toBe('improved');
  await act(async () => page()?.onLoad());
  // Scripts can reach the page before its content or later through the web view, so both ways are
  // searched for the theme's colour.
  const scripts = [page()?.injectedJavaScriptBeforeContentLoaded, ...pageScripts];
  expect(scripts.filter((script) => script.includes('--accent'))).toEqual([]);
  // `beforeEach` clears only the page cache, so the improved page has to be removed here.
  await clearEvolvedApp('app_tips');
});

test('the page that knows its user is not hidden by the copy that was fetched as nobody', async () => {
  setMicroAppCachedHtml('app_tips', URL, COPY);
  await open(SESSION);
  expect(source()).toBe('POST https://apps.example/consume');
});

test('a refused address is never loaded, nor named to the page that stands in', async () => {
  await open({ url: 'https://elsewhere.example/x' });
  expect(source()).toBe('built in');
  // The whole set of props is searched as text, which covers the HTML and any script given as a
  // prop.
  expect(JSON.stringify(page())).not.toContain('elsewhere.example');
});

test('a page counts as ready once, when it says so or after a second', async () => {
  await open();
  // One millisecond short of the limit nothing has been heard. At 1000 the timer speaks, and the
  // message and the load event that follow add no second call.
  await pass(999);
  expect(heard.onReady).not.toHaveBeenCalled();
  await pass(1);
  await tell({ type: 'ready' });
  await act(async () => page()?.onLoad());
  expect(heard.onReady).toHaveBeenCalledTimes(1);
});

test('what says that the app is loading stays until there is a page to see', async () => {
  await open();
  // The page has counted as ready since the first second, but the cover goes by the load event.
  // The 500 ms after that leave time for its fade of 220 ms.
  await pass(5000);
  expect(screen.queryByRole('progressbar')).toBeOnTheScreen();
  await act(async () => page()?.onLoad());
  await pass(500);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a page is heard from its own place alone, and its requests are answered, not told', async () => {
  await open();
  // The address comes with the message itself, and one from a foreign host is dropped unread.
  await tell({ type: 'toast', message: 'Hi' }, 'https://elsewhere.example/');
  expect(heard.onEvent).not.toHaveBeenCalled();
  await tell({ type: 'system.capabilities.has', requestId: 'r1', payload: { id: 'x' } });
  expect(heard.onEvent).not.toHaveBeenCalled();
  // The answer goes back as a script that calls the page's callback with the id of the request, so
  // the run screen never hears of it.
  expect(pageScripts.join()).toContain('__voktSystemCallback__("r1"');
  await tell({ type: 'toast', message: 'Hi' });
  expect(heard.onEvent).toHaveBeenCalledWith(expect.objectContaining({ event: 'app.toast' }));
  // A redirect, or a form, has led on to the page of another app of the same host.
  page()?.onLoadStart({ nativeEvent: { url: 'https://apps.example/run/app_bank' } });
  await tell({ type: 'toast', message: 'Hi' });
  // The host name is the same as before, so it is the address seen at `onLoadStart` that silences
  // the page. The count stays at one.
  expect(heard.onEvent).toHaveBeenCalledTimes(1);
});

test('a request is answered also when what would answer it can not be loaded', async () => {
  await open();
  // `doMock` works for modules loaded after it, so the error is met only if the host loads this
  // one when the request comes in.
  jest.doMock('@/kernel/system', () => {
    throw new Error('No network');
  });
  await tell({ type: 'system.capabilities.has', requestId: 'r2', payload: { id: 'x' } });
  jest.dontMock('@/kernel/system');
  // The page still gets an answer, with `ok` false, and doesn't wait forever.
  expect(pageScripts.join()).toContain('__voktSystemCallback__("r2", {"ok":false');
});

test('a script waits for the page, and a name that comes late leaves the page alone', async () => {
  let inject = (_script: string) => {};
  const props = {
    onRegisterScriptInjector: (given: typeof inject) => {
      inject = given;
    },
  };
  const view = await open({ url: '' }, props);
  inject('first()');
  expect(pageScripts).toEqual([]);
  // A page without an address of its own gets an origin made from the app's id, and only messages
  // from there are heard.
  await tell({ type: 'ready' }, 'https://app-5ftips.invalid');
  expect(pageScripts).toContain('first(); true;');

  const before = page()?.source;
  await view.rerender(host({ url: '' }, { ...props, title: 'Tips & more' }));
  // `toBe` asks for the very same object. A new source would make the web view load again and lose
  // what the user has entered.
  expect(page()?.source).toBe(before);
});
