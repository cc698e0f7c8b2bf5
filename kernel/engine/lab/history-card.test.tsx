/*
 * Checks the history card against a fake server: the race between two openings, a run that fails
 * to open, and the reuse of a goal. The answers for t1 and t2 are held back, so the test itself
 * chooses the order in which they arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TRACES_PATH } from '@/kernel/bff/orch/trace-runs';
import { server } from '@/testing/fake-server';
import { renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { toasts } from '@/testing/toasts';
import { LabHistoryCard } from './history-card';

test('of two runs that are asked for the last one opens, and one that can’t be read says so', async () => {
  const traces = ['t1', 't2', 't3'].map((traceId) => ({
    traceId,
    rootSpanName: traceId,
    totalDurationMs: 1,
  }));
  server.answer(TRACES_PATH, { ok: true, data: { traces } });
  // Trace id to the function that releases its held answer. An entry appears only once the request
  // has reached the responder.
  const held = new Map<string, () => void>();
  for (const id of ['t1', 't2']) {
    const flameGraph = { spanId: id, name: id, durationMs: 1 };
    server.responders.set(`${TRACES_PATH}/${id}`, async () => {
      await new Promise<void>((resolve) => held.set(id, resolve));
      return { body: { ok: true, data: { flameGraph } } };
    });
  }
  const onOpen = jest.fn();
  const onSelect = jest.fn();
  await renderInApp(<LabHistoryCard onOpenFlameGraph={onOpen} onSelectGoal={onSelect} />, {
    userId: 'ana',
  });
  // The list has to be loaded before a row can be pressed.
  await act(settle);
  const press = async (name: string, at: number) => {
    await fireEvent.press(screen.getAllByRole('button', { name })[at] as never);
    await act(settle);
  };
  await press('View timeline', 0);
  await press('View timeline', 1);
  // Released in reverse, so the answer for t1 arrives last and would open the wrong run if
  // lateness alone decided.
  held.get('t2')?.();
  held.get('t1')?.();
  await act(settle);
  expect(onOpen.mock.calls.map(([, traceId]) => traceId)).toEqual(['t2']);

  // Index 2 is t3, which has a row in the list but no responder of its own.
  await press('View timeline', 2);
  expect(onOpen).toHaveBeenCalledTimes(1);
  expect(toasts()).toContain('This run couldn’t be opened');
  await press('Use this goal', 0);
  // The listed runs carry no attributes, so the goal falls back to the root span name and the kind
  // to null.
  expect(onSelect).toHaveBeenCalledWith('t1', null);
});
