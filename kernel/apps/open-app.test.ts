/*
 * Tests which run address `openApp` builds from an id, a title, a page and options, and what it
 * asks the catalog and the creation jobs before that. `pushScreen` is mocked, so no screen changes
 * and `opened` reads the address from its last call. Further tests cover an app that is already in
 * front, slow answers, cached pages and the ids that `openTestAppUrl` finds in a page's address.
 */
import { setMicroAppCachedHtml } from '@/kernel/apps/page/page-cache';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { markScreenParam, pushScreen } from '@/kernel/nav/go-screen';
import { stageIsFree, takeStage } from '@/kernel/stage/stage';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { openApp, openTestAppUrl } from './open-app';
import { recentOpens } from './recent-opens';
import { useRunInFront } from './run-in-front';
import { DEFAULT_STARTER_APP_ID } from './starter/starter-app-ids';
import { getStarterApps } from './starter/starter-apps';
import { takeWishedTask } from './wished-tasks';

jest.mock('@/kernel/nav/go-screen');

const CATALOG = '/api/v1/mobile/apps';
const PAGE = 'https://a.example/p';
const timer = getStarterApps('en').find(({ appId }) => appId === DEFAULT_STARTER_APP_ID);

/** Where the last app was opened, readable. */
function opened(): string {
  // With no call so far this gives "", so a test that expects an address fails plainly instead of
  // throwing here.
  const address = jest.mocked(pushScreen).mock.lastCall?.[0] ?? '';
  return decodeURIComponent(address);
}

// Each row holds a name, the arguments and the address expected after `/run/`, already decoded.
// The cut title ends in half of a surrogate pair, on which `encodeURIComponent` would throw, so
// that half must be gone while the space before it stays.
test.each<[string, Parameters<typeof openApp>, string]>([
  [
    'a starter app by its name',
    ['deep work'],
    `${timer?.appId}?title=Deep Work&url=${timer?.cdnUrl}`,
  ],
  [
    'an official app from a feed',
    ['cnt_feed_app_piano'],
    'app_piano?url=https://spec.lumekit.example/official/games/app_piano/v2/index.html',
  ],
  ['a work', ['feed_cnt_1', 'App: My Work'], 'daraz_cnt_1?title=My Work'],
  ['the demo', ['demo.kernel', 'Demo'], 'demo.kernel?title=Demo'],
  [
    'no other placeholder',
    ['daraz_blank_page', 'A'],
    `${timer?.appId}?title=A&url=${timer?.cdnUrl}`,
  ],
  [
    'a page, whatever its title was cut to',
    ['app_x', 'Cut \ud83d', PAGE],
    `app_x?title=Cut &url=${PAGE}`,
  ],
  [
    'an app that is being made, with a task',
    ['app_x', null, PAGE, { ghostScript: { template: 't' }, forging: true }],
    `app_x?url=${PAGE}&forging=1&gt_script={"template":"t"}`,
  ],
])('opens %s', async (_, call, address) => {
  expect(await openApp(...call)).toBe(true);
  expect(opened()).toBe(`/run/${address}`);
});

test('an app of the catalog is opened with its page, and stands among the recent ones', async () => {
  const record = { app_id: 'app_tips', title: 'Tips', availability: 'available', cdn_url: PAGE };
  server.answer(`${CATALOG}/app_tips`, { ok: true, data: record });
  await openApp('app_tips');
  expect(opened()).toBe(`/run/app_tips?title=Tips&url=${PAGE}`);
  // The recent open may be stored after `openApp` has resolved, so pending work is let through
  // before the check.
  await settle();
  expect(recentOpens.get()?.[0]).toMatchObject({ appId: 'app_tips', title: 'Tips' });
});

test('an app that is in front is not opened over itself, and takes the task that comes along', async () => {
  const { unmount } = await renderHookInApp(() => useRunInFront('app_kept'));
  // The stage is occupied on purpose: finding it free afterwards proves that `openApp` cleared it
  // to show the app in front.
  takeStage('assistant', jest.fn());
  jest.mocked(pushScreen).mockClear();
  const task = { template: 'list.add' };
  expect(await openApp('app_kept', 'Kept', PAGE, { ghostScript: task })).toBe(true);
  expect([jest.mocked(pushScreen).mock.calls, stageIsFree()]).toEqual([[], true]);
  expect(markScreenParam).toHaveBeenCalledWith('gt_script', JSON.stringify(task));
  // A task can be taken once. The second take gives false, so the same wish is not carried out
  // twice.
  expect([takeWishedTask(task), takeWishedTask(task)]).toEqual([true, false]);
  // With the hook gone the app is no longer in front, and the same call now opens a screen.
  await unmount();
  await openApp('app_kept', 'Kept', PAGE);
  expect(pushScreen).toHaveBeenCalledTimes(1);
});

test('a tap waits for the catalog and the job, but not for long', async () => {
  await signInAs('ana');
  // These requests never end, so only the time limit can let the tap go on.
  const never = () => new Promise<never>(() => undefined);
  server.responders.set(`${CATALOG}/job_a1`, never);
  server.responders.set(`${CREATION_JOBS_PATH}/job_a1`, never);
  // Not awaited, because the promise cannot settle until the clock is moved further down.
  void openApp('job_a1', 'Mine');
  await settle();
  jest.advanceTimersByTime(799);
  await settle();
  expect(pushScreen).not.toHaveBeenCalled();
  // 799 ms have passed without a screen; this one makes 800 and ends the wait. The app then opens
  // with just the title from the call.
  jest.advanceTimersByTime(1);
  await settle();
  expect(opened()).toBe('/run/job_a1?title=Mine');
});

test('an app that was opened before waits for nobody, and takes no page that a link gave it', async () => {
  // A cached page is what marks the app as opened before. Its address is left out of the run
  // address, and the server is not asked at all.
  setMicroAppCachedHtml('app_kept', PAGE, '<html></html>');
  await openApp('app_kept', 'Kept');
  expect(opened()).toBe('/run/app_kept?title=Kept');
  expect(server.received).toEqual([]);
});

// Both jobs carry an `open_url`, but the running one is opened as still being made and without it.
// The title comes from the prompt, as the call gives none.
test.each([
  ['running', 'job_a1?title=Tea timer&forging=1'],
  ['completed', `job_a1?title=Tea timer&url=${PAGE}`],
])('a work that is %s', async (status, address) => {
  await signInAs('ana');
  const job = { job_id: 'a1', kind: 'code', status, prompt: 'Tea timer', open_url: PAGE };
  server.answer(`${CREATION_JOBS_PATH}/job_a1`, { ok: true, data: job });
  await openApp('job_a1');
  expect(opened()).toBe(`/run/${address}`);
});

// The id is taken from the path after `/run/`, from the folder under `/apps/`, or from `tenant`.
// An address with none of these falls back to `demo.test`, and the spaces around it are trimmed.
test.each([
  ['https://a.example/run/shelf.notes?x=1', 'shelf.notes'],
  ['https://a.example/apps/0a/app_x/v1/', 'app_x'],
  ['https://a.example/?tenant=app_y', 'app_y'],
  [' https://a.example/run/none ', 'demo.test'],
])('the page %s is tried as %s', (address, appId) => {
  openTestAppUrl(address, 'Try');
  // The address is read straight after the call, so `openTestAppUrl` has to open the screen
  // without waiting for anything.
  expect(opened()).toBe(`/run/${appId}?url=${address.trim()}&title=Try`);
});
