/*
 * Checks that questions put to the assistant, to Home and to the studio turn up as notes, and that
 * a question is left out where saving was declined. Each test asks first, waits for the answer or
 * the task to show, and then looks for the note on Today or in the workspace kept by the backend.
 */
import type { Page } from '@playwright/test';
import { expect, listWorkspace, pressEscape, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** The notes that say this, by what opens them. */
const notes = (page: Page, text: string) => page.getByRole('button', { name: new RegExp(text) });

/**
 * Returns once an answer is visible. The last one is looked at because earlier answers may stand
 * above it.
 */
async function ask(page: Page, field: string, text: string) {
  await page.getByRole('textbox', { name: field }).fill(text);
  await button(page, 'Send').click();
  await expect(page.getByText(/^In short/).last()).toBeVisible();
}

test.use({ account: 'ana' });

test('what the assistant was asked is noted, with its answer', async ({ page, backend }) => {
  await page.goto('/assistant');
  await ask(page, 'Message to the assistant', 'Ferry to Bergen?');
  await expect.poll(() => listWorkspace(backend.url, 'notes')).toEqual(['Ferry to Bergen?']);
  await page.goto('/today');
  await expect(notes(page, 'Ferry to Bergen')).toHaveCount(1);
  await button(page, 'View').click();
  await expect(page.getByRole('dialog').getByText(/^In short.*Bergen/)).toBeVisible();
});

test('what Home was asked is noted once, and not at all where that is unwanted', async ({
  page,
}) => {
  await page.goto('/');
  await ask(page, 'AI Super Engine', 'Tell me about the sea');
  await pressEscape(page);
  await page.getByRole('textbox', { name: 'AI Super Engine' }).fill('Tell me about the moon');
  // The choice has to be made before Send, as it concerns the question about to go out.
  await page.getByRole('checkbox', { name: 'Save note' }).click();
  await button(page, 'Send').click();
  await expect(page.getByText(/^In short.*moon/)).toBeVisible();
  await pressEscape(page);
  await page.getByRole('tab', { name: 'Today' }).click();
  // The note about the sea is awaited first. It proves that the list has loaded, so the zero for
  // the moon can't come from a list still empty.
  await expect(notes(page, 'about the sea')).toHaveCount(1);
  await expect(notes(page, 'about the moon')).toHaveCount(0);
});

test('what the studio was asked for is noted', async ({ page }) => {
  await page.goto('/create?category=visual');
  await page.getByRole('textbox').first().fill('A red fox in snow');
  await button(page, 'Create image').click();
  await expect(page.getByRole('dialog', { name: 'Task details' })).toBeVisible();
  await pressEscape(page);
  await page.getByRole('tab', { name: 'Today' }).click();
  await expect(notes(page, 'red fox in snow')).toHaveCount(1);
});
