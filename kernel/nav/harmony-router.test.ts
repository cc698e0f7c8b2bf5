/*
 * Drives the single in-memory router that all these tests share, reads its route through `now` and
 * collects its broadcasts in `seen`. The route outlives a test, so the setup walks back home
 * before it subscribes.
 */
import { type HarmonyRouteState, harmonyRouter } from './harmony-router';

let seen: HarmonyRouteState[] = [];
let stop = () => {};
const now = () => [harmonyRouter.getState().currentPath, harmonyRouter.getState().params];

beforeEach(() => {
  while (harmonyRouter.back());
  seen = [];
  // Subscribing calls the listener at once, so `seen` begins with the home route.
  stop = harmonyRouter.subscribe((state) => seen.push(state));
});
afterEach(() => stop());

// A named parameter beats the id in the path, though an empty one would not. Text after a second
// '=' or '?' is dropped, '+' stays a plus, and '%E0' is kept because it can't be decoded.
test.each([
  ['/chat/a%20b/x', { threadId: 'a b' }],
  ['/chat/a?threadId=b', { threadId: 'b' }],
  ['/run/app_x?threadId=&title=a%20b+c=d', { appId: 'app_x', threadId: '', title: 'a b+c' }],
  ['/run?appId=app_y', { appId: 'app_y' }],
  ['/today?room=%E0&=x?more=1', { room: '%E0' }],
])('%s carries %j', (href, params) => {
  harmonyRouter.push(href);
  expect(now()).toEqual([href.split('?')[0], params]);
});

test('each screen has its own parameters, and gets them back', () => {
  harmonyRouter.push('/run/app_a?url=one');
  harmonyRouter.push('/run/app_b');
  expect(now()).toEqual(['/run/app_b', { appId: 'app_b' }]);
  harmonyRouter.back();
  expect(now()).toEqual(['/run/app_a', { appId: 'app_a', url: 'one' }]);
  harmonyRouter.navigate('/run/app_a?title=A');
  expect(now()[1]).toEqual({ appId: 'app_a', url: 'one', title: 'A' });
});

test('back leads the way one came, then home, then nowhere', () => {
  harmonyRouter.navigate('/today');
  harmonyRouter.navigate('/explore');
  harmonyRouter.navigate('/today');
  // The second visit to '/today' moved its entry to the end, leaving '/', '/explore', '/today'.
  const paths: unknown[] = [];
  while (harmonyRouter.back()) paths.push(now()[0]);
  expect(paths).toEqual(['/explore', '/']);

  // Replacing the only entry leaves a stack of one that isn't home, and back still leads from
  // there to '/'.
  harmonyRouter.replace('/today?room=notes');
  expect(harmonyRouter.canGoBack()).toBe(true);
  expect(harmonyRouter.back()).toBe(true);
  expect(now()).toEqual(['/', {}]);
  seen = [];
  expect(harmonyRouter.back()).toBe(false);
  expect(seen).toEqual([]);
});

test('setting parameters tells only of changes', () => {
  harmonyRouter.setParams({ q: 'cats', room: undefined });
  harmonyRouter.setParams({ q: 'cats' });
  expect(seen.map(({ params }) => params)).toEqual([{}, { q: 'cats' }]);
  harmonyRouter.setParams({ q: undefined });
  expect(now()[1]).toEqual({});
});
