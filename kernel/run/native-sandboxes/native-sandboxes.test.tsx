/*
 * Drives the native screens through NativePureSandbox as a user would, by label and role, and
 * checks both what is shown and which events reach the run. The clock's text is also tested on its
 * own. Time is simulated: the helpers move Jest's timers forward inside act, so that the state
 * changes they cause are rendered before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/render-in-app';
import { clockText } from './clock-text';
import { NativePureSandbox } from './native-pure-sandbox';

/**
 * Shared by the tests, so the exact call counts below hold only when earlier calls have been
 * cleared.
 */
const onReady = jest.fn();
const onEvent = jest.fn();

const show = (appId: string) =>
  renderInApp(<NativePureSandbox appId={appId} title="Tips" onReady={onReady} onEvent={onEvent} />);

/** Each press is one of its own: two in a row count as one. */
async function press(name: string, role = 'button') {
  await fireEvent.press(screen.getByRole(role, { name }));
  await act(() => jest.advanceTimersByTimeAsync(300));
}

/**
 * The countdown reads Date.now as well as its interval, so both have to move together here.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * Keeps only the names, in the order they were sent.
 */
const events = () => onEvent.mock.calls.map(([{ event }]) => event);

// The rows cover an alias, capitals with a leading space, a bare name and an empty id, which ends
// in the generic sandbox.
test.each([
  ['app_genealogy', 'Family lineage'],
  [' APP_Split', 'Total spent'],
  ['clock', 'Focus timer'],
  ['app_voice_reminder', 'Tap to record'],
  ['', 'Being made'],
])('“%s” opens the screen with “%s”, ready at once', async (appId, text) => {
  await show(appId);
  expect(screen.getByText(text)).toBeTruthy();
  expect(onReady).toHaveBeenCalledTimes(1);
});

test('an expense counts for everyone', async () => {
  await show('app_SPLIT');
  expect(screen.getByText('¥2520.00')).toBeTruthy();
  const fill = async (title: string, amount: string) => {
    await fireEvent.changeText(screen.getByLabelText('What was it for?'), title);
    await fireEvent.changeText(screen.getByLabelText('Amount'), amount);
    await press('Add expense');
  };
  // Two refusals: an amount that isn't above zero, then a title that is blank once trimmed.
  await fill('Taxi', '-3');
  await fill(' ', '3');
  expect(onEvent).not.toHaveBeenCalled();

  // The title is trimmed, the comma read as a decimal point and the currency sign after the number
  // ignored. 2520 + 100.5 makes 2620.50, and a third of that is 873.5.
  await fill(' Taxi ', '100,5 ¥');
  expect(screen.getByText('¥2620.50')).toBeTruthy();
  expect(screen.getByText('¥873.5')).toBeTruthy();
  expect(onEvent.mock.calls).toEqual([
    [
      {
        type: 'runtime.event',
        appId: 'app_SPLIT',
        requestId: 'sandbox_req',
        event: 'expense.add',
        payload: { id: expect.any(String), title: 'Taxi', amount: 100.5, payer: 'Anna' },
      },
    ],
  ]);
});

test('the countdown goes on behind the clock, and ends once', async () => {
  await show('clock');
  await press('Focus timer', 'tab');
  await press('Start');
  await press('Clock', 'tab');
  // Ten ticks while the countdown is out of sight: 1500 - 10 = 1490 seconds, or 24:50. The three
  // presses around it add 0.9 seconds, too little for an eleventh.
  await wait(10);
  await press('Focus timer', 'tab');
  expect(screen.getByText('24:50')).toBeTruthy();
  await press('Pause');
  await wait(60);
  expect(screen.getByText('24:50')).toBeTruthy();

  await press('Start');
  // Longer than the 1490 seconds left, to show that the count stops at zero.
  await wait(1500);
  expect(screen.getByText('00:00')).toBeTruthy();
  // At zero a new start does nothing, so the finish is still sent just once.
  await press('Pause');
  await press('Start');
  await wait(5);
  expect(events()).toEqual(['timer.finish']);
  await press('Reset');
  expect(screen.getByText('25:00')).toBeTruthy();
});

test('a recording ends in a new to-do', async () => {
  await show('app_voice_reminder');
  await press('Tap to record');
  await press('Listening…');
  expect(events()).toEqual(['voice.start', 'voice.stop']);
  expect(screen.getByText('To-dos (4)')).toBeTruthy();
  // The state of a switch may be in either of two props, depending on how it was rendered.
  const checked = () =>
    screen
      .getAllByRole('switch')
      .map(({ props }) => props['aria-checked'] ?? props.accessibilityState.checked);
  // The new to-do comes first and unchecked, ahead of the three samples.
  expect(checked()).toEqual([false, false, true, false]);
  await press('New voice note', 'switch');
  expect(checked()).toEqual([true, false, true, false]);
});

test('generations are added one by one', async () => {
  await show('app_family_tree');
  await press('Add a generation');
  await press('Add a generation');
  expect(screen.getByText('Generation 5')).toBeTruthy();
  expect(events()).toEqual(['family.add', 'family.add']);
});

// Midnight and noon are both written as 12, and only the suffix tells them apart.
test.each([
  ['00:05:09', '12:05:09', ' AM'],
  ['12:30:00', '12:30:00', ' PM'],
  ['13:00:00', '01:00:00', ' PM'],
])('%s on a twelve-hour clock', (time, digits, suffix) => {
  // A date and time without a zone is read as local time, so the hours match the row wherever the
  // test runs.
  expect(clockText(new Date(`2026-12-17T${time}`), false)).toEqual({ digits, suffix });
  expect(clockText(new Date(`2026-12-17T${time}`), true)).toEqual({ digits: time, suffix: '' });
});
