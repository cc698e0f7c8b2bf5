/*
 * Checks where a press on a side card leads and which fields of a fetched row survive reading,
 * with the router and the server faked. The cards are rendered and pressed by their label, while
 * the loader is called directly with a forced refresh. An answer is registered before the render
 * or load that should meet it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RECOMMENDATIONS_BATCH_PATH } from '@/kernel/bff/recommendations/recommendation-batch';
import { currentAddress } from '@/testing/fake-router';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { HomeSideCards } from './home-side-cards';
import { loadSideItems } from './load-side-items';

/**
 * The name becomes a pattern, so a part of the label is enough. The address is read only after
 * time has passed for the press to take effect.
 */
async function press(name: string): Promise<string> {
  await act(() => fireEvent.press(screen.getByRole('button', { name: new RegExp(name) })));
  await pass(1000);
  return currentAddress();
}

test('a card opens the very app that it shows; a built-in one leads to a place that exists', async () => {
  await renderInApp(<HomeSideCards />);
  await pass(100);
  expect(await press('Sort today’s ideas')).toBe('/today?room=notes');
  expect(await press('Industry briefing')).toBe('/explore?channel=insights');

  const open = { appId: 'app_luzhanqi' };
  const chess = { id: 'insights-1', title: 'Flip Chess', meta: 'App', ...open, open };
  server.answer(RECOMMENDATIONS_BATCH_PATH, { data: { channels: { insights: [chess] } } });
  await renderInApp(<HomeSideCards />);
  await pass(100);
  expect(await press('Flip Chess')).toMatch(/^\/run\/app_luzhanqi\?/);
});

test('a piece keeps its author, by whom it may be hidden, and its kind', async () => {
  const piece = { id: 'cnt_1', title: 'A game for two', author: 'leo', kind: 'article' };
  server.answer(RECOMMENDATIONS_BATCH_PATH, { data: { channels: { insights: [piece] } } });
  const loading = loadSideItems(true);
  await pass(1000);
  // The row's `kind` comes back as `type`.
  expect(await loading).toEqual([
    { id: 'cnt_1', title: 'A game for two', author: 'leo', type: 'article' },
  ]);
});
