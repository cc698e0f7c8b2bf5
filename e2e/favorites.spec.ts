/*
 * Fills the Favorites window from three sides, with works from the task window, a piece from
 * Explore and an app from the market, and checks what stays once a star is taken off. A star is
 * set where the thing itself is shown, and `/favorites` is then opened by address, so what stands
 * there has outlived a page load. Further tests cover works that fail to load and the samples that
 * a guest sees.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, pressUntil, test } from './fixtures.ts';

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Favorites' });
const job = (page: Page) => page.getByRole('dialog', { name: 'Task details' });
const entry = (page: Page, title: string) =>
  sheet(page).getByRole('button', { name: new RegExp(`^${title}`) });

/**
 * Waits for the message before it returns, because callers load another page next and could cut
 * off a save still under way.
 */
async function starWork(page: Page, id: string) {
  await page.goto(`/create?tab=history&job=${id}`);
  await job(page).getByRole('button', { name: 'Favorite' }).click();
  await expect(page.getByText('Saved to favorites')).toBeVisible();
}

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('starred works are stepped through, and leave the list with their star', async ({
    page,
  }) => {
    // `job_a2` is “Harbor at dawn” and `job_a1` is “Night song”. The list below expects them the
    // other way round, the latest star first.
    await starWork(page, 'job_a2');
    await starWork(page, 'job_a1');
    await page.goto('/favorites');
    await sheet(page).getByRole('button', { name: 'Go to Created' }).click();
    // Matches only these two whole texts. Compared with an array, the locator must give the same
    // number of titles in the same order.
    const titles = sheet(page).getByText(/^(Night song|Harbor at dawn)$/);
    await expect(titles).toHaveText(['Night song', 'Harbor at dawn']);
    await expectAccessible(page);

    await entry(page, 'Night song').click();
    await job(page).getByRole('button', { name: 'Next' }).click();
    await expect(job(page).getByText('Harbor at dawn').first()).toBeVisible();
    // This is the work reached by Next, not the one opened, so “Night song” has to be the one left
    // in the list.
    await job(page).getByRole('button', { name: 'Favorite' }).click();
    await pressEscape(page);
    await expect(job(page)).toBeHidden();
    await expect(titles).toHaveText(['Night song']);
  });

  test('works that could not be read are asked for again', async ({ page, backend, errors }) => {
    // Fifty refusals, so that repeated requests fail too, until the empty list below lets them
    // through.
    const refuse = Array(50).fill({ path: '/v1/creation/jobs', status: 500 });
    await backend.steer({ requests: { refuse } });
    await starWork(page, 'job_a1');
    await page.goto('/favorites?tab=created');
    await expect(sheet(page).getByText('Your works have not loaded yet')).toBeVisible();
    await backend.steer({ requests: { refuse: [] } });
    const again = sheet(page).getByRole('button', { name: 'Load again' });
    // The button may vanish or move as the works arrive. A failed click is therefore ignored, and
    // click and look are repeated until the entry shows.
    await pressUntil(again, () =>
      expect(entry(page, 'Night song')).toBeVisible({ timeout: 1_000 }),
    );
    errors.splice(0);
  });

  test('a piece of Explore is saved, found here, let go and taken back', async ({ page }) => {
    await page.goto('/explore?content=cnt_fox');
    // `exact` tells an unlit star, “Save”, from a lit one, “Saved”.
    await page.getByRole('dialog').getByRole('button', { name: 'Save', exact: true }).click();
    await page.goto('/favorites');
    await entry(page, 'Fox in the Snow').click();
    const piece = page.getByRole('dialog', { name: 'Fox in the Snow' });
    await expect(piece).toBeVisible();
    await pressEscape(page);
    await expect(piece).toBeHidden();
    await sheet(page).getByRole('button', { name: 'Saved', exact: true }).click();
    await expect(entry(page, 'Fox in the Snow')).toBeHidden();
    await page.getByRole('button', { name: 'Undo' }).click();
    await expect(entry(page, 'Fox in the Snow')).toBeVisible();
  });

  test('an app whose star is taken off is still among the recent ones', async ({ page }) => {
    await page.goto('/market');
    const card = page.getByRole('button', { name: /^Balcony Garden/ }).first();
    // The star is not inside the card's button but beside it, so the search goes up to the parent
    // first.
    await card
      .locator('..')
      .getByRole('button', { name: /^Saved?$/ })
      .click();
    await expect(page.getByText('Added to Saved')).toBeVisible();
    await page.goto('/favorites');
    await expect(entry(page, 'Balcony Garden')).toBeVisible();
    await sheet(page).getByRole('button', { name: 'Saved', exact: true }).click();
    await expect(entry(page, 'Balcony Garden')).toBeHidden();
    // Taking off the star clears the app from the list shown first, but must not touch this one.
    await sheet(page).getByRole('tab', { name: 'Recent' }).click();
    await expect(entry(page, 'Balcony Garden')).toBeVisible();
  });
});

test('a guest sees samples, whose stars ask to sign in', async ({ page }) => {
  await page.goto('/favorites');
  // The samples already carry a lit star. A guest's tap on it must open the sign-in window.
  await sheet(page).getByRole('button', { name: 'Saved', exact: true }).first().click();
  await expect(page.getByRole('dialog', { name: 'Sign in to Orvanta' })).toBeVisible();
});
