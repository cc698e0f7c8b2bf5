/*
 * Tests the run stream through its hook, together with the snapshot that each event leaves on the
 * device. Runs come either from a faked fetch that sends event lines in small chunks, or from the
 * simulation that takes over when the request fails or breaks off. Time is faked: a simulated step
 * ends only when a test lets 150 ms pass. The last tests skip the stream and check how stored
 * snapshots are parsed, handed over at sign-in and cleared.
 */
import { act } from '@testing-library/react-native';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { announceKvChange } from '@/kernel/storage/kv-change';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import {
  clearLocalWorkflowSnapshot,
  loadLatestWorkflowSnapshot,
  saveLocalWorkflowSnapshot,
} from './run-snapshot';
import { stepDuration, stepStatus } from './run-state';
import { useWorkflowExecutionStream } from './use-run-stream';

const EVENTS = '/v1/orch/stream/workflow-events';
const STEP_IDS = ['s1', 's2', 's3'];
const steps: OrchStep[] = STEP_IDS.map((id) => ({ id, kind: 'invoke', title: `Step ${id}` }));

/**
 * Hands out run as a function, since result.current is replaced on each render. A value read once
 * would go on showing the old state.
 */
async function renderStream() {
  const { result, unmount } = await renderHookInApp(useWorkflowExecutionStream);
  return { unmount, run: () => result.current };
}

/** Answers with the text in chunks of so many bytes, and may break off at its end. */
function streamEvents(lines: readonly string[], { size = 7, breaks = false } = {}) {
  // Chunks of 7 bytes cut through lines and words, so the reader has to join them before it can
  // parse. Callers end their list with an empty string, which closes the last line with a line
  // break.
  const bytes = new TextEncoder().encode(lines.join('\n'));
  let at = 0;
  const read = async () => {
    const value = bytes.slice(at, at + size);
    at += size;
    // The break comes only after all bytes were handed out, so each event before it can still be
    // heard.
    if (value.length === 0 && breaks) throw new TypeError('Network request failed');
    return value.length > 0 ? { done: false, value } : { done: true };
  };
  globalThis.fetch = (async () => ({
    status: 200,
    body: { getReader: () => ({ read }) },
  })) as unknown as typeof fetch;
}

/**
 * One event as a data line of the event stream. Fields that a test leaves out, such as
 * progressPercent, are missing from the JSON too.
 */
const sent = (type: string, more: object = {}) => `data: ${JSON.stringify({ type, ...more })}`;

test('a run that the platform cannot tell plays on the device', async () => {
  const { run } = await renderStream();
  server.answer(EVENTS, {}, 500);
  let ended: string | undefined;
  await act(async () => {
    // Not awaited, because the promise resolves only when the run is over, and that needs the time
    // which the test lets pass further down.
    void run()
      .startStream({ steps, goal: 'A song', kindId: 'music' })
      .then((status) => {
        ended = status;
      });
    await settle();
  });
  // The request asks the platform for 100 ms a step, though the test names no delay. The play on
  // the device takes 150 ms a step, the default of simulateRun.
  expect(server.received).toMatchObject([{ path: EVENTS, body: { steps, simulateDelayMs: 100 } }]);
  expect(server.received[0]?.headers).not.toHaveProperty('Authorization');
  expect(run()).toMatchObject({ isStreaming: true, currentStepId: 's1', progressPercent: 0 });
  await pass(150);
  expect(run()).toMatchObject({ currentStepId: 's2', progressPercent: 33 });
  expect(STEP_IDS.map((id) => stepStatus(run(), id))).toEqual(['completed', 'running', 'pending']);
  // Only s1 has both a start and an end, 150 ms apart. s2 has just started and s3 has no events
  // yet, so both give null.
  expect(STEP_IDS.map((id) => stepDuration(run(), id))).toEqual([150, null, null]);
  await pass(300);
  expect(run()).toMatchObject({ isStreaming: false, status: 'completed', progressPercent: 100 });
  // Eight events: the start, a pair for each of three steps, and the end. A step starts at the
  // share the one before it reached, so 1/3 gives 33 twice and 2/3 gives 67 twice.
  expect(run().events.map((event) => event.progressPercent)).toEqual([
    0, 0, 33, 33, 67, 67, 100, 100,
  ]);
  expect(ended).toBe('completed');
  expect(await loadLatestWorkflowSnapshot()).toMatchObject({
    goal: 'A song',
    kindId: 'music',
    stepIds: STEP_IDS,
    completedStepIds: STEP_IDS,
    status: 'completed',
  });
});

// The failing run sends no progress with its last event, so it keeps the 60 it had reached.
test.each([
  ['ends well', [sent('workflow.completed', { progressPercent: 100 })], 'completed', 100],
  ['fails, and its connection breaks', [sent('workflow.failed')], 'failed', 60],
])('a run of the platform that %s', async (_, lastWords, status, progressPercent) => {
  const { run } = await renderStream();
  // The greeting, the null and the cut-off JSON must be skipped without ending the stream. The
  // unknown type counts as an event, but its 20 can't pull the progress down from 60.
  const lines = [
    ': hello',
    sent('step.started', { stepId: 's1' }),
    'data: null',
    'data: {"type"',
    sent('step.completed', { stepId: 's2', progressPercent: 60 }),
    sent('surprise', { progressPercent: 20 }),
    ...lastWords,
    '',
  ];
  // In the failing case the connection breaks after the final event. The run has ended by then, so
  // it must not be simulated on top.
  streamEvents(lines, { breaks: status === 'failed' });
  await act(async () => {
    expect(await run().startStream({ steps })).toBe(status);
  });
  expect(run()).toMatchObject({ isStreaming: false, status, progressPercent });
  expect([...run().completedStepIds]).toEqual(['s2']);
  // The start of s1, the end of s2, the unknown event and the last one.
  expect(run().events).toHaveLength(4);
  // s1 started and never completed, and the end of s2 leaves it the current step. A failure keeps
  // it current, so it shows as failed; completion clears the current step, so it falls back to
  // pending.
  expect(stepStatus(run(), 's1')).toBe(status === 'failed' ? 'failed' : 'pending');
});

test('a stream that breaks off is played again from its first step', async () => {
  const { run } = await renderStream();
  const lines = [sent('step.completed', { stepId: 's3', progressPercent: 80 }), ''];
  streamEvents(lines, { breaks: true });
  await act(async () => {
    void run().startStream({ steps });
    await settle();
  });
  // The simulation starts over at s1, but the progress holds the 80 already shown, since withEvent
  // takes the larger of the two values.
  expect(run()).toMatchObject({ currentStepId: 's1', progressPercent: 80 });
  await pass(450);
  expect(run().status).toBe('completed');
});

test('a stopped run stays as it was, and only the last one started goes on', async () => {
  const { run, unmount } = await renderStream();
  // A runId in the request replaces the generated one, which lets the test tell whose events it
  // sees.
  const start = (runId: string) =>
    act(async () => {
      void run().startStream({ steps, runId });
      await settle();
    });
  await start('first');
  // At 200 ms s1 is done and s2 is 50 ms into its 150.
  await pass(200);
  await act(async () => run().abortStream());
  const stopped = { isStreaming: false, status: 'paused', currentStepId: 's2' };
  expect(run()).toMatchObject(stopped);
  expect(stepStatus(run(), 's2')).toBe('pending');
  // The timer of s2 still fires in this time, but simulateRun looks at the signal after each wait
  // and returns before it tells anything more.
  await pass(1000);
  expect(run()).toMatchObject(stopped);

  await start('second');
  // Starting the third run aborts the second and sets a fresh state, so no event of the second may
  // remain or follow.
  await start('third');
  await pass(450);
  expect(new Set(run().events.map(({ runId }) => runId))).toEqual(new Set(['third']));
  expect(run().status).toBe('completed');

  await start('fourth');
  await unmount();
  await jest.advanceTimersByTimeAsync(1000);
  // Progress still at 0 after a second shows that the run stopped with the unmount. Otherwise its
  // three steps would have ended in 450 ms.
  expect(await loadLatestWorkflowSnapshot()).toMatchObject({ runId: 'fourth', progressPercent: 0 });
});

/**
 * A snapshot in the form that parsing returns, with the values it falls back to for the kind, the
 * status and the completed steps.
 */
const KEPT = {
  runId: 'r',
  goal: '',
  kindId: null,
  stepIds: ['s1'],
  completedStepIds: [],
  progressPercent: 0,
  status: 'pending',
  updatedAt: 5,
} as const;

// Each row holds what is stored and what must come back. Optional fields of a wrong type fall
// back: kindId 3 becomes null, the status "stopped" becomes pending, and a string of completed
// steps becomes an empty list. A missing goal or list of steps makes the whole record null.
test.each([
  ['all it needs', { ...KEPT, kindId: 3, status: 'stopped', completedStepIds: 's1' }, KEPT],
  ['ids that are none', { ...KEPT, stepIds: ['s1', 2, null] }, KEPT],
  ['no list of steps', { ...KEPT, stepIds: 's1' }, null],
  ['no goal', { ...KEPT, goal: undefined }, null],
  ['a list', [KEPT], null],
])('a kept run with %s', async (_, stored, snapshot) => {
  // Written straight to the device, past the kept record, so the change has to be announced before
  // the record is loaded.
  device.values.set('orvanta.orch.last_workflow.guest', JSON.stringify(stored));
  announceKvChange([null]);
  await jest.advanceTimersByTimeAsync(50);
  expect(await loadLatestWorkflowSnapshot()).toEqual(snapshot);
});

test('the last run goes along with a guest who signs in, and stays from the next account', async () => {
  // The lists are written anew because those of KEPT are readonly, and a WorkflowSnapshot takes
  // plain arrays.
  const mine = { ...KEPT, stepIds: ['s1'], completedStepIds: [] };
  expect(await saveLocalWorkflowSnapshot(mine)).toBe(true);
  signInAs('ada');
  // The guest's snapshot wins over the account's in the merge, so ada finds the run made before
  // she signed in.
  expect(await loadLatestWorkflowSnapshot()).toEqual(mine);
  signInAs('bob');
  expect(await loadLatestWorkflowSnapshot()).toBeNull();
  signInAs('ada');
  expect(await clearLocalWorkflowSnapshot()).toBe(true);
  expect(await loadLatestWorkflowSnapshot()).toBeNull();
  // From here each write fails. Saving must then answer false and not reject.
  device.refuses = (operation) => operation === 'write';
  expect(await saveLocalWorkflowSnapshot(mine)).toBe(false);
});
