/*
 * Checks the press rules of the buttons through what a user would meet: which taps count, what is
 * spoken, how far a target reaches and when a haptic plays. Buttons are found by role and spoken
 * name, so a changed label breaks these tests too. The tests that move the clock need Jest's fake
 * timers, since the press guard frees itself by a timer.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { haptic } from '@/kernel/platform/haptics';
import { AppText } from '@/kernel/ui/text/app-text';
import { AppButton } from './app-button';
import { AppIconButton } from './app-icon-button';
import { AppSendButton } from './app-send-button';
import { PressArea } from './press-area';

// With the module mocked, `haptic` does nothing but record its calls, which the tests count.
jest.mock('@/kernel/platform/haptics');

test('a second tap within 280 ms of the last accepted one is not a press', async () => {
  const onPress = jest.fn();
  await render(<AppButton label="Save" onPress={onPress} feedback="confirm" />);
  const pressesAfter = async (ms: number) => {
    jest.advanceTimersByTime(ms);
    await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
    return onPress.mock.calls.length;
  };
  // The refused tap at 200 ms does not start the wait anew: 200 + 80 = 280 ms after the first one,
  // the third tap counts.
  expect(await pressesAfter(0)).toBe(1);
  expect(await pressesAfter(200)).toBe(1);
  expect(await pressesAfter(80)).toBe(2);
  // Two haptics for three taps: a refused tap is not felt either.
  expect(haptic).toHaveBeenCalledTimes(2);
  expect(haptic).toHaveBeenLastCalledWith('confirm');
});

/**
 * "Close" removes itself when pressed, and as it unmounts its guard leaves behind the place where
 * it was tapped.
 */
function CoveredButtons({ onPress }: { onPress: (name: string) => void }) {
  const [isCovered, setCovered] = useState(true);
  return (
    <View>
      {isCovered && <AppButton label="Close" onPress={() => setCovered(false)} />}
      {['Below', 'Beside'].map((name) => (
        <AppButton key={name} label={name} onPress={() => onPress(name)} />
      ))}
    </View>
  );
}

// The second tap lands 4 and 3 points from the first, within the 22 that pass for the same place,
// and 150 ms is too early for that place to be free again.
test('a second tap finds nothing that the first has brought to light', async () => {
  const opened: string[] = [];
  const tap = (name: string, pageX: number, pageY: number) =>
    fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX, pageY } });
  await render(<CoveredButtons onPress={(name) => opened.push(name)} />);
  await tap('Close', 100, 300);
  jest.advanceTimersByTime(150);
  await tap('Below', 104, 297);
  expect(opened).toEqual([]);
  // These taps are 50 points away, so they count with no further wait. "Below" and "Beside" can be
  // hit at one spot in turn because each has a guard of its own, and the refused tap did not start
  // the one of "Below".
  await tap('Beside', 150, 300);
  await tap('Below', 150, 300);
  expect(opened).toEqual(['Beside', 'Below']);
});

test('a busy text button takes no press, a busy send button does', async () => {
  const onPress = jest.fn();
  await render(<AppButton label="Save" reading="Save, saving" onPress={onPress} busy />);
  const button = screen.getByRole('button', { name: 'Save, saving' });
  await fireEvent.press(button);
  expect(button).toBeBusy();
  expect(onPress).not.toHaveBeenCalled();

  // `screen` now looks at this second render. The mock is the same one, still without a call, so a
  // count of 1 belongs to the send button alone.
  await render(<AppSendButton label="Send" onPress={onPress} busy />);
  await fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// 0 and -1 are nothing to count, while 99 and 100 stand on either side of the limit where the
// number is cut to "99+".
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

// Each side gets half of what is missing to 44: a width of 34 gives 5, a height of 30 gives 7. 120
// by 48 is large enough, and the reach stops at 0 instead of turning negative.
test.each([
  [
    { width: 34, height: 30 },
    { top: 7, bottom: 7, left: 5, right: 5 },
  ],
  [
    { width: 120, height: 48 },
    { top: 0, bottom: 0, left: 0, right: 0 },
  ],
])('a target of %j can be hit on 44 points', async (layout, hitSlop) => {
  await render(<AppIconButton name="bell" accessibilityLabel="Inbox" onPress={jest.fn()} />);
  const button = screen.getByRole('button');
  // The layout event is fired by hand, because the reach stays 0 on all sides until a size is
  // reported.
  await fireEvent(button, 'layout', { nativeEvent: { layout } });
  expect(button.props.hitSlop).toEqual(hitSlop);
});

test('a card tells that it is chosen, and its owner plays the haptic', async () => {
  const open = jest.fn();
  // Presses in the tests above may have left calls on this shared mock, which would spoil the
  // check that none is made.
  jest.mocked(haptic).mockClear();
  await render(
    <PressArea label="Waves" selected onPress={open}>
      <AppText>Waves</AppText>
    </PressArea>,
  );
  // `selected: true` in the query is itself the check: a card that did not tell its state would
  // not be found.
  await fireEvent.press(screen.getByRole('button', { name: 'Waves', selected: true }));
  expect(open).toHaveBeenCalledTimes(1);
  expect(haptic).not.toHaveBeenCalled();
});
