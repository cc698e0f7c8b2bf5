/*
 * Mounts `RunStage` alone with a fixed launch plan and lets its page send a toast and a close
 * message, once in front and once covered by another screen.
 */
import { act, screen } from '@testing-library/react-native';
import { pushScreen } from '@/kernel/nav/go-screen';
import { currentAddress } from '@/testing/fake-router';
import { renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { toasts } from '@/testing/toasts';
import type { RunLaunch } from './launch/launch-run';
import { RunStage } from './run-stage';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with `mock`.
 */
let mockIsFocused = true;

jest.mock('expo-router', () => ({
  ...jest.requireActual('@/testing/fake-router'),
  // Reads the variable at each call, so a case can set it before rendering.
  useIsFocused: () => mockIsFocused,
}));

const URL = 'https://run.orvanta.example/run/app_a';
const LAUNCH = { kind: 'host', appId: 'app_a', url: URL } as RunLaunch;

test.each([
  ['in front speaks and closes itself', true, '/market', ['Saved']],
  ['below another screen does neither', false, '/explore', []],
])('a page %s', async (_, isFocused, place, said) => {
  mockIsFocused = isFocused;
  await act(async () => {
    pushScreen('/market');
    pushScreen('/explore');
  });
  await renderInApp(
    <RunStage
      appId="app_a"
      attempt={0}
      launch={LAUNCH}
      described={LAUNCH}
      forging={false}
      isOwner={false}
      title="Tips"
      returnOrigin="/"
      taskScriptRef={null}
      startedTaskRef={{ current: '' }}
      onTitles={() => undefined}
      onForged={() => undefined}
      onRetry={() => undefined}
    />,
  );
  await act(settle);
  // Toasts of earlier cases may still be listed, so only those added after this count are
  // compared.
  const before = toasts().length;
  // The toast goes first, while the page is still in front; closing then leads from `/explore`
  // back to `/market`.
  await act(async () => {
    for (const message of [{ type: 'toast', payload: 'Saved' }, { type: 'close' }]) {
      const data = JSON.stringify(message);
      screen.getByTestId('page').props.onMessage({ nativeEvent: { url: URL, data } });
    }
  });
  expect([currentAddress(), toasts().slice(before)]).toEqual([place, said]);
});
