/*
 * Checks under which id a page runs when a link pairs it with an app. The first table needs no
 * record of the platform, since the address decides; the second lets a record confirm the pair.
 */
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { appOfPage } from './app-of-page';

const APPS = 'https://apps.lumekit.example';
const MADE = `${APPS}/users/5f/u_1/app_2/v1/index.html`;

// `MADE` lies under a user's folder and names no app, so it runs as `demo.test` whichever app the
// link claims.
test.each([
  ['of the app itself', 'app_bank', `${APPS}/apps/0a/app_bank/v1/index.html`, 'app_bank'],
  ['of another app', 'app_bank', `${APPS}/apps/0a/app_other/v1/index.html`, 'app_other'],
  ['that anybody can have made', 'app_smart_memo', MADE, 'demo.test'],
  ['that no app has, beside no app', 'demo.test', MADE, 'demo.test'],
  // The page of an unknown host is never loaded. The app shows its own page instead, so it keeps its id.
  ['of a host that is none of ours', 'app_bank', 'https://evil.example/run/app_other', 'app_bank'],
  ['that is none', 'app_bank', '', 'app_bank'],
])('a page %s, which a link pairs with %s', async (_, appId, url, runsAs) => {
  expect(await appOfPage(appId, url)).toBe(runsAs);
});

// One record is enough, and the query `?title=x` doesn't make it another page. The same page
// beside another id is still refused that id.
test.each([
  ['the catalog', `${CATALOG_PATH}/app_2`, { app_id: 'app_2', title: 'Two', cdn_url: MADE }],
  [
    'the job that has made it',
    `${CREATION_JOBS_PATH}/app_2`,
    { job_id: '2', kind: 'code', status: 'completed', app_id: 'app_2', open_url: MADE },
  ],
])('%s can give an app any page', async (_, path, record) => {
  signInAs('ana');
  server.answer(path, record);
  expect(await appOfPage('app_2', `${MADE}?title=x`)).toBe('app_2');
  expect(await appOfPage('app_smart_memo', MADE)).toBe('demo.test');
});
