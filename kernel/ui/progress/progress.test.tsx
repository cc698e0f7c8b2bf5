/*
 * Checks the numbers behind the progress pieces as plain functions, and the step row by rendering
 * it and looking at its buttons.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppStepRow } from './app-step-row';
import { readPercent } from './percent';
import { skeletonRows } from './skeleton-block';

// Input, drawn value, spoken text. 99.6 shows why the two results differ: the bar stops just short
// while the text rounds up.
test.each([
  [42.5, 42.5, '43%'],
  [99.6, 99.6, '100%'],
  [150, 100, '100%'],
  [-5, 0, '0%'],
  [Number.NaN, 0, '0%'],
  [undefined, 0, '0%'],
])('%s percent is drawn as %s and read as %s', (percent, exact, text) => {
  expect(readPercent(percent)).toMatchObject({ exact, text });
});

// 2.5 rounds up to 3, 9 is cut to 6, and both 0 and NaN fall back to one row.
test.each([
  [2.5, 3],
  [0, 1],
  [9, 6],
  [Number.NaN, 1],
])('%s placeholder rows are %s', (rows, count) => {
  expect(skeletonRows(rows)).toHaveLength(count);
});

/**
 * One `onStep` mock serves all the step tests. The table below only renders and never presses, so
 * the last test can expect an exact list of calls.
 */
const step = {
  onStep: jest.fn(),
  prevLabel: 'Back',
  nextLabel: 'Next',
  position: '{index} of {total}',
};

// `onMore` and its label are given in each case, so `more` alone decides whether loading is
// offered.
test.each([
  ['first of three', { index: 0, total: 3 }, ['Next']],
  ['in the middle', { index: 1, total: 3 }, ['Back', 'Next']],
  ['last, with more to load', { index: 2, total: 3, more: 12 }, ['Back', 'Load 12']],
  ['last of all', { index: 2, total: 3, more: 0 }, ['Back']],
  ['alone, with more to load', { index: 0, total: 1, more: 4 }, ['Load 4']],
  ['alone', { index: 0, total: 1 }, []],
  ['nowhere', { index: -1, total: 3 }, []],
])('steps %s', async (_, place, labels) => {
  await render(<AppStepRow {...step} {...place} onMore={() => {}} moreLabel="Load {count}" />);
  const shown = screen.queryAllByRole('button').map((cell) => cell.props.accessibilityLabel);
  expect(shown).toEqual(labels);
});

// Index 2 of 3 has no next item, so the end cell calls `onMore`; only "Back" may reach `onStep`,
// with -1.
test('the last step on loads more instead of stepping', async () => {
  const onMore = jest.fn();
  await render(
    <AppStepRow {...step} index={2} total={3} more={12} onMore={onMore} moreLabel="Load {count}" />,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Load 12' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onMore).toHaveBeenCalledTimes(1);
  expect(step.onStep.mock.calls).toEqual([[-1]]);
});
