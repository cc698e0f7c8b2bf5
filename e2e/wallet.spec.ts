/*
 * Checks the credits in the header and the membership as people sign in and out, with the balance
 * request refused once in the first test and held back in the second. Neither test reloads to get
 * the balance: it has to appear by itself.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

const BALANCE = '/api/v1/lumekit/credits/balance';

/** The balance in the header: the profile shows it too when it is open. */
const credits = (page: Page, amount: string) =>
  page.getByRole('button', { name: new RegExp(`^⚡ ${amount} credits`) }).first();
const membership = (page: Page) => page.getByRole('button', { name: /^PRO.*membership/i });

/**
 * Does not wait for the sign-in to finish; the caller's next check does. The password is made from
 * the name: 'ana' gives 'ana-demo'.
 */
async function signIn(page: Page, name: string) {
  await page.goto('/signin');
  await page.getByLabel('Email / Username').fill(name);
  await page.getByLabel('Password', { exact: true }).fill(`${name}-demo`);
  await page.keyboard.press('Enter');
}

async function signOut(page: Page, name: RegExp) {
  await page.getByRole('button', { name }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  const question = page.getByRole('dialog', { name: 'Sign out' });
  await question.getByRole('button', { name: 'Sign out' }).click();
}

test('each person sees their own credits and membership, and a guest none', async ({
  page,
  backend,
  errors,
}) => {
  await page.goto('/');
  // The amount follows the bolt directly, so '0' does not match '1,280' or '320'.
  await expect(credits(page, '0')).toBeVisible();

  // The first answer is a failure: the balance stays unknown, and comes by itself.
  await backend.steer({ requests: { refuse: [{ path: BALANCE, status: 500 }] } });
  await signIn(page, 'ana');
  await expect(credits(page, '1,280')).toBeVisible();
  await expect(membership(page)).toBeVisible();
  expect(errors.splice(0)).toEqual([expect.stringContaining('500')]);

  await signOut(page, /^Ana, /);
  await expect(credits(page, '0')).toBeVisible();
  await expect(membership(page)).toBeHidden();

  await signIn(page, 'ben');
  await expect(credits(page, '320')).toBeVisible();
  await expect(membership(page)).toBeHidden();
});

test('a tap on the credits counts though the balance arrives during it', async ({ page }) => {
  // The promise's function runs at once, so arrive is the real resolver before anything can call
  // it.
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route(`**${BALANCE}*`, (route) => arrival.then(() => route.continue()));
  await signIn(page, 'ana');
  await expect(membership(page)).toBeVisible();
  await page.getByRole('button', { name: /^⚡/ }).first().hover();
  // Press, answer, release: a browser gives a button its click when both ends of the tap land on
  // it, so a button replaced by the new balance would lose the tap.
  await page.mouse.down();
  arrive();
  await expect(credits(page, '1,280')).toBeVisible();
  await page.mouse.up();
  await expect(page.getByRole('dialog')).toBeVisible();
});
