import { appNamedBy, isPageOf, isPartOfApp } from './page-app';

const APPS = 'https://apps.lumekit.example';
const SPEC = 'https://spec.lumekit.example';
const RUN = 'https://run.orvanta.example';

test.each([
  [`${APPS}/apps/0a/app_bank/v1/index.html?app_id=app_other`, 'app_bank'],
  [`${SPEC}/official/tools/app_units/v2/index.html`, 'app_units'],
  [`${RUN}/run/shelf.notes?x=1`, 'shelf.notes'],
  [`${RUN}/run?app_id=shelf.notes&tenant=shelf.notes`, 'shelf.notes'],
  [`${RUN}/run/shelf.notes?app_id=shelf.other`, null],
  [`${RUN}/run?app_id=shelf.notes&tenant=shelf.other`, null],
  [`${APPS}/users/5f/u_1/app_bank/v1/index.html`, null],
  [`${APPS}/apps/0a/app_bank/..%2f..%2f..%2fusers/evil.html`, null],
  [`${APPS}/apps/0a/app_bank/..%252f..%252fusers/evil.html`, null],
  [`${APPS}/apps/0a/app_bank/../../../users/evil.html`, null],
  [`${APPS}//apps/0a/app_bank/v1/`, null],
  [`${RUN}/apps/0a/app_bank/v1/`, null],
  [`${APPS}/run/app_bank`, null],
  ['https://studio.orvanta.example/run/app_bank', null],
  ['https://apps.lumekit.example.evil.test/apps/0a/app_bank/v1/', null],
  ['no address', null],
])('%s names %s', (address, appId) => {
  expect(appNamedBy(address)).toBe(appId);
});

test.each([
  ['job_ab12', `${APPS}/apps/ab/app_ab12/v1/index.html`, true],
  ['app_smart_memo', `${APPS}/apps/ab/daraz_smart_memo/v1/index.html`, false],
  ['daraz_tide_marker', `${APPS}/apps/2a/daraz_tidemark/v1/index.html`, true],
  ['app_smart_memo', `${APPS}/users/5f/u_1/app_smart_memo/v1/index.html`, false],
])('%s has the page %s: %s', (appId, address, isOwn) => {
  expect(isPageOf(appId, address)).toBe(isOwn);
});

test('apps that share a host, or its first folder, share nothing else', () => {
  const own = `${APPS}/apps/0a/app_a/v1/index.html`;
  expect(isPartOfApp(`${APPS}/apps/0a/app_a/v2/help.html`, 'app_a', [own])).toBe(true);
  expect(isPartOfApp(`${APPS}/apps/0a/app_b/v1/index.html`, 'app_a', [own])).toBe(false);
  expect(isPartOfApp(`${APPS}/pages/b.html`, 'app_a', [`${APPS}/pages/a.html`])).toBe(false);
});
