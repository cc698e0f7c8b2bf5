/*
 * Walks through the feed at `/explore`: choosing channels, opening a piece and stepping on from
 * it, scrolling, searching and putting pieces away. Small locators find a card, tab or window by
 * its visible title, so the tests depend on the sample pieces of the backend and on their order.
 * What must last is checked by loading the page again within the same test, since another test
 * begins with a fresh browser context and a reset backend.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

/**
 * The title goes into the pattern unescaped, so it must hold no characters such as `?` or `(`. The
 * name may go on after the title, and the first match counts when a piece stands on the page
 * twice.
 */
const row = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) }).first();
const channel = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const sheet = (page: Page, title: string) => page.getByRole('dialog', { name: title });
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

/**
 * Every `div` around both the title and a menu button passes the filters, from the whole page down
 * to the card. Outer elements come before inner ones in document order, so `last()` gives the
 * innermost, which is the card itself.
 */
async function pickFromMenu(page: Page, title: string, action: string): Promise<void> {
  const menu = page.getByRole('button', { name: 'More options' });
  const card = page
    .locator('div')
    .filter({ has: row(page, title) })
    .filter({ has: menu })
    .last();
  // The second tap of a hasty finger must not close the menu again.
  await card.getByRole('button', { name: 'More options' }).dblclick();
  await sheet(page, 'More options').getByRole('button', { name: action }).click();
}

test('a channel is chosen for the next visit too, and the server may add one', async ({
  page,
  backend,
}) => {
  const channels = [{ id: 'gardens', label: 'Gardens' }];
  await backend.steer({ mobile: { modules: { channels } } });
  await page.goto('/explore');
  await expect(row(page, 'Packing Helper')).toBeVisible();
  // Scans in dark and then in light, and leaves the page in light with reduced motion for the rest
  // of the test.
  await expectAccessible(page);
  await channel(page, 'Music').click();
  await expect(row(page, 'Kitchen Samba')).toBeVisible();
  // The address names no channel, so the selected tab can only come from what was kept of the
  // earlier choice.
  await page.goto('/explore');
  await expect(channel(page, 'Music')).toHaveAttribute('aria-selected', 'true');
  await expect(row(page, 'Kitchen Samba')).toBeVisible();
  await channel(page, 'Gardens').click();
  await expect(row(page, 'Moss in a Jar')).toBeVisible();
});

test('until the first answer nothing stands there that it would take away', async ({
  page,
  backend,
}) => {
  // Two seconds keep the waiting state on the page long enough to look at it.
  await backend.steer({ requests: { delayMs: 2000 } });
  await page.goto('/explore');
  await expect(page.getByRole('progressbar')).toBeVisible();
  // A count of 0 is stricter than hidden: the text may not even be in the document while the
  // progress bar turns.
  await expect(page.getByText('Spoken Alerts')).toHaveCount(0);
  await expect(row(page, 'Packing Helper')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('a piece opens with its neighbours, and the list stands where it was', async ({ page }) => {
  await page.goto('/explore');
  const first = row(page, 'Packing Helper');
  await first.click();
  const piece = sheet(page, 'Packing Helper');
  await expect(piece.getByText('1 of 10')).toBeVisible();
  await expect(page).toHaveURL(/content=cnt_packing/);
  await expectAccessible(page);
  await piece.getByRole('button', { name: 'Next' }).click();
  const next = sheet(page, 'The best app of 2026');
  await expect(next.getByText('2 of 10')).toBeVisible();
  // An article that speaks of apps is none.
  await expect(next.getByRole('button', { name: 'Open app' })).toBeHidden();
  await pressEscape(page);
  await expect(next).toBeHidden();
  await expect(page).not.toHaveURL(/content=/);
  // The card must still be in view without any scrolling by the test, which shows that the list
  // did not move under the window.
  await expect(first).toBeInViewport();
});

test('Back from an app leads to the same place in the feed', async ({ page }) => {
  await page.goto('/explore');
  await expect(row(page, 'Packing Helper')).toBeVisible();
  const app = page.getByRole('button', { name: /^Tip Splitter/ }).last();
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the feed first.
  await page.mouse.move(200, 500);
  // The page grows as it is scrolled, so one turn of the wheel may not reach the app. Each round
  // turns once and looks for only 300 ms, and a miss leads to the next turn instead of a long
  // wait.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(app).toBeInViewport({ timeout: 300 });
  }).toPass();
  await app.click();
  await expect(page).toHaveURL(/\/run\//);
  await page.goBack();
  await expect(page).toHaveURL(/\/explore/);
  // A way to the top takes a moment.
  await page.waitForTimeout(600);
  await expect(app).toBeInViewport();
});

test('the feed goes on at its end, and so do the steps through it', async ({ page }) => {
  await page.goto('/explore');
  await expect(row(page, 'Packing Helper')).toBeVisible();
  const less = page.getByRole('button', { name: 'Show less' });
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(less).toBeVisible({ timeout: 300 });
  }).toPass();

  await channel(page, 'For you').press('Home');
  // Without `exact`, the “More options” buttons of the cards would match as well.
  await page.getByRole('button', { name: 'More', exact: true }).first().click();
  const all = sheet(page, 'Discover');
  // The doubled space must not spoil the search: the two words still find one piece.
  await all.getByRole('searchbox').fill('water  fox');
  await expect(all.getByText('1 match')).toBeVisible();
  await all.getByRole('searchbox').fill('zxqvw');
  await all.getByRole('button', { name: 'Clear search' }).last().click();
  await all.getByRole('button', { name: /^Briefs Why naps work/ }).click();
  await press(page, 'Next (+15)');
  // A piece opened from the fresh feed counts “of 10”. This step passes the tenth, so the total
  // must have grown to 20.
  await expect(page.getByText('11 of 20')).toBeVisible();
});

test('what was put away stays away, and comes back by Undo', async ({ page, backend }) => {
  await page.goto('/explore?channel=music');
  const [samba, attic, tram] = ['Kitchen Samba', 'Rain on the Attic', 'Last Tram Blues'];
  await pickFromMenu(page, samba, 'Hide');
  await expect(row(page, samba)).toBeHidden();
  await press(page, 'Undo');
  await expect(row(page, samba)).toBeVisible();

  await pickFromMenu(page, samba, 'Block creator');
  await expect(row(page, samba)).toBeHidden();
  await pickFromMenu(page, attic, 'Report');
  await sheet(page, 'Report this work').getByRole('button', { name: 'Spam' }).click();
  await expect(page.getByText('Thanks for telling us')).toBeVisible();
  await expect(row(page, attic)).toBeHidden();
  // Hiding and blocking came before the report, yet the count is 1: only the report goes to this
  // path.
  expect(await backend.received('/api/v1/mobile/feedback')).toHaveLength(1);
  await page.reload();
  // The third song shows that the list has loaded. Without it, the two hidden checks below would
  // pass on a page that is still empty.
  await expect(row(page, tram)).toBeVisible();
  await expect(row(page, samba)).toBeHidden();
  await expect(row(page, attic)).toBeHidden();
});

test('a link opens its piece, whose star stays lit', async ({ page }) => {
  await page.goto('/explore?content=cnt_harbour');
  const piece = sheet(page, 'Moonlit harbor');
  await piece.getByRole('button', { name: 'Save' }).click();
  // The address still names the piece, so it opens again by itself and its star can be read.
  await page.reload();
  await expect(piece.getByRole('button', { name: 'Saved' })).toBeVisible();
  await pressEscape(page);
  await expect(piece).toBeHidden();
  // The `$` allows nothing after the path, so closing must also remove `content` from the address.
  await expect(page).toHaveURL(/\/explore$/);
});

test('without the platform the last feed is there', async ({ page, backend, errors }) => {
  await page.goto('/explore');
  await expect(row(page, 'Packing Helper')).toBeVisible();
  // Only calls to the backend are cut off. The app comes from another origin and still loads, and
  // the visit before this has left a feed to fall back on.
  await page.route(
    ({ origin }) => origin === backend.url,
    (route) => route.abort(),
  );
  await page.reload();
  await expect(row(page, 'Packing Helper')).toBeVisible();
  await page.unrouteAll();
  errors.length = 0;
});

test.describe('in Chinese', () => {
  test.use({ locale: 'zh-CN' });

  test('a title in two languages reads in one', async ({ page }) => {
    await page.goto('/explore?content=cnt_nocturne');
    await expect(sheet(page, '夜曲')).toBeVisible();
    await expect(page.getByText('Nocturne')).toBeHidden();
  });
});
