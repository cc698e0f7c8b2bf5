/*
 * Buys credits and memberships through a cashier in a second window, and checks that each payment
 * counts once, even when the checkout is closed or the app is gone by then. Tests press Pay in the
 * cashier, or post to its address at the backend where the window itself doesn't matter. The
 * outcome is then read in the app, from notices, balances and orders. The last two tests stand
 * outside the signed-in group and so run without its account.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { expect, expectAccessible, orderForAna, pressEscape, test } from './fixtures.ts';

const checkout = (page: Page) => page.getByRole('dialog', { name: 'Credits', exact: true });
const ORDERS = '/stripe-api/create-checkout-session';

/** Presses the button, and gives the window in which the cashier opens. */
async function openCashier(page: Page, context: BrowserContext, name: RegExp): Promise<Page> {
  // Starts waiting before the press, since a window that opened earlier than the wait would be
  // missed. The promise is awaited by returning it after the click.
  const opening = context.waitForEvent('page');
  await page.getByRole('button', { name }).click();
  return opening;
}

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('buys credits at the cashier, once, however often it is asked after', async ({
    page,
    context,
    backend,
  }) => {
    await page.goto('/compute');
    const first = await openCashier(page, context, /^Pay US\$99/);
    await first.getByRole('link', { name: 'Cancel' }).click();
    await expect(first.getByText('You were not charged')).toBeVisible();
    await first.close();

    const cashier = await openCashier(page, context, /I’ve paid · Verify/);
    await expect(page.getByText('Not landed yet')).toBeVisible();
    // Two cashier windows have been opened by now, the first of them cancelled, but just one
    // checkout session was asked for: verifying goes back to the same one.
    expect(await backend.received(ORDERS)).toHaveLength(1);
    await cashier.getByRole('button', { name: 'Pay' }).click();
    // The window ends in a second copy of the app, which may be the first to know.
    await expect(cashier.getByText('Paid: $99.00 USD')).toBeVisible();
    await expect(page.getByText(/Settled .* Order 1001/)).toBeVisible();
    await expect(checkout(page)).toBeHidden();
    // Ana starts with 1,280 credits, and the purchase adds 18,750, the same sum that the guest
    // below ends up with: 1,280 + 18,750 = 20,030. Crediting it twice would show another balance.
    await expect(page.getByText('20,030').first()).toBeVisible();
    await cashier.close();

    for (const _ of ['at once', 'after a reload']) {
      await page.goto('/orders');
      // The purchase may be listed under either number. Matching both and expecting one button
      // rules out that it stands there twice.
      const bought = page.getByRole('button', { name: /Order (1001|7004)/ });
      await expect(bought).toHaveCount(1);
      await expect(bought).toContainText('15,000 credits');
    }
  });

  test('has what was paid for after the checkout was closed and the app restarted', async ({
    page,
    context,
  }) => {
    await page.goto('/vip?plan=max_year');
    const cashier = await openCashier(page, context, /^Subscribe for US\$699/);
    await expect(page.getByRole('button', { name: /Verify/ })).toBeVisible();
    await pressEscape(page);
    // Unloads the app before the payment is made, so no running copy can take note of it.
    await page.goto('about:blank');
    // The way back to the app is lost as well.
    await cashier.route('**/pay/stripe-result**', (route) => route.abort());
    // The return to the app is the request that gets aborted. Its failure tells that the cashier
    // has moved on from the payment, so the window can be closed without cutting the payment
    // short.
    const isLost = cashier.waitForEvent('requestfailed');
    await cashier.getByRole('button', { name: 'Pay' }).click();
    await isLost;
    await cashier.close();
    await page.goto('/');
    await expect(page.getByText(/Settled .* Order 1001/)).toBeVisible();
    await expect(page.getByText('MAX').first()).toBeVisible();
  });

  test('compares the tiers, and comes back to them from the checkout', async ({ page }) => {
    await page.goto('/profile');
    await page.getByRole('button', { name: /^Membership benefits/ }).click();
    const benefits = page.getByRole('dialog', { name: 'Membership benefits' });
    await expect(benefits.getByText('Current')).toHaveCount(1);
    await benefits.getByRole('tab', { name: 'Yearly' }).click();
    await expect(benefits.getByText('Save 17%')).toBeVisible();
    await expectAccessible(page);
    await benefits.getByRole('button', { name: /^Upgrade, MAX/ }).click();
    await expect(page.getByRole('button', { name: /US\$699 · Stripe/ })).toBeVisible();
    await pressEscape(page);
    // Seeing the saving again means that the yearly choice has survived the way to the checkout
    // and back.
    await expect(benefits.getByText('Save 17%')).toBeVisible();
  });

  test('a return from the cashier says how the payment stands', async ({ page, backend }) => {
    const id = await orderForAna(backend.url);
    await page.goto(`/pay/result?paymentRequestId=${id}`);
    await expect(page.getByText('Payment Processing')).toBeVisible();
    // Pays without a cashier window, so that the same return address can be opened once before and
    // once after the payment.
    await page.request.post(`${backend.url}/cashier/${id}`);
    await page.goto(`/pay/result?paymentRequestId=${id}`);
    await expect(page.getByText('Settled · Entitlements recorded')).toBeVisible();
    await expect(page).toHaveURL('/');
    await expect(page.getByText('7,280').first()).toBeVisible();

    // The word success in the address is not taken as proof: for this session the app still
    // reports a payment in progress.
    await page.goto('/pay/stripe-result?status=success&session_id=cs_live_9');
    await expect(page.getByText('Payment Processing')).toBeVisible();
  });
});

test('a guest has the credits once in two copies of the app, and hears after signing in where they are', async ({
  page,
  context,
}) => {
  await page.goto('/compute');
  const cashier = await openCashier(page, context, /^Pay US\$99/);
  await cashier.getByRole('button', { name: 'Pay' }).click();
  await expect(cashier.getByText('Payment confirmed')).toBeVisible();
  await expect(checkout(page)).toBeHidden();
  // Both windows share one storage, and either may have added the credits. A second addition would
  // show more than 18,750 in them.
  for (const copy of [page, cashier]) {
    await copy.goto('/');
    await expect(copy.getByText('18,750').first()).toBeVisible();
  }
  await cashier.close();

  // An account has a wallet of its own.
  await page.goto('/signin');
  await page.getByLabel('Email / Username').fill('ana');
  await page.getByLabel('Password', { exact: true }).fill('ana-demo');
  await page.getByRole('button', { name: 'Secure sign in' }).click();
  await expect(page.getByText('You paid as a guest')).toBeVisible();
});

test("a link to somebody else's payment does not say that it has brought anything", async ({
  page,
  backend,
}) => {
  // The order is Ana's and is paid, but nobody is signed in here, so both return addresses must
  // point to the owning account and claim nothing for this visitor.
  const id = await orderForAna(backend.url);
  await page.request.post(`${backend.url}/cashier/${id}`);
  for (const back of [`pay/result?paymentRequestId=${id}`, `pay/stripe-result?session_id=${id}`]) {
    await page.goto(`/${back}`);
    await expect(page.getByText('it belongs to the account that ordered it')).toBeVisible();
    await expect(page).toHaveURL('/');
  }
});
