/*
 * Follows one account through its profile: editing name and bio, setting and removing a picture,
 * and deleting the account. Beyond what the page shows, the tests look at what reached the backend
 * and at which keys remain in localStorage. The deletion is tried twice, once answered normally
 * and once with the answer withheld. Where a refused request is expected, the errors it leaves are
 * taken out of the shared errors array and checked.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const toast = (page: Page, text: string) => page.getByText(text, { exact: true }).first();
/** The header's way to the own profile, which bears the user's name. */
const identity = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, Profile`) });
const form = (page: Page) => page.getByRole('dialog', { name: 'Your profile' });

/** A red square of two pixels. */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAEElEQVR4nGP4z8AARAwQCgAf7gP9i18U1AAAAABJRU5ErkJggg==',
  'base64',
);

test.use({ account: 'ana', permissions: ['clipboard-read', 'clipboard-write'] });

test('a person sees what the account holds, and gives themselves a name and a bio', async ({
  page,
  backend,
  errors,
}) => {
  await page.goto('/profile');
  await expect(page.getByRole('button', { name: /^PRO, / })).toHaveCount(2);
  await expect(page.getByRole('button', { name: /1,280 credits/ })).toHaveCount(2);
  await page.getByRole('button', { name: /ana@example\.com$/ }).click();
  await expect(toast(page, 'Email copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('ana@example.com');

  await page.getByRole('button', { name: /^Edit profile/ }).click();
  await expectAccessible(page);
  const save = form(page).getByRole('button', { name: 'Save' });
  await expect(save).toBeDisabled();
  await form(page).getByLabel('Display name').fill('Ana Berg');
  await form(page).getByLabel('Bio').fill('I draw foxes');
  // Refuses a single PATCH. The second press on Save goes through without another call to steer,
  // so the one entry is used up by the first.
  await backend.steer({
    requests: { refuse: [{ path: '/api/v1/profile/me', method: 'PATCH', status: 500 }] },
  });
  await save.click();
  const refusal = toast(page, 'Couldn’t save. Try again shortly.');
  await expect(refusal).toBeVisible();
  await expect(refusal).toBeHidden();
  // Taking the errors out with splice both checks and clears them: there must be exactly one, and
  // it must name the 500.
  expect(errors.splice(0)).toEqual([expect.stringContaining('500')]);
  await save.click();
  await expect(toast(page, 'Profile updated')).toBeVisible();
  await expect(form(page)).toBeHidden();
  await expect(identity(page, 'Ana Berg')).toBeVisible();
  // After a reload the name and bio can't come from the old page's memory, so they must have been
  // saved.
  await page.reload();
  await expect(identity(page, 'Ana Berg')).toBeVisible();
  await expect(page.getByText('I draw foxes')).toBeVisible();
});

test('a picture shows everywhere, stays on this device, and can go again', async ({
  page,
  backend,
}) => {
  await page.goto('/profile');
  // Listens for the file chooser before the button is pressed, because the press is what opens it.
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add photo' }).click();
  await (await choosing).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: PICTURE });
  await expect(toast(page, 'Profile photo updated')).toBeVisible();
  // In the header and in the profile.
  const pictures = page.locator('img[src^="data:image/"]');
  await expect(pictures).toHaveCount(2);
  await page.reload();
  await expect(pictures).toHaveCount(2);
  // Adding a picture has sent nothing to the profile address, even after a reload. The picture is
  // kept in the browser.
  expect(await backend.received('/api/v1/profile/me')).toEqual([]);

  await page.getByRole('button', { name: 'Change photo' }).click();
  await page.getByRole('button', { name: 'Remove photo' }).click();
  await expect(toast(page, 'Profile photo removed')).toBeVisible();
  await expect(pictures).toHaveCount(0);
  // Removal, unlike adding, does send one request. It may follow the notice, hence the poll.
  // Bodies are compared as text, so the order of the two keys matters as well.
  await expect
    .poll(async () => (await backend.received('/api/v1/profile/me')).map(({ body }) => body))
    .toEqual([JSON.stringify({ display_name: 'Ana', avatar_url: '' })]);
});

test('a deleted account leaves nothing on the device, and nobody can sign in to it', async ({
  page,
  errors,
}) => {
  // Something to leave behind.
  await page.goto('/inbox');
  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await page.goto('/today?room=notes');
  await page.goto('/profile');
  await page.getByRole('button', { name: 'Delete Account' }).click();
  const question = page.getByRole('dialog', { name: 'Delete Account' });
  // The pattern takes a count of one digit; with 10 or more read markers it would no longer match.
  await expect(
    question.getByText(/Also deleted from this device: \d read markers\./),
  ).toBeVisible();
  await question.getByRole('button', { name: 'Delete Account' }).click();
  await expect(toast(page, 'Your account is deleted. Thank you for being with us.')).toBeVisible();
  await expect(identity(page, 'Guest')).toBeVisible();
  // Finds keys that hold the account's id, written either as u-ana or as u_ana.
  const left = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => /u[-_]ana/.test(key)));
  // Read once and without polling, so the clearing has to be finished by the time the guest's name
  // is shown.
  expect(await left()).toEqual([]);

  await page.goto('/signin');
  await page.getByLabel('Email / Username').fill('ana');
  await page.getByLabel('Password', { exact: true }).fill('ana-demo');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/Account or password does not match/).first()).toBeVisible();
  // What was being read when the account went is refused, too.
  expect(errors.splice(0).filter((error) => !error.includes('401'))).toEqual([]);
  // Looks again, because the failed sign-in must not have written anything for the account either.
  expect(await left()).toEqual([]);
});

test('what an account has left goes after a press where the app ended before its deletion was answered', async ({
  page,
  errors,
}) => {
  await page.goto('/inbox');
  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await page.goto('/profile');
  // The handler passes the request on to the backend but gives the page no answer. So the account
  // is deleted there, while the app goes on waiting and can't clean up.
  const deletion = new Promise((done) => {
    page.route('**/auth/account/delete', async (route) => done(await route.fetch()));
  });
  await page.getByRole('button', { name: 'Delete Account' }).click();
  const question = page.getByRole('dialog', { name: 'Delete Account' });
  await question.getByRole('button', { name: 'Delete Account' }).click();
  // The reload must not come before the backend has answered, or the deletion itself might not
  // have happened.
  await deletion;
  await page.reload();
  const left = page.getByRole('dialog', { name: 'Remove account data?' });
  await expect(left).toContainText('“Ana”');
  await left.getByRole('button', { name: 'Remove from this device' }).click();
  await expect(toast(page, 'Removed from this device')).toBeVisible();
  // Nothing was removed until the person agreed in the dialog; from here on no key of the account
  // may remain.
  const keys = await page.evaluate(() => Object.keys(localStorage));
  expect(keys.filter((key) => /u[-_]ana/.test(key))).toEqual([]);
  // Errors may or may not have come up, depending on what was being loaded, but each one has to be
  // a 401.
  for (const error of errors.splice(0)) expect(error).toContain('401');
});
