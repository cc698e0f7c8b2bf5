/*
 * Walks through the market page as a visitor and as a member: browsing, searching, saving, and
 * opening one app by link or long press. Much of the state is in the address (q for the search,
 * scope for the shelf, app for the sheet), so the tests enter by an address, act, and check that
 * it has followed; a reload then shows what is really kept. The locator helpers leave out what
 * lies beneath an open sheet. Failures are steered in after the page has loaded what it needs, and
 * cleared again where a second try has to succeed.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, pressUntil, test } from './fixtures.ts';

const APPS = '/api/v1/mobile/apps';

/** What lies beneath is drawn all the same. */
const inFront = (part: Locator) => part.and(part.page().locator(':not([inert] *)'));
const button = (page: Page, name: string | RegExp) => inFront(page.getByRole('button', { name }));
const shelf = (page: Page, name: string) =>
  inFront(page.getByRole('tab', { name, exact: true })).first();
const field = (page: Page) => inFront(page.getByRole('searchbox'));
/**
 * One app can stand in several places on the page, so the first card is taken. The name becomes
 * part of a pattern, so a character with a meaning in regular expressions would have to be
 * escaped.
 */
const app = (page: Page, name: string) => button(page, new RegExp(`^${name}`)).first();
/**
 * The star is not inside the card's button but beside it, hence the step up to the parent. The
 * pattern fits both "Save" and "Saved", so the same locator finds the star before and after it is
 * pressed.
 */
const star = (page: Page, name: string) =>
  app(page, name)
    .locator('..')
    .getByRole('button', { name: /^Saved?$/ });

test('the App Center shows its apps step by step, and is as it was after one has run', async ({
  page,
}) => {
  await page.goto('/market');
  await expect(inFront(page.getByRole('heading', { name: 'Featured apps' }))).toBeVisible();
  // It need only be in the document; unlike the heading above, it is not required to be visible.
  await expect(inFront(page.getByRole('heading', { name: 'Worth opening' }))).toBeAttached();
  await expectAccessible(page);
  await app(page, 'Balcony Garden').click();
  await expect(page).toHaveURL(/\/run\/app_5f6a7b8c9d/);
  await page.goBack();
  await expect(app(page, 'Balcony Garden')).toBeVisible();

  // The last of all.
  await expect(async () => {
    // The wheel turns whatever lies under the pointer, so the pointer is put over the page first.
    await page.mouse.move(200, 400);
    // One turn may not reach the end, since the list grows as it is scrolled. The block is
    // repeated until the last app is in view, and the short timeout below keeps a failed try from
    // holding up the next turn.
    await page.mouse.wheel(0, 4000);
    await expect(app(page, 'Trip Expenses')).toBeInViewport({ timeout: 300 });
  }).toPass();
});

test('a search finds what it names, stays in the address, and is kept only if it found something', async ({
  page,
}) => {
  // The app found is called "Balcony Garden": a search of two words must find it although its name
  // has only one of them.
  await page.goto('/market?q=garden%20planner');
  await expect(app(page, 'Balcony Garden')).toBeVisible();
  await field(page).fill('habit');
  await expect(page).toHaveURL(/q=habit/);
  // The name does not contain "habit", so the search has to look at more than names.
  await expect(app(page, 'Routine Tracker')).toBeVisible();
  await expect(app(page, 'Tip Splitter')).toBeHidden();
  await page.reload();
  await expect(field(page)).toHaveValue('habit');
  await expect(app(page, 'Routine Tracker')).toBeVisible();
  await expect(app(page, 'Tip Splitter')).toBeHidden();
  // Enter ends the search, and as it has found something, it is offered again further down.
  await field(page).press('Enter');

  await field(page).fill('zebra');
  await field(page).press('Enter');
  await expect(page.getByText('No matching apps')).toBeVisible();
  await button(page, 'Leave search').click();
  await expect(app(page, 'Tip Splitter')).toBeVisible();
  await expect(page).not.toHaveURL(/q=/);
  // "zebra" found nothing and must not be among the searches offered, while "habit" is there to be
  // pressed.
  await expect(button(page, /^zebra$/)).toBeHidden();
  await button(page, /^habit$/).click();
  await expect(app(page, 'Routine Tracker')).toBeVisible();
  await expect(app(page, 'Tip Splitter')).toBeHidden();
  // What was typed before has no say any more.
  await button(page, 'Clear search').click();
  await expect(app(page, 'Tip Splitter')).toBeVisible();
});

test('a guest finds their own apps once they have signed in', async ({ page }) => {
  await page.goto('/market?scope=mine');
  await expect(page.getByText('This shelf follows your account')).toBeVisible();
  await button(page, 'Sign in to see it').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').first().fill('ana');
  await sheet.getByRole('textbox').nth(1).fill('ana-demo');
  await button(page, 'Secure sign in').click();
  // One app that belongs to the account and one that does not: the shelf has to have loaded, and
  // to be filtered.
  await expect(app(page, 'Tip Splitter')).toBeVisible();
  await expect(app(page, 'Balcony Garden')).toBeHidden();
});

test.describe('with an account', () => {
  test.use({ account: 'ana' });

  test('a star brings an app to the saved ones, and can be given back', async ({
    page,
    backend,
    errors,
  }) => {
    await page.goto('/market');
    for (const name of ['Balcony Garden', 'Daily Checklist']) {
      await star(page, name).click();
      await expect(page.getByText('Added to Saved')).toBeVisible();
      await expect(star(page, name)).toHaveAccessibleName('Saved');
      // Waits until the notice is gone; otherwise the second round could take the first one's
      // notice for its own.
      await expect(page.getByText('Added to Saved')).toBeHidden();
    }
    await shelf(page, 'Saved').click();
    await expect(app(page, 'Daily Checklist')).toBeVisible();
    // On this shelf, taking the star back removes the card at once, so the way back is the Undo
    // button and no longer the star.
    await star(page, 'Balcony Garden').click();
    await expect(app(page, 'Balcony Garden')).toBeHidden();
    await button(page, 'Undo').click();
    await expect(app(page, 'Balcony Garden')).toBeVisible();
    // After a reload the page has nothing left of its own state, so what it shows now was really
    // stored.
    await page.reload();
    await expect(app(page, 'Balcony Garden')).toBeVisible();
    await expect(app(page, 'Daily Checklist')).toBeVisible();

    const path = `${APPS}/app_5f6a7b8c9d/favorite`;
    await backend.steer({ requests: { refuse: [{ path, status: 500 }] } });
    await star(page, 'Balcony Garden').click();
    await expect(page.getByText('Couldn’t update your favorites')).toBeVisible();
    // The change was refused, so the star has to go back to what the account still has.
    await expect(star(page, 'Balcony Garden')).toHaveAccessibleName('Saved');
    errors.splice(0);
  });

  test('a list that could not be read is not called empty', async ({ page, backend, errors }) => {
    const refusal = { path: APPS, status: 503 };
    await page.goto('/market');
    await expect(app(page, 'Tip Splitter')).toBeVisible();
    // The page may try more than once by itself, and each refusal is used up by one request. Six
    // of them outlast those tries.
    await backend.steer({ requests: { refuse: Array(6).fill(refusal) } });
    await shelf(page, 'My apps').click();
    await expect(page.getByText('This shelf has not loaded yet')).toBeVisible();
    // Drops the refusals that are left, so that loading again can succeed.
    await backend.steer({ requests: { refuse: [] } });
    await pressUntil(button(page, 'Load again'), () =>
      expect(app(page, 'Tip Splitter')).toBeVisible({ timeout: 1_000 }),
    );
    errors.splice(0);
  });

  test('an app that the membership covers says so, and runs', async ({ page, backend }) => {
    // An app with a price, made by somebody else. Without the membership, pressing its card would
    // lead to an offer and not to the running app.
    const covered = { app_id: 'app_3c4d5e6f7a', title: 'Star Map', price_credits: 200 };
    await backend.steer({ catalog: { apps: [{ ...covered, creator_user_id: 'u-ben' }] } });
    await page.goto('/market');
    await expect(app(page, 'Star Map')).toContainText('VIP Free');
    await app(page, 'Star Map').click();
    await expect(page).toHaveURL(/\/run\/app_3c4d5e6f7a/);
  });

  test('the assistant is asked for what was searched for', async ({ page }) => {
    await page.goto('/market?q=garden');
    await expect(app(page, 'Balcony Garden')).toBeVisible();
    await button(page, /^Ask the assistant/).click();
    await expect(page.getByText('runnable apps related to “garden”')).toBeVisible();
  });
});

test('an app that somebody has had made opens by its link while its work is published', async ({
  page,
  backend,
}) => {
  const job = { id: 'm1', kind: 'code', title: 'Picnic', prompt: 'Plan a picnic', seconds: 0 };
  const work = { content_id: 'c_1', job_id: 'job_m1', title: 'Picnic', kind: 'code' };
  // Gives the backend the whole publication again with another status; the rest of the work stays
  // the same.
  const setStatus = (status: string) =>
    backend.steer({ publications: { given: [{ ...work, status }] } });
  await backend.steer({ creation: { jobs: [{ ...job, ends: 'completed' }] } });
  await setStatus('published');
  // The job "m1" is named three ways: by itself, as job_m1 in the publication, and as app_m1 in
  // the address.
  await page.goto('/market?app=app_m1');
  await expect(page.getByRole('dialog', { name: 'Picnic' })).toBeVisible();
  await setStatus('withdrawn');
  await page.goto('/market?app=app_m1');
  // Comes before the count of dialogs: on a page that has only begun to load there is no dialog
  // either, so the count alone would pass too early.
  await expect(page).not.toHaveURL(/app=/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('an app is shown by itself by a link and by a long press, and the address says so', async ({
  page,
}) => {
  const sheet = (name: string) => page.getByRole('dialog', { name });
  await page.goto('/market?app=app_nowhere');
  await expect(app(page, 'Balcony Garden')).toBeVisible();
  // A link to an app that is not there falls back to the market, and the address lets go of it.
  await expect(page).not.toHaveURL(/app=/);
  await page.goto('/market?app=app_5f6a7b8c9d');
  await expect(sheet('Balcony Garden')).toBeVisible();
  await pressEscape(page);
  await expect(page).not.toHaveURL(/app=/);

  await app(page, 'Daily Checklist').hover();
  // The button is held down until the sheet appears and is released after that. The release must
  // not count as a press on the card, which would run the app: the address has to stay on the
  // market.
  await page.mouse.down();
  await expect(sheet('Daily Checklist')).toBeVisible();
  await page.mouse.up();
  await expect(page).toHaveURL(/\/market\?.*app=/);
  await page.reload();
  await expect(sheet('Daily Checklist')).toBeVisible();
});
