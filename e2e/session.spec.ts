/*
 * Follows one session through two tabs: a sign-in in one has to show in the other, and a refused
 * renewal has to sign out both.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

const REFRESH = { path: '/api/v1/auth/refresh', status: 401 };

const identity = (page: Page) => page.getByRole('button', { name: /^Ana, / });

test('the tabs of a browser agree on who is signed in, until the server ends the session', async ({
  page,
  context,
  backend,
  errors,
}) => {
  // So short a life that the session is renewed a few seconds after the sign-in.
  await backend.steer({ accounts: { tokenLifeSeconds: 12 } });
  // Shares cookies and storage with the first tab. It is open before the sign-in and never
  // reloaded, so it has to notice by itself.
  const other = await context.newPage();
  await other.goto('/');
  await page.goto('/signin');
  await page.getByLabel('Email / Username').fill('ana');
  await page.getByLabel('Password', { exact: true }).fill('ana-demo');
  await page.keyboard.press('Enter');
  await expect(identity(page)).toBeVisible();
  await expect(identity(other)).toBeVisible();

  // Both tabs ask.
  await backend.steer({ requests: { refuse: [REFRESH, REFRESH] } });
  await expect(identity(page)).toBeHidden();
  await expect(identity(other)).toBeHidden();
  // The refusals log errors with 401; others still fail the test.
  expect(errors.splice(0).filter((error) => !error.includes('401'))).toEqual([]);
});
