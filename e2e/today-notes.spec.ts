/*
 * Drives the notes room of /today in a browser and compares what the page shows with what the
 * backend's workspace holds. Tests put notes or refused requests in place through backend.steer,
 * act as a person would, and read the result with listWorkspace. Where a note travels to the
 * backend in its own time, that read is polled. The last group runs with the account 'ana', while
 * the first test starts as a guest and signs in on its way.
 */
import type { Page } from '@playwright/test';
import {
  expect,
  expectAccessible,
  listWorkspace,
  pressEscape,
  pressUntil,
  test,
} from './fixtures.ts';

const PATH = '/v1/workspace/notes';

/**
 * The exact match matters: by default Playwright takes a name as a case-insensitive substring, so
 * 'Sign in' would also find 'Daily check-in: +10 credits, Sign in to check in'.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Matches by contained text, so a full title finds one note while 'of the garden' finds all the
 * rows that share these words.
 */
const note = (page: Page, title: string) => page.getByRole('button').filter({ hasText: title });
const reading = (page: Page) => page.getByRole('dialog', { name: 'Plan the month' });

async function write(page: Page, words: string): Promise<void> {
  await page.getByRole('button', { name: /^What’s on your mind\?/ }).click();
  const sheet = page.getByRole('dialog', { name: 'New note' });
  await sheet.getByRole('textbox', { name: 'What’s on your mind?' }).fill(words);
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(sheet).toBeHidden();
}

const row = (id: string, text: string) => {
  const createdAt = '2026-12-01T10:00:00.000Z';
  return { id, title: text, text, source: 'today', kind: 'ideas', createdAt };
};

test('a guest’s note follows into the account, once, and stays there', async ({
  page,
  backend,
}) => {
  await page.goto('/today');
  await expect(note(page, 'A podcast idea')).toBeVisible();
  await write(page, 'Buy oat milk');
  await expect(note(page, 'Buy oat milk')).toBeVisible();

  await page.getByRole('button', { name: /^Guest, / }).click();
  await button(page, 'Sign in').click();
  const sheet = page.getByRole('dialog', { name: 'Sign in to Orvanta' });
  await sheet.getByLabel('Email / Username').fill('ana');
  await sheet.getByLabel('Password', { exact: true }).fill('ana-demo');
  await page.keyboard.press('Enter');
  await expect(sheet).toBeHidden();
  // The closed sheet does not prove that the note was sent, hence the poll. The whole list is
  // compared: a second 'Buy oat milk', or the guest's 'A podcast idea', would not match.
  await expect.poll(() => listWorkspace(backend.url, 'notes')).toEqual(['Buy oat milk']);
  await page.goto('/today');
  await expect(note(page, 'Buy oat milk')).toBeVisible();
  await expect(note(page, 'A podcast idea')).toBeHidden();

  await page.getByRole('button', { name: /^Ana, / }).click();
  await button(page, 'Sign out').click();
  const question = page.getByRole('dialog', { name: 'Sign out' });
  await question.getByRole('button', { name: 'Sign out' }).click();
  await page.goto('/today');
  await expect(note(page, 'A podcast idea')).toBeVisible();
  await expect(note(page, 'Buy oat milk')).toBeHidden();
});

test('two notes that are saved in two tabs at the same moment are both there', async ({
  page,
  context,
}) => {
  // A page of the same context shares cookies and local storage with the first, as two tabs of one
  // browser do.
  const other = await context.newPage();
  const tabs = [page, other];
  for (const [at, tab] of tabs.entries()) {
    await tab.goto('/today');
    await tab.getByRole('button', { name: /^What’s on your mind\?/ }).click();
    await tab.getByRole('dialog').getByRole('textbox').last().fill(`Thought ${at}`);
  }
  // Both drafts are ready by now, and the clicks start together. Clicked in turn, the second save
  // could begin after the first had finished, and no clash would be tested.
  await Promise.all(tabs.map((tab) => button(tab, 'Save').last().click()));
  // No reload comes first, so each tab must also take in the note that the other one saved.
  for (const tab of tabs) {
    await expect(note(tab, 'Thought 0')).toBeVisible();
    await expect(note(tab, 'Thought 1')).toBeVisible();
  }
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('a note that did not reach the workspace follows by itself', async ({
    page,
    backend,
    errors,
  }) => {
    // One POST is to be refused. Nothing lifts this later, yet the note is expected to arrive, so
    // a further attempt has to get through.
    await backend.steer({ requests: { refuse: [{ path: PATH, method: 'post', status: 503 }] } });
    await page.goto('/today');
    await write(page, 'Call Jonas');
    await expect(page.getByText('Saved on this device only')).toBeVisible();
    expect(await listWorkspace(backend.url, 'notes')).toEqual([]);
    await expect.poll(() => listWorkspace(backend.url, 'notes')).toEqual(['Call Jonas']);
    // Taking the entries out with splice checks that exactly one error was collected and leaves
    // the list empty.
    expect(errors.splice(0)).toEqual([expect.stringContaining('503')]);
  });

  test('a note is changed, then deleted, here and in the account', async ({ page, backend }) => {
    await backend.steer({ workspace: { notes: [row('wn_1', 'Plan the week')] } });
    await page.goto('/today');
    await note(page, 'Plan the week').click();
    await expectAccessible(page);
    await button(page, 'Edit note').click();
    const sheet = page.getByRole('dialog', { name: 'Edit note' });
    const title = sheet.getByRole('textbox', { name: 'Title' });
    // The steered row has a title equal to its text, 'Plan the week', and the field is still
    // expected to start empty.
    await expect(title).toHaveValue('');
    await title.fill('Plan the month');
    await sheet.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('Note updated')).toBeVisible();
    await expect.poll(() => listWorkspace(backend.url, 'notes')).toEqual(['Plan the month']);
    await page.reload();

    await note(page, 'Plan the month').click();
    // A locator is resolved when it is used, so this one can be made before the dialog exists and
    // serves both openings, the cancelled and the confirmed.
    const question = page.getByRole('dialog', { name: 'Delete this note?' });
    await button(page, 'Delete note').click();
    await expect(question).toBeVisible();
    await expectAccessible(page);
    await question.getByRole('button', { name: 'Cancel' }).click();
    await expect(reading(page)).toBeVisible();
    await button(page, 'Delete note').click();
    await question.getByRole('button', { name: 'Delete', exact: true }).click();
    await expect(page.getByText('Note deleted')).toBeVisible();
    await expect(reading(page)).toBeHidden();
    await expect(note(page, 'Plan the month')).toBeHidden();
    await expect.poll(() => listWorkspace(backend.url, 'notes')).toEqual([]);
    await page.reload();
    await expect(button(page, 'Write a note')).toBeVisible();
    await expectAccessible(page);
  });

  test('a thought half written waits while one looks elsewhere, and is nobody else’s', async ({
    page,
  }) => {
    await page.goto('/today');
    const field = page.getByRole('textbox', { name: 'What’s on your mind?' });
    await page.getByRole('button', { name: /^What’s on your mind\?/ }).click();
    await field.fill('Half a thought');
    await page.keyboard.press('Escape');
    await expect(field).toBeHidden();
    await page.getByRole('tab', { name: /^To-dos/ }).click();
    await page.getByRole('tab', { name: /^Notes/ }).click();
    // The field is hidden by now, so this text is the kept draft as the room shows it.
    await expect(page.getByText('Half a thought')).toBeVisible();

    await page.getByRole('button', { name: /^Ana, / }).click();
    await button(page, 'Sign out').click();
    const question = page.getByRole('dialog', { name: 'Sign out' });
    await question.getByRole('button', { name: 'Sign out' }).click();
    // Waits for the guest first: a check that something is hidden can pass at once while the page
    // is still changing.
    await expect(page.getByRole('button', { name: /^Guest, / })).toBeVisible();
    await expect(page.getByText('Half a thought')).toBeHidden();
  });

  test('what one was changing when the sign-in expired is there after the next', async ({
    page,
    context,
    backend,
    errors,
  }) => {
    await backend.steer({ workspace: { notes: [row('wn_1', 'Plan the week')] } });
    await page.goto('/today');
    await note(page, 'Plan the week').click();
    await button(page, 'Edit note').click();
    const title = page.getByRole('dialog', { name: 'Edit note' }).getByLabel('Title');
    await title.fill('Plan the month');
    // Five refusals: one for the notes, one for the tasks and three for the refresh. With 401 on
    // the reads and on the refresh, the app cannot renew the sign-in and has to drop it.
    const refuse = [PATH, '/v1/workspace/tasks', ...Array(3).fill('/api/v1/auth/refresh')];
    await backend.steer({ requests: { refuse: refuse.map((path) => ({ path, status: 401 })) } });
    // Back in the network, the app reads the notes anew.
    await context.setOffline(true);
    await context.setOffline(false);
    await expect(title).toBeHidden();
    // Lifted after the editor has closed. Lifted sooner, a refresh could succeed and the sign-in
    // would not expire.
    await backend.steer({ requests: { refuse: [] } });

    await button(page, 'Daily check-in: +10 credits, Sign in to check in').click();
    await page.getByLabel('Email / Username').fill('ana');
    await page.getByLabel('Password', { exact: true }).fill('ana-demo');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('dialog', { name: 'Daily check-in' })).toBeVisible();
    await pressEscape(page);
    await expect(title).toHaveValue('Plan the month');
    await button(page, 'Save').last().click();
    await expect.poll(() => listWorkspace(backend.url, 'notes')).toEqual(['Plan the month']);
    // Empties the list unread, so the number of 401 errors is left open here.
    errors.length = 0;
  });

  test('among many notes one is found', async ({ page, backend }) => {
    const notes = Array.from({ length: 12 }, (_, at) =>
      row(`wn_${at}`, `Note ${at} of the garden`),
    );
    await backend.steer({ workspace: { notes } });
    await page.goto('/today');
    const rows = note(page, 'of the garden');
    await expect(rows).toHaveCount(10);
    await button(page, 'Show 2 more').click();
    await expect(rows).toHaveCount(12);
    await button(page, 'Collapse').click();
    await expect(rows).toHaveCount(10);

    const search = page.getByRole('searchbox', { name: 'Search your notes' });
    // Must find 'Note 11 of the garden' alone: case, the doubled space and the order of the words
    // may not matter, and 'Note 1 of the garden' lacks the 11.
    await search.fill('GARDEN  11');
    await expect(rows).toHaveCount(1);
    await search.fill('zebra');
    await expect(button(page, 'Search everywhere for “zebra”')).toBeVisible();
    await button(page, 'Clear search').last().click();
    await expect(rows).toHaveCount(10);
  });

  test('a workspace that does not answer is told of, and asked again', async ({
    page,
    backend,
    errors,
  }) => {
    const down = { path: PATH, status: 404 };
    // Nine equal refusals cover repeated reads of the notes; the steer after the error message
    // removes those still left.
    await backend.steer({
      workspace: { notes: [row('wn_1', 'Plan the week')] },
      requests: { refuse: Array.from({ length: 9 }, () => down) },
    });
    await page.goto('/today');
    await expect(page.getByText('Couldn’t load your day')).toBeVisible();
    await backend.steer({ requests: { refuse: [] } });
    // The inner check gives up after one second, so a press without effect does not cost the full
    // default timeout.
    await pressUntil(page.getByRole('button', { name: 'Try again' }), () =>
      expect(note(page, 'Plan the week')).toBeVisible({ timeout: 1_000 }),
    );
    errors.splice(0);
  });
});
