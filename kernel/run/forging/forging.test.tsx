/*
 * Follows an app from the request to the moment it is entered. The first tests ask
 * `findForgedPage` directly, with records put on the fake server. The next ones draw the sandbox
 * and move a fake clock, changing the job's record in between. The last ones check the address and
 * the numbers for progress.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { recentOpens } from '@/kernel/apps/recent-opens';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { server } from '@/testing/fake-server';
import { renderInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { findForgedPage } from './find-forged-page';
import { forgedRoute } from './forged-route';
import { GenericAppSandbox } from './generic-app-sandbox';
import { computeEstimatedRemaining, phaseIndexAt } from './phases';

// A minute of motion, drawn sixty times a second, would take the test as long.
jest.mock('@/kernel/ui/motion/reduced-motion', () => ({ useReducedMotion: () => true }));

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names begin with `mock`. The value is read at each call, so a test can change it between
 * renders.
 */
let mockIsFocused = true;
jest.mock('expo-router', () => ({
  ...jest.requireActual('@/testing/fake-router'),
  useIsFocused: () => mockIsFocused,
}));

const page = (name: string) => `https://apps.lumekit.example/${name}`;
/**
 * The name `a` gives the id `job_a` and the page `/a`. What is in `more` comes last and replaces
 * the defaults.
 */
const job = (name: string, more: object = {}) => ({
  job_id: `job_${name}`,
  kind: 'code',
  status: 'completed',
  open_url: page(name),
  ...more,
});
const made = (appId: string, name: string) => ({ state: 'made', app: { appId, url: page(name) } });

const answerJob = (...jobs: { job_id: string }[]) => {
  for (const one of jobs) server.answer(`${CREATION_JOBS_PATH}/${one.job_id}`, one);
};

// Without an `app_id` the job keeps the id that was asked for, as in the last case. There the
// missing page also sends the search on to the catalog, which has nothing, so the job's own news
// stands.
test.each([
  ['done', job('a', { app_id: 'app_a' }), made('app_a', 'a')],
  ['at work', job('a', { status: 'running' }), { state: 'making' }],
  ['given up', job('a', { status: 'cancelled' }), { state: 'failed' }],
  ['done without a page', job('a', { open_url: null }), { state: 'made', app: { appId: 'job_a' } }],
])('a job that is %s', async (_, one, news) => {
  signInAs('ana');
  answerJob(one);
  expect(await findForgedPage({ appId: 'job_a' })).toEqual(news);
});

// A running job is no final answer, so the catalog is asked for `a` first and then for `job_a`,
// which it knows.
test('the catalog may have the app before its job tells', async () => {
  signInAs('ana');
  answerJob(job('a', { status: 'running' }));
  const app = { app_id: 'app_a', title: 'Tips', cdn_url: page('tips') };
  server.answer(`${CATALOG_PATH}/job_a`, { ok: true, data: app });
  expect(await findForgedPage({ appId: 'job_a' })).toMatchObject(made('app_a', 'tips'));
});

// An id beats the words: `app_b` finds job b although job a matches the title. Job x has the same
// words but has failed, so job a is taken. Without an id, unmatched words such as `Quiz` fall back
// to the first job, here the failed x.
test.each([
  ['app_b', 'Tip splitter', made('app_b', 'b')],
  ['app_c', 'Tip splitter', made('app_c', 'a')],
  ['app_c', undefined, { state: 'unknown' }],
  ['', 'Tip splitter', made('app_daraz', 'a')],
  ['', 'Quiz', { state: 'failed' }],
])('of all jobs, the one for %s and %s', async (appId, title, news) => {
  signInAs('ana');
  const jobs = [
    job('x', { prompt: 'Tip splitter', status: 'failed' }),
    job('a', { prompt: 'A Tip splitter, please' }),
    job('b', { app_id: 'app_b' }),
  ];
  server.answer(CREATION_JOBS_PATH, { items: jobs });
  expect(await findForgedPage({ appId, title })).toEqual(news);
});

/**
 * The tests share this mock and count its calls from zero, so the calls must be cleared between
 * tests.
 */
const onForgingComplete = jest.fn();
/** Advances the clock second by second, because timers may only start after the view has been drawn again. */
const wait = async (seconds: number) => {
  for (let second = 0; second < seconds; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
};
const show = (appId?: string) =>
  renderInApp(
    <GenericAppSandbox appId={appId} title="Tips" onForgingComplete={onForgingComplete} />,
  );

// While the job runs, progress stops at 95% and there is no button to enter.
test('an app is entered by its button, once, when it is done', async () => {
  signInAs('ana');
  answerJob(job('a', { status: 'running' }));
  await show('job_a');
  await wait(60);
  expect(screen.getByText('95%')).toBeTruthy();
  expect(screen.getByText('01:00')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Open app' })).toBeNull();

  answerJob(job('a', { app_id: 'app_a' }));
  await wait(1);
  expect(screen.getByText('100%')).toBeTruthy();
  // The twenty seconds after the press outlast the delay after which an app is entered by itself,
  // so a second entry would be seen.
  await fireEvent.press(screen.getByRole('button', { name: 'Open app' }));
  await wait(20);
  const entered = { appId: 'app_a', url: page('a'), title: 'Tips' };
  expect(onForgingComplete.mock.calls).toEqual([[entered]]);
  expect(recentOpens.get()).toMatchObject([{ appId: 'app_a', title: 'Tips' }]);
});

// The entry comes between the 15th and the 16th second. Leaving after 5 seconds must cancel it, so
// 20 more seconds add no call.
test('an app that is done is entered by itself, unless its maker has left', async () => {
  signInAs('ana');
  answerJob(job('a'));
  const { unmount } = await show('job_a');
  await wait(15);
  expect(onForgingComplete).not.toHaveBeenCalled();
  await wait(1);
  expect(onForgingComplete).toHaveBeenCalledTimes(1);
  await unmount();

  await show('job_a').then(({ unmount }) => wait(5).then(unmount));
  await wait(20);
  expect(onForgingComplete).toHaveBeenCalledTimes(1);

  // Another screen is in front, and the address to change would be that screen's.
  mockIsFocused = false;
  await show('job_a');
  await wait(20);
  // Set back before the last check, so that later tests find the screen focused even if that check
  // fails.
  mockIsFocused = true;
  expect(onForgingComplete).toHaveBeenCalledTimes(1);
});

// An empty id is skipped when jobs are looked up by id. The full list of buttons is compared,
// which also proves that there is none to open the app.
test.each([
  ['was given up', 'job_a'],
  ['nobody can name', ''],
])('an app that %s is never entered', async (_, appId) => {
  signInAs('ana');
  answerJob(job('a', { status: 'failed' }));
  await show(appId);
  await wait(60);
  expect(screen.getByText('Not finished')).toBeTruthy();
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Back',
    'Discover',
  ]);
  expect(onForgingComplete).not.toHaveBeenCalled();
});

test('an app of which nothing can be learned is tried by its id', async () => {
  await show('app_a');
  await wait(34);
  expect(screen.queryByText('100%')).toBeNull();
  await wait(17);
  expect(onForgingComplete.mock.calls).toEqual([[{ appId: 'app_a', title: 'Tips' }]]);
});

// These pages don't lie under `/apps/app_`, so the id alone would not find them and the address
// must carry the url. Without a title its parameter is left out.
test.each([
  [
    { appId: 'app_a', url: page('a'), title: 'A & B' },
    'title=A%20%26%20B&url=https%3A%2F%2Fapps.lumekit.example%2Fa',
  ],
  [{ appId: 'app_a', url: page('a') }, 'url=https%3A%2F%2Fapps.lumekit.example%2Fa'],
])('%j runs at its own address', (app, query) => {
  expect(forgedRoute(app)).toBe(`/run/app_a?${query}`);
});

// 45 percent is already the second phase, and 100 stays in the last. Half done after 20 seconds
// leaves 20 more. 10 percent after 100 seconds would leave 900, which is held to 180. At 5 percent
// after 3 seconds the answer is 90, not the 57 of that sum.
test('phases and the time still to wait', () => {
  expect([44, 45, 75, 92, 100].map(phaseIndexAt)).toEqual([0, 1, 2, 3, 3]);
  const waits = [
    [50, 20],
    [10, 100],
    [90, 90],
    [5, 3],
    [100, 40],
  ].map(([percent = 0, seconds = 0]) => computeEstimatedRemaining(percent, seconds));
  expect(waits).toEqual([20, 180, 10, 90, 0]);
});
