/*
 * Follows useFavoritesTab through a sheet that is opened, switched by hand and opened again, using
 * the real chrome functions and no mocks.
 */
import { act } from '@testing-library/react-native';
import { closeChromeSheet, openFavorites } from '@/kernel/surfaces/chrome/chrome-sheets';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { useFavoritesTab } from './use-favorites-tab';

test('the sheet shows the tab that it is asked for, again and again, and keeps the one that was picked', async () => {
  openFavorites('recent');
  await settle();
  const { result } = await renderHookInApp(useFavoritesTab);
  const tab = () => result.current[0];
  expect(tab()).toBe('recent');
  await act(async () => result.current[1]('created'));
  // No tab is named here, so the one picked by hand has to stay.
  await act(async () => openFavorites());
  expect(tab()).toBe('created');
  await act(async () => openFavorites('recent'));
  expect(tab()).toBe('recent');
  await act(async () => closeChromeSheet());
});
