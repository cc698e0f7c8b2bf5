/*
 * Checks that a pending question disappears when another account signs in.
 */
import { act } from '@testing-library/react-native';
import { renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { useAccountDanger } from './use-account-danger';

test('a question about one account is never answered for the next', async () => {
  const { result } = await renderHookInApp(() => useAccountDanger(null), { userId: 'ana' });
  await act(() => result.current.ask('delete'));
  expect(result.current.asked).toBe('delete');
  // Nothing dismisses the question here: it is hidden because the account stored with it no longer
  // matches the session.
  await act(() => void signInAs('ben'));
  expect(result.current.asked).toBeNull();
});
