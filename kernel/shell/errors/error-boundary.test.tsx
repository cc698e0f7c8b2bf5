/*
 * Renders a screen that throws on every path but Home inside the real boundary, then uses what the
 * fallback offers: copy the report, try again, go home. Navigation and clipboard are mocked, so a
 * press only records the address that was asked for, and the test moves the path itself through
 * `moveTo`. That keeps the request to move apart from the arrival, and only the arrival may bring
 * the children back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { useAppPathname } from '@/kernel/nav/route-hooks';
import { stageOccupant, takeStage } from '@/kernel/stage/stage';
import { copyText } from '@/kernel/ui/share/clipboard';
import { KernelErrorBoundary } from './error-boundary';

jest.mock('@/kernel/ui/share/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('@/kernel/nav/go-screen', () => ({ navigateScreen: jest.fn() }));
jest.mock('@/kernel/nav/route-hooks', () => ({ useAppPathname: jest.fn() }));
// The query checks that an address with parameters counts as reached: only `/broken` is compared
// with the path.
jest.mock('@/kernel/nav/open-item-params', () => ({
  useAddressWithoutItems: () => '/broken?url=page',
}));

let moveTo: (path: string) => void = () => undefined;

/** Fails on every path but Home, and like the router it moves only some time after it was asked to. */
function App() {
  const [path, setPath] = useState('/broken');
  // Lets the test change the path from outside the tree.
  moveTo = setPath;
  jest.mocked(useAppPathname).mockReturnValue(path);
  return (
    <KernelErrorBoundary>
      <Screen path={path} />
    </KernelErrorBoundary>
  );
}

function Screen({ path }: { path: string }) {
  if (path !== '/') throw new Error(`No luck at ${path}`);
  return <Text>Home</Text>;
}

test('from a failed screen one gets a report and really gets home', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The stage must be taken beforehand, or finding it empty below would prove nothing.
  takeStage('chrome', () => undefined);
  await render(<App />);
  expect(screen.getByText('No luck at /broken')).toBeTruthy();
  expect(stageOccupant()).toBeNull();

  await fireEvent.press(screen.getByText('Copy report'));
  expect(screen.getByText('Report copied')).toBeTruthy();
  const report = jest.mocked(copyText).mock.calls[0]?.[0];
  expect(report).toContain('\nMessage: Error: No luck at /broken\n');
  expect(report).toContain('at Screen');

  // Still broken: the view stays, and both ways out go on working.
  await fireEvent.press(screen.getByText('Try again'));
  expect(navigateScreen).toHaveBeenLastCalledWith('/broken?url=page');
  expect(screen.getByText('No luck at /broken')).toBeTruthy();
  await fireEvent.press(screen.getByText('Back to Home'));
  expect(navigateScreen).toHaveBeenLastCalledWith('/');
  // Home has been asked for, but the path is still `/broken`.
  expect(screen.queryByText('Home')).toBeNull();
  await act(async () => moveTo('/'));
  expect(screen.getByText('Home')).toBeTruthy();
});
