/*
 * Checks the feed of running apps: an app demonstrates itself until the person takes over, and a
 * swipe or a link brings up another. The locators reach into the frame for the app's content,
 * while the button for taking over belongs to the page around it. What the demonstration entered
 * must not turn up when the app is opened for real.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const app = (page: Page) => page.frameLocator('iframe');
const task = (page: Page, title: string) => app(page).getByText(title, { exact: true });
const takeOver = (page: Page) => page.getByRole('button', { name: 'Tap to try it yourself' });

test('an app shows itself until it is touched, and opens without what was shown', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Reels' }).first().click();
  await expect(page.getByTestId('ghost-pointer')).toHaveCSS('opacity', '1');
  await expect(task(page, 'Water the plants')).toBeVisible();

  await takeOver(page).click();
  await expect(takeOver(page)).toBeHidden();
  await app(page).getByPlaceholder('Add a task').fill('My own');
  await app(page).getByRole('button', { name: 'Add', exact: true }).click();
  // Longer than a whole round.
  await page.waitForTimeout(6000);
  // Had the demonstration gone on or begun again, the app could have been reset and this task
  // lost.
  await expect(task(page, 'My own')).toBeVisible();

  await page.getByRole('button', { name: 'Open app' }).first().click();
  await expect(page).toHaveURL(/\/run\/app_tasks/);
  await expect(app(page).getByRole('heading', { name: 'Tasks' })).toBeVisible();
  await expect(task(page, 'Call a friend')).toBeVisible();
  // Water the plants came from the demonstration, while Call a friend belongs to the app's own
  // start, so only the latter may be here.
  await expect(task(page, 'Water the plants')).toHaveCount(0);
});

test('a swipe goes on to the next app, and a link begins with one', async ({ page }) => {
  await page.goto('/reels');
  await expect(task(page, 'Call a friend')).toBeVisible();
  // The wheel turns wherever the mouse is, so it is first moved over the app.
  await takeOver(page).hover();
  await page.mouse.wheel(0, 500);
  await expect(app(page).getByText('2000 ml')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(1);

  await page.goto('/reels?id=app_chem_calc');
  await expect(app(page).getByText('g/mol').first()).toBeVisible();
  // Counting starts at 0: index 1 is the app that one swipe from the beginning has reached above.
  await page.goto('/reels?index=1');
  await expect(app(page).getByText('2000 ml')).toBeVisible();
  await expectAccessible(page);
});
