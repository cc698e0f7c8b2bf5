/*
 * Checks how a lazily fetched screen gets from its placeholder to the real one: after missed
 * fetches, after a fault in the code, and when it was loaded before mounting. Mocked loaders
 * settle inside act, so the state they set is drawn before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { AppText } from '@/kernel/ui/text/app-text';
import { renderInApp } from '@/testing/render-in-app';
import { lazyScreen } from './lazy-screen';

class Boundary extends Component<{ children: ReactNode }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override render() {
    return this.state.failed ? <AppText>Failed</AppText> : this.props.children;
  }
}

const Screen = () => <AppText>Here</AppText>;
/**
 * The name decides the path: an error called this is counted as a miss and tried again, while
 * another one is thrown to the boundary.
 */
const missed = Object.assign(new Error('no connection'), { name: 'AsyncRequireError' });

test('a script that could not be fetched is fetched again in its place, by hand or in time', async () => {
  const load = jest.fn().mockRejectedValueOnce(missed).mockRejectedValueOnce(missed);
  load.mockResolvedValue(Screen);
  const Lazy = lazyScreen(load);
  await renderInApp(<Lazy />);
  await act(async () => {});
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.getByText('Can’t connect')).toBeOnTheScreen();
  // The press made the second miss, which restarted the 15-second wait. The third call, made by
  // the timer, brings the screen.
  await act(async () => jest.advanceTimersByTime(15_000));
  expect(screen.getByText('Here')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(3);
});

test('a fault in the code is for the error boundary, and the next mount starts afresh', async () => {
  // React logs errors that a boundary catches, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Lazy = lazyScreen(
    jest.fn().mockRejectedValueOnce(new Error('bug')).mockResolvedValue(Screen),
  );
  const draw = () =>
    renderInApp(
      <Boundary>
        <Lazy />
      </Boundary>,
    );
  const { unmount } = await draw();
  await act(async () => {});
  expect(screen.getByText('Failed')).toBeOnTheScreen();
  await unmount();
  // The fault lived in the state of the unmounted view and the failed load kept no result, so this
  // mount calls the loader again.
  await draw();
  await act(async () => {});
  expect(screen.getByText('Here')).toBeOnTheScreen();
});

test('what was fetched ahead shows without a placeholder', async () => {
  const Lazy = lazyScreen(async () => Screen);
  // Fills the value that the view reads for its first state, so no effect has to fetch it.
  await Lazy.load();
  const { toJSON } = await renderInApp(<Lazy />);
  expect(JSON.stringify(toJSON())).toContain('Here');
  expect(screen.queryByRole('progressbar')).toBeNull();
});
