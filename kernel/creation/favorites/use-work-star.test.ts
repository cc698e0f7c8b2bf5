/*
 * Presses the star through the rendered hook and reads the outcome from the last toast and from
 * the stored list.
 */
import { act } from '@testing-library/react-native';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { useWorkStar } from './use-work-star';
import { listFavoredWorkIds } from './work-favorites';

test('a star that was taken off comes back by Undo, but not for another account', async () => {
  const { result } = await renderHookInApp(useWorkStar, { userId: 'ana' });
  expect(await result.current.press('j1', false)).toBe(true);
  expect(lastToast()).toMatchObject({ message: 'Saved to favorites', type: 'success' });
  expect(await result.current.press('j1', true)).toBe(false);
  lastToast()?.action?.onPress();
  await settle();
  expect(lastToast()?.message).toBe('Back in its original spot');
  expect(await listFavoredWorkIds()).toEqual(['j1']);

  await result.current.press('j1', true);
  // This Undo is taken while ana is signed in and pressed after ben has come, so it must change
  // nothing. The empty list at the end is ben's own.
  const undo = lastToast()?.action;
  await act(async () => void signInAs('ben'));
  undo?.onPress();
  await settle();
  expect(await listFavoredWorkIds()).toEqual([]);
});
