import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

const app = (page: Page) => page.frameLocator('iframe');

/** Leaves the app and opens it once more. */
async function comeBack(page: Page, address: string) {
  await page.goto('/explore');
  await page.goto(address);
}

test('water and tasks are there again at the next opening', async ({ page }) => {
  await page.goto('/run/app_water_tracker');
  await app(page).getByRole('button', { name: /\+500/ }).click();
  await expect(app(page).getByText('500', { exact: true })).toBeVisible();
  await comeBack(page, '/run/app_water_tracker');
  await expect(app(page).getByText('500', { exact: true })).toBeVisible();

  await page.goto('/run/app_tasks');
  await app(page).getByRole('textbox').fill('Buy "milk" & <eggs>');
  await app(page).getByRole('button', { name: 'Add', exact: true }).click();
  const row = app(page).locator('#list > *').filter({ hasText: 'Buy "milk" & <eggs>' });
  await row.getByRole('button', { name: /Start/ }).click();
  await comeBack(page, '/run/app_tasks');
  await app(page).getByText('In progress').click();
  await expect(app(page).getByText('Buy "milk" & <eggs>')).toBeVisible();
});

test('currencies and shared expenses are worked out', async ({ page }) => {
  await page.goto('/run/app_currency');
  await expect(app(page).locator('#result')).toHaveValue('13.82');
  await app(page).locator('#swap').click();
  await expect(app(page).locator('#result')).toHaveValue('723.59');
  await page.goto('/run/app_split');
  await expect(app(page).getByText(/2,?520\.00/)).toBeVisible();
  await expect(
    app(page)
      .getByText(/840\.00/)
      .first(),
  ).toBeVisible();
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('a finished task and a whole focus session are told to the platform', async ({
    page,
    backend,
  }) => {
    const told = async (action: string) =>
      (await backend.received('/api/v1/mobile/apps/action')).filter(({ body }) =>
        JSON.stringify(body).includes(action),
      ).length;
    await page.goto('/run/app_tasks');
    await app(page).getByRole('button', { name: 'Start' }).first().click();
    await app(page).getByText('In progress').click();
    await app(page)
      .getByRole('button', { name: /^(Done|Finish)/ })
      .first()
      .click();
    await expect.poll(() => told('task_done')).toBe(1);

    await page.clock.install();
    await page.goto('/run/app_focus_room');
    await app(page).getByRole('button', { name: 'Start' }).click();
    await expect(app(page).getByRole('button', { name: 'Pause' })).toBeVisible();
    await page.clock.fastForward('25:01');
    await expect(app(page).getByText('Completed').first()).toBeVisible();
    await expect.poll(() => told('focus_complete')).toBe(1);
  });

  test('a hosted page uses what the device can do, and only it', async ({ page }) => {
    await page.goto('/explore');
    await page.goto('/run/app_b41d9e7c20');
    await expect(page.getByRole('heading', { level: 1 })).toHaveText('Bridge "Check" & more');
  });
});
