/*
 * Walks through buying credits and memberships, from the choice in the dialog to the order the
 * server receives. Paying happens in a second window, which openCashier hands back so that a test
 * can pay in it or close it unpaid. The backend fixture shows which orders came in and can be
 * steered to refuse some. Signed-in tests share one account name, and guests are covered
 * separately, also on a small screen.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const STRIPE_ORDERS = '/stripe-api/create-checkout-session';

const checkout = (page: Page) => page.getByRole('dialog', { name: 'Credits', exact: true });
const membership = (page: Page) => page.getByRole('dialog', { name: 'VIP Membership' });

/** Presses the pay button, and gives the window in which the cashier opens. */
async function openCashier(page: Page, context: BrowserContext, name: RegExp): Promise<Page> {
  // The wait has to start before the click, or a window that opens quickly would be missed. It
  // isn't awaited here, because nothing opens until the button is pressed.
  const opening = context.waitForEvent('page');
  await page.getByRole('button', { name }).click();
  return opening;
}

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('what is chosen is what the button asks for', async ({ page, context, backend }) => {
    await page.goto('/compute');
    const dialog = checkout(page);
    const tab = (name: string | RegExp) => page.getByRole('tab', { name });
    await expect(tab('Power Credits')).toHaveAttribute('aria-selected', 'true');
    await expect(tab('Stripe')).toHaveAttribute('aria-selected', 'true');
    await expect(dialog.getByRole('button', { name: /18,750/, pressed: true })).toBeVisible();
    await expect(dialog.getByRole('button', { name: /^Pay US\$99 · Stripe/ })).toBeVisible();
    await expectAccessible(page);

    // The window is closed without paying, so the dialog has to offer to verify the payment
    // instead of starting a new one.
    const cashier = await openCashier(page, context, /^Pay US\$99/);
    await cashier.close();
    await expect(dialog.getByRole('button', { name: /^I’ve paid · Verify/ })).toBeVisible();
    // Another choice is another payment.
    await dialog.getByRole('button', { name: /^6,000/ }).click();
    await expect(dialog.getByRole('button', { name: /^Pay US\$29 · Stripe/ })).toBeVisible();

    await tab('Antom').click();
    await dialog.getByRole('button', { name: 'Show all' }).click();
    await dialog.getByRole('button', { name: 'Southeast Asia' }).click();
    await dialog.getByRole('radio', { name: /^GCash/ }).click();
    await openCashier(page, context, /^Pay ₱1,653 · GCash/);
    // The pack labelled 6,000 must travel under an id that ends in credits.5000, so the number on
    // the button is no guide to the id. Only the first order received is looked at.
    const [order] = await backend.received('/payment/pay');
    expect(JSON.parse(order?.body ?? '')).toMatchObject({
      paymentMethodType: 'GCASH',
      packageId: expect.stringMatching(/credits\.5000$/),
    });
  });

  test('buys a membership, and is not sold it twice', async ({ page, context, backend }) => {
    await page.goto('/compute');
    await page.getByRole('tab', { name: 'VIP Membership' }).click();
    const dialog = membership(page);
    await dialog.getByRole('button', { name: 'Monthly Plan' }).click();
    // The space before the star may occur any number of times or not at all, so the pattern holds
    // whether or not the name has a gap between plan and price.
    await dialog.getByRole('button', { name: /^MAX *US\$69 / }).click();
    await expect(dialog.getByText('2,000 bonus credits a month')).toBeVisible();
    await expect(dialog.getByText('Dedicated High-Priority Compute Node')).toBeVisible();
    await expectAccessible(page);

    const cashier = await openCashier(page, context, /^Subscribe for US\$69 · Stripe/);
    await cashier.getByRole('button', { name: 'Pay' }).click();
    // Checked while the cashier is still open: the dialog has to notice the payment by itself, not
    // because the window closed.
    await expect(dialog).toBeHidden();
    await cashier.close();
    await expect(page.getByRole('button', { name: /^MAX/ })).toBeVisible();

    await page.goto('/vip?plan=max_month');
    await dialog.getByRole('button', { name: /^Renew for US\$69/ }).click();
    const held = page.getByRole('dialog', { name: 'This plan is already yours' });
    await held.getByRole('button', { name: 'OK' }).click();
    await expect(held).toBeHidden();
    // Counted over the whole test. The purchase sent one order, and the renewal that ended in the
    // notice must not have added a second.
    expect(await backend.received(STRIPE_ORDERS)).toHaveLength(1);
  });

  test('an order that is refused says so, and can be tried again', async ({
    page,
    backend,
    errors,
  }) => {
    const refusal = { path: STRIPE_ORDERS, status: 500 };
    await backend.steer({ requests: { refuse: [refusal] } });
    await page.goto('/compute');
    const pay = page.getByRole('button', { name: /^Pay US\$99/ });
    await pay.click();
    await expect(page.getByText('This checkout could not be completed')).toBeVisible();
    // A button left disabled after the failure would make another attempt impossible.
    await expect(pay).toBeEnabled();
    errors.length = 0;
  });

  test('unfolds where the credits went', async ({ page, backend, errors }) => {
    const path = '/api/v1/lumekit/credits/ledger';
    // One entry stands for one refusal: the first read fails, and Refresh below succeeds without
    // the backend being steered again.
    await backend.steer({ requests: { refuse: [{ path, status: 500 }] } });
    await page.goto('/compute');
    const dialog = checkout(page);
    await dialog.getByRole('button', { name: 'Recent credit activity' }).click();
    await expect(dialog.getByText('Check your connection')).toBeVisible();
    await dialog.getByRole('button', { name: 'Refresh' }).click();
    await expect(dialog.getByText(/^-\d+ credits/).first()).toBeVisible();
    await expect(dialog.getByText('Check your connection')).toBeHidden();
    errors.length = 0;
  });
});

test('a guest sees the prices and no ledger', async ({ page }) => {
  await page.goto('/compute');
  await expect(page.getByRole('button', { name: /^Pay US\$99/ })).toBeVisible();
  await expect(page.getByText('Recent credit activity')).toBeHidden();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('a guest sees every plan at once, and is not sold a lesser one than they have', async ({
    page,
    context,
  }) => {
    await page.goto('/vip?plan=max_year');
    const dialog = membership(page);
    for (const tier of ['PLUS', 'PRO', 'MAX', 'ULTRA']) {
      // For PLUS this gives ^PLUS *US, which ties the plan's name to a price right after it.
      const plan = dialog.getByRole('button', { name: new RegExp(`^${tier} *US`) });
      // A ratio of 1 asks for the whole button inside the 360 by 640 screen, without scrolling.
      await expect(plan).toBeInViewport({ ratio: 1 });
    }
    const cashier = await openCashier(page, context, /^Subscribe for US\$699 · Stripe/);
    await cashier.getByRole('button', { name: 'Pay' }).click();
    await expect(dialog).toBeHidden();
    await cashier.close();

    // The yearly MAX plan was just bought, so the lower PRO may only be announced for later, while
    // the higher ULTRA can still be subscribed to.
    await page.goto('/vip?plan=pro_month');
    await expect(dialog.getByText(/^MAX runs until .* You can switch then/)).toBeVisible();
    await expect(dialog.getByRole('button', { name: /^Subscribe/ })).toBeHidden();
    await dialog.getByRole('button', { name: /^ULTRA/ }).click();
    // The space after 99 matters: without it the pattern would also accept US$999.
    await expect(dialog.getByRole('button', { name: /^Subscribe for US\$99 / })).toBeVisible();
  });
});
