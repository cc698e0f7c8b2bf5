import { readRunRoute } from './run-route';

const script = { steps: [{ op: 'tap', text: '100%41' }] };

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

const APPS = 'https://apps.lumekit.example';

test.each([
  ['another app', 'app_bank', `${APPS}/apps/0a/app_other/v1/index.html`, 'app_other'],
  ['another app, in disguise', 'app_bank', `${APPS}//apps/0a/app%5Fother/v1/`, 'app_other'],
  ['another app of the run host', 'app_bank', '/run?app_id=shelf.other', 'shelf.other'],
  ['the app itself', 'app_bank', '/apps/0a/app_bank/v1/index.html?app_id=app_other', 'app_bank'],
  ['the app that a job has made', 'job_ab12', '/apps/ab/app_ab12/v1/index.html', 'job_ab12'],
  [
    'an official app that shares it',
    'daraz_tide_marker',
    '/apps/2a/daraz_tidemark/v1/',
    'daraz_tide_marker',
  ],
  [
    'the platform, by another name',
    'app_measure',
    '/official/tools/app_units/v2/index.html',
    'app_measure',
  ],
  ['nobody', 'app_bank', `${APPS}/try.html`, 'app_bank'],
  ['a host that is none of ours', 'app_bank', 'https://evil.example/run/app_other', 'app_bank'],
])('a link to the page of %s', (_, appId, url, runsAs) => {
  expect(readRunRoute({ appId, url })).toMatchObject({ initialAppId: runsAs });
});

test('what the screen is told wins over the address', () => {
  const props = { appId: 'app_b', url: 'https://x.example/b', title: 'B' };
  expect(readRunRoute({ appId: 'app_a', url: 'x', title: 'A' }, props)).toMatchObject({
    initialAppId: 'app_b',
    customUrl: 'https://x.example/b',
    customTitle: 'B',
  });
});
