/*
 * Walks the sign-in dialog through a real browser: by password, by a mailed code for a new
 * account, and through a popup that asks for consent. The backend is steered from inside the
 * tests, so a refusal or a delay falls on a chosen step. What the browser then reports gathers in
 * `errors`, and a test empties that with `splice(0)` where it expects the report. Much of the
 * typing goes to the keyboard and not to a field, so it also proves where the focus is.
 */
import type { Page } from '@playwright/test';
import { MAIL_CODE } from '../backend/services/auth.ts';
import { expect, test } from './fixtures.ts';

/**
 * Matches both names of the dialog, so the same locator still finds it after it has changed from
 * signing in to signing up.
 */
const sheet = (page: Page) => page.getByRole('dialog', { name: /^Sign (in to Orvanta|up)$/ });
const toast = (page: Page, text: string) => page.getByText(text, { exact: true }).first();
/** The header's way to the own profile, which bears the user's name. */
const identity = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, `) });

/**
 * `/signin` ends at `/` with the dialog open. Waiting for both means that the change of address is
 * over before a test acts.
 */
async function openSignIn(page: Page) {
  await page.goto('/signin');
  await expect(sheet(page)).toBeVisible();
  await expect(page).toHaveURL(/\/$/);
}

test('a person signs in with the keyboard at the third try, stays signed in, and signs out for good', async ({
  page,
  backend,
  errors,
}) => {
  await page.goto('/');
  await identity(page, 'Guest').click();
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  const password = sheet(page).getByLabel('Password', { exact: true });
  const submit = sheet(page).getByRole('button', { name: 'Secure sign in' });
  await sheet(page).getByLabel('Email / Username').click();
  await page.keyboard.type('ana');
  // Enter has to carry the focus to the password, because the next typing names no field.
  await page.keyboard.press('Enter');
  await page.keyboard.type('ana-dem');
  // The fault is told at its field, and the rest of the form stays where it was.
  const before = await submit.boundingBox();
  await page.keyboard.press('Enter');
  await expect(password).toHaveAccessibleDescription(
    'Account or password does not match — please try again',
  );
  await expect(password).toBeFocused();
  // Equal boxes mean that the message took up no new room: the button neither moved nor changed
  // its size.
  expect(await submit.boundingBox()).toEqual(before);
  // The browser reports the refusal by itself.
  expect(errors.splice(0)).toEqual([expect.stringContaining('401')]);

  // A failure that belongs to no field leaves the person where they were.
  await backend.steer({ requests: { refuse: [{ path: '/api/v1/auth/login', status: 500 }] } });
  // One letter turns `ana-dem` into `ana-demo`. That works only if the first refusal left both the
  // text and the focus in the field.
  await page.keyboard.type('o');
  await page.keyboard.press('Enter');
  await expect(sheet(page).getByRole('alert')).toBeVisible();
  await expect(password).toBeFocused();
  expect(errors.splice(0)).toEqual([expect.stringContaining('500')]);

  // The same form goes out again and gets through, though nothing was steered back: the refusal
  // above counts for one request.
  await page.keyboard.press('Enter');
  await expect(toast(page, 'Signed in')).toBeVisible();
  await expect(sheet(page)).toBeHidden();
  await expect(identity(page, 'Ana')).toBeVisible();
  await page.reload();

  await identity(page, 'Ana').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page
    .getByRole('dialog', { name: 'Sign out' })
    .getByRole('button', { name: 'Sign out' })
    .click();
  await expect(toast(page, 'Signed out')).toBeVisible();
  await expect(identity(page, 'Guest')).toBeVisible();
  // The reload shows that the sign-out outlives the page, as the reload further up did for the
  // sign-in.
  await page.reload();
  await expect(identity(page, 'Guest')).toBeVisible();
});

test('a person signs up with the code from the e-mail, at the second try', async ({
  page,
  backend,
  errors,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openSignIn(page);
  const signUp = sheet(page).getByRole('button', { name: /Sign up$/ });
  // Ratio 1 asks for the whole button, so on this small screen the way to sign up must show
  // without scrolling.
  await expect(signUp).toBeInViewport({ ratio: 1 });
  await signUp.click();

  // A password typed while the code is on its way stays in its field.
  await sheet(page).getByLabel('Email').fill('first@example.com');
  // Half a second leaves time to click into the password before the answer is there. The answer
  // must then not pull the focus over to the code.
  await backend.steer({ requests: { delayMs: 500 } });
  await sheet(page).getByRole('button', { name: 'Get code' }).click();
  const password = sheet(page).getByLabel('Password', { exact: true });
  await password.click();
  await expect(toast(page, 'Code sent')).toBeVisible();
  await page.keyboard.type('2 secrets');
  await expect(password).toHaveValue('2 secrets');
  await backend.steer({ requests: { delayMs: 0 } });

  await password.fill('');
  // Another address brings `Get code` back, although a code has just gone out to the first one.
  await sheet(page).getByLabel('Email').fill('new@example.com');
  await sheet(page).getByRole('button', { name: 'Get code' }).click();
  await expect(sheet(page).getByRole('button', { name: /^Resend \d\ds$/ })).toBeDisabled();
  const code = sheet(page).getByLabel('Verification code');
  // This time nobody has moved on to another field, so the focus does go to the code.
  await expect(code).toBeFocused();
  await page.keyboard.type('111111');
  // The sixth digit passes the focus on to the password without a click or a Tab.
  await expect(password).toBeFocused();
  await page.keyboard.type('my secret');
  await page.keyboard.press('Enter');
  await expect(code).toHaveAccessibleDescription(
    'That code is invalid or expired — request a new one',
  );
  // The refused code is cleared and has the focus, so the right one can be typed at once. The
  // password is not typed again before the account is created.
  await expect(code).toHaveValue('');
  expect(errors.splice(0)).toEqual([expect.stringContaining('422')]);

  await expect(code).toBeFocused();
  await page.keyboard.type(MAIL_CODE);
  await sheet(page).getByRole('button', { name: 'Create account' }).click();
  await expect(toast(page, 'Account created — welcome aboard')).toBeVisible();
  await expect(sheet(page)).toBeHidden();
});

test('Google signs a person in once they allow it', async ({ page }) => {
  await openSignIn(page);
  const answer = async (choice: 'Allow' | 'Deny') => {
    // Both waits begin before the click that causes their event, since a popup that opens or
    // closes quickly would otherwise be missed.
    const opened = page.waitForEvent('popup');
    await sheet(page).getByRole('button', { name: 'Continue with Google' }).click();
    const popup = await opened;
    const closed = popup.waitForEvent('close');
    await popup.getByRole('link', { name: choice }).click();
    await closed;
  };

  await answer('Deny');
  // A denial is the person's own choice: the form can be used again and no alert is shown.
  await expect(sheet(page).getByRole('button', { name: 'Secure sign in' })).toBeEnabled();
  await expect(sheet(page).getByRole('alert')).toHaveCount(0);

  await answer('Allow');
  await expect(toast(page, 'Signed in')).toBeVisible();
  await expect(identity(page, 'Gail')).toBeVisible();
});
