/*
 * Follows one app through two improvements and back to its original, watching the credits and the
 * app in its frame. The steps build on each other: each improvement starts from the open assistant
 * and ends with it closed.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

test.use({ account: 'ana' });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function improve(page: Page, wish: string) {
  await page.getByLabel('What should it do better?').fill(wish);
  await button(page, 'Improve for 10 credits').click();
  // `last` takes the newest message, as a second round may find the first one's still there.
  await expect(page.getByText('10 credits used').last()).toBeVisible();
  await button(page, 'Close').last().click();
}

test('the owner of an app has it improved, pays for it, and can have the old one back', async ({
  page,
}) => {
  // Set before the page loads, because the countdowns hang on it: from 23 December it is 9 days to
  // New Year and 45 to 6 February.
  await page.clock.install({ time: new Date('2026-12-23T08:00:00') });
  await page.goto('/run/daraz_trip?refine=1');
  await expect(page.getByText('1,280 credits', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await improve(page, 'add a holiday countdown');
  const app = page.frameLocator('iframe');
  const picker = app.getByRole('combobox', { name: 'Holiday countdown' });
  await picker.selectOption('Spring Festival');
  await expect(app.getByText('45 days')).toBeVisible();

  await button(page, 'Ask the assistant').click();
  // The 1,280 credits from the start, less 10 for one improvement.
  await expect(page.getByText('1,270 credits', { exact: true })).toBeVisible();
  await expect(
    page.getByText('I’ve just improved this app: add a holiday countdown'),
  ).toBeVisible();
  await improve(page, 'add a holiday countdown');
  // The earlier choice is gone, which shows that the app was loaded anew.
  await expect(picker).toHaveValue('national');
  await picker.selectOption('New Year');
  await expect(app.getByText('9 days')).toBeVisible();

  await button(page, 'Ask the assistant').click();
  await button(page, 'Back to the original app').click();
  await expect(page.getByText('The app is back to the original').last()).toBeVisible();
  await button(page, 'Close').last().click();
  // Makes sure that the app is there again, as an empty frame would also have no picker.
  await expect(app.getByRole('heading').first()).toBeVisible();
  await expect(picker).toHaveCount(0);
});
