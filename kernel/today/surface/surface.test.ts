/*
 * Checks how a viewer and the state of a load together decide what a part of Today shows, and how
 * overlapping or failed loads leave the shown state.
 */
import {
  type Probe,
  pendingProbe,
  settledProbe,
  surfaceFor,
  surfaceRowsFor,
  unreachedProbe,
} from './surface-kind';
import { createSurface } from './use-today-surface';

/**
 * The booleans are the short form of a viewer that `surfaceFor` accepts.
 */
const GUEST = false;
const USER = true;
const BEFORE = { kind: 'unsettled' } as const;

// Content wins over the viewer, so even an unsettled viewer gets 'live'. An empty object counts as
// content, while an empty array and a blank string do not.
test.each([
  [BEFORE, settledProbe(['a']), 'live'],
  [BEFORE, unreachedProbe, 'loading'],
  [GUEST, settledProbe({}), 'live'],
  [GUEST, settledProbe([]), 'showcase'],
  [GUEST, pendingProbe, 'showcase'],
  [USER, pendingProbe, 'loading'],
  [USER, unreachedProbe, 'unreached'],
  [USER, settledProbe(' '), 'empty'],
])('%j with %j sees %s', (viewer, probe, kind) => {
  expect(surfaceFor(viewer, probe)).toBe(kind);
});

test('samples are for guests alone', () => {
  const rows = (viewer: boolean) => surfaceRowsFor(viewer, ['sample'], unreachedProbe).rows;
  expect([rows(GUEST), rows(USER)]).toEqual([['sample'], []]);
});

test('only the last run counts, and no answer changes nothing that is there', async () => {
  const surface = createSurface<string>();
  const answers: ((probe: Probe<string>) => void)[] = [];
  surface.follow(() => new Promise((resolve) => answers.push(resolve)));
  // Each run calls the load at once, so both resolvers are in `answers` before either is used. The
  // second run is the latest: its failure is shown, and the late answer of the first is dropped
  // although that run still resolves to true.
  const runs = [surface.reload(), surface.reread()];
  answers[1]?.(unreachedProbe);
  answers[0]?.(settledProbe('late'));
  expect(await Promise.all(runs)).toEqual([true, false]);
  // Nothing was shown yet, so the failure must be shown, not an endless loading state.
  expect(surface.probe.get()).toBe(unreachedProbe);

  surface.follow(async () => settledProbe('rows'));
  await surface.reload();
  // A rejected load is treated as unreached, and `reread` does not go back to pending first, so
  // the earlier rows survive.
  surface.follow(() => Promise.reject(new Error('offline')));
  expect(await surface.reread()).toBe(false);
  expect(surface.probe.get()).toEqual(settledProbe('rows'));
});
