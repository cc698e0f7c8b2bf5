import { fireEvent, render, screen } from '@testing-library/react-native';
import { haptic } from '@/kernel/platform/haptics';
import { AppButton } from './app-button';
import { AppIconButton } from './app-icon-button';
import { AppSendButton } from './app-send-button';

jest.mock('@/kernel/platform/haptics');

test('a second tap within 280 ms of the last accepted one is not a press', async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  await render(<AppButton label="Save" onPress={onPress} feedback="confirm" />);
  const pressesAfter = async (ms: number) => {
    jest.advanceTimersByTime(ms);
    await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
    return onPress.mock.calls.length;
  };
  expect(await pressesAfter(0)).toBe(1);
  expect(await pressesAfter(200)).toBe(1);
  expect(await pressesAfter(80)).toBe(2);
  expect(haptic).toHaveBeenCalledTimes(2);
  expect(haptic).toHaveBeenLastCalledWith('confirm');
});

test('a busy text button takes no press, a busy send button does', async () => {
  const onPress = jest.fn();
  await render(<AppButton label="Save" reading="Save, saving" onPress={onPress} busy />);
  const button = screen.getByRole('button', { name: 'Save, saving' });
  await fireEvent.press(button);
  expect(button).toBeBusy();
  expect(onPress).not.toHaveBeenCalled();

  await render(<AppSendButton label="Send" onPress={onPress} busy />);
  await fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [0, 'Inbox'],
  [-1, 'Inbox'],
  [99, 'Inbox, 99'],
  [100, 'Inbox, 99+'],
])('a count of %s is spoken as "%s"', async (count, spoken) => {
  await render(
    <AppIconButton name="bell" accessibilityLabel="Inbox" count={count} onPress={jest.fn()} />,
  );
  expect(screen.getByRole('button')).toHaveAccessibleName(spoken);
});
