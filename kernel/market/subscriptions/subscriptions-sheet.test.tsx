/*
 * Checks that a guest who presses the button of the empty subscriptions sheet gets the 'auth'
 * sheet opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { currentChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import { pass, renderInApp } from '@/testing/render-in-app';
import { MySubscriptionsSheet } from './subscriptions-sheet';

test('a guest, who has no subscriptions, is led to the sign-in', async () => {
  await renderInApp(<MySubscriptionsSheet visible onClose={() => {}} />);
  // The button is looked up only after this pause, once the list has had time to settle into its
  // empty state.
  await pass(500);
  await fireEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  await pass(500);
  expect(currentChromeSheet()).toBe('auth');
});
