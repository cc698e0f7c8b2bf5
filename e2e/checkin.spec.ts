/*
 * Drives the daily check-in from the sheet at /checkin to the state it leaves behind. The helpers
 * are lazy locators, so one call can be checked before and after a reload. A signed-in account
 * presses the button itself, while for a guest the sign-in alone must do it. The lost-answer test
 * puts routes between page and server, and these must be in place before the page opens.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const CHECKIN = '/api/v1/mobile/checkin';

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Daily check-in' });
const button = (page: Page) => sheet(page).getByRole('button', { name: /Check in for/ });
const done = (page: Page) => sheet(page).getByText('Checked in today', { exact: true });
const reward = (page: Page) => page.getByText('Nice! You got 15 credits');
/**
 * The open sheet may take the rest of the page out of the accessibility tree, hence includeHidden
 * here and toBeAttached instead of toBeVisible in the tests.
 */
const balance = (page: Page, amount: string) =>
  page.getByRole('button', { name: new RegExp(`^⚡ ${amount} credits`), includeHidden: true });

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('checks in, has the credits, and finds it done after a reload and on Today', async ({
    page,
  }) => {
    await page.goto('/checkin');
    await expect(button(page)).toBeVisible();
    await expectAccessible(page);
    await button(page).click();
    await expect(reward(page)).toBeVisible();
    for (const moment of ['at once', 'after a reload']) {
      if (moment !== 'at once') await page.goto('/checkin');
      await expect(done(page)).toBeVisible();
      await expect(button(page)).toBeHidden();
      await expect(sheet(page).getByLabel(/^\d+, Today, You’re checked in$/)).toBeVisible();
      await expect(balance(page, '1,295')).toBeAttached();
    }
    await expectAccessible(page);
    await page.goto('/today');
    await expect(
      page.getByRole('button', { name: 'Daily check-in: +10 credits, Checked in today' }),
    ).toBeVisible();
  });

  test('hears of the reward once, though the answer got lost', async ({ page, errors }) => {
    // Both are countdowns. The first POST finds checkin at 1, reaches the server, sets status to 1
    // and is aborted; the next status read is aborted too. The second POST finds 0 and passes.
    const answers = { checkin: 1, status: 0 };
    // The server acts, and the phone hears nothing of it.
    await page.route(`**${CHECKIN}`, async (route) => {
      // The method is tested first, so a GET doesn't use up the countdown.
      if (route.request().method() !== 'POST' || answers.checkin-- <= 0) return route.continue();
      answers.status = 1;
      await route.fetch();
      await route.abort();
    });
    await page.route(`**${CHECKIN}/status`, (route) =>
      answers.status-- > 0 ? route.abort() : route.continue(),
    );
    await page.goto('/checkin');
    await button(page).click();
    await expect(page.getByText('Couldn’t check you in.')).toBeVisible();
    await button(page).click();
    await expect(reward(page)).toHaveCount(1);
    await expect(done(page)).toBeVisible();
    await expect(balance(page, '1,295')).toBeAttached();
    errors.length = 0;
  });
});

test('a guest signs in, and is checked in by that', async ({ page, backend }) => {
  await page.goto('/checkin');
  await sheet(page).getByRole('button', { name: 'Sign in to check in' }).click();
  await page.getByLabel('Email / Username').fill('ana');
  await page.getByLabel('Password', { exact: true }).fill('ana-demo');
  await page.keyboard.press('Enter');
  await expect(reward(page)).toBeVisible();
  await expect(done(page)).toBeVisible();
  const asked = await backend.received(CHECKIN);
  expect(asked.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
