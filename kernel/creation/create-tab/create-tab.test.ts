/*
 * Drives the hooks behind the create tab, the one for the job on show and the one for its mode,
 * inside a rendered app with a fake router, server and device. Each test opens an address, lets
 * pending work end with `settle`, then compares the hook's result with the address, the toasts or
 * the device. The fake address outlives a test, so parameters are read one at a time.
 */
import { act } from '@testing-library/react-native';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { markWorkDeleted } from '@/kernel/creation/works/deleted-works';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { device } from '@/testing/fake-device';
import { currentAddress } from '@/testing/fake-router';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { toasts } from '@/testing/toasts';
import { useCreateJobLane } from './use-job-lane';
import { useCreateModeLane } from './use-mode-lane';

const seed = (id: string): CreateJobSeed => ({ id, title: id, live: true });
const openTab = (address: string) => renderHookInApp(useCreateJobLane, { userId: 'ana', address });
/** Reads one parameter alone: the address also keeps parameters of earlier tests. */
const inAddress = (name: string) => new URLSearchParams(currentAddress().split('?')[1]).get(name);
/**
 * Answers the detail request for one job. A test has to call this before it opens the link, as the
 * hook asks while it mounts.
 */
const answerJob = (id: string) =>
  server.answer(`${CREATION_JOBS_PATH}/${id}`, { job_id: id, kind: 'music', status: 'running' });

test('a link opens its job, and closing the job clears the address', async () => {
  answerJob('j1');
  const { result } = await openTab('/create?tab=history&job=j1');
  // Checked before anything has settled: the job parameter stays in the address while its job is
  // still being looked up.
  expect(inAddress('job')).toBe('j1');
  await act(settle);
  expect(result.current.sheet.job).toMatchObject({ id: 'j1', live: true });
  await act(async () => result.current.close());
  expect(inAddress('job')).toBeNull();
  await act(async () => result.current.openAlone(seed('j2')));
  expect(inAddress('job')).toBe('j2');
});

test('a link to a job that can’t be shown says why, and leaves nothing behind', async () => {
  answerJob('deleted');
  // An answer that succeeds but holds no job. It ends in the same message as a work deleted on
  // this device, unlike `unreached`, for which no answer is set.
  server.answer(`${CREATION_JOBS_PATH}/gone`, { ok: true, data: null });
  const { result } = await openTab('/create?job=unreached');
  await act(settle);
  // The server still answers for this job as running, so the mark on the device has to outweigh
  // it.
  markWorkDeleted('deleted');
  for (const id of ['gone', 'deleted']) {
    // Each round first proves that the link before it left neither a job nor a parameter; the
    // check after the loop does so for the last one.
    expect([result.current.sheet.job, inAddress('job')]).toEqual([null, null]);
    await act(async () => navigateScreen(`/create?job=${id}`));
    await act(settle);
  }
  expect([result.current.sheet.job, inAddress('job')]).toEqual([null, null]);
  expect(toasts()).toEqual([
    'This content can’t be opened right now',
    ...Array(2).fill('This work no longer exists'),
  ]);
});

test('the sheet steps on in the list, past what is removed and into what is unfolded', async () => {
  const { result } = await openTab('/create');
  const all = ['a', 'b', 'c', 'd'].map(seed);
  const expand = () => ({ queue: all, left: 0 });
  // Three of four jobs are in view and one is folded away; `expand` hands over all four.
  const page = { queue: all.slice(0, 3), left: 1, expand };
  const shown = () => {
    const { job, queue: steps, more } = result.current.sheet;
    return [job?.id, steps.length, more];
  };
  await act(async () => result.current.openFromList(seed('b'), page));
  let isStepping: boolean | undefined;
  await act(async () => {
    isStepping = result.current.sheet.onRemoved('b');
  });
  // Removing b from a, b, c moves the sheet to c, leaves two steps and still counts one job as
  // folded away.
  expect([isStepping, ...shown()]).toEqual([true, 'c', 2, 1]);

  // This page lacks c, the job on show, so the sheet keeps the queue it had.
  await act(async () => result.current.adoptPage({ ...page, queue: [seed('a')] }));
  expect(shown()).toEqual(['c', 2, 1]);
  await act(async () => result.current.sheet.onMore?.());
  // Unfolding goes on to d, the one after c. The count is 4 because `expand` returns b as well.
  expect(shown()).toEqual(['d', 4, 0]);
  // A job opened alone has no queue: its removal leads nowhere, and there is nothing to unfold.
  await act(async () => result.current.openAlone(seed('z')));
  expect([result.current.sheet.onRemoved('z'), result.current.sheet.onMore]).toEqual([
    false,
    undefined,
  ]);
});

test('the tab opens as it was left, unless its address says otherwise', async () => {
  const key = 'orvanta.create.mode.u.ana';
  device.values.set(key, 'history');
  const open = (address: string) =>
    renderHookInApp(() => useCreateModeLane('ana'), { userId: 'ana', address });
  const left = await open('/create');
  await act(settle);
  expect([left.result.current.mode, inAddress('tab')]).toEqual(['history', 'history']);
  await act(async () => left.result.current.change('create'));
  expect([inAddress('tab'), device.values.get(key)]).toEqual(['create', 'create']);
  await left.unmount();

  // The device holds `create` by now, so `history` can come from the address alone.
  const linked = await open('/create?tab=history');
  await act(settle);
  expect(linked.result.current.mode).toBe('history');
});
