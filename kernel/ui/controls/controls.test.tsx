/*
 * Checks how segments and chips answer to presses, including those that must do nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { hapticSelection } from '@/kernel/platform/haptics';
import { AppChip } from './app-chip';
import { AppSegmented } from './app-segmented';

// Swaps the haptics for mocks, so the test can tell whether a press was felt.
jest.mock('@/kernel/platform/haptics');

test('segments report their id, also where two read alike, and the chosen one rests', async () => {
  const onChange = jest.fn();
  const options = [
    { id: 'a', label: 'Music' },
    { id: 'b', label: 'Music' },
  ];
  await render(<AppSegmented options={options} value="a" onChange={onChange} />);
  const [chosen, other] = screen.getAllByRole('tab');
  expect(chosen).toBeSelected();
  expect(other).not.toBeSelected();
  await fireEvent.press(chosen as never);
  // The chosen segment rests: no feedback and no change.
  expect(hapticSelection).not.toHaveBeenCalled();
  await fireEvent.press(other as never);
  // Compares the whole list of calls, so a report from the resting segment would show up as an
  // extra `['a']`.
  expect(onChange.mock.calls).toEqual([['b']]);
});

test('a disabled chip does nothing; a chosen one can be pressed again', async () => {
  const onPress = jest.fn();
  await render(<AppChip label="Tag" onPress={onPress} disabled />);
  await fireEvent.press(screen.getByRole('button', { name: 'Tag' }));
  expect(onPress).not.toHaveBeenCalled();
  // `onPress` has no calls so far, so the single call expected below comes from this chip.
  await render(<AppChip label="Tag" onPress={onPress} selected />);
  await fireEvent.press(screen.getByRole('button', { name: 'Tag' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
