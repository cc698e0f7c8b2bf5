/*
 * Drives the Appearance & Theme dialog through roles and accessible names. The dialog is reached
 * by its button on the home page or directly at /appearance. `button` searches only inside
 * `panel`, while `tabBar` reads the navigation from the whole page, where the effect of a choice
 * shows. A new `goto` between choosing and checking makes the page start again, so a choice has to
 * have been stored to pass.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const panel = (page: Page) => page.getByRole('dialog', { name: 'Appearance & Theme' });
const button = (page: Page, name: string) => panel(page).getByRole('button', { name, exact: true });
const tabBar = (page: Page) => page.getByRole('navigation');

test('the tab bar takes the look and the order that are chosen, and keeps them', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Appearance & Theme' }).click();
  await panel(page).getByRole('tab', { name: 'Cyber Pink' }).click();
  await expect(page.getByText('Theme Accent Color: Cyber Pink').first()).toBeVisible();
  await panel(page).getByRole('tab', { name: 'Dock', exact: true }).click();

  // Wonder holds position 4 and Create position 3, so the move that would swap them is disabled.
  // Both orders expected below end in Wonder.
  await expect(button(page, 'Move Down, Create, to position 4')).toBeDisabled();
  await button(page, 'Move Up, Today, to position 1').click();
  await expect(tabBar(page)).toHaveText('TodayHomeCreateWonder');
  await page.goto('/appearance');
  await expect(tabBar(page)).toHaveText('TodayHomeCreateWonder');
  for (const name of ['Cyber Pink', 'Dock']) {
    const chosen = panel(page).getByRole('tab', { name, exact: true });
    await expect(chosen).toHaveAttribute('aria-selected', 'true');
  }

  // The question has a button with the same name as the one that opens it, so the second press is
  // scoped to `question`.
  await button(page, 'Reset Tab Order').click();
  const question = page.getByRole('dialog', { name: 'Reset Tab Order' });
  await expect(question).toContainText('the arrangement you made is not kept');
  await question.getByRole('button', { name: 'Reset Tab Order' }).click();
  await expect(panel(page).getByText('Already in the default order')).toBeVisible();
  await expect(tabBar(page)).toHaveText('HomeTodayCreateWonder');
});

test('the panel leads to an app, to a screen, and to sheets that lead back to it', async ({
  page,
}) => {
  await page.goto('/appearance');
  await expect(button(page, 'Night Sky Log')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Favorites').click();
  const favorites = page.getByRole('dialog', { name: 'Favorites' });
  await favorites.getByRole('button', { name: 'Back', exact: true }).click();

  await panel(page)
    .getByRole('button', { name: /^Today Timeline/ })
    .click();
  await expect(page).toHaveURL(/\/today$/);
  await expect(panel(page)).toBeHidden();

  await page.goto('/appearance');
  await button(page, 'Night Sky Log').click();
  await expect(page).toHaveURL(/\/run\//);
  await expect(panel(page)).toBeHidden();
});

test('the button of the assistant goes where it is switched off', async ({ page }) => {
  const floating = page.getByRole('button', { name: 'AI Assistant', exact: true });
  await page.goto('/');
  await expect(floating).toBeVisible();
  await page.getByRole('button', { name: 'Appearance & Theme' }).click();
  await panel(page)
    .getByRole('switch', { name: /^Floating Star FAB/ })
    .click();
  await button(page, 'AI Assistant').click();
  const assistant = page.getByRole('dialog', { name: 'AI Assistant' });
  await assistant.getByRole('tab', { name: 'More' }).click();
  await expect(assistant.getByRole('switch').first()).not.toBeChecked();
  await page.goto('/');
  await expect(tabBar(page)).toBeVisible();
  // `toBeHidden` also passes while nothing has been drawn yet. Waiting for the tab bar and a quiet
  // network gives the floating button time to appear if it were still switched on.
  await page.waitForLoadState('networkidle');
  await expect(floating).toBeHidden();
});
