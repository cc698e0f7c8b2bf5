/*
 * Covers the alerts from the bell with its count to the list, the single message and the place it
 * leads to. The signed-in tests share an account and mostly work on the messages it comes with,
 * while the guest at the end has only a welcome. `bell`, `inbox` and `message` are looked up at
 * each use, so they go on working after a reload.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, pressUntil, test } from './fixtures.ts';

/**
 * Only the start of the name is matched, because the unread count follows it and changes.
 */
const bell = (page: Page) => page.getByRole('button', { name: /^Alerts/ });
const inbox = (page: Page) => page.getByRole('dialog', { name: 'Alerts' });
const message = (page: Page, words: string) =>
  inbox(page).getByRole('button').filter({ hasText: words });

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('reads the messages, follows one, and finds it all as it was left', async ({ page }) => {
    await page.goto('/');
    await expect(bell(page)).toHaveAccessibleName('Alerts, 3 unread, 3');
    await bell(page).click();
    // An array here checks the number of the messages and their order, not just that each is
    // present.
    await expect(
      inbox(page).getByText(/Your song is ready|Mira liked|Tip Splitter|Your week/),
    ).toHaveText([
      'Your song is ready',
      'Mira liked your poster',
      'Tip Splitter has news',
      'Your week',
    ]);
    await expectAccessible(page);

    await message(page, 'Your week').click();
    const whole = page.getByRole('dialog', { name: 'Message', exact: true });
    await expect(whole.getByText('Three works, two notes')).toBeVisible();
    // Escape closes only the message on top; the list beneath stays open, now with one fewer
    // unread.
    await pressEscape(page);
    await expect(whole).toBeHidden();
    await expect(inbox(page).getByText('2 unread')).toBeVisible();

    await message(page, 'Mira liked your poster').click();
    await expect(inbox(page)).toBeHidden();
    await expect(page).toHaveURL(/\/explore$/);
    await page.reload();
    // Three were unread at first, and reading `Your week` made it two. Following Mira's message
    // does not lower it further, and the count outlasts the reload.
    await expect(bell(page)).toHaveAccessibleName('Alerts, 2 unread, 2');
  });

  test('opens the app that a message is about', async ({ page, backend }) => {
    const app = { app_id: 'app_0a1b2c3d4e', title: 'Tip Splitter', availability: 'available' };
    const body = { ok: true, data: { ...app, cdn_url: 'https://a.example/tips' } };
    // Despite its name, `refuse` can also give a good answer: with status 200 and a body, this is
    // how the app's details reach the page.
    const answer = { path: `/api/v1/mobile/apps/${app.app_id}`, status: 200, body };
    await backend.steer({ requests: { refuse: [answer, answer] } });
    await page.goto('/inbox');
    await message(page, 'Tip Splitter has news').click();
    await expect(page).toHaveURL(/\/run\/app_0a1b2c3d4e/);
    await expect(page.getByRole('heading', { name: 'Tip Splitter', level: 1 })).toBeVisible();
  });

  test('searches, and remembers only what found something', async ({ page }) => {
    await page.goto('/inbox');
    const field = inbox(page).getByRole('searchbox');
    // Capitals and the order of the words do not matter: this finds `Mira liked your poster`.
    await field.fill('POSTER mira');
    await expect(message(page, 'Mira liked your poster')).toBeVisible();
    await expect(message(page, 'Your week')).toBeHidden();
    await field.fill('song');
    // Enter ends a search. `song` has a result and is kept as a button; `zxqvw` finds nothing and
    // must not be.
    await field.press('Enter');
    await field.fill('zxqvw');
    await field.press('Enter');
    await inbox(page).getByRole('button', { name: 'Clear search' }).last().click();
    await expect(message(page, 'Your week')).toBeVisible();
    await expect(inbox(page).getByRole('button', { name: 'song', exact: true })).toBeVisible();
    await expect(inbox(page).getByRole('button', { name: 'zxqvw' })).toBeHidden();
    // `exact` keeps this from matching `Clear search`, which empties the field and not the
    // remembered words.
    await inbox(page).getByRole('button', { name: 'Clear', exact: true }).click();
    await inbox(page).getByRole('button', { name: 'Undo' }).click();
    await expect(inbox(page).getByRole('button', { name: 'song', exact: true })).toBeVisible();

    // Words that find nothing here are handed on, so the wider search opens with them already
    // filled in.
    await field.fill('zxqvw');
    await inbox(page).getByRole('button', { name: 'Search everywhere for “zxqvw”' }).click();
    const search = page.getByRole('dialog', { name: 'Search' });
    await expect(search.getByRole('searchbox')).toHaveValue('zxqvw');
  });

  test('a backend that refuses leaves a way on', async ({ page, backend, errors }) => {
    const refuse = Array(50).fill({ path: '/v1/inbox', status: 500 });
    await backend.steer({ requests: { refuse } });
    await page.goto('/inbox');
    const retry = inbox(page).getByRole('button', { name: 'Try again' });
    await expect(retry).toBeVisible();
    // The welcome that a guest sees must not stand in for messages that could not be loaded.
    await expect(inbox(page).getByText('Your day at a glance')).toBeHidden();
    // From here on the backend answers again, so the next press of the button can succeed.
    await backend.steer({ requests: { refuse: [] } });
    // The short time limit lets a failed try end soon, so that the button can be pressed again.
    await pressUntil(retry, () =>
      expect(message(page, 'Your week')).toBeVisible({ timeout: 1_000 }),
    );
    errors.splice(0);
  });
});

test('a guest has one word of welcome', async ({ page }) => {
  await page.goto('/');
  await expect(bell(page)).toHaveAccessibleName('Alerts, 1 unread, 1');
  await bell(page).click();
  await message(page, 'Your day at a glance').click();
  await page.reload();
  // With nothing unread the name has no count at all, and the reload shows that the guest's
  // reading was remembered.
  await expect(bell(page)).toHaveAccessibleName('Alerts');
});
