/*
 * Renders the parts that lie around a running page and checks what a user can read and press in
 * each state: the overlays for an app that can't be shown, the pill of a task, and the header's
 * buttons. The helpers `show` and `press` find buttons by their accessible names, so a changed
 * English text breaks these tests too.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getAppRefineOpen } from '@/kernel/apps/app-refine';
import { renderInApp } from '@/testing/render-in-app';
import type { RunLaunch } from './launch/launch-run';
import { RunStateOverlays } from './overlays/run-state-overlays';
import { RunHeaderActions } from './run-header-actions';
import { RunTaskStatusPill } from './run-task-status-pill';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * One mock serves as the retry, stop and reload handler, so the exact counts below need its calls
 * cleared between tests.
 */
const onRetry = jest.fn();

const CHROME: RunLaunch = { kind: 'chrome', appId: null, handshake: null, catalog: null };
const GONE: RunLaunch = { ...CHROME, kind: 'unavailable', appId: 'app_a', reason: 'Delisted' };

/**
 * `state` is spread last and so overrides the quiet defaults above it.
 */
const show = (launch: RunLaunch | null, state: object = {}, returnOrigin = '/') =>
  renderInApp(
    <RunStateOverlays
      launch={launch}
      opening={false}
      slow={false}
      unreachable={false}
      title="Tips"
      returnOrigin={returnOrigin}
      onRetry={onRetry}
      {...state}
    />,
  );

// The buttons are compared in the order in which they are rendered. The third row has a launch
// that is unavailable, yet being unreachable decides the text.
test.each([
  ['being opened', null, { opening: true }, 'Tips', []],
  ['slow', null, { opening: true, slow: true }, 'Taking longer than usual', ['Reload', 'Back']],
  ['out of reach', GONE, { unreachable: true }, 'Taking longer than usual', ['Reload', 'Back']],
  ['none', CHROME, {}, 'Find an app', ['Back', 'Create']],
  ['taken down', GONE, {}, 'Delisted', ['Back', 'Reload']],
])('an app that is %s has these ways on', async (_, launch, state, text, buttons) => {
  await show(launch, state);
  expect(screen.getByText(text)).toBeTruthy();
  // `queryAllByRole` gives an empty list where `getAllByRole` would throw, which the row without
  // buttons needs.
  const offered = screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(offered).toEqual(buttons);
});

test('a slow app is tried again', async () => {
  await show(null, { opening: true, slow: true }, '/market');
  expect(screen.getByRole('button', { name: 'Back to App Center' })).toBeTruthy();
  await press('Reload');
  expect(onRetry).toHaveBeenCalledTimes(1);
});

test.each([
  ['idle', 'Typing', [], false],
  ['running', ' Typing ', ['Typing'], true],
  ['running', undefined, ['✨ Working on it…'], true],
  ['yielded', 'Cancelled', ['Cancelled'], false],
  ['yielded', ' ', ['✋ You’ve taken over'], false],
  ['completed', 'Typing', ['✅ Done'], false],
] as const)('a task that is %s, with “%s” to say', async (taskStatus, taskLabel, words, stops) => {
  await renderInApp(<RunTaskStatusPill {...{ taskStatus, taskLabel }} onAbort={onRetry} />);
  // The pattern matches text of at least one character, so an idle pill yields an empty list.
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(words);
  expect(screen.queryByRole('button', { name: 'Stop' }) !== null).toBe(stops);
});

test('the header reloads the app, and lets its owner alone improve it', async () => {
  const header = (isOwner: boolean) => <RunHeaderActions isOwner={isOwner} onReload={onRetry} />;
  const { rerender } = await renderInApp(header(true));
  await press('Ask the assistant');
  expect(getAppRefineOpen()).toBe(true);
  await rerender(header(false));
  await jest.advanceTimersByTimeAsync(1000);
  await press('Ask the assistant');
  // The first press left the flag true, so false here means that it was taken back.
  expect(getAppRefineOpen()).toBe(false);
  await press('Reload app');
  expect(onRetry).toHaveBeenCalledTimes(1);
});
