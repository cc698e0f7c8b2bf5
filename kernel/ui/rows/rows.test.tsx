/*
 * Renders the rows and presses them by role and name, to check what counts as a button and which
 * callback a press reaches.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppActionRow } from './app-action-row';
import { AppMediaRow } from './app-media-row';
import { AppRow } from './app-row';

// Pressing "Edit" must leave `open` at zero calls, which holds only while the actions stand
// outside the pressable area.
test('a row that opens something keeps its own buttons apart', async () => {
  const open = jest.fn();
  const edit = jest.fn();
  const actions = <AppActionRow actions={[{ name: 'note', label: 'Edit', onPress: edit }]} />;
  await render(<AppRow title="Draft" subtitle="Today" onPress={open} actions={actions} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  expect([edit.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);
  await fireEvent.press(screen.getByRole('button', { name: 'Draft Today' }));
  expect(open).toHaveBeenCalledTimes(1);
});

// Both rows hand `onPress` to `CardPress` unchanged, so the second press has to be dropped there
// or deeper, not in the rows.
test.each([
  ['row', AppRow],
  ['media row', AppMediaRow],
])('a hasty double tap opens what a %s leads to once', async (_, Row) => {
  const open = jest.fn();
  await render(<Row title="Draft" onPress={open} />);
  const row = screen.getByRole('button', { name: 'Draft' });
  await fireEvent.press(row);
  await fireEvent.press(row);
  expect(open).toHaveBeenCalledTimes(1);
});

test('a row without an action is no button', async () => {
  await render(<AppRow title="Storage" />);
  expect(screen.queryByRole('button')).toBeNull();
});
