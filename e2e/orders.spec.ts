/*
 * Walks through the purchase history as an account with three orders, then as one that has none.
 * The first group copies and opens orders, pays for a new one and recovers from refused reads; the
 * second finds an empty list. The two locators at the top search inside the history dialog, so a
 * like-named button elsewhere on the page can't match. The payment is made in a second window of
 * the same context and then looked for in the first.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, orderForAna, pressEscape, test } from './fixtures.ts';

const history = (page: Page) => page.getByRole('dialog', { name: 'Purchase history' });
const order = (page: Page, number: number) =>
  history(page).getByRole('button', { name: new RegExp(`Order ${number}`) });

test.describe('signed in', () => {
  test.use({ account: 'ana', permissions: ['clipboard-read', 'clipboard-write'] });

  test('finds every order, and what has become of it', async ({ page }) => {
    const copied = () => page.evaluate(() => navigator.clipboard.readText());
    await page.goto('/orders');
    await expect(history(page).getByRole('button', { name: /Order \d+/ })).toContainText([
      '15,000 credits',
      'PRO Popular VIP',
      '5,000 credits',
    ]);
    await expectAccessible(page);

    await history(page).getByRole('button', { name: 'Copy 7002' }).click();
    await expect(page.getByText('Order number copied')).toBeVisible();
    expect(await copied()).toBe('7002');
    await history(page).getByRole('button', { name: 'Copy every order number' }).click();
    await expect(page.getByText('3 order numbers copied')).toBeVisible();
    // One line for each order, in the order of the list on screen: 7003, 7002, 7001. A further
    // line, or a line break at the end, would make the array longer and fail the comparison.
    expect((await copied()).split('\n')).toEqual([
      expect.stringContaining('15,000 credits · Order 7003'),
      expect.stringContaining('Order 7002'),
      expect.stringContaining('Order 7001'),
    ]);

    const receipt = page.getByRole('dialog', { name: 'Receipt' });
    await order(page, 7003).click();
    await expect(receipt.getByText('Not completed')).toBeVisible();
    await expect(receipt.getByText('Paid and added')).toBeHidden();
    // The receipt locator fits whichever receipt is open, so this one is closed before the next
    // order is pressed.
    await pressEscape(page);
    await order(page, 7001).click();
    await expect(receipt.getByText('Paid and added')).toBeVisible();
    await receipt.getByRole('button', { name: /Payment number/ }).click();
    await expect.poll(copied).toBe('OT-7001');
  });

  test('pays in the cashier, and has the credits and the order', async ({
    page,
    backend,
    context,
  }) => {
    await page.goto('/orders');
    await expect(order(page, 7003)).toBeVisible();
    // Makes the order at the backend and not through the page, which has already shown the older
    // ones.
    const id = await orderForAna(backend.url);
    const back = `/result?paymentRequestId=${id}`;
    await page.goto(back);
    await expect(page.getByText('Your order is still being checked')).toBeVisible();

    const cashier = await context.newPage();
    await cashier.goto(`${backend.url}/cashier/${id}`);
    await cashier.getByRole('button', { name: 'Pay' }).click();
    await expect(cashier.getByText('Paid.')).toBeVisible();
    await cashier.close();

    await page.goto(back);
    await expect(page.getByText('Payment confirmed')).toBeVisible();
    await expect(page.getByText('7,280').first()).toBeVisible();
    // Each goto loads the app afresh, so the second pass shows that order 7004 outlasts the page
    // that first listed it.
    for (const _ of ['at once', 'after a reload']) {
      await page.goto('/orders');
      await expect(order(page, 7004)).toContainText('5,000 credits');
    }
  });

  test('hears that the orders could not be read, and tries again', async ({
    page,
    backend,
    errors,
  }) => {
    const path = '/api/v1/payments/orders';
    await backend.steer({ requests: { refuse: [1, 2, 3, 4].map(() => ({ path, status: 500 })) } });
    await page.goto('/orders');
    const retry = history(page).getByRole('button', { name: 'Try again' });
    await expect(retry).toBeVisible();
    // Clears whatever is left of the four refusals, so that the press on Try again can succeed.
    await backend.steer({ requests: { refuse: [] } });
    await retry.click();
    await expect(order(page, 7003)).toBeVisible();
    await expect(page.getByText('Your orders are up to date')).toBeVisible();
    // Emptied in place: a new array would change only this test's variable, not the array that the
    // fixture handed out.
    errors.length = 0;
  });
});

test.describe('somebody else', () => {
  test.use({ account: 'ben' });

  test('sees none of these orders', async ({ page }) => {
    await page.goto('/orders');
    await expect(history(page).getByText('No purchases yet')).toBeVisible();
  });
});
