/*
 * Tests the chat about a single note, which is opened from the page that lists the notes. Each
 * test gives the backend one known note, opens its chat, asks, and then checks that nothing is
 * doubled: neither the saved reply nor the question, after a second tap, a reload or a second tab.
 * A question costs two requests, one that rewords it and one that is answered, and the numbers
 * used below follow from that. The workspace has to be steered before the page is opened.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, listWorkspace, pressEscape, test } from './fixtures.ts';

test.use({ account: 'ana' });

const NOTE = {
  id: 'wn_1',
  title: 'Norway',
  text: 'Two weeks in Norway, by train',
  source: 'today',
  createdAt: '2026-01-05T10:00:00.000Z',
};

/** The head of the room has a button of that name too. */
async function openChat(page: Page) {
  // The note has to be drawn first. Before that, the last button of this name could be the one in
  // the head of the room.
  await expect(page.getByRole('button', { name: new RegExp(NOTE.text) })).toBeVisible();
  await page.getByRole('button', { name: 'Ask AI', exact: true }).last().click();
}

test('a reply about a note is kept as one note, however often it is asked for', async ({
  page,
  backend,
}) => {
  await backend.steer({ workspace: { notes: [NOTE], tasks: [] } });
  await page.goto('/today');
  await openChat(page);
  const chat = page.getByRole('dialog', { name: 'Chat about this note' });
  await expect(chat.getByText(NOTE.text)).toBeVisible();
  await chat.getByRole('checkbox', { name: 'Save replies as notes' }).click();
  await chat.getByRole('textbox').fill('What should I pack?');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText(/^In short.*pack/)).toBeVisible();
  await expectAccessible(page);

  // Fits the label both before and after saving, so the same locator can be pressed again.
  const save = chat.getByRole('button', { name: /^Saved? to notes$/ });
  await save.click();
  await expect(chat.getByText('Saved to notes')).toBeVisible();
  // Two taps within a moment count as one.
  await expect(async () => {
    // A tap that comes too soon after the first is swallowed without a notice, so the tap is
    // repeated until one is answered.
    await save.click();
    await expect(page.getByText('Already in your notes')).toBeVisible({ timeout: 500 });
  }).toPass();
  await pressEscape(page);
  await expect(page.getByRole('button', { name: /In short/ })).toHaveCount(1);

  await page.reload();
  await expect(page.getByRole('button', { name: /In short/ })).toHaveCount(1);
  // Two: the note given at the start and the one saved reply. The backend is asked directly, as
  // the page could hide a double.
  expect(await listWorkspace(backend.url, 'notes')).toHaveLength(2);
});

test('a chat goes on where it was, and a question without an answer can be asked again', async ({
  page,
  backend,
  errors,
}) => {
  await backend.steer({ workspace: { notes: [NOTE], tasks: [] } });
  await page.goto('/today');
  await openChat(page);
  const chat = page.getByRole('dialog', { name: 'Chat about this note' });
  const refusal = { path: '/v1/chat/completions', status: 429 };
  // The question is reworded first.
  await backend.steer({ requests: { refuse: [refusal, refusal] } });
  await chat.getByRole('textbox').fill('Which month?');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText(/Too many questions/).last()).toBeVisible();
  // The question has no answer yet and must outlive the reload, together with the offer to try
  // again.
  await page.reload();
  await openChat(page);
  await chat.getByRole('button', { name: 'Try again' }).click();
  await expect(chat.getByText(/^In short.*month/)).toBeVisible();
  errors.length = 0;
});

test('a question about a note is asked once, in however many tabs', async ({
  page,
  context,
  backend,
}) => {
  // The pause between the pieces of an answer keeps it running long enough to be watched in the
  // other tab and then stopped.
  await backend.steer({ workspace: { notes: [NOTE], tasks: [] }, chat: { pieceMs: 400 } });
  const other = await context.newPage();
  // map returns a plain array; the cast makes it a pair, so that both names are known to be
  // locators.
  const [chat, there] = [page, other].map((tab) =>
    tab.getByRole('dialog', { name: 'Chat about this note' }),
  ) as [Locator, Locator];
  for (const tab of [page, other]) {
    await tab.goto('/today');
    await openChat(tab);
  }
  await chat
    .getByRole('textbox')
    .fill('Which is the best month for a trip to the north of Norway?');
  await chat.getByRole('button', { name: 'Send' }).click();
  // Asked in one tab, the question shows up in the other without a reload.
  await expect(there.getByText(/^Which is/)).toBeVisible();
  const again = there.getByRole('button', { name: 'Try again' });
  await expect(chat.getByText(/^In short/)).toBeVisible();
  // While the answer is still running in the first tab, the second must not offer to ask again. It
  // may do so once the answer is stopped.
  await expect(again).toBeHidden();
  await chat.getByRole('button', { name: 'Stop' }).last().click();
  await expect(again).toBeVisible();

  // Counted after the stop, so that what was sent until then does not matter. Both tabs then ask
  // again: two more requests mean that one of them asked, four would mean that both did.
  const { length: before } = await backend.received('/v1/chat/completions');
  await chat.getByRole('button', { name: 'Try again' }).click();
  await again.click();
  await expect(there.getByText(/^In short.*Norway\?/)).toBeVisible();
  // Waits for the answer to end, so that a request sent late would still be in the count.
  await expect(there.getByRole('button', { name: 'Stop' })).toHaveCount(0);
  // The question, and before it the one that puts it better.
  expect(await backend.received('/v1/chat/completions')).toHaveLength(before + 2);
});
