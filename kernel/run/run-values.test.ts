/*
 * Tests what the run screen keeps outside React: the place to go back to, the running app with its
 * flag for improving, and the phase of a page. The first two live in modules behind setters, so
 * the order of the calls counts. The third is a function fed with its own last result.
 */
import {
  getActiveRunApp,
  setActiveRunApp,
  subscribeActiveRunApp,
} from '@/kernel/apps/active-run-context';
import {
  getAppRefineOpen,
  setAppRefineOpen,
  subscribeAppRefineOpen,
} from '@/kernel/apps/app-refine';
import { getRunOrigin, setRunOrigin } from '@/kernel/apps/run-origin';
import { advanceRuntimeProtocol, initialRuntimeProtocolState } from './runtime-protocol';

test('the run screen never leads back to itself', () => {
  setRunOrigin('/runway');
  // None of these may replace '/runway', which shows that beginning with '/run' alone is not
  // enough to be refused.
  for (const path of ['/run/app_a', '/run', '/run?url=x', '', null]) setRunOrigin(path);
  expect(getRunOrigin()).toBe('/runway');
});

test('nothing is improved when no app runs, and that is heard first', () => {
  const heard: unknown[] = [];
  const ends = [subscribeAppRefineOpen, subscribeActiveRunApp].map((subscribe) =>
    subscribe((value: unknown) => heard.push(value)),
  );
  const app = { appId: 'app_a', title: 'Tips' };
  setActiveRunApp(app);
  setAppRefineOpen(true);
  setAppRefineOpen(true);
  setActiveRunApp(null);
  for (const end of ends) end();
  // Setting true twice is heard twice. Clearing the app then gives false before null.
  expect(heard).toEqual([app, true, true, false, null]);
  expect([getActiveRunApp(), getAppRefineOpen()]).toEqual([null, false]);
});

test('a page that failed stays failed', () => {
  let state = initialRuntimeProtocolState();
  const phases = ['toast', 'runtime.ready', 'runtime.error', 'runtime.ready'].map((type) => {
    state = advanceRuntimeProtocol(state, { type });
    return state.phase;
  });
  expect(phases).toEqual(['awaiting-ready', 'ready', 'failed', 'failed']);
});
