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
  await expect(page.getByRole('heading', { name: 'Tasks', level: 1 })).toBeVisible();
  await app(page).getByRole('textbox').fill('Buy "milk" & <eggs>');
  await app(page).getByRole('button', { name: 'Add', exact: true }).click();
  const row = app(page).locator('#list > *').filter({ hasText: 'Buy "milk" & <eggs>' });
  await row.getByRole('button', { name: /Start/ }).click();
  await comeBack(page, '/run/app_tasks');
  await app(page).getByText('In progress').click();
  await expect(app(page).getByText('Buy "milk" & <eggs>')).toBeVisible();
});

test('what one wants to learn stays, as it was typed', async ({ page }) => {
  await page.goto('/run/app_study01');
  await app(page).getByPlaceholder('What do you want to learn?').fill('Read "<b>" & $&');
  await app(page).getByRole('button', { name: 'Add', exact: true }).click();
  const first = app(page).getByRole('checkbox').first();
  await first.click();
  await comeBack(page, '/run/app_study01');
  await expect(first).toContainText('Read "<b>" & $&');
  await expect(first).toBeChecked();
});

test('the phone answers each turn of the game, but not in a new one', async ({ page }) => {
  await page.clock.install();
  await page.goto('/run/app_luzhanqi');
  const covered = app(page).getByRole('button', { name: 'Face down' });
  await expect(covered).toHaveCount(24);
  await covered.nth(5).click();
  await expect(covered).toHaveCount(23);
  await page.clock.runFor(600);
  await expect(covered).toHaveCount(22);
  await expect(app(page).getByText('Your turn (red)')).toBeVisible();

  await covered.first().click();
  await app(page).getByRole('button', { name: 'Restart' }).click();
  await page.clock.runFor(600);
  await expect(covered).toHaveCount(24);
  await expect(app(page).getByText('Your turn (red)')).toBeVisible();
});

test('a reminder rings in its page and in the app; what is done can be cleared', async ({
  page,
}) => {
  await page.clock.install();
  await page.goto('/run/app_voice_reminder');
  await app(page).getByPlaceholder('What should I remind you of?').fill('Tea');
  await app(page).getByRole('combobox').selectOption('10');
  await app(page).getByRole('button', { name: 'Add reminder' }).click();
  const tea = app(page).locator('.reminder', { hasText: 'Tea' });
  await expect(tea).toContainText('10 sec left');
  await page.clock.runFor(11_000);
  await expect(tea).toContainText('Done');
  await expect(page.getByText('Reminder · Tea')).toBeVisible();
  await app(page).getByRole('button', { name: 'Clear done' }).click();
  await expect(tea).toBeHidden();
  await expect(app(page).getByText('Look out of the window')).toBeVisible();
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

  test('a habit is checked in with the platform, and counts', async ({ page, backend }) => {
    await page.goto('/run/app_habits');
    const habit = app(page).getByRole('checkbox', { name: /Read ten pages/ });
    await habit.click();
    await expect(habit).toBeChecked();
    await expect(habit).toContainText('1 day');
    const [sent, ...others] = await backend.received('/api/v1/mobile/apps/action');
    expect(JSON.parse(sent?.body ?? '')).toMatchObject({
      action: 'habit_checkin',
      target_id: 'habit-3',
    });
    expect(others).toEqual([]);
  });

  test('a poster gets one’s own picture and a line of the model', async ({ page }) => {
    await page.goto('/run/app_poster_studio');
    const chooser = page.waitForEvent('filechooser');
    await app(page)
      .getByRole('button', { name: /Photos$/ })
      .click();
    await (await chooser).setFiles('assets/icon.png');
    await expect(app(page).locator('#picture')).toHaveAttribute('src', /^data:image/);
    await app(page)
      .getByRole('button', { name: /Write a slogan/ })
      .click();
    await expect(app(page).getByText(/^In short/)).toBeVisible();
  });

  test('a hosted page uses what the device can do, and only it', async ({ page }) => {
    await page.goto('/explore');
    await page.goto('/run/app_b41d9e7c20');
    await expect(page.getByRole('heading', { level: 1 })).toHaveText('Bridge "Check" & more');
  });
});
