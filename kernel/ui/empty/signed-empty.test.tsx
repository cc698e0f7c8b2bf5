import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { LocaleContext } from '@/kernel/signals/kernel-contexts';
import { SignedEmpty } from './signed-empty';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LocaleContext.Provider value={{ locale: 'en', localeChoice: 'en' }}>
    {children}
  </LocaleContext.Provider>
);

const button = (name: string) => screen.getByRole('button', { name });

test('a retry is busy until its answer is in, whatever the answer', async () => {
  let fail = () => {};
  const onRetry = jest.fn(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error('down'));
      }),
  );
  await render(<SignedEmpty onRetry={onRetry} />, { wrapper });
  const label = button('Try again');
  await fireEvent.press(label);
  expect(button('Trying again…')).toBeBusy();
  await fireEvent.press(button('Trying again…'));
  expect(onRetry).toHaveBeenCalledTimes(1);
  await act(async () => fail());
  expect(button('Try again')).toBeEnabled();
});

test('our own words and the way on show unless the owner says otherwise', async () => {
  const { rerender } = await render(<SignedEmpty onAction={() => {}} altLabel="Elsewhere" />, {
    wrapper,
  });
  expect(screen.getByText('Quiet for now')).toBeTruthy();
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await rerender(<SignedEmpty title="" actionLabel="" onAction={() => {}} />);
  expect(screen.queryByText('Quiet for now')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});
