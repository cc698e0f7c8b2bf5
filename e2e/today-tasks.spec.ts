/*
 * Takes the to-do room of /today from a guest's first entry to the signed-in account, through
 * ticking, reporting, clearing, editing and handing over to the assistant. Results are checked on
 * the page and mostly in the workspace too, where a finished to-do is listed with 'x ' before its
 * title. Refused requests are steered in to see that a tick or the list of agents recovers.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, listWorkspace, test } from './fixtures.ts';

const tick = (page: Page, title: string) =>
  page.getByRole('checkbox', { name: title, exact: true });
/**
 * More than one button can contain the title, and Playwright refuses to act on several matches,
 * hence first().
 */
const todo = (page: Page, title: string) =>
  page.getByRole('button').filter({ hasText: title }).first();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/**
 * Needs the to-do room open in English, and returns once the new checkbox is there, so calls can
 * follow one another.
 */
async function add(page: Page, title: string): Promise<void> {
  await button(page, 'New').click();
  // At a person's pace: two presses on one place at once are taken for a slip.
  await page.getByRole('textbox', { name: 'Title' }).pressSequentially(title, { delay: 30 });
  await button(page, 'Add to-do').click();
  await expect(tick(page, title)).toBeVisible();
}

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('what a guest wrote and ticked is in the account after signing in', async ({
    page,
    backend,
  }) => {
    await page.goto('/today?room=tasks');
    await expect(todo(page, '20 Minuten lesen')).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Neu').click();
    await page.getByRole('textbox', { name: 'Titel' }).fill('Bank anrufen');
    await tab(page, 'Dringend').click();
    // Searched within the due-date tabs, as a tab called 'Heute' elsewhere on the page would match
    // too.
    await page.getByRole('tablist', { name: 'Fällig' }).getByRole('tab', { name: 'Heute' }).click();
    await button(page, 'Aufgabe anlegen').click();
    await expect(page.getByRole('checkbox').first()).toHaveAccessibleName('Bank anrufen');
    // 'Arbeit' was not chosen in the form, so it has to come from a default.
    await expect(todo(page, 'Bank anrufen')).toHaveText(/Dringend.*Arbeit.*Heute/);
    await tick(page, 'Bank anrufen').click();
    await page.reload();
    await expect(tick(page, 'Bank anrufen')).toBeChecked();

    await page.goto('/auth');
    const sheet = page.getByRole('dialog');
    await sheet.getByRole('textbox').first().fill('ana');
    await sheet.locator('input[type=password]').fill('ana-demo');
    await sheet.locator('input[type=password]').press('Enter');
    // The 'x ' shows that the tick came along with the to-do. The list has no '20 Minuten lesen',
    // so the guest's sample must stay behind.
    await expect.poll(() => listWorkspace(backend.url)).toEqual(['x Bank anrufen']);
    await page.goto('/today?room=tasks');
    await expect(tick(page, 'Bank anrufen')).toBeChecked();
    await expect(page.getByRole('checkbox')).toHaveCount(1);
  });
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('a tick that the platform misses stays, and follows', async ({ page, backend, errors }) => {
    const task = { id: 'wt_1', title: 'Call the bank', text: 'Ask about the card', done: false };
    await backend.steer({ workspace: { tasks: [task] } });
    await page.goto('/today?room=tasks');
    // Aims at the tick of this one to-do, by its id in the path; loading the list is not touched.
    const refusal = { path: '/v1/workspace/tasks/wt_1/done', status: 503 };
    await backend.steer({ requests: { refuse: [refusal] } });
    await tick(page, 'Call the bank').click();
    await expect(page.getByText('Saved on this device for now')).toBeVisible();
    await page.reload();
    await expect(tick(page, 'Call the bank')).toBeChecked();
    await expect.poll(() => listWorkspace(backend.url)).toEqual(['x Call the bank']);
    errors.length = 0;
  });

  test('what is done becomes a report, and is cleared', async ({ page, backend }) => {
    await page.goto('/today?room=tasks');
    await add(page, 'Water the figs');
    await add(page, 'Call the bank');
    await tick(page, 'Water the figs').click();
    await tab(page, 'Done').click();
    await button(page, 'Write report').click();
    await expect(page.getByText('Your report is ready')).toBeVisible();
    // Read without a poll: when the page says the report is ready, the note must already be in the
    // workspace, and be the single one there.
    expect(await listWorkspace(backend.url, 'notes')).toEqual([
      expect.stringMatching(/^Done to-dos/),
    ]);
    await button(page, 'Clear completed').click();
    await expect(tick(page, 'Water the figs')).toBeHidden();
    await page.reload();
    await expect(tick(page, 'Call the bank')).toBeVisible();
    await expect(page.getByRole('checkbox')).toHaveCount(1);
    await expect.poll(() => listWorkspace(backend.url)).toEqual(['Call the bank']);
  });

  test('a to-do is changed, planned and handed to the assistant', async ({ page, backend }) => {
    await page.goto('/today?room=tasks');
    await add(page, 'Plan the trip');
    await todo(page, 'Plan the trip').click();
    // Stands for whichever dialog is open, so it serves the details, the edit form and the details
    // again.
    const sheet = page.getByRole('dialog');
    await button(page, 'Edit').click();
    await sheet.getByRole('textbox', { name: 'Title' }).fill('Plan the long trip');
    await button(page, 'Save').click();
    await expect(sheet.getByRole('heading', { name: 'Plan the long trip' })).toBeVisible();
    await button(page, 'Plan the steps').click();
    await expect(sheet.getByRole('checkbox')).toHaveCount(3);
    await expectAccessible(page);
    await button(page, 'Start now').click();
    const field = page.getByRole('dialog').getByRole('textbox').last();
    await expect(field).toHaveValue(/To-do: Plan the long trip/);
    await page.goto('/today?room=tasks');
    // Handing the to-do over has to change its state in the room as well.
    await expect(todo(page, 'Plan the long trip')).toContainText('Working');
    await expect.poll(() => listWorkspace(backend.url)).toEqual(['Plan the long trip']);
  });

  test('the agents at work come again after a failure', async ({ page, backend, errors }) => {
    const refusal = { path: '/api/v1/mobile/capabilities', status: 400 };
    // A single refusal, so the press on 'Try again' can get a real answer.
    await backend.steer({ requests: { refuse: [refusal] } });
    await page.goto('/today?room=tasks');
    await button(page, 'Try again').click();
    await expect(page.getByRole('button', { name: /^Research/ })).toContainText('40%');
    errors.length = 0;
  });
});
