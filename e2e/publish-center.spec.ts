/*
 * Exercises the Publish Center, where a person's works are listed by status, opened, taken down,
 * published again and searched. Each signed-in test first tells the backend through steer which
 * publications to give, then opens the page and acts on it. Steering again while the page is open
 * stands for a change on the server, such as a work going live or reads working again. The guest
 * test at the end stands outside the group, so no account is set for it.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressUntil, test } from './fixtures.ts';

const center = (page: Page) => page.getByRole('dialog', { name: 'Publish Center' });
/**
 * Matches the beginning of a button's name, so a short title finds more: Sketch fits all sixty
 * sketches below, and Sketch 5 would fit Sketch 50 too.
 */
const work = (page: Page, title: string) =>
  center(page).getByRole('button', { name: new RegExp(`^${title}`) });
const part = (page: Page, name: string) => center(page).getByRole('tab', { name });
/** The buttons of one work stand in the order of the works. */
const verb = (page: Page, name: string) => center(page).getByRole('button', { name, exact: true });

/**
 * The pending work stands third here, so a list that begins with it has been sorted by the app.
 */
const given = [
  { content_id: 'c_1', job_id: 'job_a3', title: 'Quiet ferry', kind: 'manga', status: 'published' },
  { content_id: 'c_2', job_id: 'job_a2', title: 'Harbour', kind: 'visual', status: 'published' },
  { content_id: 'c_3', job_id: 'job_a1', title: 'Night song', kind: 'music', status: 'pending' },
  { content_id: 'c_4', job_id: 'job_x9', title: 'Old poem', kind: 'text', status: 'withdrawn' },
];

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('lists what waits first, and finds the chosen part again', async ({ page, backend }) => {
    await backend.steer({ publications: { given } });
    await page.goto('/publish');
    const titles = center(page).getByText(/^(Night song|Quiet ferry|Harbour|Old poem)$/);
    // An array compares both number and order: the pending work leads, the published ones keep
    // their given order, and the withdrawn one comes last.
    await expect(titles).toHaveText(['Night song', 'Quiet ferry', 'Harbour', 'Old poem']);
    await expect(center(page).getByRole('tab')).toHaveText([
      'All(4)',
      'Going live(1)',
      'Published(2)',
      'Taken down(1)',
    ]);
    await expectAccessible(page);
    await part(page, 'Published').click();
    await expect(titles).toHaveText(['Quiet ferry', 'Harbour']);
    // The address opened next names no part, so the choice must have been kept elsewhere, outside
    // the page's memory.
    await page.reload();
    await page.goto('/publish');
    await expect(part(page, 'Published')).toHaveAttribute('aria-selected', 'true');
    await expect(titles).toHaveText(['Quiet ferry', 'Harbour']);
  });

  test('of many works only those in view are drawn', async ({ page, backend }) => {
    const many = Array.from({ length: 60 }, (_, at) => ({
      content_id: `m_${at}`,
      title: `Sketch ${at + 1}`,
      kind: 'visual',
      status: 'published',
    }));
    await backend.steer({ publications: { given: many } });
    await page.goto('/publish');
    const more = (left: number) => verb(page, `Show ${left} more`);
    // Of 60 works the first 10 are on offer at the start, and each press adds 10. The label counts
    // down from 50, and the fifth press, at 10, brings in the rest.
    for (const left of [50, 40, 30, 20, 10]) {
      await more(left).click();
    }
    await expect(work(page, 'Sketch 51')).toBeVisible();
    // All sixty are on offer now, but fewer than 40 may be in the document. The count is read once
    // without retrying, so the wait for Sketch 51 has to come first.
    expect(await work(page, 'Sketch').count()).toBeLessThan(40);
  });

  test('all that was taken down is shown from its beginning', async ({ page, backend }) => {
    const rows = (status: string, count: number) =>
      Array.from({ length: count }, (_, at) => {
        const id = `${status}${at}`;
        return { content_id: id, job_id: id, title: id, status };
      });
    await backend.steer({
      publications: { given: [...rows('published', 10), ...rows('withdrawn', 24)] },
    });
    await page.goto('/publish');
    // Hovering scrolls down to the sixth withdrawn work, well below the tabs. That gives the last
    // check its meaning: the tabs are in view only if the press has scrolled back up.
    await work(page, 'withdrawn5').hover();
    await verb(page, 'Show all 24').click();
    await expect(part(page, 'Taken down')).toHaveAttribute('aria-selected', 'true');
    await expect(part(page, 'Taken down')).toBeInViewport();
  });

  test('a published app runs', async ({ page, backend }) => {
    const app = { content_id: 'app_5f6a7b8c9d', title: 'Garden', status: 'published' };
    await backend.steer({ publications: { given: [app] } });
    await page.goto('/publish');
    await work(page, 'Garden').click();
    await expect(page).toHaveURL(/\/run\/app_5f6a7b8c9d/);
  });

  test('a work that waits opens over Explore once it is live', async ({ page, backend }) => {
    await backend.steer({ publications: { given } });
    await page.goto('/publish');
    await work(page, 'Night song').click();
    await expect(page.getByText('Still processing')).toBeVisible();
    // Changes the status of c_3 alone. The page isn't reloaded afterwards, so the open list has to
    // find out for itself that the work is live.
    const live = given.map((row) =>
      row.content_id === 'c_3' ? { ...row, status: 'published' } : row,
    );
    await backend.steer({ publications: { given: live } });
    await work(page, 'Night song').click();
    await expect(page.getByRole('dialog', { name: 'Night song' })).toBeVisible();
    await expect(center(page)).toBeHidden();
    await expect(page).toHaveURL(/\/explore/);
  });

  test('a work is taken down, found below, and published again', async ({ page, backend }) => {
    await backend.steer({ publications: { given: given.slice(0, 2) } });
    await page.goto('/publish');
    await verb(page, 'Take down').first().click();
    // The dialog's button bears the same name as those in the list, so the search is narrowed to
    // the dialog.
    await page
      .getByRole('dialog', { name: 'Take this work down?' })
      .getByRole('button', { name: 'Take down' })
      .click();
    await expect(page.getByText('Taken down', { exact: true }).first()).toBeVisible();
    await verb(page, 'Publish again').click();
    await page
      .getByRole('dialog', { name: 'Publish this work again?' })
      .getByRole('button', { name: 'Publish again' })
      .click();
    await expect(page.getByText('Your work is live')).toBeVisible();
    await expect(verb(page, 'Publish again')).toBeHidden();
    // Both works were published at the start, so two such buttons mean that the one taken down is
    // fully back.
    await expect(verb(page, 'Take down')).toHaveCount(2);
  });

  test('its link is copied, and a word without a match goes on to the search', async ({
    page,
    backend,
    context,
  }) => {
    // The group sets only an account, so this test asks for clipboard access itself.
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await backend.steer({ publications: { given } });
    await page.goto('/publish');
    // Night song heads the list, yet the first such button copies c_1, the id of Quiet ferry: a
    // work that still waits offers no link.
    await verb(page, 'Copy link').first().click();
    await expect(page.getByText('Link copied')).toBeVisible();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('c_1');

    await center(page).getByRole('searchbox').fill('zxqvw');
    await center(page).getByRole('button', { name: 'Search everywhere for “zxqvw”' }).click();
    await expect(center(page)).toBeHidden();
    const search = page.getByRole('dialog', { name: 'Search' });
    await expect(search.getByRole('searchbox')).toHaveValue('zxqvw');
  });

  test('a list that could not be read can be asked for again', async ({
    page,
    backend,
    errors,
  }) => {
    const path = '/v1/publish-bridge/publications';
    // Fifty refusals leave room for the app to repeat the read by itself and still fail. They are
    // withdrawn before the press.
    await backend.steer({
      publications: { given },
      requests: { refuse: Array(50).fill({ path, status: 500 }) },
    });
    await page.goto('/publish');
    const again = center(page).getByRole('button', { name: 'Load again' });
    await expect(again).toBeVisible();
    await backend.steer({ requests: { refuse: [] } });
    // The check gives up after one second, so that pressUntil hears of a failure soon and not
    // after the usual limit.
    await pressUntil(again, () => expect(work(page, 'Night song')).toBeVisible({ timeout: 1_000 }));
    errors.splice(0);
  });
});

test('a guest is asked to sign in', async ({ page }) => {
  await page.goto('/publish');
  await center(page).getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('dialog', { name: 'Sign in to Orvanta' })).toBeVisible();
});
