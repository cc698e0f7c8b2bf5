/**
 * Checks how build settings, the server's dynamic endpoint, the device kind and the channel choice
 * combine into the app's environment. Each test calls build, which loads the modules anew under
 * its own settings and merges their exports into one object. Device kind has to be set before the
 * environment is asked for, and dynamic updates go through that same object, since they live in
 * the modules just loaded.
 */
const mockDevice = { isDevice: true as boolean | undefined };
// The factory returns the shared object itself, so a test changes the device by setting its field.
jest.mock('expo-device', () => mockDevice);

const LOCAL = 'http://127.0.0.1:4100';
const settingsBefore = { ...process.env };

/** The environment of a build with these settings. */
function build(settings: Record<string, string> = {}) {
  // Settings are read once, as the module loads, so without a reset the second build would keep
  // the first one's values. The modules required below share one registry, so an endpoint set
  // through one is seen by the others.
  jest.resetModules();
  // Starts from the saved copy, so settings of an earlier test do not carry over.
  process.env = { ...settingsBefore };
  for (const [name, value] of Object.entries(settings)) process.env[`EXPO_PUBLIC_${name}`] = value;
  const env: typeof import('./app-env') = require('./app-env');
  const dynamic: typeof import('./dynamic-endpoint') = require('./dynamic-endpoint');
  const channel: typeof import('./app-channel') = require('./app-channel');
  const assets: typeof import('./asset-url') = require('./asset-url');
  const site: typeof import('./site-root') = require('./site-root');
  return { ...env, ...dynamic, ...channel, ...assets, ...site };
}

beforeEach(() => {
  mockDevice.isDevice = true;
});

afterAll(() => {
  process.env = settingsBefore;
});

test('the shipped build talks to the platform', () => {
  expect(build().getAppEnv()).toMatchObject({
    apiBaseUrl: 'https://api.orvanta.example',
    fallbackApiBaseUrl: undefined,
    runBaseUrl: 'https://run.orvanta.example',
    payGatewayUrl: 'https://api.orvanta.example',
    payTenant: 'orvanta',
    privacyUrl: 'https://orvanta.example/privacy.html',
    timeoutMs: 15_000,
    channel: 'prod',
  });
});

// On a real device the local pay address is passed over for the API base, which is the same
// address here.
test('a build for a local backend talks to that address alone', () => {
  const app = build({
    API_BASE_URL: LOCAL,
    RUN_BASE_URL: LOCAL,
    CDN_BASE_URL: LOCAL,
    PAY_BASE_URL: LOCAL,
    WEB_BASE_URL: LOCAL,
  });
  expect(app.getAppEnv()).toMatchObject({
    apiBaseUrl: LOCAL,
    fallbackApiBaseUrl: undefined,
    runBaseUrl: LOCAL,
    cdnBaseUrl: LOCAL,
    payGatewayUrl: LOCAL,
    webBaseUrl: LOCAL,
    termsUrl: `${LOCAL}/terms.html`,
  });
  expect(app.siteRoot()).toBe(LOCAL);
  expect(app.normalizeR2CdnUrl('/covers/a.png')).toBe(`${LOCAL}/covers/a.png`);
  expect(app.buildRunUrl('app_1')).toBe(`${LOCAL}/run/app_1`);
});

// An undefined device flag counts as an emulator, just as false does.
test.each([false, undefined])('an emulator (%s) calls the machine it runs on', (isDevice) => {
  mockDevice.isDevice = isDevice;
  const app = build({ RUN_BASE_URL: 'http://10.0.2.2:4100' });
  // The emulator's address is chosen before the dynamic one is looked at, so this update must not
  // show in the API base.
  app.setDynamicEndpoint({ rootDomain: 'orvanta.example' });
  expect(app.getAppEnv()).toMatchObject({
    apiBaseUrl: 'http://10.0.2.2:8221',
    runBaseUrl: 'http://10.0.2.2:4100',
  });
});

// An empty variable counts as set, so the shipped value is not used and the reader's own fallback
// has to step in. The timeout parses to -5, which is not above zero and gives 15,000. The host
// list loses its blank entry and its capitals.
test('empty and odd settings fall back', () => {
  const app = build({
    API_BASE_URL: '',
    CDN_BASE_URL: '',
    WEB_BASE_URL: '',
    TIMEOUT_MS: '-5',
    ALLOWED_RUN_HOSTS: ' Run.Example ,, localhost',
  });
  const env = app.getAppEnv();
  expect(env).toMatchObject({
    apiBaseUrl: 'https://api.orvanta.example',
    cdnBaseUrl: 'https://cdn.orvanta.example',
    webBaseUrl: 'https://orvanta.example',
    supportUrl: 'https://orvanta.example/support.html',
    timeoutMs: 15_000,
  });
  expect(env.allowedRunHosts.slice(0, 3)).toEqual([
    'run.example',
    'localhost',
    'api.orvanta.example',
  ]);
  expect(new Set(env.allowedRunHosts).size).toBe(env.allowedRunHosts.length);
});

// Accepted is not the same as used: the fourth row is accepted, but a local address is no use to a
// phone, so the build's own stays. The refused rows have plain http, a foreign host that merely
// contains a known name, or no address at all.
test.each([
  [{ apiBaseUrl: 'https://api.orvanta.example/v2' }, true, 'https://api.orvanta.example/v2'],
  [{ apiBaseUrl: 'https://api.orvanta.test' }, true, 'https://api.orvanta.example'],
  [{ rootDomain: 'Orvanta.test ' }, true, 'https://api.orvanta.example'],
  [{ apiBaseUrl: 'http://127.0.0.1:9999' }, true, 'https://set.example'],
  [{ apiBaseUrl: 'http://api.orvanta.example' }, false, 'https://set.example'],
  [{ apiBaseUrl: 'https://api.orvanta.example.evil.example' }, false, 'https://set.example'],
  [{ apiBaseUrl: 'https://api.orvanta.example@evil.example' }, false, 'https://set.example'],
  [{ apiBaseUrl: 'http://127.evil.example' }, false, 'https://set.example'],
  [{ apiBaseUrl: 'no address' }, false, 'https://set.example'],
  [{ rootDomain: 'evil.example' }, false, 'https://set.example'],
])('the server moves the API base with %j: %s', (update, accepted, apiBaseUrl) => {
  const app = build({ API_BASE_URL: 'https://set.example' });
  // The tenant travels with each update to show that a refused one changes nothing, not even its
  // other fields.
  expect(app.setDynamicEndpoint({ ...update, payTenant: 'other' })).toBe(accepted);
  expect(app.getAppEnv()).toMatchObject({
    apiBaseUrl,
    payTenant: accepted ? 'other' : 'orvanta',
  });
  // An update without an address is accepted but takes back the earlier one: the API base returns
  // to the build's, and the tenant sent along is not used.
  expect(app.setDynamicEndpoint({ payTenant: 'lost' })).toBe(true);
  expect(app.getAppEnv()).toMatchObject({
    apiBaseUrl: 'https://set.example',
    payTenant: 'orvanta',
  });
});

// The choice moves the channel but not the release flag, which follows the flavor alone: a dev
// build set to "prod" is still no release. Audit counts as a release, and its audit mode ends once
// "dev" is chosen.
test.each([
  ['prod', null, 'prod', true, false],
  [' Development', null, 'dev', false, false],
  ['audit', null, 'prod', true, true],
  ['audit', 'dev', 'dev', true, false],
  ['dev', 'prod', 'prod', false, false],
] as const)('a build "%s" with the choice %s', (flavor, choice, channel, isRelease, isAudit) => {
  const app = build({ BUILD_FLAVOR: flavor });
  app.setChannelOverride(choice);
  expect(app.getAppEnv().channel).toBe(channel);
  expect(app.isDevChannel()).toBe(channel === 'dev');
  expect(app.isReleaseBuild()).toBe(isRelease);
  expect(app.isFastAuditOrbit()).toBe(isAudit);
});
