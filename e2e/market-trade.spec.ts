/*
 * Checks what is paid for with credits or with earnings: apps, services for an app, and
 * membership. The tests press through the offers as a user would, then compare the balance shown
 * with the sum expected and count the requests that reached the backend, since a double payment
 * could hide behind a page that looks right. The buyer starts with 320 credits and the maker with
 * 1,280, unless a test steers the purses before it opens the page. Several tests break connections
 * or change prices on purpose, and each time the order may be paid once at most.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const CREDITS = '/api/v1/lumekit/credits';
const TIP_SPLITTER = '/market?app=app_0a1b2c3d4e';
const RUNS = /\/run\/app_0a1b2c3d4e/;

/**
 * Skips what lies beneath an open dialog and takes the first match, as Playwright refuses to click
 * when several elements fit.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(page.locator(':not([inert] *)')).first();
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });
/**
 * The word boundary keeps "20 credits" from being found within "320 credits", where no boundary
 * parts the 3 from the 2. The backslash is doubled because this is a string and not a regex
 * literal.
 */
const credits = (page: Page, count: string) => button(page, new RegExp(`\\b${count} credits`));

test.describe('who has credits', () => {
  // The browser grants the page its clipboard beforehand; the test of sharing reads it back from
  // within the page.
  test.use({ account: 'ben', permissions: ['clipboard-read', 'clipboard-write'] });

  test('buys an app for what its card says, and has it from then on', async ({ page, backend }) => {
    await page.goto('/market');
    await button(page, /^Tip Splitter/).click();
    await expect(button(page, 'Buy for 300 credits')).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Buy for 300 credits').click();
    await expect(page).toHaveURL(RUNS);
    await expect(page.getByText('Bought for 300 credits')).toBeVisible();

    await page.goto('/');
    // 320 - 300 = 20.
    await expect(credits(page, '20')).toBeVisible();
    await page.goto('/market');
    // The same card that led to an offer now leads straight to the running app, because it has
    // been bought.
    await button(page, /^Tip Splitter/).click();
    await expect(page).toHaveURL(RUNS);
    expect(await backend.received(`${CREDITS}/purchase-app`)).toHaveLength(1);

    await page.goto('/profile');
    await button(page, 'Subscriptions').click();
    const list = sheet(page, 'My Active Subscriptions');
    await expect(list.getByText('365d left')).toBeVisible();
    // Only the shape of the date is checked, as the day itself depends on when the test runs.
    await expect(list.getByText(/^Expires: \d{4}-\d\d-\d\d$/)).toBeVisible();
    await expectAccessible(page);
    await list.getByRole('button', { name: /^Launch App/ }).click();
    await expect(page).toHaveURL(RUNS);
  });

  test('pays once, also when the answer gets lost or another tab offers the same', async ({
    page,
    context,
    backend,
    errors,
  }) => {
    const other = await context.newPage();
    await other.goto(TIP_SPLITTER);
    // The other tab must have its offer on the screen before the first one buys; otherwise it
    // would simply load the app as bought.
    await expect(button(other, 'Buy for 300 credits')).toBeVisible();

    // Set on this page and not on the context, so requests from the other tab are left alone. The
    // backend carries out the purchase, and this page never hears of it.
    await page.route(`**${CREDITS}/purchase-app`, async (route) => {
      await route.fetch();
      await route.abort();
    });
    await page.goto(TIP_SPLITTER);
    await button(page, 'Buy for 300 credits').click();
    await expect(page).toHaveURL(RUNS);

    // The other tab may or may not have learnt of the purchase by now, so either label will do.
    // What counts is that pressing it leads to the app.
    await button(other, /^(Buy for 300 credits|Open app)$/).click();
    await expect(other).toHaveURL(RUNS);
    await other.goto('/');
    await expect(credits(other, '20')).toBeVisible();
    // Counted over both tabs. Together with the 20 credits left, it shows that neither the lost
    // answer nor the second press led to another order.
    expect(await backend.received(`${CREDITS}/purchase-app`)).toHaveLength(1);
    errors.splice(0);
  });

  test('pays once for each order that the browser sends again after its connection broke', async ({
    page,
    backend,
  }) => {
    // Used twice: to tell the backend whose connections to cut, and at the end to look up what
    // arrived on each path.
    const orders = [
      `${CREDITS}/purchase-app`,
      `${CREDITS}/purchase-cloud-service`,
      `${CREDITS}/exchange-vip`,
      '/api/v1/mobile/apps/create-and-publish',
    ];
    await backend.steer({
      purses: { credits: { ben: 900 }, earned: { ben: 1200 } },
      requests: { cut: orders },
    });
    await page.goto(TIP_SPLITTER);
    await button(page, 'Buy for 300 credits').click();
    await expect(page).toHaveURL(RUNS);

    await page.goto('/market?app=app_5f6a7b8c9d');
    await button(page, 'Cloud services').click();
    await button(page, /^Order, Custom Domain/).click();
    await sheet(page, 'Order this service?').getByRole('button', { name: 'Order' }).click();
    // 900 - 300 for the app leaves 600, and the service takes 500 of them.
    await expect(page.getByText('100 credits')).toBeVisible();

    await page.goto('/market');
    await button(page, /^Make your own app/).click();
    await page.getByRole('textbox', { name: 'What should it do?' }).fill('A gong for tea');
    await button(page, /^Create app for/).click();
    await expect(page).toHaveURL(/\/run\/app_/);

    await page.goto('/profile');
    await button(page, 'Earnings').click();
    const earnings = sheet(page, 'Creator Revenue Center');
    await earnings.getByRole('radio', { name: /^Plus/ }).click();
    await earnings.getByRole('button', { name: 'Exchange 1 Month for 990 Pts' }).click();
    // 1,200 - 990 = 210. It has to be exact, or a longer number that contains 210 would pass.
    await expect(earnings.getByText('210', { exact: true })).toBeVisible();
    await page.goto('/');
    // Making the app took 50 of the last 100 credits. The exchange did not touch this purse.
    await expect(credits(page, '50')).toBeVisible();
    // A backend that doesn't know the request again knows the order by its key.
    const headers = expect.objectContaining({ 'idempotency-key': expect.any(String) });
    for (const path of orders) {
      // The comparison is with a list of one, so a second entry on a path fails just as none does.
      // The key may be any text, but it has to be there.
      expect(await backend.received(path)).toEqual([expect.objectContaining({ headers })]);
    }
  });

  test('is told when they do not suffice', async ({ page, backend }) => {
    // One credit short of the price.
    await backend.steer({ purses: { credits: { ben: 299 } } });
    await page.goto(TIP_SPLITTER);
    await button(page, 'Buy for 300 credits').click();
    await expect(page.getByText('Not enough credits: this takes 300, you have 299')).toBeVisible();
    expect(await backend.received(`${CREDITS}/purchase-app`)).toEqual([]);
    await expect(page).toHaveURL(/app=app_0a1b2c3d4e/);
  });

  test('is sold an app that has become dearer for its new price alone', async ({
    page,
    backend,
    errors,
  }) => {
    await page.goto(TIP_SPLITTER);
    await expect(button(page, 'Buy for 300 credits')).toBeVisible();
    const dearer = { app_id: 'app_0a1b2c3d4e', title: 'Tip Splitter', price_credits: 310 };
    // The price rises after the page has shown 300, so the page now holds an offer that no longer
    // stands.
    await backend.steer({ catalog: { apps: [dearer] } });
    // This press agrees to 300 and must not buy for 310. It brings the new price, which needs a
    // press of its own.
    await button(page, 'Buy for 300 credits').click();
    await expect(page.getByText('This app costs 310 credits')).toBeVisible();
    await button(page, 'Buy for 310 credits').click();
    await expect(page).toHaveURL(RUNS);
    await page.goto('/');
    // 320 - 310 = 10, so the first press has cost nothing.
    await expect(credits(page, '10')).toBeVisible();
    errors.splice(0);
  });

  test('shares an app with its line and a link', async ({ page }) => {
    await page.goto(TIP_SPLITTER);
    await button(page, 'Share this app').click();
    await expect(page.getByText('Share copy is on the clipboard')).toBeVisible();
    const shared = await page.evaluate(() => navigator.clipboard.readText());
    // Three lines: title, description, link. The start of the link is left open, as it depends on
    // where the app is served.
    expect(shared).toMatch(/^Tip Splitter\nSplit a bill\n\S+market\?app=app_0a1b2c3d4e$/);
  });

  test('turns what their apps have earned into membership', async ({ page, backend }) => {
    await backend.steer({ purses: { earned: { ben: 1200 } } });
    await page.goto('/profile');
    await button(page, 'Earnings').click();
    const earnings = sheet(page, 'Creator Revenue Center');
    await earnings.getByRole('radio', { name: /^Pro/ }).click();
    // Pro costs 2,990 for a month: 1,200 earned and 1,790 still to come.
    await expect(earnings.getByRole('button', { name: 'Need 1790 more credits' })).toBeDisabled();
    await earnings.getByRole('radio', { name: /^Plus/ }).click();
    await expectAccessible(page);
    await earnings.getByRole('button', { name: 'Exchange 1 Month for 990 Pts' }).click();
    await expect(page.getByText('Successfully exchanged 1 month of Plus!')).toBeVisible();
    await expect(earnings.getByText('210', { exact: true })).toBeVisible();
    await page.goto('/');
    await expect(button(page, /^PLUS, /)).toBeVisible();
    // Still the full 320: membership was paid from the earnings and not from the credits.
    await expect(credits(page, '320')).toBeVisible();
  });
});

test('a guest signs in first, and nothing is bought by itself afterwards', async ({
  page,
  backend,
}) => {
  await page.goto(TIP_SPLITTER);
  await button(page, 'Buy for 300 credits').click();
  const form = page.getByRole('dialog', { name: 'Sign in' });
  await form.getByRole('textbox').first().fill('ben');
  await form.getByRole('textbox').nth(1).fill('ben-demo');
  await button(page, 'Secure sign in').click();
  // The offer is back and waits. Seeing it first gives the check below its meaning, as the sign-in
  // is over by then.
  await expect(button(page, 'Buy for 300 credits')).toBeVisible();
  expect(await backend.received(`${CREDITS}/purchase-app`)).toEqual([]);
});

test.describe('the maker of an app', () => {
  test.use({ account: 'ana' });

  test('orders a service for it at the price that was named', async ({ page, backend }) => {
    await page.goto(TIP_SPLITTER);
    // The maker is not asked to buy their own app.
    await expect(button(page, 'Open app')).toBeVisible();
    await button(page, 'Cloud services').click();
    await expect(page.getByText('1,280 credits')).toBeVisible();
    await button(page, /^Order, Custom Domain/).click();
    // A locator looks anew each time it is used, so this one also serves the second opening of the
    // question below.
    const question = sheet(page, 'Order this service?');
    await expect(question.getByText('costs 450 credits')).toBeVisible();
    await question.getByRole('button', { name: 'Cancel' }).click();
    // Asking for the price and then cancelling must not reach the backend as an order.
    expect(await backend.received(`${CREDITS}/purchase-cloud-service`)).toEqual([]);

    await button(page, /^Order, Custom Domain/).click();
    await question.getByRole('button', { name: 'Order', exact: true }).click();
    await expect(page.getByText('Custom Domain & CDN is ordered')).toBeVisible();
    // 1,280 - 450 = 830, the very price that the question named.
    await expect(page.getByText('830 credits')).toBeVisible();
    await expect(page.getByText(/^Expires: /)).toBeVisible();
  });
});
