/*
 * Follows one question from a host page through stopping, retrying, reloading and finding it again
 * in the history, with the backend steered to be slow first and quick afterwards.
 */
import { expect, test } from './fixtures.ts';

test('a host’s page asks the assistant, which can be stopped, asked again and found again', async ({
  page,
  backend,
}) => {
  // Cut within lines, and slow enough to be stopped.
  await backend.steer({ chat: { chunkBytes: 7, pieceMs: 300 } });
  await page.goto('/gallery?family=workbench');
  await page.getByRole('button', { name: 'Ask about trains' }).click();
  const panel = page.getByRole('dialog', { name: 'Guide' });
  await expect(panel.getByText('Which train is the fastest?', { exact: true })).toHaveCount(1);
  await expect(panel.getByRole('textbox')).toHaveValue('');
  await expect(panel.getByText('In short', { exact: false })).toBeVisible();
  await panel.getByRole('button', { name: 'Stop' }).click();

  // The delay goes before Retry is pressed, so the second reply can run to its end.
  await backend.steer({ chat: { chunkBytes: 7, pieceMs: 0 } });
  await panel.getByRole('button', { name: 'Retry' }).click();
  // The reply repeats the question after "In short:", so this text matches only once the last
  // piece has arrived. The locator is evaluated anew at each use and still works after the reload.
  const answer = panel.getByText('In short: Which train is the fastest?');
  await expect(answer).toBeVisible();
  await expect(panel.getByRole('button', { name: 'Retry' })).toBeHidden();

  await page.reload();
  await page.getByRole('button', { name: 'Guide', exact: true }).click();
  await answer.click();
  await page.getByRole('button', { name: 'Continue in chat' }).click();
  await expect(panel.getByRole('textbox')).toBeFocused();
  await panel.getByRole('button', { name: 'Open conversation history' }).click();
  await panel.getByRole('button', { name: /Request · Which train/ }).click();
  await expect(panel.getByRole('button', { name: 'All conversations' })).toBeVisible();
  await panel.getByRole('tab', { name: 'Crew' }).click();
  await expect(panel.getByText('Curated carousel')).toBeVisible();

  // One request was stopped and one retried. Reloading and opening the history must add none.
  const asked = await backend.received('/v1/chat/completions');
  expect(asked).toHaveLength(2);
});
