/*
 * Checks the retry button through a failing attempt, and which texts and buttons appear for given,
 * missing and empty props.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/render-in-app';
import { SignedEmpty } from './signed-empty';

const button = (name: string) => screen.getByRole('button', { name });

test('a retry is busy until its answer is in, whatever the answer', async () => {
  // Gets its real body only once `onRetry` has run, so the test must press before it calls `fail`.
  let fail = () => {};
  const onRetry = jest.fn(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error('down'));
      }),
  );
  await renderInApp(<SignedEmpty onRetry={onRetry} />);
  const label = button('Try again');
  await fireEvent.press(label);
  expect(button('Trying again…')).toBeBusy();
  await fireEvent.press(button('Trying again…'));
  // The second press met a busy button and started nothing.
  expect(onRetry).toHaveBeenCalledTimes(1);
  // `act` lets the rejection and the render after it finish before the next check.
  await act(async () => fail());
  expect(button('Try again')).toBeEnabled();
});

test('our own words and the way on show unless the owner says otherwise', async () => {
  const { rerender } = await renderInApp(<SignedEmpty onAction={() => {}} altLabel="Elsewhere" />);
  expect(screen.getByText('Quiet for now')).toBeTruthy();
  // "Elsewhere" has no `onAlt`, so only the action button is drawn.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  // Empty strings are not null, so they replace the common words and hide the button too.
  await rerender(<SignedEmpty title="" actionLabel="" onAction={() => {}} />);
  expect(screen.queryByText('Quiet for now')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});
