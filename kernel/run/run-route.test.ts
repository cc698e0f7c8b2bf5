/*
 * Checks how `readRunRoute` makes one route out of address parameters, a query left inside the app
 * id, and the screen's own props.
 */
import { readRunRoute } from './run-route';

/**
 * `%41` is an encoded "A". The script must come back with `100%41` intact, which shows that text
 * which already parses is not decoded a second time.
 */
const script = { steps: [{ op: 'tap', text: '100%41' }] };

// Only the fields named in a row are compared. A query inside the id beats a separate parameter,
// so `Tip Splitter` wins over `Old`, and it may start with `&` as well as `?`. The last script is
// broken encoding: decoding throws, the text is kept as it was, and the result is null.
test.each([
  [{}, { initialAppId: null, forging: false, taskScriptRef: null }],
  [
    { appId: [' app_a ', 'app_b'], title: ' Tips ' },
    { initialAppId: 'app_a', customTitle: 'Tips' },
  ],
  [
    { appId: 'app_a?title=Tip%20Splitter&url=https%3A%2F%2Fx.example%2Fa&forging=1', title: 'Old' },
    {
      initialAppId: 'app_a',
      customTitle: 'Tip Splitter',
      customUrl: 'https://x.example/a',
      forging: true,
    },
  ],
  [{ appId: 'app_a&forging=true' }, { initialAppId: 'app_a', forging: true }],
  [
    { appId: 'app_a', forging: '0', refine: 'true' },
    { forging: false, refine: true },
  ],
  [{ url: 'https://x.example/a' }, { initialAppId: 'demo.test' }],
  [{ appId: 'not public' }, { initialAppId: 'not public' }],
  [{ appId: 'habits' }, { initialAppId: 'app_habits' }],
  [{ appId: 'app_a', gt_script: JSON.stringify(script) }, { taskScriptRef: script }],
  [
    { appId: 'app_a', gt_script: encodeURIComponent(JSON.stringify(script)) },
    { taskScriptRef: script },
  ],
  [{ appId: 'app_a', gt_script: '%E0%A4%A' }, { taskScriptRef: null }],
])('the route %j', (params, expected) => {
  expect(readRunRoute(params)).toMatchObject(expected);
});

test('what the screen is told wins over the address', () => {
  const props = { appId: 'app_b', url: 'https://x.example/b', title: 'B' };
  expect(readRunRoute({ appId: 'app_a', url: 'x', title: 'A' }, props)).toMatchObject({
    initialAppId: 'app_b',
    customUrl: 'https://x.example/b',
    customTitle: 'B',
  });
});
