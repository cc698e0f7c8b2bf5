/*
 * Presses three looks one after the other and checks that only the first and the last are named in
 * a toast.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { toastQueue } from '@/kernel/ui/toast/toast-queue';
import { pass, renderInApp } from '@/testing/render-in-app';
import { LookChoice } from './look-choice';

// All three toasts are about the same title, so Pink, chosen while Teal is still showing, gives
// way to Sky. The wait lets the last one come up before the list is compared.
test('who tries one look after the other is not told of those in between', async () => {
  const told: string[] = [];
  const leave = toastQueue.subscribe((toast) => toast && told.push(toast.message));
  const options = ['Teal', 'Pink', 'Sky'].map((label) => ({ id: label, label }));
  await renderInApp(<LookChoice title="Accent" options={options} value="" onChange={() => {}} />);
  for (const { label } of options) await fireEvent.press(screen.getByRole('tab', { name: label }));
  await pass(5000);
  leave();
  expect(told).toEqual(['Accent: Teal', 'Accent: Sky']);
});
