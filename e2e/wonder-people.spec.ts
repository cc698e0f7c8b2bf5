/*
 * Tests the board and the buzz of /wonder: following people, playing what is listed, liking and
 * writing voices, and carrying one to the studio. Follows and likes are checked on the page and
 * again in the requests that the backend received.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const RECOMMENDATIONS = '/api/v1/mobile/recommendations/batch';

/**
 * The same words may also stand elsewhere on the page; last() takes the latest in the document.
 */
const toast = (page: Page, text: string) => page.getByText(text, { exact: true }).last();
const follow = (page: Page, name: string) =>
  page.getByRole('button', { name: `Follow · ${name}`, exact: true });
const following = (page: Page, name: string) =>
  page.getByRole('button', { name: `Following · ${name}`, exact: true });
/**
 * Matches both states of the button, so a count does not change when somebody is followed.
 */
const followsOf = (page: Page) => page.getByRole('button', { name: /^Follow(ing)? · / });

test('people on the board can be followed, and left again', async ({ page, backend }) => {
  await page.goto('/wonder?segment=board');
  await expect(followsOf(page)).toHaveCount(10);
  await expect(followsOf(page).first()).toHaveAccessibleName('Follow · Mira');
  await page.getByRole('button', { name: 'Show 1 more' }).click();
  await expect(followsOf(page)).toHaveCount(11);

  await follow(page, 'Jonas').click();
  await expect(toast(page, 'Following · Jonas')).toBeVisible();
  await page.getByRole('tab', { name: 'Following 1' }).click();
  await expect(followsOf(page)).toHaveCount(1);
  await expectAccessible(page);

  await following(page, 'Jonas').click();
  await expect(toast(page, 'No longer following Jonas')).toBeVisible();
  await page.getByRole('button', { name: 'Undo' }).click();
  await expect(following(page, 'Jonas')).toBeVisible();
  // Asks the backend anew at each poll. The three expected bodies are the follow, the unfollow and
  // the undo, in that order.
  const posted = () => backend.received('/api/v1/wonder/users/u-jonas/follow');
  await expect
    .poll(async () => (await posted()).map(({ body }) => JSON.parse(body)))
    .toEqual([{ follow: true }, { follow: false }, { follow: true }]);
});

test('what stands on the board can be played', async ({ page }) => {
  await page.goto('/wonder?segment=board');
  await page.getByRole('tab', { name: 'Playful Apps & Hacks' }).click();
  await page.getByRole('button', { name: /Tip Splitter.*Play$/ }).click();
  await expect(page).toHaveURL(/\/run\//);
});

test('without recommendations the board has games of its own', async ({
  page,
  backend,
  errors,
}) => {
  // Steered before the page opens, so the board has to do without recommendations and bring 'Dream
  // reader' from its own stock.
  await backend.steer({
    requests: { refuse: Array(8).fill({ path: RECOMMENDATIONS, status: 503 }) },
  });
  await page.goto('/wonder?segment=board');
  await page.getByRole('tab', { name: 'Playful Apps & Hacks' }).click();
  await page.getByRole('button', { name: /Dream reader.*Play$/ }).click();
  await expect(page.getByRole('dialog', { name: 'Dream reader' })).toBeVisible();
  errors.length = 0;
});

test('a voice can be liked, and a thought of one’s own stands first', async ({ page, backend }) => {
  await page.goto('/wonder?segment=buzz');
  const likes = page.getByRole('button', { name: 'Echo this one' });
  await expect(likes).toHaveCount(5);
  await expect(page.getByRole('button', { name: 'Show 7 more' })).toBeVisible();
  // Counting starts at 0, so this is the second voice, the one the backend knows as c-2.
  await likes.nth(1).click();
  await expect(page.getByText('Echoed by me')).toBeVisible();
  await expect
    .poll(async () => (await backend.received('/api/v1/wonder/comments/c-2/like')).length)
    .toBe(1);
  await page.reload();
  await expect(page.getByText('Echoed by me')).toBeVisible();
  await expectAccessible(page);

  const field = page.getByRole('textbox', { name: 'Drop a spark' });
  // Blanks alone count as nothing written.
  await field.fill('   ');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(toast(page, 'Write something first')).toBeVisible();
  await field.fill('Rain makes a good drummer');
  await field.press('Enter');
  await expect(field).toHaveValue('');
  await expect(page.getByText('Just now')).toBeVisible();
  const said = page.getByText('Rain makes a good drummer');
  // A smaller y is higher on the page. A missing box fails the check too: without the own one
  // there is no number to compare, and without the next the limit is 0.
  const [own, next] = [await said.boundingBox(), await page.getByText('Jonas').boundingBox()];
  expect(own?.y).toBeLessThan(next?.y ?? 0);
});

test('a long voice fits into the satchel and into the studio', async ({ page }) => {
  await page.goto('/wonder?segment=buzz');
  await page.getByRole('button', { name: 'Keep it' }).nth(2).click();
  await expect(page.getByRole('button', { name: 'In satchel' })).toBeVisible();
  // One 'Keep it' has become 'In satchel', but the studio buttons keep their places, so index 2 is
  // still the third voice.
  await page.getByRole('button', { name: 'Open studio' }).nth(2).click();
  await expect(page).toHaveURL(/\/create/);
  // The ending is pinned with $, so a text cut short on its way would not match.
  await expect(page.getByRole('textbox').first()).toHaveValue(
    /what Lumi said: “I wrote down .+Sunday!”$/,
  );
});
